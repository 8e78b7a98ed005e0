/*
 * Turns the ad SDK's events into state marks, log lines and events on the bus. RegisterCallbacks
 * attaches the handlers once QZ_IronSourceInit has started the SDK. The open handlers stop the
 * time-out that BeginShow started, and the close and failure handlers leave the playing mode
 * through EndShow. A video's reward may come before or after its close, so the reward handler only
 * sets bRewardVideoSucceed, and the close handler, or the short routine it starts, decides on the
 * payment. Impressions go their own way, to analytics and attribution.
 */
using System.Collections;
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;

namespace Quarvel.Air.IronSourceSDK;

/// <summary>What the SDK reports.</summary>
public sealed partial class QZ_IronSourceWrapper
{
    /// <summary>Seconds for which a reward may come after the close. A later one is lost.</summary>
    private const float RewardGrace = 0.1f;

    private static DateTime Now => Utility.QZ_TimeUtility.Now;

    /// <summary>Once, right after the SDK has been started.</summary>
    public static void RegisterCallbacks()
    {
        var sdk = Sdk;
        sdk.RewardedVideoAvailabilityChanged += RewardedVideoAvailabilityChangedEvent;
        sdk.RewardedVideoOpened += RewardedVideoAdOpenedEvent;
        sdk.RewardedVideoStarted += static () => Log.Info($"{LogTag} {Now} RewardedVideoAdStartedEvent");
        sdk.RewardedVideoClicked += static reward => Log.Info($"{LogTag} {Now} RewardedVideoAdClickedEvent {Describe(reward)}");
        sdk.RewardedVideoEnded += static () => Log.Info($"{LogTag} {Now} RewardedVideoAdEndedEvent");
        sdk.RewardedVideoRewarded += RewardedVideoAdRewardedEvent;
        sdk.RewardedVideoClosed += RewardedVideoAdClosedEvent;
        sdk.RewardedVideoShowFailed += RewardedVideoAdShowFailedEvent;

        sdk.InterstitialReady += InterstitialAdReadyEvent;
        sdk.InterstitialLoadFailed += InterstitialAdLoadFailedEvent;
        sdk.InterstitialOpened += InterstitialAdOpenedEvent;
        sdk.InterstitialShowSucceeded += static () => Log.Info($"{LogTag} InterstitialAdShowSucceededEvent");
        sdk.InterstitialClicked += static () => Log.Info($"{LogTag} InterstitialAdClickedEvent");
        sdk.InterstitialClosed += InterstitialAdClosedEvent;
        sdk.InterstitialShowFailed += InterstitialAdShowFailedEvent;

        sdk.ImpressionSucceeded += ImpressionSuccessEvent;
    }

    private static void RewardedVideoAvailabilityChangedEvent(bool isAvailable)
    {
        IsRewardedVideoOK = isAvailable;
        Log.Info($"{LogTag} RewardedVideoAvailabilityChangedEvent : {isAvailable}");
    }

    private static void RewardedVideoAdOpenedEvent()
    {
        // Without this the time-out would report the video as failed 5 s after the request, while
        // it is still on the screen.
        StopTimeOut();
        Log.Info($"{LogTag} {Now} RewardedVideoAdOpenedEvent");
        Raise(new GRewardedVideoOpenEvent());
    }

    private static void RewardedVideoAdRewardedEvent(AdReward reward)
    {
        Log.Info($"{LogTag} {Now} RewardedVideoAdRewardedEvent {Describe(reward)}");
        // Nothing is paid yet, so on the bus the success comes after the close. A reward later
        // than the grace period still sets the mark, but the next ShowRewardedVideo clears it.
        bRewardVideoSucceed = true;
    }

    private static void RewardedVideoAdClosedEvent()
    {
        EndShow();
        Log.Info($"{LogTag} {Now} RewardedVideoAdClosedEvent bRewardVideoSucceed ： {bRewardVideoSucceed}");
        Raise(new GRewardedVideoCloseEvent());
        if (!bRewardVideoSucceed)
        {
            // Runs on the monetization host, which outlives the scene. The kept routine is what
            // IsAwaitingReward looks at until it is done.
            marks.Value.LateReward = QZ_MonetizationHost.Instance.StartRoutine(crRewardedVideoAdClosedEvent());
            return;
        }
        // The status is updated before the success is raised, so a listener that reads it already
        // finds this video counted.
        VZ_UserStatusManager.Instance.SetLastWatchRewardAdTime(Now);
        VZ_UserStatusManager.Instance.AddStatus(VZ_UserStatus.StatusType.TodayRewardAdView, 1);
        GiveReward();
    }

