/*
 * Lets the player choose boosts before a level and reports how the view was left. Open loads the
 * panel, Setup fills it and Show activates it; while enabled, it listens on the event bus for
 * purchases and for the end of the video. The ways to play, with or without the free boost, meet
 * in Enter, which starts the closing and notes the decision. When the closing clip ends, PostClose
 * hands the choice to the level manager and runs the enter callback, or runs the close callback if
 * play was not chosen.
 */
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using TamselFramework;
using static VZ_GameValueManager;

/// <summary>
/// Stands before a level: its goals, the boosts to take along, and one more for a video. Its animator opens and closes it, and
/// it does not count among the open popups.
/// </summary>
public sealed partial class VZ_UIStartLevelView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_StartLevelView";

    private const EPlacement Placement = EPlacement.PropsGameBegin;
    /// <summary>
    /// The template works out the veil from MaskAlpha. The light that both layers let through
    /// multiplies: (1 - veil) * 0.35 = 1 - Kit.Dim. Kit.Dim must therefore be at least 0.65, or the
    /// veil's alpha would be negative.
    /// </summary>
    private const float MaskAlpha = 0.65f, MaskTime = 0.3f, MaskStays = 0.2f;
    private const float AfterVideo = 0.3f;

    /// <summary>How far the panel makes way for the offer below it.</summary>
    private const float OfferLift = 160;

    /// <summary>
    /// HandleCreated sets it and nothing here clears it, so Instance checks that the view is still
    /// alive.
    /// </summary>
    private static readonly PerHost<VZ_UIStartLevelView?> _instance = new();

    /// <summary>Presses of play since the last reminder or video.</summary>
    private static readonly PerHost<int> freeBoosterRemindCountdown = new();

    private int _currentLevel;
    private QZ_LevelArrangeData.LevelArrangeItem _levelData = null!;
    /// <summary>
    /// Both stay false unless Enter sets them, so a view closed with its close button counts as
    /// left without play.
    /// </summary>
    private bool _willEnterLevel, _willUseFreeItem;
    private Callback? _enterCallback, _closeCallback;
    private RewardedVideo? video;

    /// <summary>The ribbon with the title.</summary>
    public required Skeleton Skeleton { get; init; }
    public required TextLocalization PassLevel { get; init; }

    // One of each for a goal

    public required List<SceneObject> Targets { get; init; }
    public required List<Image> TargetImages { get; init; }
    public required List<Text> TargetCounts { get; init; }

    public required BoostSlots BoosterGroup { get; init; }
    public required SceneObject levelRushIcon { get; init; }
    public required SceneObject rootTrans { get; init; }

    /// <summary>The offer of a boost for a video.</summary>
    public required SceneObject adPart { get; init; }
    public required Image freeBoosterIcon { get; init; }

    /// <summary>Changes the offered boost as long as it runs.</summary>
    public required Animator freeBoosterItemAnimator { get; init; }
    public required List<Sprite?> boosterImages { get; init; }

    /// <summary>The first one pulses. The second stands still, and takes its place while a video is on offer.</summary>
    public required SceneObject playButton { get; init; }
    public required SceneObject playButtonNoShake { get; init; }

    /// <summary>The one created last; none when it is gone.</summary>
    public static VZ_UIStartLevelView? Instance => _instance.Value.IsAlive() ? _instance.Value : null;

    public static int freeBoosterRemindLevel => Value(ValueID.FreeBoosterTipLevel);

    public static int freeBoosterRemindTimes => Value(ValueID.FreeBoosterCountLimit);

    public static bool CanWatchAd => QZ_MonetizationUtility.IsReadyForPlacement(Placement);

    private BoostChoice Choice => BoosterGroup.Choice;

    /// <summary>Loads, fills and shows one.</summary>
    public static void Open(Callback enter, Callback? close)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UIStartLevelView>(Panel);
        // Must come before Show, which activates the object and so makes the content visible.
        view?.Setup(enter, close);
        view?.Show();
    }

    /// <summary>All three slots, whatever the index; none without a view.</summary>
    public static SceneObject? GetPreBooster(int index) => Instance?.BoosterGroup.Object;

    /// <param name="enterCallback">Runs when the view has left and the level knows its boosts.</param>
    /// <param name="closeCallback">Runs when it has left without play.</param>
    public void Setup(Callback enterCallback, Callback? closeCallback)
    {
        (_willEnterLevel, _willUseFreeItem) = (false, false);
        (_enterCallback, _closeCallback) = (enterCallback, closeCallback);
        // The level to play is the one after the last cleared: with 11 cleared it is 12.
        _currentLevel = VZ_UserStatusManager.Instance.GetClearedLevel() + 1;
        _levelData = QZ_GameLevelManager.Instance.LoadCurrentLevel();
        PassLevel.SetParam(LocalizParam.Param0, $"{_currentLevel}", refresh: true);
        SetupTargets();
        // Must come before UpdateBoosters, which draws the picks. Only the picks are cleared; an
        // extra boost that was already drawn stays.
        Choice.Clear();
        UpdateBoosters();
        SetupExtraBooster();
        levelRushIcon.Active = QZ_LevelRushManager.Instance.IsOpen;
    }

    public override void Show()
    {
        var status = VZ_UserStatusManager.Instance;
        Host.Current.Log.Warning($"current day is {status.GetAccumulateLogin()} total day is {status.GetTotalLoginDays()}");
        Object.Active = true;
        Object.SetAsLast();
        // The name must match a skin of the ribbon, which the template keys by language code.
        Skeleton.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
        Mask?.Active = true;
        FadeMask(MaskAlpha, MaskTime);
        MarloEventManager.Instance.Raise(new GameTutorialEvent(TutorialEventEnum.EnterStartLevel));
    }

    public override void PostShow()
    {
        // Reading IsFirstUnlocked clears it, also when a lesson keeps the ladder from opening.
        if (QZ_LevelRushManager.Instance.IsFirstUnlocked && !TutorialManager.IsTutorialRunning())
            OnClickLevelRushButton();
    }

    public override void Close()
    {
        // This only starts the closing. PostClose follows from the animator when the clip "out"
        // ends, 0.25 s later.
        Get<Animator>()!.SetTrigger("out");
        // Stops further presses while the view is leaving, so play cannot be chosen twice.
        ToggleButtonActive(false);
        EngineTimer.Start(this, MaskStays, () => FadeMask(0, MaskTime)?.OnComplete(() => Mask!.Active = false));
    }

    public override void PostClose()
    {
        if (_willEnterLevel)
        {
            // Must come before the callback, so that the level finds its boosts when it starts.
            Choice.HandOver(_willUseFreeItem);
            _enterCallback?.Invoke();
        }
        else
            _closeCallback?.Invoke();
        base.PostClose();
    }

    public void UpdateBoosters() => BoosterGroup.Refresh();

    public void SelectBooster(int slot)
    {
        MarloEventManager.Instance.Raise(new GameTutorialEvent(TutorialEventEnum.UseItem));
        BoosterGroup.Select(slot);
    }

    public void EnterLevel()
    {
        if (VZ_UserStatusManager.Instance.GetStaminaCount() < 0)
        {
            ShowRestoreLifeView();
            return;
        }
        // Freezes the offer, so the boost in the reminder is the one the player last saw here, and
        // the one HandOver would give.
        freeBoosterItemAnimator.Enabled = false;
        // Below the remind level && stops early and the press is not counted. With a limit of 3,
        // the first two presses enter the level, and the third sets the count back to 0 and shows
        // the reminder.
        if (_currentLevel >= freeBoosterRemindLevel && ++freeBoosterRemindCountdown.Value >= freeBoosterRemindTimes)
        {
            freeBoosterRemindCountdown.Value = 0;
            ShowReminder();
        }
        else
            Enter(useFree: false);
    }

    /// <summary>The level begins however the video ends; only the boost depends on it.</summary>
    public void WatchVideo()
    {
        // Freezes the offer before the video, so the boost that is handed over is the one the
        // player accepted.
        freeBoosterItemAnimator.Enabled = false;
        freeBoosterRemindCountdown.Value = 0;
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        ToggleButtonActive(false);
        // The lambda is static and holds no reference to the view. The result goes out as an
        // event, which the view hears only while it is enabled.
        video = RewardedVideo.Show(Placement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new FreePreItemEvent());
            else
                MarloEventManager.Instance.Raise(new FreePreItemSkipEvent());
        });
    }

    public void OnClickLevelRushButton() => VZ_UILevelRushView.Open();

    protected override void HandleCreated() => _instance.Value = this;

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.AddListener<FreePreItemEvent>(OnFreePreItem);
        bus.AddListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.AddListener<BattleItemViewBuySuccess>(OnBattleViewBuySuccess);
        bus.AddListener<RefreshExtraBoosterEvent>(OnRefreshExtraBoosterEvent);
    }

    /// <summary>
    /// Must remove exactly what HandleEnabled adds, with the same methods. A listener left behind
    /// would be called on a view that is off, and one added again would run twice.
    /// </summary>
    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.RemoveListener<FreePreItemEvent>(OnFreePreItem);
        bus.RemoveListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.RemoveListener<BattleItemViewBuySuccess>(OnBattleViewBuySuccess);
        bus.RemoveListener<RefreshExtraBoosterEvent>(OnRefreshExtraBoosterEvent);
        video?.Forget();
    }

    private static void ShowRestoreLifeView()
    {
        QZ_AnalyticsUtility.ClickIcon(QZ_AnalyticsData.EInteractionIcon.MainLife);
        VZ_UIRestoreLifeView.Open();
    }

    private void SetupTargets()
    {
        // Without a level asset the list is empty, and all the places are hidden.
        var targets = _levelData.LevelAsset?.GetTargets() ?? [];
        for (var i = 0; i < Targets.Count; i++)
        {
            // With two goals, places 0 and 1 are shown and 2 and 3 hidden.
            Targets[i].Active = i < targets.Count;
            if (i >= targets.Count)
                continue;
            Quarvel.UI.Common.QZ_TargetItem.ShowPicture(TargetImages[i], targets[i]);
            TargetCounts[i].Value = $"{targets[i].Count}";
        }
    }

    private void SetupExtraBooster()
    {
        // Read once, so that the offer, the two play buttons and the lift agree even if readiness
        // changes meanwhile.
        var canWatch = CanWatchAd;
        adPart.Active = playButtonNoShake.Active = canWatch;
        playButton.Active = !canWatch;
        Host.Current.Log.Info($"StartLevelView CanWatch ? {canWatch}");
        rootTrans.Position = new(0, canWatch ? OfferLift : 0, 0);
        // The first read of Extra draws the boost: slots 0 and 1 have a chance of 40 in 100 each,
        // slot 2 has 20. Later reads return the same slot until another is drawn.
        freeBoosterIcon.Sprite = boosterImages[Choice.Extra];
        if (canWatch)
            QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    private void ShowReminder()
    {
        var reminder = VZ_UIManager.Instance.LoadPanel<VZ_UIFreeBoosterRemindView>(VZ_UIFreeBoosterRemindView.Panel)!;
        // The reminder gets Enter itself as its callback, so the flag it passes decides whether
        // the free boost comes along.
        reminder.Setup(boosterImages[Choice.Extra], Enter);
        reminder.Show();
    }

    private void Enter(bool useFree)
    {
        // The flags may be set after this call, because PostClose reads them only when the closing
        // clip has ended.
        Close();
        (_willEnterLevel, _willUseFreeItem) = (true, useFree);
    }

    private void OnResourceUpdate(ResourceUpdateEvent e) => UpdateBoosters();

    private void OnFreePreItem(FreePreItemEvent e)
    {
        QZ_AnalyticsUtility.AdRewardedVideo(Placement);
        // Waits 0.3 s after the video. The timer is started for this view, unlike the one in
        // VZ_UIBattleItemView, which has to pay without its view.
        EngineTimer.Start(this, AfterVideo, () => Enter(useFree: true));
    }

    private void OnFreePreItemSkip(FreePreItemSkipEvent e) => EngineTimer.Start(this, AfterVideo, () => Enter(useFree: false));

    /// <summary>What was bought for an empty slot is picked at once.</summary>
    private void OnBattleViewBuySuccess(BattleItemViewBuySuccess e)
    {
        var slot = Math.Max(0, VZ_UserItem.BoostIds.ToList().IndexOf(e.itemID));
        // Keeps a slot from being picked when the player holds none of its boost.
        if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.BoostIds[slot]) < 1)
            return;
        Choice[slot] = true;
        // The purchase has already caused one refresh through ResourceUpdateEvent, but that was
        // before the pick, so the slot must be drawn again.
        UpdateBoosters();
    }

    private void OnRefreshExtraBoosterEvent(RefreshExtraBoosterEvent e)
    {
        // Draws until the slot differs from the last, so the picture does change. After slot 0,
        // slot 1 follows in two cases of three and slot 2 in one, by their weights of 40 and 20.
        Choice.DrawAnotherExtra();
        freeBoosterIcon.Sprite = boosterImages[Choice.Extra];
    }
}
