using TamselFramework;

namespace Quarvel.Air.Monetization;

/// <summary>Shows ads. None is ever ready yet, unless they are pretended, and a request fails inside the call.</summary>
public static class QZ_MonetizationUtility
{
    public static bool IsReadyForPlacement(EPlacement placement) => PretendedAds.Current != null;

    public static void TryShowInterstitial(EPlacement placement) => MarloEventManager.Instance.Raise(new GInterstitialFailedEvent());

    public static void TryShowRewardedVideo(EPlacement placement) => ShowRewardedVideo(placement);

    public static void ShowRewardedVideo(EPlacement placement)
    {
        if (PretendedAds.Current is not { } ad)
            MarloEventManager.Instance.Raise(new GRewardedVideoFailedEvent());
        else if (ad.Seconds > 0)
            EngineTimer.Instance.StartTimer(ad.Seconds, () => End(ad.Ending));
        else
            End(ad.Ending);
    }

    public static void ShowRewardedVideoEntry(EPlacement placement, bool ready) { }

    public static void ClickRewardedVideoEntry(EPlacement placement, bool ready) { }

    private static void End(PretendedAds.Outcome ending)
    {
        MarloEventManager.Instance.Raise(new MusicVolumeEvent());
        switch (ending)
        {
            case PretendedAds.Outcome.Reward:
                MarloEventManager.Instance.Raise(new GRewardedVideoSuccessEvent());
                break;
            case PretendedAds.Outcome.Fail:
                MarloEventManager.Instance.Raise(new GRewardedVideoFailedEvent());
                break;
            default:
                MarloEventManager.Instance.Raise(new GRewardedVideoCloseWithoutRewardedEvent());
                break;
        }
    }
}
