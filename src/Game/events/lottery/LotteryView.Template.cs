public sealed partial class LotteryView
{
    private const float CornerButtons = 0.8f;

    /// <summary>
    /// Builds the whole scene as one tree and hands the view the objects it must control later. The
    /// popups are passed as functions, so each opening builds a new one.
    /// </summary>
    public static SceneObject Template()
    {
        // The click handlers below need the view before it exists. They capture this variable, not
        // its value, so they work once it is assigned; none may run while the tree is still being
        // built.
        LotteryView? view = null;
        // Made ahead of the content because the spin view's template needs it, yet placed outside
        // the scroll area, so it does not move with the content.
        var banners = new SceneObject("LuckyTime") { Stretch = 0 };
        // Starts with its top at the top of a 1920 high view: the centre lies at (1920 - 3000) / 2
        // = -540, and half the content's height above that is 960, the view's upper edge. Arrive
        // scrolls on from here.
        var content = new SceneObject("Content")
        {
            Size = LotteryArt.ContentSize,
            Position = new(0, (1920 - LotteryArt.ContentSize.Y) / 2, 0),
            Children =
            {
                LotteryScenery.Sky(),
                LotteryPrizeView.Template(counterClicked: () => view!.OnIKExchangeButtonClicked()),
                LotterySpinView.Template(banners, oddsClicked: () => view!.OnSpinTipButtonClicked()),
                LotteryBubbleView.Template(),
                LotteryScenery.Bushes(),
            },
        };
        // The kit's click sound is off because OnExitButtonClicked plays its own; with both, a tap
        // would sound twice. The same goes for the rules button.
        var exit = Kit.RoundButton("arrow", () => view!.OnExitButtonClicked(), CornerButtons).WithoutClick().Named("Exit");
        exit.Find("arrow")!.Mirrored();
        var rules = Kit.Press(Kit.Picture("round-help", CornerButtons), () => view!.OnRulesButtonClicked(),
            new ButtonFace { Down = Kit.Art("round-help-down") });

        view = new LotteryView
        {
            rootNode = new SceneObject("Popups") { Stretch = 0 },
            uiCamera = new Camera(),
            scrollView = new ScrollView { Content = content },
            mainUIClickMask = Kit.Shield(showsWait: false),
            resultView = LotteryResultView.Template,
            spinTipView = LotterySpinTipView.Template,
            rulesView = LotteryInfoView.Rules,
            noAdFilledWarningView = LotteryInfoView.NoAdFilled,
            adInCDOrLimitedWarningView = LotteryInfoView.AdInCDOrLimited,
            adFailedWarningView = LotteryInfoView.AdFailed,
            exchangeErrorView = LotteryInfoView.ExchangeError,
        };
        // The order of the children matters: the mask comes after the scroll area and the two
        // buttons, so it covers them, and before the popups, which stay usable while it is shown.
        // The camera in Components must be the same object as view.uiCamera, as SwitchCameras
        // finds it by comparing references.
        return new SceneObject("Lottery")
        {
            IsScreen = true,
            Components = { view.uiCamera, new Canvas { Camera = view.uiCamera }, view, Sides.Night() },
            Children =
            {
                new SceneObject("Scroll") { Stretch = 0, Components = { view.scrollView }, Children = { content } },
                exit.On(88, 96),
                rules.WithoutClick().Named("Rules").On(992, 96),
                view.mainUIClickMask,
                banners,
                view.rootNode,
                FadeIn(),
            },
        };
    }

    /// <summary>Softens the cut from the map.</summary>
    private static SceneObject FadeIn() => new("FadeIn")
    {
        Stretch = 0,
        Components =
        {
            new Image { Sprite = Sprite.Plain, Color = Kit.Ink, TakesPointer = false },
            new TweenAnimation { PlaysOnShow = true, Motion = static veil => veil.Image.FadeTo(0, 0.3f).OnComplete(veil.Destroy) },
        },
    };
}
