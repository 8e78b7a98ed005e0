using Quarvel.Air.Analytics;
using TamselFramework;

/// <summary>
/// The controller of the home scene. Its first visit runs the start-up of the game; every visit shows the map, lets the popups that
/// are due come up, and answers the map's buttons.
/// </summary>
public sealed partial class VZ_GameInitLoading : VZ_SceneWithCommonPopups
{
    public const string LogTag = $"[{nameof(VZ_GameInitLoading)}]";

    /// <summary>Screens with a greater height to width get their top moved down.</summary>
    private const float TallScreen = 2.1f;

    private const int LowMemoryBelow = 300, FrameRate = 30;
    private const float ReviewCounterX = 214;
    private const float PopupDelay = 1;

    private static readonly PerHost<VZ_GameInitLoading?> mSelf = new();

    private bool isFirstTime = true;
    private bool wasMapShown;
    private int popupLayerCount;
    private SceneObject? _blockInputView;

    /// <summary>None outside the home scene.</summary>
    public static VZ_GameInitLoading? Instance => mSelf.Value.IsAlive() ? mSelf.Value : null;

    public SceneObject GameMainScene { get; private set; } = null!;
    public SceneObject GoLoadingImg { get; private set; } = null!;
    public SceneObject GameSceneButtom { get; private set; } = null!;
    public SceneObject TopProperty { get; private set; } = null!;
    public SceneObject Content { get; private set; } = null!;
    public SceneObject SettingButton { get; private set; } = null!;
    public Button LoginBonusButton { get; private set; } = null!;
    public Button StartGameButton { get; private set; } = null!;
    public Text StarGameMeshLevel { get; private set; } = null!;
    public Text LoadingText { get; private set; } = null!;

    // What review mode shows, hides or moves.
    public SceneObject IOSShowStoreClose { get; private set; } = null!;
    public SceneObject IOSHideCoin { get; private set; } = null!;
    public SceneObject IOSHideDollar { get; private set; } = null!;
    public SceneObject IOSHideHeart { get; private set; } = null!;
    public SceneObject IOSStoreIcon { get; private set; } = null!;
    public SceneObject IOSSettingButton { get; private set; } = null!;

    // Where rewards fly: coins, cash, lives, and everything else.
    public SceneObject CoinAnchor { get; private set; } = null!;
    public SceneObject DollarAnchor { get; private set; } = null!;
    public SceneObject HeartAnchor { get; private set; } = null!;
    public SceneObject LevelAnchor { get; private set; } = null!;

    public VZ_UILoadingGameEvent LoadingGameEvent { get; private set; } = null!;
    public VZ_UILoadingTheme? loadingTheme { get; private set; }
    public VZ_UIGameMainScene gameMainScene { get; private set; } = null!;
    public VZ_UIGameMainButton GameMainButton { get; private set; } = null!;

    /// <summary>Every canvas of the map names it: switched off, the whole map is hidden and takes no pointer.</summary>
    public Camera MapCamera { get; } = new();

    public AudioClip? BGMClip { get; init; }

    /// <summary>The values of the scene's shader.</summary>
    public Dictionary<string, float> material { get; } = [];

    /// <summary>The first visit of the map in this run of the game.</summary>
    public bool IsFirstTime => isFirstTime;

    /// <summary>The layer of the panels.</summary>
    public static SceneObject root => VZ_UIManager.Instance.GetHightLightLayer();

    /// <summary>The input shield, made on first use.</summary>
    public SceneObject BlockInputView => _blockInputView ??= MakeShield();

    public bool HaveNoPopups() => popupLayerCount <= 0;

    /// <summary>
    /// The map is shown, no switch has begun, and nothing lies above it. Popups count themselves, but the start view, the curtain, an advert
    /// and a scene on top don't: so it also looks at the panel layer, and at what a click would hit.
    /// </summary>
    public bool IsMapBare()
    {
        if (!GameMainScene.Active || !HaveNoPopups() || VZ_UILoadLevelManager.IsSwitching || LotteryScene.IsLoaded)
            return false;
        foreach (var panel in root.Children)
            if (panel.Active)
                return false;
        return Host.Current.Input.FrontMost(Host.Current.Screen.Size / 2) is { } front && front.IsBelow(Content);
    }

    public override bool HaveRewardView() => root.Find($"{VZ_UIRewardView.Panel}(Clone)") is { Active: true };

