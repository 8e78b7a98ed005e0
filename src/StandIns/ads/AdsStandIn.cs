using Quarvel.Air.IronSourceSDK;

namespace StandIns;

/// <summary>Shows a short intermission in place of an advert. It earns nothing. While it fails, it loads none and shows none.</summary>
public sealed partial class AdsStandIn : StandIn, IAdMediation
{
    private static readonly AdError noneLoaded = new(1, "No advert is loaded");

    private bool hasVideo, hasInterstitial;

    public event Action<bool>? RewardedVideoAvailabilityChanged;
    public event Action? RewardedVideoOpened, RewardedVideoStarted, RewardedVideoEnded, RewardedVideoClosed;
    public event Action<AdReward>? RewardedVideoRewarded;
    public event Action<AdError>? RewardedVideoShowFailed, InterstitialLoadFailed, InterstitialShowFailed;
    public event Action? InterstitialReady, InterstitialOpened, InterstitialShowSucceeded, InterstitialClosed;
    public event Action<ImpressionData?>? ImpressionSucceeded;

    // The intermission leads nowhere, so nothing on it can be clicked.
    event Action<AdReward>? IAdMediation.RewardedVideoClicked { add { } remove { } }
    event Action? IAdMediation.InterstitialClicked { add { } remove { } }

    public AdEnding Ending { get; set; }

    /// <summary>From the opening to the close; without it 5 for a video and 2 for an interstitial.</summary>
    public float? Seconds { get; set; }

    /// <summary>Seconds after the close at which the reward is reported; without it, before the close.</summary>
    public float? RewardAfterClose { get; set; }

    /// <summary>From the request for an advert to its end.</summary>
    public bool IsShowing => show != null;

    private bool Loads => Manner == Manner.Answers && Ending != AdEnding.None;

    /// <summary>From now on each advert ends that way after so many seconds.</summary>
    public void Script(AdEnding ending, float seconds = 1) => (Ending, Seconds) = (ending, seconds);

    public void SetConsent(bool consent) => Note(nameof(SetConsent), consent);

    public void SetMetaData(string key, string value) => Note(nameof(SetMetaData), key, value);

    public void Init(string appKey, params IReadOnlyList<string> adUnits)
    {
        Note(nameof(Init), [.. adUnits]);
        Later(() =>
        {
            hasVideo = true;
            RewardedVideoAvailabilityChanged?.Invoke(Loads);
        });
    }

    public bool IsRewardedVideoAvailable() => hasVideo && Loads && !IsShowing;

    public bool IsInterstitialReady() => hasInterstitial && Loads && !IsShowing;

    public void LoadInterstitial()
    {
        Note(nameof(LoadInterstitial));
        Later(() =>
        {
            if (hasInterstitial = Loads)
                InterstitialReady?.Invoke();
            else
                InterstitialLoadFailed?.Invoke(noneLoaded);
        });
    }

    public void ShowRewardedVideo()
    {
        Note(nameof(ShowRewardedVideo));
        if (IsRewardedVideoAvailable())
            Begin(isVideo: true);
        else
            Later(() => RewardedVideoShowFailed?.Invoke(noneLoaded));
    }

    public void ShowInterstitial()
    {
        Note(nameof(ShowInterstitial));
        if (IsInterstitialReady())
            Begin(isVideo: false);
        else
            Later(() => InterstitialShowFailed?.Invoke(noneLoaded));
    }

    public void OnApplicationPause(bool isPaused) => Note(nameof(OnApplicationPause), isPaused);
}
