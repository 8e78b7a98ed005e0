using Quarvel.Air.Analytics;
using Quarvel.Air.IronSourceSDK;
using TamselFramework;

namespace Quarvel.Air.Monetization;

/// <summary>
/// The one way to show an ad. Its end comes as an event, a refusal inside the call: listen first, or use <see cref="RewardedVideo"/>.
/// The show operations don't test the rules of a placement; ask <see cref="IsReadyForPlacement(EPlacement)"/> before offering one.
/// </summary>
public sealed partial class QZ_MonetizationUtility : KeptService<QZ_MonetizationUtility>
{
    public const string LogTag = "[QZ_MonetizationUtility]";

    private const float MusicFade = 0.5f;
    private const int ButtonState = 1;

    /// <summary>None in a host that was handed no ads.</summary>
    public static QZ_IMonetizationSystem? MSystem => Host.Current.Outside<IAdMediation>() == null ? null : QZ_IronSourceWrapper.Instance;

    /// <summary>
    /// For a moment after a video was closed early. One that began now would take that one's end for its own, so a button that stays live
    /// during a video must ignore its tap.
    /// </summary>
    public static bool IsLastVideoUndecided => QZ_IronSourceWrapper.IsAwaitingReward;

    private static MarloEventManager Bus => MarloEventManager.Instance;

    public static bool IsRewardedVideoReady() => MSystem?.IsRewardedVideoReady() ?? false;

    public static bool IsInterstitialReady() => MSystem?.IsInterstitialReady() ?? false;

    public static void TryShowRewardedVideo(EPlacement placement)
    {
        if (MSystem is not { } ads || !ads.IsRewardedVideoReady())
        {
            Bus.Raise(new GRewardedVideoFailedEvent());
            return;
        }
        RecordForPlacement(placement);
        var count = AddRewardedVideoCount();
        if (VZ_UserStatusManager.Instance.FirstLoginDay())
            QZ_AnalyticsUtility.AfNewUserWatchAd(count);
        ads.ShowRewardedVideo(placement.ToString());
        QZ_IronSourceWrapper.placementId = placement;
    }

    /// <summary>Does not ask whether one is loaded and counts no view. Its revenue is reported under the placement of the last ad that was tried.</summary>
    public static void ShowRewardedVideo(EPlacement placement)
    {
        if (MSystem is not { } ads)
        {
            Bus.Raise(new GRewardedVideoFailedEvent());
            return;
        }
        RecordForPlacement(placement);
        ads.ShowRewardedVideo(placement.ToString());
    }

    public static void TryShowInterstitial(EPlacement placement)
    {
        if (MSystem is not { } ads || !ads.IsInterstitialReady())
        {
            Bus.Raise(new GInterstitialFailedEvent());
            return;
        }
        RecordForPlacement(placement);
        ShowInterstitialVideoEntry(placement, true);
        ads.ShowInterstitial(placement.ToString());
        QZ_IronSourceWrapper.placementId = placement;
    }

    /// <summary>Does not ask whether one is loaded.</summary>
    public static void ShowInterstitial(EPlacement placement)
    {
        if (MSystem is not { } ads)
        {
            Bus.Raise(new GInterstitialFailedEvent());
            return;
        }
        RecordForPlacement(placement);
        ads.ShowInterstitial(placement.ToString());
    }

    /// <summary>Reports that a view offers a video.</summary>
    public static void ShowRewardedVideoEntry(EPlacement placement, bool isReady) =>
        QZ_AnalyticsUtility.AdRewardEntryShow(placement.ToString(), isReady, "", ButtonState);

    /// <summary>Reports that the player has taken such an offer.</summary>
    public static void ClickRewardedVideoEntry(EPlacement placement, bool isReady) =>
        QZ_AnalyticsUtility.AdRewardEntryClick(placement.ToString(), isReady, ButtonState);

    public static void ShowInterstitialVideoEntry(EPlacement placement, bool isReady) =>
        QZ_AnalyticsUtility.AdInterEntryShow(placement.ToString(), isReady, "");

    public static void RewardedVideoPlaySuccess() => QZ_AnalyticsUtility.AfRewardSuccess();

    public static void InterstitialPlaySuccess() => QZ_AnalyticsUtility.AfInterSuccess();

    public static void RewardedVideoRequestFail(string error) => QZ_AnalyticsUtility.AfRewardFail(error);

    public static void InterstitialRequestFail(string error) => QZ_AnalyticsUtility.AfInterFail(error);

    /// <returns>The new count.</returns>
    public static int AddRewardedVideoCount()
    {
        var status = VZ_UserStatusManager.Instance;
        status.AddStatus(VZ_UserStatus.StatusType.RewardedVideoCount, 1);
        return (int)status.GetStatus(VZ_UserStatus.StatusType.RewardedVideoCount);
    }

    protected override void StartService()
    {
        Bus.AddListener<GRewardedVideoOpenEvent>(OnAdOpened);
        Bus.AddListener<GRewardedVideoCloseEvent>(OnAdClosed);
        Bus.AddListener<GInterstitialOpenEvent>(OnAdOpened);
        Bus.AddListener<GInterstitialCloseEvent>(OnAdClosed);
    }

    protected override void HandleDestroyed()
    {
        Bus.RemoveListener<GRewardedVideoOpenEvent>(OnAdOpened);
        Bus.RemoveListener<GRewardedVideoCloseEvent>(OnAdClosed);
        Bus.RemoveListener<GInterstitialOpenEvent>(OnAdOpened);
        Bus.RemoveListener<GInterstitialCloseEvent>(OnAdClosed);
    }

    private void OnAdOpened(MarloGameEvent e) => Bus.Raise(new MusicVolumeEvent(0, MusicFade));

    private void OnAdClosed(MarloGameEvent e) => Bus.Raise(new MusicVolumeEvent(1, MusicFade));
}
