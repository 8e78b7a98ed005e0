/*
 * Offers more moves for a rewarded video when none are left, and ends the game if the offer is
 * refused. Show fills the slots from the current offer and makes the view closable again. WatchAd
 * plays the video, whose result comes back as one of two events that the view hears only while
 * enabled: the paid one closes the view and plays on, the skipped one gives the buttons back.
 * Close means refusal; it may first pass through the level rush warning, and Refuse then sets a
 * flag that ShowEnd acts on once the view has gone.
 */
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>No moves are left: a video pays for five more, with some items on the board. Without them the level is lost.</summary>
public sealed partial class VZ_UIPlusStepView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_PlusStepRequest", ReviewPanel = "XQ_PlusStepRequest_IOS";

    private const EPlacement Placement = EPlacement.AddStep;

    /// <summary>
    /// Set by Refuse and used up by ShowEnd, so the game ends only after the view has left, and not
    /// after a paid video.
    /// </summary>
    private bool bRefuseAddStep;
    /// <summary>
    /// Stops a second Close while the first is under way. Show clears it, and so does going back
    /// from the warning.
    /// </summary>
    private bool bClose;
    /// <summary>
    /// Stays true once a video has paid, so later refusals in this same view are not counted as
    /// leaving.
    /// </summary>
    private bool bSuccessWatchAdd;

    /// <summary>The button of the video.</summary>
    public required SceneObject adsGroup;

    /// <summary>As many as the longest offer has items.</summary>
    public required IReadOnlyList<VZ_UIPlusAddItem> AddItemList;

    public required GoalsLeft Goals;

    /// <summary>
    /// Read anew at each use, not kept from Show, so the items given follow the level at the time
    /// of payment.
    /// </summary>
    private static int OfferLevel => VZ_UserStatusManager.Instance.GetPlusStepLevel();

    public override void Show()
    {
        bClose = false;
        VZ_GameSoundManager.Instance?.PlaySFX("Moves_Out");
        base.Show();
        SetUp();
        Goals.Show();
        MarloEventManager.Instance.Raise(new MusicVolumeEvent(0.5f));
        if (QZ_MonetizationUtility.IsReadyForPlacement(Placement))
            QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    public void WatchAd()
    {
        // Unlike a refusal, a missing video leaves the view open, and the player can try again.
        if (!QZ_MonetizationUtility.IsReadyForPlacement(Placement))
        {
            Message.Show(LanguageEnum.UI_Message_InternetError);
            return;
        }
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        ToggleButtonActive(false);
        // The callback holds no view and only raises an event. If the view has been disabled
        // meanwhile, its handlers are no longer registered and do not run.
        RewardedVideo.Show(Placement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new PlusFiveVideoEvent());
            else
                MarloEventManager.Instance.Raise(new PlusFiveVideoSkipEvent());
        });
    }

    /// <summary>Refuses the offer.</summary>
    public override void Close()
    {
        if (bClose)
            return;
        bClose = true;
        if (!bSuccessWatchAdd)
            VZ_PlusStepLevelManager.Instance.AddPlusStepLeaveTimes();
        // The first callback only makes the view closable again; the other two both carry the
        // refusal through.
        if (QZ_LevelRushManager.Instance.NeedShowWarning())
            VZ_UILevelRushWarningView.Open(() => bClose = false, Refuse, Refuse, quit: false);
        else
            Refuse();
    }

    /// <summary>The view has left.</summary>
    public void ShowEnd()
    {
        if (bRefuseAddStep && QZ_NerraGameMain.IsGamePlaying)
            QZ_NerraGameMain.Instance.ForceEndGame();
        bRefuseAddStep = false;
    }

    public override void PostClose()
    {
        ShowEnd();
        base.PostClose();
    }

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<PlusFiveVideoEvent>(OnPlusFiveVideo);
        MarloEventManager.Instance.AddListener<PlusFiveVideoSkipEvent>(OnPlusFiveVideoSkip);
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<PlusFiveVideoEvent>(OnPlusFiveVideo);
        MarloEventManager.Instance.RemoveListener<PlusFiveVideoSkipEvent>(OnPlusFiveVideoSkip);
    }

    /// <summary>
    /// Calls the base Close, since this class's own would return at once with bClose set.
    /// </summary>
    private void Refuse()
    {
        bRefuseAddStep = true;
        KeepDim();
        base.Close();
    }

    /// <summary>Shows what comes with the moves. Without a row the slots stay as they are.</summary>
    private void SetUp()
    {
        if (VZ_GamePlusStepManager.Instance.GetInfo(OfferLevel)?.PlusStep is not { } offer)
            return;
        // Pairs ids and counts by position and drops ids of 0 or less. Ids 3, 0, 5 with counts 1,
        // 9, 2 give (3, 1) and (5, 2): two slots are filled and the third is hidden.
        var items = offer.itemIds.Zip(offer.itemCounds).Where(static item => item.First > 0).ToList();
        for (var i = 0; i < AddItemList.Count; i++)
        {
            AddItemList[i].Object.Active = i < items.Count;
            if (i < items.Count)
                AddItemList[i].SetUp(VZ_GameItemManager.Instance.GetItemSprite(items[i].First), items[i].Second);
        }
    }

    private void OnPlusFiveVideo(PlusFiveVideoEvent e)
    {
        bRefuseAddStep = false;
        bSuccessWatchAdd = true;
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        // The base Close again: a paid offer must neither count as left nor bring up the warning.
        base.Close();
        QZ_NerraGameMain.QZ_NerraScene.ResetIndicates();
        QZ_MoreMovePanelHelper.AddMoveAndPlayOn(QZ_MoreMovePanelHelper.ADD_MOVE_STEP, OfferLevel);
        // After the items of the old offer have been taken.
        VZ_PlusStepLevelManager.Instance.AddPlusStepLevel(true);
        QZ_GameMain.Instance!.AddPlusFiveCount();
        VZ_GameSoundManager.Instance?.PlaySFX("Moves_After");
        QZ_AnalyticsUtility.AdRewardedVideo(Placement);
    }

    private void OnPlusFiveVideoSkip(PlusFiveVideoSkipEvent e)
    {
        ToggleButtonActive(true);
        adsGroup.Active = QZ_MonetizationUtility.IsReadyForPlacement(Placement);
    }
}
