/*
 * Lists the orders held by the coupon manager, one cell for each. Refresh runs when the popup is
 * enabled and again on each RefreshCashHistoryEvent until it is disabled, so orders that arrive
 * late still appear.
 */
using TamselFramework;

/// <summary>The orders that the player has placed, the oldest first.</summary>
public sealed partial class VZ_UITransactionListView : StorePopup
{
    public const string Panel = "XQ_TransactionListView";

    public required SceneObject TransactionGrid { get; init; }
    public required SceneObject EmptyGroup { get; init; }
    public required ScrollView List { get; init; }
    public Func<SceneObject> TransactionCell { get; } = VZ_TransactionCell.Template;

    protected override void HandleEnabled()
    {
        MarloEventManager.Instance.AddListener<RefreshCashHistoryEvent>(OnRefresh);
        Refresh();
    }

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<RefreshCashHistoryEvent>(OnRefresh);

    private void OnRefresh(RefreshCashHistoryEvent e) => Refresh();

    private void Refresh()
    {
        // Without a manager the list counts as empty, and the empty group shows.
        var orders = QZ_OrvikCouponManager.Instance?.CashHistoryList ?? [];
        // Rows come first, then the layout, then the position, which needs the grid's new height.
        CashRows.Show(TransactionGrid, orders, _ => TransactionCell(), static (cell, entry) => cell.Get<VZ_TransactionCell>()!.SetUp(entry));
        EmptyGroup.Active = orders.Count == 0;

        // The newest order is the one that the player came for.
        Layout.Rebuild(TransactionGrid);
        List.Position = Vector2.Zero;
    }
}