    /// <summary>A reward that is found only here is paid, but not counted among the videos of the day.</summary>
    private static IEnumerator crRewardedVideoAdClosedEvent()
    {
        yield return Wait.Seconds(RewardGrace);
        Log.Info($"{LogTag} {Now} crRewardedVideoAdClosedEvent bRewardVideoSucceed ： {bRewardVideoSucceed}");
        // With a grace of 0.1 s, a reward 0.05 s after the close is paid here, while one after 0.3
        // s finds the close without reward already raised.
        if (bRewardVideoSucceed)
            GiveReward();
        else
            Raise(new GRewardedVideoCloseWithoutRewardedEvent());
    }

    private static void GiveReward()
    {
        Raise(new GRewardedVideoSuccessEvent());
        // Clears the mark so that one reward cannot pay for two closes.
        bRewardVideoSucceed = false;
    }

    /// <summary>
    /// Reached from the SDK, and also from crTimeOut with code 0 when the video has neither opened
    /// nor failed within 5 s.
    /// </summary>
    private static void RewardedVideoAdShowFailedEvent(AdError error)
    {
        EndShow();
        Log.Error($"{LogTag} {Now} RewardedVideoAdShowFailedEvent {error.Code}-{error.Description}");
        Raise(new GRewardedVideoFailedEvent());
    }

    private static void InterstitialAdReadyEvent()
    {
        (IsLoadingInterstitial, IsInterstitialOK) = (false, true);
        Log.Info($"{LogTag} InterstitialAdReadyEvent");
    }

    private static void InterstitialAdLoadFailedEvent(AdError error)
    {
        // Lets the frame handler of QZ_IronSourceInit try again, which it does about every 1.5 s
        // while no ad is playing and none is ready. As long as this mark is set, it only restarts
        // its wait.
        IsLoadingInterstitial = false;
        Log.Warning($"{LogTag} InterstitialAdLoadFailedEvent {error.Code}-{error.Description}");
    }

    private static void InterstitialAdOpenedEvent()
    {
        StopTimeOut();
        // The loaded ad is used up by being shown, so the mark must fall for another to be loaded.
        IsInterstitialOK = false;
        Log.Info($"{LogTag} InterstitialAdOpenedEvent");
        Raise(new GInterstitialOpenEvent());
    }

    private static void InterstitialAdClosedEvent()
    {
        // Ends the playing mode, during which the frame handler of QZ_IronSourceInit loads no new
        // interstitial.
        EndShow();
        Log.Info($"{LogTag} InterstitialAdClosedEvent");
        Raise(new GInterstitialCloseEvent());
    }

    private static void InterstitialAdShowFailedEvent(AdError error)
    {
        EndShow();
        Log.Error($"{LogTag} InterstitialAdShowFailedEvent {error.Code}-{error.Description}");
        Raise(new GInterstitialFailedEvent());
    }

    /// <summary>One impression is reported as a purchase twice: here with the SDK's revenue, later with what the attribution service makes of it.</summary>
    private static void ImpressionSuccessEvent(ImpressionData? data)
    {
        Log.Warning($"{LogTag} {Now} ImpressionSuccessEvent impressionData = {data}");
        if (data == null)
            return;
        QZ_OrvikAttributeManager.ImpressionData = data;
        // ImpressionType is the placement name that BeginShow stored with the latest request. A
        // missing revenue is reported as 0, so the impression itself still counts.
        var (revenue, type) = (data.revenue ?? 0, QZ_OrvikAttributeManager.ImpressionType);
        QZ_AnalyticsUtility.AdRevenue(
            placementId.ToString(), data.adUnit, data.adNetwork, data.precision, data.encryptedCPM, isAdsReady: true, revenue, data.lifetimeRevenue ?? 0);
        QZ_AnalyticsUtility.AfPurchase(data.adNetwork ?? "", data.placement ?? "", type, (float)revenue, "USD");
        Log.Warning($"{LogTag} {Now} ImpressionSuccessEvent {data.instanceId} - {data.adNetwork} - {type} - {revenue} ");
        QZ_OrvikAttributeManager.ReportImpression();
    }

    private static string Describe(AdReward reward) => $"{reward.PlacementName} - {reward.RewardName} - {reward.RewardAmount}";
}
