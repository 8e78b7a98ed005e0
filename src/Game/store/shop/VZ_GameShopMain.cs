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
