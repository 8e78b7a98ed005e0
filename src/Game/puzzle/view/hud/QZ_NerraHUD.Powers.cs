using TamselFramework;

namespace Quarvel.UI;

/// <summary>The buttons of the three powers.</summary>
public sealed partial class QZ_NerraHUD
{
    private const float itemBuyPanelCloseTime = 0.2f;

    /// <summary>Not while the shop that sells a power is closing.</summary>
    private bool canClickPowerItem = true;

    /// <summary>Takes up a power, lays it down, or offers to buy one.</summary>
    public void OnPowerItemClicked(int index)
    {
        // The pop of a power would count as the tap that a lesson waits for.
        if (!QZ_NerraGameMain.CanPlayerClick || !canClickPowerItem || TutorialBlackBoard.HasLimitedBlocks)
            return;
        if (index < 0 || index >= ITEM_IDS.Length)
        {
            GameDebug.LogError($"Use Booster item wrong param index = {index}");
            return;
        }
        if (powerItems[index].IsLocked)
        {
            powerItems[index].Lock.Play();
            return;
        }
        MarloEventManager.Instance.Raise(new GameTutorialEvent(TutorialEventEnum.UseItem));
        OnUseItemByIndex(index);
    }

    private void OnUseItemByIndex(int index)
    {
        var isOwned = VZ_UserItemManager.Instance.GetCount(ITEM_IDS[index]) > 0;
        QZ_LevelInspectorManager.Instance.OnPowerClick(isOwned ? (EPowerType)index : EPowerType.None);
        MarkArmed();
        if (!isOwned)
            MarloEventManager.Instance.Raise(new BattleItemViewShowEvent(ITEM_IDS[index]));
    }

    /// <summary>The board knows which power is armed.</summary>
    private void MarkArmed()
    {
        var armed = QZ_GameMain.Instance?.SwitchNodeManager.ArmedPower ?? EPowerType.None;
        for (var i = 0; i < powerItems.Count; i++)
            powerItems[i].SetChecked(i == (int)armed);
    }

    /// <summary>What was bought is taken up at once.</summary>
    private void OnBattleViewBuySuccess(BattleItemViewBuySuccess e)
    {
        RefreshPowers();
        var index = Array.IndexOf(ITEM_IDS, e.itemID);
        if (index < 0)
            return;
        canClickPowerItem = false;
        EngineTimer.Start(this, itemBuyPanelCloseTime, () =>
        {
            canClickPowerItem = true;
            QZ_LevelInspectorManager.Instance.OnPowerClick((EPowerType)index);
            MarkArmed();
        });
    }

    private void OnUseHammer(OnUseHammerEvent e) => RefreshPower(0);

    private void OnUseSuperHammer(OnUseSuperHammerEvent e) => RefreshPower(1);

    private void OnUseExchangeGlove(OnUseUseExchangeGloveEvent e) => RefreshPower(2);

    private void OnOpenMoreMovesPanel(OnOpenMoreMovesPanelEvent e) => RefreshPowers();

    private void OnResourceUpdate(ResourceUpdateEvent e) => RefreshPowers();

    /// <summary>The power's card covers the upper bar. A tap on it goes through both, and lays the power down.</summary>
    private void OnShowPowerMask(OnShowPowerMaskEvent e)
    {
        showPowerMask = true;
        leftBar.Get<CanvasGroup>()!.TakesPointer = false;
    }

    private void OnHidePowerMask(OnHidePowerMaskEvent e)
    {
        showPowerMask = false;
        leftBar.Get<CanvasGroup>()!.TakesPointer = true;
        MarkArmed();
    }

    private void RefreshPowers()
    {
        for (var i = 0; i < ITEM_IDS.Length; i++)
            RefreshPower(i);
    }

    private void RefreshPower(int index)
    {
        powerItems[index].SetPowerCount(ITEM_IDS[index]);
        powerItems[index].SetEnabled(true);
    }
}
