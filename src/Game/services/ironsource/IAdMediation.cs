namespace Quarvel.Air.IronSourceSDK;

/// <summary>The SDK that fetches and shows ads. It loads rewarded videos by itself, and raises its events on the main thread.</summary>
public interface IAdMediation
{
    event Action<bool>? RewardedVideoAvailabilityChanged;
    event Action? RewardedVideoOpened;
    event Action? RewardedVideoStarted;
    event Action<AdReward>? RewardedVideoClicked;
    event Action? RewardedVideoEnded;

    /// <summary>It may come before or after the close.</summary>
    event Action<AdReward>? RewardedVideoRewarded;
    event Action? RewardedVideoClosed;
    event Action<AdError>? RewardedVideoShowFailed;

    event Action? InterstitialReady;
    event Action<AdError>? InterstitialLoadFailed;
    event Action? InterstitialOpened;
    event Action? InterstitialShowSucceeded;
    event Action? InterstitialClicked;
    event Action? InterstitialClosed;
    event Action<AdError>? InterstitialShowFailed;

    event Action<ImpressionData?>? ImpressionSucceeded;

    /// <summary>Whether ads may use data from the device; before <see cref="Init"/>.</summary>
    void SetConsent(bool consent);

    void SetMetaData(string key, string value);

    void Init(string appKey, params IReadOnlyList<string> adUnits);

    bool IsRewardedVideoAvailable();

    void ShowRewardedVideo();

    void LoadInterstitial();

    bool IsInterstitialReady();

    void ShowInterstitial();

    void OnApplicationPause(bool isPaused);
}

/// <summary>What the SDK's own settings promise for a video. The game's views decide what is really paid.</summary>
public sealed record AdReward(string PlacementName, string RewardName, int RewardAmount);

public sealed record AdError(int Code, string Description);
