namespace Quarvel.Air.Monetization;

/// <summary>The rules for one place where an ad can come.</summary>
public sealed class Placement
{
    public EPlacement Id;
    public EAdUnit AdUnitId;

    /// <summary>The level that the player must have won.</summary>
    public uint ProtectLevel;

    /// <summary>Ads on a day of UTC; 0 is no limit.</summary>
    public uint DailyLimit;

    /// <summary>Seconds between two ads.</summary>
    public uint CD;
    public bool Enabled;
}
