/*
 * Holds the display's shared state and its life. HandleCreated notes the bars' places and
 * subscribes the handlers, HandleStarted starts the music, the fox and the bars' entrance,
 * HandleFrame moves the score bar, and HandleDestroyed takes the handlers off. In between events
 * drive it: OnInitLevelInspector fills the labels and targets, OnTargetNumberChanged and
 * OnStepChanged update them, and OnGameEnd sends board and bars away. The level must be
 * initialised before its target numbers change, since those are looked up in targetItems by index.
 */
using Quarvel.LevelData;
using Quarvel.UI.Common;
using Quarvel.UI.Puzzle;
using TamselFramework;

namespace Quarvel.UI;

/// <summary>
/// The heads-up display. Events of the level drive it. It also decides the level's stars, and its target icons decide whether
/// a collected piece flies.
/// </summary>
public sealed partial class QZ_NerraHUD : Component
{
    /// <summary>The powers, in the order of their buttons.</summary>
    public static readonly int[] ITEM_IDS = VZ_UserItem.PowerIds;

    private static readonly PerHost<QZ_NerraHUD?> instance = new();
    /// <summary>
    /// 10 holds until HandleCreated reads the configured value.
    /// </summary>
    private static readonly PerHost<int> packageStep = new(() => 10);

    /// <summary>
    /// Filled by OnInitLevelInspector; an event's Index points straight into it, so an Index
    /// outside the list throws.
    /// </summary>
    private readonly List<QZ_TargetItem> targetItems = [];
    private List<LevelTarget> levelTargets = [];
    /// <summary>
    /// Null until the goals are opened, and until then PutBoardInPlace does nothing.
    /// </summary>
    private Tween? boardIn;
    private bool showPowerMask;
    /// <summary>
    /// False from the moment the warning is stopped at zero moves until there are moves again; it
    /// keeps OnStepChanged from starting the warning anew.
    /// </summary>
    private bool shouldPlayStepAni = true;

    public required QZ_LevelTargets levelTargetsNode { get; init; }
    public required List<QZ_PowerItem> powerItems { get; init; }

    /// <summary>The bar along the upper edge, and the one along the lower edge.</summary>
    public required SceneObject leftBar { get; init; }
    public required SceneObject rightBar { get; init; }

    public required Text levelNumTxt { get; init; }
    public required Text stepLeftTxt { get; init; }
    public required ClipPlayer stepLeftAnim { get; init; }
    public required SceneObject coinNode { get; init; }

    /// <summary>Where coins and cash fly to.</summary>
    public required SceneObject CoinAnchor { get; init; }
    public required SceneObject CashAnchor { get; init; }

    /// <summary>Holds the boards and slides them in and out.</summary>
    public required SceneObject PanRoot { get; init; }

    /// <summary>
    /// Defaults; Template replaces both curves and BoardOutTime.
    /// </summary>
    public float BoardInTime = 0.4f, BoardOutTime = 0.6f;
    public Curve BoardInCurve = Curve.Straight, BoardOutCurve = Curve.Straight;

#nullable disable
    /// <summary>The one created last.</summary>
    public static QZ_NerraHUD Instance => instance.Value;
#nullable restore

    /// <summary>The moves left from which the counter warns, and the moves spent after which the gift is offered.</summary>
    public static int PackageStep { get => packageStep.Value; private set => packageStep.Value = value; }

    /// <summary>How many things the level asked for at its start.</summary>
    public int TargetTotal { get; private set; }

    // The buttons

    public void OnButtonSettingClicked()
    {
        // While a power's card is up the settings stay closed, and so a manual OnButtonQuitClicked
        // has no effect either.
        if (QZ_NerraGameMain.CanPlayerClick && !showPowerMask)
            VZ_UIManager.Instance.ShowPanel(VZ_UISettingView.LevelPanel);
    }

    /// <param name="manualClicked">Pressed by the player. Leaving the level is done from the settings.</param>
    public void OnButtonQuitClicked(bool manualClicked)
    {
        if (manualClicked)
            OnButtonSettingClicked();
    }

    public void OnOpenDollarShowView() => VZ_UIManager.Instance.ShowPanel(VZ_UIDollarShow.LevelPanel);

    /// <summary>Tells what the first prize for coins costs.</summary>
    public void OnOpenCoinShowView()
    {
        // A missing manager or an empty list gives null, and the message then shows 1000K.
        var price = QZ_OrvikCouponManager.Instance?.CashTokenList.FirstOrDefault()?.Whole("price");
        var shown = price is { } coins ? VZ_GameUtility.TransformToShorterForm(coins) : "1000K";
        MarloEventManager.Instance.Raise(new ShowMessageEvent(((TextId)LanguageEnum.UI_Content_CollectCoins).Translate(shown)));
    }

