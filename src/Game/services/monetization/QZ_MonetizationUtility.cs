using TamselFramework;

namespace Quarvel.Air.Monetization;

/// <summary>Shows ads. None is ever ready yet, and a request fails inside the call.</summary>
public static class QZ_MonetizationUtility
{
    public static bool IsReadyForPlacement(EPlacement placement) => false;

    public static void TryShowInterstitial(EPlacement placement) => MarloEventManager.Instance.Raise(new GInterstitialFailedEvent());

    public static void TryShowRewardedVideo(EPlacement placement) => MarloEventManager.Instance.Raise(new GRewardedVideoFailedEvent());

    public static void ShowRewardedVideoEntry(EPlacement placement, bool ready) { }

    public static void ClickRewardedVideoEntry(EPlacement placement, bool ready) { }
}
