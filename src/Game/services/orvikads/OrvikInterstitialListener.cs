/// <summary>Hears of an interstitial on the SDK's thread, and queues all that the game has to do about it.</summary>
public sealed class OrvikInterstitialListener(QZ_GameAdsMessageManager queue, Log log) : IOrvikInterstitialListener
{
    public void onInterstitialLoadSuccess() => log.Info("OrvikAds onInterstitialLoadSuccess");

    public void onInterstitialStarted()
    {
        log.Info("OrvikAds onInterstitialStarted");
        queue.Raise(new InterstitialOpenEvent());
    }

    public void onInterstitialClosed()
    {
        log.Info("OrvikAds onInterstitialClosed");
        queue.Raise(new InterstitialCloseEvent());
        queue.Raise(new ReportImpressionGameEvent());
        queue.Raise(new InterstitialPlaySuccessGameEvent());
    }

    public void onInterstitialClicked() => log.Info("OrvikAds onInterstitialClicked");

    public void onInterstitialCompleted() => log.Info("OrvikAds onInterstitialCompleted");
}
