namespace StandIns;

/// <summary>The second SDK for ads: it starts and loads, and shows nothing. Whoever wants more speaks to its listeners.</summary>
public sealed class OrvikAdsStandIn : StandIn, IOrvikAds
{
    private bool hasVideo, hasInterstitial;

    public IOrvikRewardedVideoListener? VideoListener { get; private set; }

    public IOrvikInterstitialListener? InterstitialListener { get; private set; }

    public void Init(string appKey, string secretKey, ISdkInitializedListener listener)
    {
        // The two keys are left out of the noted call.
        Note(nameof(Init));
        LaterUnlessFailing(listener.onInitialized);
    }

    public void SetDebug(bool isDebug) => Note(nameof(SetDebug), isDebug);

    /// <summary>
    /// There is room for one listener: a second call replaces the first.
    /// </summary>
    public void AddRewardedVideoListener(IOrvikRewardedVideoListener listener) => VideoListener = listener;

    public void AddInterstitialListener(IOrvikInterstitialListener listener) => InterstitialListener = listener;

    public void LoadRewardedVideo()
    {
        Note(nameof(LoadRewardedVideo));
        LaterUnlessFailing(() =>
        {
            hasVideo = true;
            // The listener is looked up when the answer comes, so one added after the request
            // still hears of it.
            VideoListener?.onRewardedVideoLoadSuccess();
        });
    }

    public void LoadInterstitial()
    {
        Note(nameof(LoadInterstitial));
        LaterUnlessFailing(() =>
        {
            hasInterstitial = true;
            InterstitialListener?.onInterstitialLoadSuccess();
        });
    }

    // Its adverts pay nothing, so they meet no price above that.
    public bool HasRewardedVideo(double? biddingPrice = null) => hasVideo && biddingPrice is not > 0;

    /// <summary>
    /// No price and a price of 0 both pass; 0.01 does not.
    /// </summary>
    public bool HasInterstitial(double? biddingPrice = null) => hasInterstitial && biddingPrice is not > 0;

    public void ShowRewardedVideo() => Note(nameof(ShowRewardedVideo));

    public void ShowInterstitial() => Note(nameof(ShowInterstitial));
}
