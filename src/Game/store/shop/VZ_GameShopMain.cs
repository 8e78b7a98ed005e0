/// <summary>A shop page with three tabs: the ad shop's gifts, the player's boosters, and coins to buy. No scene of the game has one.</summary>
public sealed partial class VZ_GameShopMain : Component
{
    private static readonly PerHost<VZ_GameShopMain?> instance = new();

    public enum ShopViewType { Gift, Item, Pay }

    /// <summary>The one in the scene, if there is one.</summary>
    public static VZ_GameShopMain? Instance => instance.Value.IsAlive() ? instance.Value : instance.Value = Host.Current.Scenes.Find<VZ_GameShopMain>();

    public ShopViewType viewType { get; private set; }
    public required SceneObject giftsView { get; init; }
    public required SceneObject itemsView { get; init; }
    public required SceneObject payView { get; init; }

    // The shelves of each view, and what stands on them.
    public required SceneObject giftsGrid { get; init; }
    public required SceneObject itemsGrid { get; init; }
    public required SceneObject payGrid { get; init; }
    public Func<int, SceneObject> giftTemplate { get; } = Gift;
    public Func<int, SceneObject> itemTemplate { get; } = Held;
    public Func<VZ_GameDataDiamond, SceneObject> payTemplate { get; } = Coins;

    // The place for an item that is being collected, and its id. The page collects none.
    public required SceneObject collectView { get; init; }
    public int activeCollectId { get; } = -1;

    public static void PurchaseFinished() => VZ_GameUpdateMain.Instance.UploadDatasImmediately();

    public void ShowShopView(ShopViewType type)
    {
        viewType = type;
        (giftsView.Active, itemsView.Active, payView.Active) = (type == ShopViewType.Gift, type == ShopViewType.Item, type == ShopViewType.Pay);
    }

    public void OnShowGiftView() => ShowShopView(ShopViewType.Gift);

    public void OnShowItemView() => ShowShopView(ShopViewType.Item);

    public void OnShowPayView() => ShowShopView(ShopViewType.Pay);

    protected override void HandleStarted() => ShowShopView(viewType);
}
