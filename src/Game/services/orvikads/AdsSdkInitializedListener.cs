/// <summary>Loads the first ads, on the SDK's thread.</summary>
public sealed class AdsSdkInitializedListener(QZ_OrvikAdsManager manager, Log log) : ISdkInitializedListener
{
    public void onInitialized()
    {
        log.Info("初始化OrvikAds 成功");
        manager.Inited = true;
        manager.LoadRewarded();
        manager.LoadInterstitial();
    }
}
