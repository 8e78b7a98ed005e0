namespace Quarvel.Air.Monetization;

/// <summary>Something that loads and shows ads. How one ends, it tells on the bus.</summary>
public interface QZ_IMonetizationSystem
{
    void LoadRewardedVideo();

    bool IsRewardedVideoReady();

    /// <param name="placement">The name of an <see cref="EPlacement"/>.</param>
    void ShowRewardedVideo(string placement);

    void LoadInterstitial();

    bool IsInterstitialReady();

    /// <inheritdoc cref="ShowRewardedVideo"/>
    void ShowInterstitial(string placement);
}
