/*
 * Connects the map to the event bus while it is enabled and turns what arrives into panels, popups
 * or changes of the map's own state. Listen stores with each subscription the action that undoes
 * it, and HandleDisabled runs them all, so a new handler added through Listen needs no clean-up of
 * its own. Several handlers share bPendingStart, bDealingIAPs and popupLayerCount with the rest of
 * the class.
 */
using System.Collections;
using TamselFramework;

/// <summary>What others ask of the map over the bus.</summary>
public sealed partial class VZ_GameInitLoading
{
    private readonly List<Action> removals = [];

    protected override void HandleEnabled()
    {
        Listen<ShowRewardEvent>(e => VZ_UICommonPopup.Load()?.ShowReward(e.ItemIds, e.ItemCounts));
        Listen<BlockUserInput>(OnBlockUserInput);
        Listen<ShowDiamondEvent>(_ => ShowDiamondView());
        Listen<RestoreLifePostCloseEvent>(OnRestoreLifeClosed);
        Listen<ShowMessageEvent>(e => VZ_UICommonPopup.Load()?.ShowText(e.message));
        Listen<ShowFeedbackEvent>(_ => Panels.ShowPanel(VZ_UIFeedback.Panel));
        Listen<DiamondPurchaseSucceedEvent>(OnDiamondPurchase);
        Listen<UpdateLevelEvent>(OnUpdateLevel);
        Listen<FinishNoAdsPurchaseEvent>(_ => bDealingIAPs = false);
        // The count never falls below zero: at 0 a change of -1 leaves 0, so the next layer still
        // counts as 1.
        Listen<UpdatePopupLayerCount>(e => popupLayerCount = Math.Max(0, popupLayerCount + e.changeValue));
        Listen<ShowRewardViewEvent>(OnShowRewardView);
        Listen<ShowRewardAnimEvent>(e => Panels.LoadPanel<VZ_UIRewardAnim>(VZ_UIRewardAnim.Panel)?.Setup(e.itemIDList, e.itemCountList));
        Listen<ShowUnlimitedViewEvent>(e => StartRoutine(ShowUnlimitedViewInTurn(e.hours)));
        Listen<CloseUnlimitedViewEvent>(_ => bDealingIAPs = false);
        Listen<UpdateTicketEvent>(_ => { });
        Listen<BattleItemViewShowEvent>(VZ_UIBattleItemView.Open);
        Listen<StartLevelViewShowEvent>(_ => OnStartLevel());
        Listen<LanguageChangeEvent>(_ => { });
    }

    protected override void HandleDisabled()
    {
        removals.ForEach(remove => remove());
        // Enabling fills the list again; without this the next disabling would run the old
        // removals too.
        removals.Clear();
    }

    private void Listen<T>(MarloEventManager.EventDelegate<T> handler) where T : MarloGameEvent
    {
        MarloEventManager.Instance.AddListener(handler);
        removals.Add(() => MarloEventManager.Instance.RemoveListener(handler));
    }

    /// <summary>Purchases lower the shield without having raised it, so it counts as a layer only when it really comes or goes.</summary>
    private void OnBlockUserInput(BlockUserInput e)
    {
        var shield = BlockInputView;
        // Compared before Active is set below; the other way round the two would be equal and no
        // layer would ever be counted.
        if (shield.Active != e.bBlockInput)
            MarloEventManager.Instance.Raise(new UpdatePopupLayerCount(e.bBlockInput ? 1 : -1));
        shield.Active = e.bBlockInput;
        // Runs even when the shield itself doesn't change, so a second block can show or hide the
        // images of the first.
        foreach (var child in shield.Children)
            child.Active = e.bImage;
    }

    private void OnRestoreLifeClosed(RestoreLifePostCloseEvent e)
    {
        // A login from the lives view may have restored a save that has won the last level.
        if (bPendingStart && !TryShowClosingView())
            TryStartLevel();
        // Cleared whatever came of the try, so closing a lives view that was opened for its own
        // sake later on starts no level.
        bPendingStart = false;
    }

    private void OnDiamondPurchase(DiamondPurchaseSucceedEvent e)
    {
        // Only a purchase the map is still dealing with is processed; otherwise the event passes
        // without effect.
        if (bDealingIAPs)
            StartRoutine(crProcessDelayDiamonds(e.bUnlimited, e.purchasePrice));
    }

    /// <summary>Another save, or the developer panel, has moved the player to another level.</summary>
    private void OnUpdateLevel(UpdateLevelEvent e)
    {
        if (!GameMainScene.Active)
            return;
        ShowLevelNumber();
        LoadingGameEvent.Refresh();
    }

    private static void OnShowRewardView(ShowRewardViewEvent e)
    {
        var view = Panels.LoadPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel)!;
        // The sender must fill what the flag promises: both item lists when useItemID is true,
        // rewardList when it is false.
        if (e.useItemID)
            view.Setup(e.itemIDList!, e.itemCountList!);
        else
            view.Setup(e.rewardList!);
        view.Show();
    }

    /// <summary>The view of an earlier purchase may still be open.</summary>
    private static IEnumerator ShowUnlimitedViewInTurn(int hours)
    {
        // Looks again after each yield, so a second purchase shows its hours once the first view
        // is gone.
        while (Panels.Find<VZ_UIUnlimitedView>() != null)
            yield return null;
        ShowUnlimitedView(hours);
    }

    private static void ShowUnlimitedView(int hours)
    {
        var view = Panels.LoadPanel<VZ_UIUnlimitedView>(VZ_UIUnlimitedView.Panel)!;
        view.Setup(hours);
        view.Show();
    }
}
