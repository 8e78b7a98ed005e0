/*
 * Runs the panel for a lost level, from booking the loss to the retry or the return to the map.
 * Show books the failure, clears the booster choice and lays the panel out with or without a video
 * offer. Both ways to play again pass a check for lives or tickets and end in Retry, which hands
 * the chosen boosters over and restarts the level. The video reports back through events, which
 * are heard only while the view is enabled.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>A level was lost: play it again, with boosters or with one more for a video, or leave.</summary>
public sealed partial class VZ_UIFailView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_FailLevelView";

    private const EPlacement Placement = EPlacement.PropsLevelFail;

    /// <summary>
    /// Set when a video was rewarded and passed on in Retry. It is a field because the player may
    /// have to refill lives in between, and the reward must outlast that detour.
    /// </summary>
    private bool _willUseFreeItem;

    /// <summary>The title.</summary>
    public required Text PassLevel { get; init; }

    /// <summary>
    /// Kept so that SetupExtraBooster can change its height after it is built.
    /// </summary>
    public required SceneObject Frame { get; init; }
    public required GoalsLeft Goals { get; init; }

    public required BoostSlots Boosters { get; init; }

    /// <summary>The pictures of the booster that comes with the video.</summary>
    public required List<SceneObject> ExtraBoosters { get; init; }

    /// <summary>The retry buttons with and without a video.</summary>
    public required SceneObject AdGroup { get; init; }
    public required SceneObject NormalGroup { get; init; }

    public required SceneObject levelRushIcon { get; init; }

    public override void Show()
    {
        // Refreshed first, because the icon at the end of this method goes by IsOpen once more.
        if (QZ_LevelRushManager.Instance.IsOpen)
            QZ_LevelRushManager.Instance.Refresh();
        VZ_GameSoundManager.Instance?.PlaySFX("Level_Lose");
        // It follows the offer of more moves, and the board must not flash between the two.
        Mask!.Image.Alpha = VZ_OsgarGlobals.Instance.maskInAlpha;
        base.Show();

        // Every call of Show books one more loss, so it must run once for each lost level.
        LevelFailures.CountFailure();
        // The lost level is the one after the last cleared: with 41 cleared, the title names level
        // 42.
        TranslateManager.Instance.InitTextComponent(PassLevel, $"{LanguageEnum.UI_Common_Level}", VZ_UserStatusManager.Instance.GetClearedLevel() + 1);
        Goals.Show();
        // Cleared before SetupExtraBooster reads Choice.Extra, so that nothing from the last loss
        // is shown.
        Boosters.Choice.Clear();
        Boosters.Refresh();
        SetupExtraBooster();
        levelRushIcon.Active = QZ_LevelRushManager.Instance.IsOpen;
    }

    /// <summary>
    /// Show plays the sound of losing itself, so the usual opening sound would be one too many.
    /// </summary>
    public override bool IfShowOpenSound() => false;

    /// <summary>Back to the map.</summary>
    public override void Close()
    {
        base.Close();
        // Leaving starts here and not in base.Close, which is why Retry calls base.Close directly.
        QZ_GameMain.Instance!.StartRoutine(QZ_GameMain.Instance.crReturnToLoading());
    }

    public void SelectBooster(int slot) => Boosters.Select(slot);

    public void OnClickLevelRushButton() => VZ_UILevelRushView.Open();

    public void OnStartLevel()
    {
        if (CheckStamina())
            Retry();
        else
            OpenRestoreLifeView();
    }

    public void WatchAd()
    {
        // Checked before the video, so that nobody watches one without being able to play
        // afterwards.
        if (!CheckStamina())
        {
            OpenRestoreLifeView();
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        VZ_ButtonSound.PlayClick();
        // Stays off until one of the two events comes back, which keeps a second click from
        // starting another video or a retry.
        ToggleButtonActive(false);
        // The callback is static and holds no view. It only raises an event, and the handlers turn
        // the buttons on again in both cases.
        RewardedVideo.Show(Placement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new FreePreItemEvent());
            else
                MarloEventManager.Instance.Raise(new FreePreItemSkipEvent());
        });
    }

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.AddListener<FreePreItemEvent>(OnFreePreItem);
        bus.AddListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.AddListener<RefreshExtraBoosterEvent>(OnRefreshExtraBooster);
    }

    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        bus.RemoveListener<FreePreItemEvent>(OnFreePreItem);
        bus.RemoveListener<FreePreItemSkipEvent>(OnFreePreItemSkip);
        bus.RemoveListener<RefreshExtraBoosterEvent>(OnRefreshExtraBooster);
    }

    private void OnResourceUpdate(ResourceUpdateEvent e) => Boosters.Refresh();

    private void OnFreePreItem(FreePreItemEvent e)
    {
        // Must be set before OnStartLevel, which may go straight to Retry and read it.
        _willUseFreeItem = true;
        // The lives may have run out during the video; then the player goes on from here.
        ToggleButtonActive(true);
        OnStartLevel();
    }

    private void OnFreePreItemSkip(FreePreItemSkipEvent e) => ToggleButtonActive(true);

    private void OnRefreshExtraBooster(RefreshExtraBoosterEvent e)
    {
        // Draws first and shows second, as the pictures go by the value just drawn.
        Boosters.Choice.DrawAnotherExtra();
        ShowExtraBooster();
    }

    private void SetupExtraBooster()
    {
        ShowExtraBooster();
        var isReady = QZ_MonetizationUtility.IsReadyForPlacement(Placement);
        AdGroup.Active = isReady;
        NormalGroup.Active = !isReady;
        var height = isReady ? TallHeight : ShortHeight;
        // The middle moves with the height, so the upper edge stays at 640: 1090 high gives a
        // middle of 1185, and 900 gives 1090.
        DialogParts.Resize(Frame, height, Top + height / 2);
        // Reported only when the offer is really on screen.
        if (isReady)
            QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    private void ShowExtraBooster()
    {
        // Exactly the picture at Choice.Extra is shown. A value outside the list hides them all.
        for (var i = 0; i < ExtraBoosters.Count; i++)
            ExtraBoosters[i].Active = i == Boosters.Choice.Extra;
    }

    private static bool CheckStamina()
    {
        var status = VZ_UserStatusManager.Instance;
        // A special level needs at least one ticket. On other levels a stamina count of 0 still
        // passes, and only a negative one fails.
        return VZ_GameLevelManager.Instance.SpecialLevel > 0 ? status.GetChristmasTicket() > 0 : status.GetStaminaCount() >= 0;
    }

    /// <summary>
    /// If no panel comes back, Setup is skipped.
    /// </summary>
    private static void OpenRestoreLifeView() => VZ_UIManager.Instance.PopPanel<VZ_UIRestoreLifeView>(VZ_UIRestoreLifeView.Panel)?.Setup();

    private void Retry()
    {
        // Hands the boosters over before the retry routine starts, so that the new level can find
        // them.
        Boosters.Choice.HandOver(_willUseFreeItem);
        // The override would also start the return to the map, against the retry that follows.
        base.Close();
        QZ_GameMain.Instance!.StartRoutine(QZ_GameMain.Instance.crRetryLevel(false));
    }
}
