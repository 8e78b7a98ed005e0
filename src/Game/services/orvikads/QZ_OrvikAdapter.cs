using Quarvel.Air.Monetization;

/// <summary>Forwards to the Orvik ad system. Of the interface only the two questions do anything.</summary>
public sealed class QZ_OrvikAdapter : SimpleSingleton<QZ_OrvikAdapter>, QZ_IMonetizationSystem
{
    public QZ_IMonetizationSystem? OrvikSystem { get; private set; }

    public void SetOrvikSystem(QZ_IMonetizationSystem system) => OrvikSystem = system;

    /// <summary>The remote setting, which decides nothing here; none before the attribution client exists.</summary>
    public int? GetOrvikCompeteMode() => QZ_OrvikAttributeManager.Instance?.OrvikCompete;

    public bool IsRewardedVideoReady() => OrvikSystem?.IsRewardedVideoReady() ?? false;

    public bool IsInterstitialReady() => OrvikSystem?.IsInterstitialReady() ?? false;

    public void ShowOrvikReward(string placement, string impression) => OrvikSystem?.ShowRewardedVideo(placement);

    public void ShowOrvikInterstitial(string placement, string impression) => OrvikSystem?.ShowInterstitial(placement);

    public void LoadRewardedVideo() { }

    public void ShowRewardedVideo(string placement) { }

    public void LoadInterstitial() { }

    public void ShowInterstitial(string placement) { }
}
