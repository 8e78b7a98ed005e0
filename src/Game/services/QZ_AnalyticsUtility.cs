/*
 * Gives callers one place to report levels, currency, items, energy and ads, while every method
 * body is empty. A call therefore only evaluates its arguments and returns, keeps no state and may
 * come in any order.
 */
namespace Quarvel.Air.Analytics;

/// <summary>Reports what the player does. Nothing is sent yet.</summary>
public static class QZ_AnalyticsUtility
{
    /// <summary>
    /// A fixed answer that reads no setting, so code that branches on it takes the false side.
    /// </summary>
    public static bool UseReviewMode => false;

    public static void UpdateResVersionProperty() { }

    public static void CompleteLevel(int level) { }

    public static void AfRetention() { }

    public static void CurrencyChange(string? triggerEvent, QZ_AnalyticsData.ECoinType coinType, int moneyDelta, int money, bool isReduce) { }

    public static void ItemChange(string? triggerEvent, int itemID, int itemDelta, int itemCount, bool isReduce) { }

    public static void EnergyChange(string? triggerEvent, int lifeDelta, bool isReduce) { }

    public static void LevelStart(int coinCount, QZ_AnalyticsData.ECoinType coinType) { }

    public static void LevelEnd(float seconds, int coins, int cash, bool won, bool firstPlay, bool usedPower, int movesSpent, int targetsLeft) { }

    public static void AfNewUserPassLevel(int level) { }

    public static void AdRewardedVideo(Monetization.EPlacement placement) { }
}