    // Life

    protected override void HandleCreated()
    {
        instance.Value = this;
        // Has to come before BringBars in HandleStarted: it scales the bars and records the places
        // to which ShowBars brings them back.
        AdaptToScreen();
        coinNode.Active = !Air.Analytics.QZ_AnalyticsUtility.UseReviewMode;
        PackageStep = VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.LastFiveStepGift).Value;

        // Each listener added here has its counterpart in HandleDestroyed, with the same event
        // type and method. A new one needs both, or the bus goes on calling a destroyed display.
        var bus = MarloEventManager.Instance;
        bus.AddListener<OnCharAnimEvent>(OnCharAnim);
        bus.AddListener<OnStepChangedEvent>(OnStepChanged);
        bus.AddListener<OnInitLevelInspectorEvent>(OnInitLevelInspector);
        bus.AddListener<OnTargetNumberChangedEvent>(OnTargetNumberChanged);
        bus.AddListener<OnScoreChangedEvent>(OnScoreChanged);
        bus.AddListener<OnUseHammerEvent>(OnUseHammer);
        bus.AddListener<OnUseSuperHammerEvent>(OnUseSuperHammer);
        bus.AddListener<OnUseUseExchangeGloveEvent>(OnUseExchangeGlove);
        bus.AddListener<OnHideInspectorBarEvent>(OnHideInspectorBar);
        bus.AddListener<OnShowInspectorBarEvent>(OnShowInspectorBar);
        bus.AddListener<OnShowPowerMaskEvent>(OnShowPowerMask);
        bus.AddListener<OnHidePowerMaskEvent>(OnHidePowerMask);
        bus.AddListener<OnLeavePuzzleEvent>(OnLeavePuzzle);
        bus.AddListener<OnGameEndEvent>(OnGameEnd);
        bus.AddListener<OnEscapeButtonClickedEvent>(OnEscapeButtonClicked);
        bus.AddListener<OnOpenMoreMovesPanelEvent>(OnOpenMoreMovesPanel);
        bus.AddListener<OnOpenLevelTargetPanelEvent>(OnOpenLevelTargetPanel);
        bus.AddListener<OrmunOverlayShowEvent>(OnLevelGivenUp);
        bus.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.AddListener<BattleItemViewBuySuccess>(OnBattleViewBuySuccess);
        bus.AddListener<OnLastStepMoveGiftShow>(OnLastStepMoveGiftShowEvent);
        bus.AddListener<FreeBoosterEvent>(OnFreeBoosterEvent);
        bus.AddListener<FreeBoosterSkipEvent>(OnFreeBoosterSkipEvent);
    }

    protected override void HandleStarted()
    {
        showPowerMask = false;
        WwiseAudioManager.Instance.PlayBgm(WwiseAudioManager.BgmType.Match, false);
        charSkeleton.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
        PlayIdle();
        BringBars();
    }

    protected override void HandleFrame() => MoveScoreBar();

    protected override void HandleDestroyed()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<OnCharAnimEvent>(OnCharAnim);
        bus.RemoveListener<OnStepChangedEvent>(OnStepChanged);
        bus.RemoveListener<OnInitLevelInspectorEvent>(OnInitLevelInspector);
        bus.RemoveListener<OnTargetNumberChangedEvent>(OnTargetNumberChanged);
        bus.RemoveListener<OnScoreChangedEvent>(OnScoreChanged);
        bus.RemoveListener<OnUseHammerEvent>(OnUseHammer);
        bus.RemoveListener<OnUseSuperHammerEvent>(OnUseSuperHammer);
        bus.RemoveListener<OnUseUseExchangeGloveEvent>(OnUseExchangeGlove);
        bus.RemoveListener<OnHideInspectorBarEvent>(OnHideInspectorBar);
        bus.RemoveListener<OnShowInspectorBarEvent>(OnShowInspectorBar);
        bus.RemoveListener<OnShowPowerMaskEvent>(OnShowPowerMask);
        bus.RemoveListener<OnHidePowerMaskEvent>(OnHidePowerMask);
        bus.RemoveListener<OnLeavePuzzleEvent>(OnLeavePuzzle);
        bus.RemoveListener<OnGameEndEvent>(OnGameEnd);
        bus.RemoveListener<OnEscapeButtonClickedEvent>(OnEscapeButtonClicked);
        bus.RemoveListener<OnOpenMoreMovesPanelEvent>(OnOpenMoreMovesPanel);
        bus.RemoveListener<OnOpenLevelTargetPanelEvent>(OnOpenLevelTargetPanel);
        bus.RemoveListener<OrmunOverlayShowEvent>(OnLevelGivenUp);
        bus.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.RemoveListener<BattleItemViewBuySuccess>(OnBattleViewBuySuccess);
        bus.RemoveListener<OnLastStepMoveGiftShow>(OnLastStepMoveGiftShowEvent);
        bus.RemoveListener<FreeBoosterEvent>(OnFreeBoosterEvent);
        bus.RemoveListener<FreeBoosterSkipEvent>(OnFreeBoosterSkipEvent);
        // Null unless a video was started from the gift.
        giftVideo?.Forget();
    }

    // The level

    private void OnInitLevelInspector(OnInitLevelInspectorEvent e)
    {
        levelNumTxt.Value = e.LevelStr == "" ? TranslateManager.Instance.Translate($"{LanguageEnum.UI_Common_Level}", e.Level) : e.LevelStr;
        stepLeftTxt.Value = $"{e.LeftStep}";
        RefreshPowers();
        levelTargets = e.Targets;
        // Taken once from the starting counts, so targets of 20 and 15 give 35 however many are
        // collected later.
        TargetTotal = levelTargets.Sum(static target => target.Count);
        targetItems.AddRange(levelTargetsNode.InitTargets(levelTargets, withCheck: true, addToMgr: true));
    }

    private void OnTargetNumberChanged(OnTargetNumberChangedEvent e)
    {
        // A count below zero shows as 0, and an event with Changed false is dropped.
        if (e.Changed)
            targetItems[e.Index].SetTargetNumber(Math.Max(0, e.Count), playAnim: true);
    }

    /// <summary>
    /// Starts the warning when the moves left reach PackageStep. With PackageStep 10, 11 moves do
    /// nothing, 10 start the animation, and 9 to 1 find it playing and change only the number. At 0
    /// it is rewound and shouldPlayStepAni keeps it still; 5 moves more set the flag again, and as
    /// 5 is within 10 the warning is allowed once more. A fall from 12 straight to 0 starts it at
    /// 0, since nothing was playing to be stopped.
    /// </summary>
    private void OnStepChanged(OnStepChangedEvent e)
    {
        var left = Math.Max(0, e.LeftStep);
        if (left > 0)
            shouldPlayStepAni = true;
        else if (stepLeftAnim.IsPlaying)
        {
            stepLeftAnim.Rewind();
            shouldPlayStepAni = false;
        }
        stepLeftTxt.Value = $"{left}";
        if (PackageStep >= left && !stepLeftAnim.IsPlaying && shouldPlayStepAni)
            stepLeftAnim.Play("MoveLackAnimation");
    }

    // The way in and out

    /// <summary>A quick tap closes the goals while the board still slides in, and lessons and boosts then take the places of its cells.</summary>
    public void PutBoardInPlace() => boardIn?.Finish();

    private void OnOpenLevelTargetPanel(OnOpenLevelTargetPanelEvent e)
    {
        var view = VZ_UIManager.Instance.ShowPanel<VZ_UIGameTargeting>(VZ_UIGameTargeting.Panel);
        VZ_GameSoundManager.Instance?.PlaySFX("LevelInit");
        // The panel may be missing; the board slides in all the same.
        view?.InitTargets(levelTargets);
        // Kept so that PutBoardInPlace can cut the slide short.
        boardIn = PanRoot.LocalMoveXTo(0, BoardInTime).Ease(BoardInCurve);
    }

    private void OnGameEnd(OnGameEndEvent e)
    {
        // Switched off only when the slide is over, so the board is seen leaving. The bars go at
        // the same time but take BarTime, twice as long as the 0.3 seconds that Template sets.
        PanRoot.LocalMoveXTo(1500, BoardOutTime).Ease(BoardOutCurve).OnComplete(() => PanRoot.Active = false);
        HideBars();
    }

    /// <summary>Retry or quit is confirmed: neither the board nor a button answers any more.</summary>
    private void OnLevelGivenUp(OrmunOverlayShowEvent e)
    {
        // Two locks are needed: the mask lies over the board but below the buttons, so it does not
        // stop them; the canvas group on the display's root turns those off.
        QZ_LevelInspectorManager.Instance.UpdateClickMask(true);
        Object.Add(new CanvasGroup { Interactable = false });
    }

    /// <summary>
    /// False means that the player did not press quit, so the escape event opens nothing.
    /// </summary>
    private void OnEscapeButtonClicked(OnEscapeButtonClickedEvent e) => OnButtonQuitClicked(false);

    private void OnLeavePuzzle(OnLeavePuzzleEvent e) => QZ_GameLevelManager.GetLevelFromScene(true);
}
