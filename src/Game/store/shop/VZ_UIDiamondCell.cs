/// <summary>One amount of coins in the shop. The whole cell is its button.</summary>
public sealed partial class VZ_UIDiamondCell : Component
{
    /// <summary>The id of its row in the table of coin products.</summary>
    public int lineIndex { get; private set; }
    public VZ_UIDiamondView? parentView { get; private set; }
    public VZ_UIDiamondView.ViewType currentType { get; private set; }
    public VZ_GameDataDiamond? diamond { get; private set; }
    public string purchaseId { get; private set; } = "";

    /// <summary>In cents.</summary>
    public int defaultPrice { get; private set; }

    /// <summary>Never: no event doubles the coins.</summary>
    public bool isDouble { get; private set; }

    public required Text DiamondDesc { get; init; }
    public required Image ItemImage { get; init; }

    /// <summary>By row.</summary>
    public required List<Sprite?> ItemSprites { get; init; }
    public required Text Price { get; init; }
    public required Image BG { get; init; }
    public SceneObject? Banner { get; init; }

    /// <summary>Without its row the cell stays empty.</summary>
    public void UpdateInformation(int id, VZ_UIDiamondView view)
    {
        lineIndex = id;
        SetSpecialDiamondCell(view);
        diamond = VZ_GameDiamondManager.Instance.DiamondProductDic.Find(id);
        if (diamond?.diamondInformation is not { } product)
            return;
        (purchaseId, defaultPrice) = (product.PurchaseId, (int)((decimal)product.Price * 100));
        DiamondDesc.Value = $"{product.Diamond}";
        Price.Value = StoreProduct.PriceText(defaultPrice / 100m);
        ResetDoubleCoin();
        ItemImage.Sprite = ItemSprites[id];
        ItemImage.SetNativeSize();
    }

    public void SetSpecialDiamondCell(VZ_UIDiamondView view) => (parentView, currentType, isDouble) = (view, VZ_UIDiamondView.ViewType.Diamond, false);

    /// <summary>The cell of the product without ads stays hidden, so there is nothing to fill in.</summary>
    public void SetNoAdsCell() { }

    public void ResetDoubleCoin()
    {
        isDouble = false;
        DiamondDesc.Object.Active = true;
    }

    public void ResetAds()
    {
        if (Banner != null)
            Banner.Active = false;
    }

    public void Purchase() => StorePurchase.Begin(purchaseId);

    protected override void HandleEnabled()
    {
        ResetDoubleCoin();
        ResetAds();
    }
}
