namespace Quarvel.Air.Monetization;

/// <summary>The rules for all ads of one kind together.</summary>
public sealed class AdUnit
{
    public EAdUnit Id;

    /// <summary>Ads on a day of UTC; with 0 each placement has its own limit.</summary>
    public uint DailyLimit;

    /// <summary>Seconds between two ads; with 0 each placement has its own cool-down.</summary>
    public uint CD;
    public bool Enabled;
}
