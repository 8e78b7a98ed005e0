using System.Collections;
using Quarvel.Air.Analytics;
using Quarvel.Air.IronSourceSDK;
using TamselFramework;

/// <summary>From the first frame of the game to the map.</summary>
public sealed partial class VZ_GameInitLoading
{
    /// <summary>Seconds that the map waits for anything outside.</summary>
    public const float OutsidePatience = 10;

    private const float SettleTime = 0.3f;

    private static readonly string[] loadingCaptions = ["Loading .", "Loading . .", "Loading . . .", "Loading"];

    private bool bLoadingEnd;
    private float loadedAt;

    /// <summary>What the first visit makes when the scene wakes. Each keeps itself through all scene changes.</summary>
    public IReadOnlyList<Func<SceneObject>> serviceTemplates { get; init; } = [];

    /// <summary>Further ones, which it makes when the scene starts.</summary>
    public IReadOnlyList<Func<SceneObject>> delayTemplates { get; init; } = [];

    protected override void HandleCreated()
    {
        var device = Host.Current.Device;
        (mSelf.Value, loadedAt, device.FullScreen) = (this, Time.Now, true);
        isFirstTime = VZ_UserStatusManager.bFirstTimeInLoading;
        VZ_UserStatusManager.bFirstTimeInLoading = false;
        if (isFirstTime)
        {
            QZ_AnalyticsUtility.OpenApp();
            StartupObjects.Create(serviceTemplates);
        }
        base.HandleCreated();
        AdaptToTallScreen();

        GameDebug.Log("ANDROID MEMORY SIZE: " + device.MemoryMegabytes);
        VZ_GameUtility.isLowMemory |= device.MemoryMegabytes < LowMemoryBelow;
        device.TargetFrameRate = FrameRate;
        if (isFirstTime && VZ_GameAssetManager.Instance.GetBundleLoadingState() == BundleLoadingState.None)
            VZ_GameAssetManager.Instance.StartDownloading();
    }

    protected override void HandleStarted()
    {
        if (isFirstTime)
        {
            StartupObjects.Create(delayTemplates);
            StartRoutine(StartLoading());
        }
        StartRoutine(UpdateUI());
    }

    private IEnumerator StartLoading()
    {
        ShowLoadingText(true);
        for (var timer = 0f; !bLoadingEnd; timer += Time.Delta)
        {
            LoadingText.Value = loadingCaptions[(int)timer % loadingCaptions.Length];
            yield return null;
        }
        ShowLoadingText(false);
    }

    /// <summary>The text comes and goes with the plaque on which it stands.</summary>
    private void ShowLoadingText(bool shows) => LoadingText.Object.Parent!.Active = shows;

    private IEnumerator UpdateUI()
    {
        var status = VZ_UserStatusManager.Instance;
        if (status.GetActiveTime() == 0)
            status.SetActiveTime(Host.Current.DeviceClock.Now.Ticks);
        Host.Current.Log.Warning($"{LogTag} Userid is {QZ_AnalyticsData.PlayerId}");

        if (isFirstTime)
            yield return StartRoutine(StartUp());
        bLoadingEnd = true;

        yield return Wait.Seconds(SettleTime);

        // Only a person can keep this waiting: the consent has its own limit for the service that it asks.
        while (!QZ_IronSourceInit.IsGDPROK)
            yield return null;
        ShowGameStart();
    }

    private IEnumerator StartUp()
    {
        while (!VZ_GameAssetManager.Instance.IsDownloadEnd())
            yield return null;
        InitGameManager();
        untriedReceipts.Value.UnionWith(VZ_UserSocialManager.Instance.SocialSave.VerityIAPDic.Keys);
        ServiceObjects.InitSDKManager();
        _ = VZ_GameUpdateMain.Instance;
        VZ_NetworkHost.Instance.Init();
        VZ_CheatPanelMain.StartIfAsked();
        foreach (var pool in Pools)
            PoolManager.Init(pool);

        yield return null;
        yield return StartRoutine(WaitForOutside(static () => !VZ_FacebookUtility.IsPresent || VZ_FacebookUtility.IsInitialized, "the social kit"));

        DailyBookkeeping.Run();
        VZ_UserStatusManager.Instance.SetLastLoginTick(UnbiasedTime.Instance.Now.Ticks);
    }

    /// <summary>Loads the tables and brings the player's records up to date, once the download has ended.</summary>
    public static void InitGameManager()
    {
        VZ_GDEDataManagerEx.InitData(VZ_GameConstantConfig.GDEFullPath);
        MarloEventManager.Instance.Raise(new InitTableFinishedEvent());
        _ = TranslateManager.Instance;
        TutorialManager.Instance.Touch();
        VZ_UserItemManager.Instance.ForceRefresh();
        VZ_UserStatusManager.Instance.RefreshStatus();
        VZ_UserStatusManager.Instance.CheckLogin();
        VZ_PlayingTimer.Instance?.Init();
        StartOptions.Current.Prepare();
    }

    /// <summary>Waits for an answer from outside. After <see cref="OutsidePatience"/> it gives up, with a warning.</summary>
    private static IEnumerator WaitForOutside(Func<bool> hasCome, string what)
    {
        var end = Time.Now + OutsidePatience;
        while (!hasCome() && Time.Now < end)
            yield return null;
        if (!hasCome())
            Host.Current.Log.Warning($"{LogTag} Going on without {what}, which has not answered in {OutsidePatience} s.");
    }

    private void ShowGameStart()
    {
        GameDebug.Log("ShowGameStart Start");
        VZ_GameSoundManager.Instance?.PlayBGM(BGMClip);
        if (isFirstTime)
            LocalAssetBundles.LoadAssetBundles(force: false);
        LoadInGameScene();
        QZ_AnalyticsUtility.UpdateUserProperties();
    }
}
