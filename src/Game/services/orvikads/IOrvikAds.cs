/// <summary>A second SDK for ads. It calls its listeners on a thread of its own, and may be called from there.</summary>
public interface IOrvikAds
{
    void Init(string appKey, string secretKey, ISdkInitializedListener listener);

    void SetDebug(bool isDebug);

    void AddRewardedVideoListener(IOrvikRewardedVideoListener listener);

    void LoadRewardedVideo();

    /// <param name="biddingPrice">What the ad must pay at least.</param>
    bool HasRewardedVideo(double? biddingPrice = null);

    void ShowRewardedVideo();

    void AddInterstitialListener(IOrvikInterstitialListener listener);

    void LoadInterstitial();

    /// <inheritdoc cref="HasRewardedVideo"/>
    bool HasInterstitial(double? biddingPrice = null);

    void ShowInterstitial();
}

public interface IOrvikRewardedVideoListener
{
    void onRewardedVideoLoadSuccess();

    void onRewardedVideoStarted();

    void onRewardedVideoCompleted();

    void onRewardedVideoClosed();

    void onRewardedVideoClicked();
}

public interface IOrvikInterstitialListener
{
    void onInterstitialLoadSuccess();

    void onInterstitialStarted();

    void onInterstitialClosed();

    void onInterstitialClicked();

    void onInterstitialCompleted();
}
