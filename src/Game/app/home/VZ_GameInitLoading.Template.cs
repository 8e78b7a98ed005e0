/// <summary>The home scene. Map and bars start hidden, so that nothing asks for a table or a text before the download has ended.</summary>
public sealed partial class VZ_GameInitLoading
{
    /// <summary>
    /// Pages lie side by side in steps of this width: store at -1080, home in the middle, cash at
    /// 1080, and a wing at -2160 and 2160.
    /// </summary>
    private const float PageWidth = 1080;

    /// <summary>
    /// Being an iterator, it builds nothing until it is enumerated. The order of its steps matters,
    /// because the helpers fill properties of home that later helpers read.
    /// </summary>
    public static IEnumerable<SceneObject> Build()
    {
        var highlight = new SceneObject("HighlightLayer") { Stretch = 0 };
        var home = new VZ_GameInitLoading
        {
            SceneType = ESceneType.GameLoading,
            BGMClip = Host.Current.Assets.Clip("music-map"),
            Pools = PuzzlePools.All,
            highlightLayer = highlight,
            serviceTemplates = [.. StartupObjects.Templates, .. ServiceObjects.Templates],
        };
        // This canvas needs the camera of home, while home needs the layer in its initializer, so
        // the layer is made first and gets its canvas only here.
        highlight.With(new Canvas { Layer = SortingLayer.PopUpMenu, Order = CanvasOrder.MapHighlight, Camera = home.MapCamera });

        home.GoLoadingImg = LoadingScreen.Template(out var theme, out var caption);
        (home.loadingTheme, home.LoadingText) = (theme, caption);
        // The tab buttons handed out here go on to Strip, so that the strip and the tab bar share
        // the same ones.
        home.GameSceneButtom = VZ_UIGameMainButton.Template(home.SwitchSceneClick, out var tabs);
        home.GameMainButton = home.GameSceneButtom.Get<VZ_UIGameMainButton>()!;
        // Must run before Strip: Strip calls Icons, which hands IOSHideDollar to LoadingGameEvent,
        // and TopBar is what sets it.
        home.TopProperty = home.TopBar();
        home.GameMainScene = home.Strip(tabs);
        // IsMapBare takes the map as uncovered only if the front object at the screen's centre
        // lies below Content. The loading screen, bars and highlight layer are therefore its
        // siblings, not its children.
        home.Content = new SceneObject("Content") { Stretch = 0, Children = { home.GameMainScene } };

        var bars = new SceneObject("Bars") { Stretch = 0, Components = { new Canvas { Order = CanvasOrder.MapBars, Camera = home.MapCamera } } };
        // The clip doesn't play on show because Welcome starts it, on the first visit only.
        yield return new SceneObject("Home")
        {
            IsScreen = true,
            Components =
            {
                home, home.MapCamera, new Canvas { Camera = home.MapCamera }, new VZ_GameQuit(), Sides.Night(),
                new ClipPlayer { PlaysOnShow = false, Clips = { Entrance() } },
            },
            Children = { home.GoLoadingImg, home.Content, bars.Holding(home.TopProperty, home.GameSceneButtom), highlight },
        };
    }

    /// <summary>The loading screen turns into the map: the sign comes down onto its gate, and all else joins it. No button moves.</summary>
    private static Clip Entrance() => new Clip("entrance", 0.6f)
        .Y("GateSign", (0, GatePage.SignY - LoadingScreen.LogoY), (0.25f, -14), (0.38f, 5), (0.5f, 0))
        .Fade("Gate", (0, 0), (0.2f, 1))
        .Y("Host", (0, 110), (0.2f, -24), (0.34f, 8), (0.46f, 0))
        .Scale("Host", (0, 0.78f), (0.24f, 1.03f), (0.4f, 1))
        .Fade("Play", (0, 0), (0.15f, 1))
        .Fade("Icons", (0.05f, 0), (0.3f, 1))
        .Fade("TopBar", (0, 0), (0.2f, 1))
        .Fade("TabBar", (0, 0), (0.2f, 1));

    private SceneObject Strip(List<Button> tabs)
    {
        var page = GatePage.Template(PlayButton(), Icons());
        SceneObject store = Page("StorePage", VZ_UIWatchADShop.Template()), cash = Page("CashPage", VZ_GameCash.Template()), middle = Page("HomePage", page);
        // Stays inactive until LoadInGameScene switches it on, after the tab bar. IsMapBare reads
        // this same flag, so no popup step goes on before then.
        var area = new SceneObject("Map") { Stretch = 0, Active = false };
        gameMainScene = new VZ_UIGameMainScene
        {
            parent = area,
            buttomButtons = tabs,
            pageStoreTrans = store.At(-PageWidth, 0),
            pageHomeTrans = middle,
            pageCashTrans = cash.At(PageWidth, 0),
            moveTime = 0.35f,
            moveCurve = Sampled(Ease.OutCubic),
            moveTimeCurve = new Curve { (0, 0.4f), (1, 1) },
            limitClampCurve = new Curve { (0, 0.05f), (1, 0.5f) },
            sliderSpeed = 600,
            DragThreshold = 30,
        };
        return area.Holding(new SceneObject("Strip") { Stretch = 0, Components = { gameMainScene }, Children = { Wing(-2), Wing(2), store, middle, cash } });

        static SceneObject Page(string name, SceneObject content) =>
            new(name) { Stretch = 0, Components = { new Image(), new ClipArea() }, Children = { content } };

        // What shows when the strip is pulled beyond an end.
        static SceneObject Wing(int page) => new("Wing")
        {
            Stretch = -2, Position = new(page * PageWidth, 0, 0), Components = { new Image { Sprite = Kit.Art("curtain-cloth") } },
        };
    }

