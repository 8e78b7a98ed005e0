namespace Quarvel.Air.Monetization;

/// <summary>Ads for people who work on the game: always ready, and over after so many seconds, or inside the call.</summary>
public sealed record PretendedAds(PretendedAds.Outcome Ending, float Seconds = 0)
{
    private static readonly PerHost<PretendedAds?> current = new();

    public enum Outcome { Reward, Fail, Close }

    /// <summary>None, and ads are never ready.</summary>
    public static PretendedAds? Current { get => current.Value; set => current.Value = value; }
}
