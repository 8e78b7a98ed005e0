using System.Collections;
using Quarvel.Air.Monetization;
using TamselFramework;

namespace Quarvel.Air.IronSourceSDK;

/// <summary>The game's ad system: it turns requests into calls of the SDK, and the SDK's events into those of the bus.</summary>
public sealed partial class QZ_IronSourceWrapper : SimpleSingleton<QZ_IronSourceWrapper>, QZ_IMonetizationSystem
{
    public const string LogTag = "[QZ_IronSourceWrapper]";

    /// <summary>Seconds after which an ad that has neither opened nor failed counts as failed, so that nobody waits for it for ever.</summary>
    public const float OpenTimeOut = 5;

    private static readonly PerHost<Marks> marks = new(static () => new Marks());

    /// <summary>From the request for an ad to its close or failure.</summary>
    public static bool IsInPlayingMode { get => marks.Value.Playing; private set => marks.Value.Playing = value; }
    public static bool IsLoadingInterstitial { get => marks.Value.LoadingInterstitial; private set => marks.Value.LoadingInterstitial = value; }
    public static bool IsRewardedVideoOK { get => marks.Value.RewardedVideoOK; private set => marks.Value.RewardedVideoOK = value; }
    public static bool IsInterstitialOK { get => marks.Value.InterstitialOK; private set => marks.Value.InterstitialOK = value; }

    /// <summary>The SDK has reported the reward of the current video.</summary>
    public static bool bRewardVideoSucceed { get => marks.Value.Rewarded; private set => marks.Value.Rewarded = value; }

    /// <summary>A video has closed without its reward, which may still come.</summary>
    public static bool IsAwaitingReward => marks.Value.LateReward is { IsDone: false };

    /// <summary>Under which the revenue of the next impression is reported.</summary>
    public static EPlacement placementId { get => marks.Value.Placement; set => marks.Value.Placement = value; }

    /// <summary>The facade makes no use of this class in a host that has none.</summary>
    private static IAdMediation Sdk => Host.Current.Outside<IAdMediation>()!;

    private static Log Log => Host.Current.Log;

    /// <summary>Does nothing: the SDK loads them by itself.</summary>
    public void LoadRewardedVideo() { }

    public bool IsRewardedVideoReady()
    {
        IsRewardedVideoOK = Sdk.IsRewardedVideoAvailable();
        Log.Info($"{LogTag} IsRewardedVideoOK {IsRewardedVideoOK}");
        return IsRewardedVideoOK;
    }

    public void ShowRewardedVideo(string placement)
    {
        Log.Info($"{LogTag} ShowRewardedVideo {placement}");
        bRewardVideoSucceed = false;
        BeginShow(placement, RewardedVideoAdShowFailedEvent);
        Sdk.ShowRewardedVideo();
    }

    public void LoadInterstitial()
    {
        Log.Info($"{LogTag} LoadInterstitial");
        IsLoadingInterstitial = true;
        Sdk.LoadInterstitial();
    }

    public bool IsInterstitialReady()
    {
        IsInterstitialOK = Sdk.IsInterstitialReady();
        Log.Info($"{LogTag} IsInterstitialReady {IsInterstitialOK}");
        return IsInterstitialOK;
    }

    public void ShowInterstitial(string placement)
    {
        Log.Info($"{LogTag} ShowInterstitial {placement}");
        BeginShow(placement, InterstitialAdShowFailedEvent);
        Sdk.ShowInterstitial();
    }

    private static void BeginShow(string placement, Action<AdError> failed)
    {
        QZ_OrvikAttributeManager.ImpressionType = placement;
        IsInPlayingMode = true;
        StopTimeOut();
        marks.Value.TimeOut = QZ_MonetizationHost.Instance.StartRoutine(crTimeOut(failed));
    }

    private static void EndShow()
    {
        IsInPlayingMode = false;
        StopTimeOut();
    }

    private static void StopTimeOut() => marks.Value.TimeOut?.Stop();

    private static IEnumerator crTimeOut(Action<AdError> failed)
    {
        yield return Wait.Seconds(OpenTimeOut);
        failed(new AdError(0, "No answer"));
    }

    private static void Raise(MarloGameEvent news) => MarloEventManager.Instance.Raise(news);

    private sealed class Marks
    {
        public bool Playing, LoadingInterstitial, RewardedVideoOK, InterstitialOK, Rewarded;
        public EPlacement Placement = EPlacement.BackToMap;
        public Routine? TimeOut, LateReward;
    }
}