    /// <summary>
    /// Turns an easing function into a curve of nine keys, at 0, 0.125, 0.25 and so on up to 1.
    /// </summary>
    private static Curve Sampled(Ease ease)
    {
        const int steps = 8;
        var curve = new Curve();
        // The counter is a float so that i / steps keeps its fraction: 3 / 8 gives 0.375, where
        // OutCubic is about 0.756. With an int, each key but the last would fall on 0.
        for (var i = 0f; i <= steps; i++)
            curve.Add(i / steps, ease.At(i / steps));
        return curve;
    }

    private SceneObject PlayButton()
    {
        const float width = 640, height = 212;
        var caption = Kit.Label(LanguageEnum.UI_Common_Play, 116, width * 0.78f).At(0, -18);

        // It gets its handler when the map is shown.
        var button = Kit.WideButton(Kit.ButtonColor.Orange, caption, static () => { }, width, height).Named("PlayButton");
        // Welcome adds the real handler to this button, guarded by wasMapShown, so showing the map
        // again in one visit doesn't add it twice.
        StartGameButton = button.Get<Button>()!;

        // Left empty because the tables may not be loaded yet. ShowLevelNumber fills in the
        // cleared level plus one, so 41 cleared levels show as 42.
        var level = Kit.Label("", 54, 280).At(0, 4);
        StarGameMeshLevel = level.Text;
        // The plaque is a button and also the place where AnchorOf sends items other than coins,
        // cash and lives.
        LevelAnchor = Kit.Press(Kit.Board("plaque", 324, 92), OnClickMapLevelButton).Named("LevelPlaque").Holding(level).At(0, 112);
        var shadow = Kit.Board("button-orange", width, height, height / ButtonSize.Height).Untouchable().Tinted(Kit.Ink.WithAlpha(0.2f)).At(0, -16);
        // Entrance addresses this group by the name "Play", as it does "Icons" and "TopBar", so a
        // new name must be changed there too.
        return Kit.Group("Play", shadow, button, LevelAnchor).With(new CanvasGroup()).Pulses(0.035f, 1.4f);
    }

    private SceneObject TopBar()
    {
        // ArrangeForReview later moves lives and coins to -214 and 214, keeping their height, and
        // hides the cash counter.
        IOSHideHeart = TopCounters.Lives(() => ShowRestoreLifeView(), out var heart).At(-345, -62);
        IOSHideCoin = TopCounters.Money(VZ_UILoadingCoin.Coins, PressTopDiamond, out var coin).Named("Coins").At(8, -62);
        IOSHideDollar = TopCounters.Money(VZ_UILoadingCoin.Cash, OnOpenDollarView, out var cash).Named("Cash").At(360, -62);
        (HeartAnchor, CoinAnchor, DollarAnchor) = (heart, coin, cash);

        // An empty holder. In review mode SettingButton is put into it without keeping its world
        // placement, and so takes on its scale of 0.72.
        IOSSettingButton = new SceneObject("ReviewSettings").Hidden().Scaled(0.72f).At(468, -62);
        IOSStoreIcon = Kit.Press(Kit.Picture("icon-cart"), PressShopDiamond).Named("ReviewStore").Hidden().At(-474, -62);
        IOSShowStoreClose = new SceneObject("ReviewGround") { Active = false, Children = { Kit.Decor("round-blue", 0.74f).At(-474, -64) } };
        return new SceneObject("TopBar")
        {
            Active = false,
            Anchors = new(0.5f, 1),
            Components = { new CanvasGroup() },
            Children = { Kit.Picture("top-bar").At(0, -100), IOSHideHeart, IOSHideCoin, IOSHideDollar, IOSShowStoreClose, IOSStoreIcon, IOSSettingButton },
        };
    }

    private SceneObject Icons()
    {
        var login = MapIcons.LoginBonus(ShowLoginBonusView);
        LoginBonusButton = login.Get<Button>()!;
        SettingButton = Kit.RoundButton("icon-settings", ShowSettingView, 0.92f).Named("Settings");
        // Must be set before the right column is built, which binds a click to its
        // OnLotteryIconClick.
        LoadingGameEvent = new VZ_UILoadingGameEvent
        {
            Dollar = IOSHideDollar,
            levelGiftIcon = LevelGiftIcon.Template().Hidden(),
            levelRushIcon = QZ_LevelRushIcon.Template(OnClickLevelRushButton).Hidden(),
            lotteryIcon = LotteryIcon.Template(ShowLotteryCarnival),
        };
        var left = Kit.Group("Left", login, LoadingGameEvent.levelGiftIcon, LoadingGameEvent.levelRushIcon, MapIcons.NewPlayerGift(OnClick_NewPlayerGift));
        var right = Kit.Group("Right",
            SettingButton, LoadingGameEvent.lotteryIcon, MapIcons.Lotto(LoadingGameEvent.OnLotteryIconClick),
            MapIcons.FreeCoins(OnClickFreeCoinButton, CanWatchAd));
        // LoadingGameEvent sits on this group, so AdaptToTallScreen lowers both columns by moving
        // its Object. The columns mirror each other: 992 is 1080 - 88.
        return Kit.Group("Icons", left.With(new IconColumn()).On(88, 329), right.With(new IconColumn()).On(992, 329)).With(LoadingGameEvent, new CanvasGroup());
    }
}
