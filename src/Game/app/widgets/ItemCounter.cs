using TamselFramework;

/// <summary>Shows how much of an item the player has. When more arrives, the number climbs and the icon jumps.</summary>
public sealed class ItemCounter : Component
{
    private const float ClimbTime = 0.4f;

    private int shown;
    private Tween? climb;

    public required int ItemId { get; init; }
    public required Text Number { get; init; }
    public required SceneObject Icon { get; init; }

    /// <summary>The font size of the currency behind an amount of cash.</summary>
    public int SignSize { get; init; } = 28;

    /// <summary>Leaves out the prize of a won level that is still on its way here.</summary>
    public bool WaitsForPrize { get; init; }

    /// <summary>How much it leaves out besides: granted already, but still flying.</summary>
    public int OnItsWay { get; set; }

    public static SceneObject Template(string icon, int item, bool waitsForPrize = false)
    {
        const float width = 270;
        var picture = Kit.Picture(icon, 0.86f).At(34 - width / 2, 0);
        var number = Kit.Label("", 44, width - 110).At(26, 1);
        var counter = Kit.Board("pill", width, 84);
        counter.Components.Add(new ItemCounter { ItemId = item, Number = number.Text, Icon = picture, WaitsForPrize = waitsForPrize });
        counter.Children.Add([picture, number]);
        return counter;
    }

    private int Held => VZ_UserItemManager.Instance.GetCount(ItemId) - OnItsWay
        - (!WaitsForPrize ? 0 : ItemId == VZ_UserItem.dollarId ? VZ_UserStatusManager.LevelPassDollar : VZ_UserStatusManager.LevelPassDiamond);

    protected override void HandleEnabled()
    {
        Show(Held);
        MarloEventManager.Instance.AddListener<ResourceUpdateEvent>(OnResourceUpdate);
        MarloEventManager.Instance.AddListener<CoinUpdateEvent>(OnCoinUpdate);
        MarloEventManager.Instance.AddListener<CashUpdateEvent>(OnCashUpdate);
    }

    protected override void HandleDisabled()
    {
        MarloEventManager.Instance.RemoveListener<ResourceUpdateEvent>(OnResourceUpdate);
        MarloEventManager.Instance.RemoveListener<CoinUpdateEvent>(OnCoinUpdate);
        MarloEventManager.Instance.RemoveListener<CashUpdateEvent>(OnCashUpdate);
    }

    private void OnResourceUpdate(ResourceUpdateEvent e) => Refresh();

    private void OnCoinUpdate(CoinUpdateEvent e) => Refresh();

    private void OnCashUpdate(CashUpdateEvent e) => Refresh();

    private void Refresh()
    {
        var held = Held;
        if (held == shown)
            return;
        climb?.Stop();
        // Linked to the number: a tap stops the tweens of the counter itself.
        climb = Host.Current.Tweens.Number(shown, held, ClimbTime, value => Show((int)MathF.Round(value))).LinkTo(Number.Object);
        Icon.Scale = new Vector3(1.3f);
        Icon.ScaleTo(1, ClimbTime).Ease(Ease.OutBack);
    }

    private void Show(int count)
    {
        shown = count;
        Number.Value = ItemId == VZ_UserItem.dollarId ? VZ_GameUtility.TransformDollar(count, SignSize) : $"{count}";
    }
}