    /// <summary>Where an item flies to.</summary>
    public SceneObject AnchorOf(int itemId) => itemId switch
    {
        VZ_UserItem.diamondId => CoinAnchor,
        VZ_UserItem.dollarId => DollarAnchor,
        VZ_UserItem.staminaId or VZ_UserItem.infiniteId => HeartAnchor,
        _ => LevelAnchor,
    };

    /// <summary>Hides the map and lets a fresh logo drop in.</summary>
    public void InitLoadingScene()
    {
        GameMainScene.Active = GameSceneButtom.Active = TopProperty.Active = false;
        loadingTheme?.InitView();
        ResetThemeTrigger();
    }

    public void ResetThemeTrigger() => loadingTheme?.SetThemeTrigger(VZ_UILoadingTheme.Appear);

    public void TryShaderworking() => material["_StartTime"] = Time.Now - loadedAt;

    private SceneObject MakeShield()
    {
        var shield = VZ_GameAssetManager.LoadGameObject(InputShield.Path);
        VZ_TransformUtility.SetParent(shield, GetHighlightLayer());
        return shield;
    }

    private void AdaptToTallScreen()
    {
        const float offset = VZ_GameUtility.IphoneXTopOffset;
        if (Host.Current.Screen.Height / Host.Current.Screen.Width <= TallScreen)
            return;
        Content.Size = new(0, -offset);
        Content.AnchoredPosition = new(0, -offset / 2);
        TopProperty.At(0, TopProperty.Position.Y - offset);
        LoadingGameEvent.Object.At(0, LoadingGameEvent.Object.Position.Y - offset);
    }

    /// <summary>Shows the map; at the start of the game a new player, or one for whom a level was asked, goes straight into it.</summary>
    private void LoadInGameScene()
    {
        if (isFirstTime && StartOptions.Current.SkipsMap(VZ_UserStatusManager.Instance.GetClearedLevel()))
        {
            if (StartOptions.Current.NeedsStartView)
                VZ_UIStartLevelView.Open(EnterLevel, EnterLevel);
            else
                EnterLevel();
            return;
        }

        // The tab bar must be active before the store page, which raises the event for its red dot when it wakes.
        if (QZ_AnalyticsUtility.UseReviewMode)
            ArrangeForReview();
        else
        {
            GameSceneButtom.Active = true;
            IOSStoreIcon.Active = IOSShowStoreClose.Active = IOSSettingButton.Active = false;
        }
        TopProperty.Active = GameMainScene.Active = true;
        GoLoadingImg.Active = false;
        ShowLoadingText(false);

        ShowLevelNumber();
        loadingTheme?.GotoGameScene();
        LoadingGameEvent.Init();
        GameMainButton.InitView();
        if (!wasMapShown)
            Welcome();
        QZ_AnalyticsUtility.UpdateUserItemProperties();
    }

    /// <summary>What happens once for each visit, however often the map is shown.</summary>
    private void Welcome()
    {
        wasMapShown = true;
        StartGameButton.AddClick(OnClickMainLevelButton);
        EngineTimer.Start(this, PopupDelay, () => StartRoutine(crProcessPopups()));

        // On later visits the curtain opens on a map that is all there.
        if (isFirstTime)
            Object.Get<ClipPlayer>()!.Play();
    }

    /// <summary>No cash and no tabs; the shop and the settings move into the top bar.</summary>
    public void ArrangeForReview()
    {
        IOSShowStoreClose.Active = IOSStoreIcon.Active = IOSSettingButton.Active = true;
        IOSHideDollar.Active = false;
        var coinButton = IOSHideCoin.Get<Button>()!;
        coinButton.Enabled = coinButton.Interactable = false;
        IOSHideHeart.At(-ReviewCounterX, IOSHideHeart.Position.Y);
        IOSHideCoin.At(ReviewCounterX, IOSHideCoin.Position.Y);
        SettingButton.SetParent(IOSSettingButton, keepWorld: false);
        SettingButton.At(0, 0);
    }

    private void ShowLevelNumber() =>
        TranslateManager.Instance.InitTextComponent(
            StarGameMeshLevel, nameof(LanguageEnum.UI_Common_Level), VZ_UserStatusManager.Instance.GetClearedLevel() + 1);

    private static void EnterLevel()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetLastVisitedLevel(status.GetClearedLevel() + 1);
        VZ_UILoadLevelManager.LoadLevel();
        GameDebug.Log("level is " + status.GetClearedLevel());
    }
}
