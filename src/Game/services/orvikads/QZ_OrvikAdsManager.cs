using System.Collections;
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Monetization;

/// <summary>A second ad system. It starts its SDK and loads, but the facade hands it no request.</summary>
/// <remarks>Its listeners call it from the SDK's thread, so it holds what it needs and asks no static of the host.</remarks>
public sealed class QZ_OrvikAdsManager : KeptService<QZ_OrvikAdsManager>, QZ_IMonetizationSystem
{
    private volatile bool inited, completeReward;
    private IOrvikAds? sdk;
    private Log log = null!;

    public static QZ_OrvikAdsManager? Instance => inst;

    public string APP_KEY { get; init; } = BuildSettings.Find("ORVIK_ADS_KEY") ?? "";
    public string SECRET_KEY { get; init; } = BuildSettings.Find("ORVIK_ADS_SECRET") ?? "";

    /// <summary>The SDK has reported its start. Until then nothing is ready, and requests are ignored.</summary>
    public bool Inited { get => inited; set => inited = value; }

    /// <summary>The current video has been watched to its end.</summary>
    public bool CompleteReward { get => completeReward; set => completeReward = value; }

    /// <summary>What the SDK would show its ads on; none without an SDK.</summary>
    public Screen? Current => sdk == null ? null : Host.Current.Screen;

    public void InitOrvikAds()
    {
        if (sdk == null)
            return;
        log.Info("初始化OrvikAds");
        var queue = QZ_GameAdsMessageManager.Instance;
        sdk.Init(APP_KEY, SECRET_KEY, new AdsSdkInitializedListener(this, log));
        sdk.AddRewardedVideoListener(new OrvikRewardedVideoListener(this, queue, log));
        sdk.AddInterstitialListener(new OrvikInterstitialListener(queue, log));
    }

    public void SetDebug() => sdk?.SetDebug(true);

    public void LoadRewarded() => Started("Orvik Ads load rewarded video ")?.LoadRewardedVideo();

    /// <summary>Does nothing; see <see cref="LoadRewarded"/>.</summary>
    public void LoadRewardedVideo() { }

    public bool IsRewardedVideoReady() => Ask("Orvik Ads check rewarded video ", static ads => ads.HasRewardedVideo());

    public bool IsRewardedVideoReady(double biddingPrice) => Ask("Orvik Ads check rewarded video 竞价模式 ", ads => ads.HasRewardedVideo(biddingPrice));

    public void ShowRewardedVideo(string placement)
    {
        if (Started("Orvik Ads show rewarded video ") is not { } ads)
            return;
        CompleteReward = false;
        ads.ShowRewardedVideo();
    }

    public void LoadInterstitial() => Started("Orvik Ads load inter video ")?.LoadInterstitial();

    public bool IsInterstitialReady() => Ask("Orvik Ads check inter video ", static ads => ads.HasInterstitial());

    public bool IsInterstitialReady(double biddingPrice) => Ask("Orvik Ads check inter video 竞价模式 ", ads => ads.HasInterstitial(biddingPrice));

    public void ShowInterstitial(string placement) => Started("Orvik Ads show inter video ")?.ShowInterstitial();

    protected override void StartService()
    {
        (sdk, log) = (Host.Current.Outside<IOrvikAds>(), Host.Current.Log);
        QZ_OrvikAdapter.Instance.SetOrvikSystem(this);
        StartRoutine(crInit());
    }

    private IEnumerator crInit()
    {
        while (!QZ_AppsFlyerInit.IsAFInited)
            yield return null;
        InitOrvikAds();
    }

    /// <summary>The SDK if it takes requests; then the line goes to the log.</summary>
    private IOrvikAds? Started(string line)
    {
        if (sdk == null || !Inited)
            return null;
        log.Info(line);
        return sdk;
    }

    private bool Ask(string line, Func<IOrvikAds, bool> question)
    {
        if (sdk == null || !Inited)
            return false;
        var answer = question(sdk);
        log.Info(line + answer);
        return answer;
    }
}
