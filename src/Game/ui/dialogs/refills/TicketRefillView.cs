using TamselFramework;
using static DialogParts;

/// <summary>Sells tickets for a kind of special level, for coins. Nothing in the game opens one.</summary>
public abstract class TicketRefillView : VZ_UIMoveAnimationView
{
    private bool bManualClose, waitsForShop;

    public int RestorePrice { get; init; } = 100;

    /// <summary>What the shop is told about why it was opened.</summary>
    protected abstract VZ_UserStatusManager.DiamondStatus Origin { get; }

    /// <summary>Without the coins, the shop opens.</summary>
    public void Purchase()
    {
        if (TryPurchase())
            return;
        waitsForShop = true;
        VZ_UserStatusManager.currentDiamondStatus = Origin;
        MarloEventManager.Instance.Raise(new ShowDiamondEvent());
    }

    /// <summary>Closes without telling anybody.</summary>
    public void ManualClose()
    {
        bManualClose = true;
        Close();
    }

    public override void PostClose()
    {
        base.PostClose();
        if (!bManualClose)
            MarloEventManager.Instance.Raise(new RestoreTicketPostCloseEvent());
    }

    /// <param name="stage">What the showcase holds, placed with <c>On</c>.</param>
    protected static SceneObject Template(TicketRefillView view, params ReadOnlySpan<SceneObject> stage) =>
        PopupFrame.Around(view, Body(Frame(570, 1350, PopupFrame.Title(new TextId("UI_Title_MoreTickets")), view.Close,
            Showcase.On(905, 430, [Showcase.Shine(1, "#8FD8FF").On(540, 880), .. stage]),
            IconButton(Kit.ButtonColor.Green, "icon-coin", Kit.Label($"{view.RestorePrice}", 66, 240), view.Purchase, width: 460).On(540, 1220))));

    protected abstract void GrantTickets();

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<DiamondViewPostCloseEvent>(OnShopClosed);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<DiamondViewPostCloseEvent>(OnShopClosed);

    // This try never opens the shop again: a player without coins could not leave.
    private void OnShopClosed(DiamondViewPostCloseEvent e)
    {
        if (!waitsForShop)
            return;
        waitsForShop = false;
        TryPurchase();
    }

    private bool TryPurchase()
    {
        if (!VZ_UserItemManager.Instance.TryRemoveItem(VZ_UserItem.diamondId, RestorePrice, "BuyItem"))
            return false;
        GrantTickets();
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.fillLifeSoundName);
        MarloEventManager.Instance.Raise(new ResourceUpdateEvent());
        Close();
        VZ_NetworkHost.Instance.UploadAllUserData(false);
        return true;
    }
}
