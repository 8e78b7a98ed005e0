namespace Quarvel.Air.Analytics;

/// <summary>The words of the analytics events.</summary>
public static class QZ_AnalyticsData
{
    public enum ECoinType { Coin = 1, Diamond = 2, Dollar = 3 }

    /// <summary>Why an item count changed; events carry the name.</summary>
    public enum ETrigger { ResetItems = 1, RefreshItems = 2, GameLevel = 32 }
}
