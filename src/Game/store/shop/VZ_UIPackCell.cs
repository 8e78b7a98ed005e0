using TamselFramework;

/// <summary>One pack in the shop: cell n shows and sells row n of the packs. The whole cell is its button.</summary>
public sealed partial class VZ_UIPackCell : Component
{
    private const int OnSale = 0, Popular = 2, BestValue = 3;

    private int packIndex;

    /// <summary>Whether the cell moves on to the next pack after a purchase in a level.</summary>
    public bool bCanUpdate { get; private set; }

    /// <summary>Takes the place of the row of its index.</summary>
    public VZ_GameDataPackSale? sale { get; private set; }
    public string productId { get; private set; } = "";

    /// <summary>The names, by index.</summary>
    public required IReadOnlyList<TextId> bannerSprites { get; init; }
    public required Text bannerImage { get; init; }

    /// <summary>By index.</summary>
    public required List<SceneObject> packBG { get; init; }
    public required SceneObject SaleLabel { get; init; }
    public required SceneObject PopularLabel { get; init; }
    public required SceneObject BestValueLabel { get; init; }

    /// <summary>Coins, hours of unlimited lives, hammers.</summary>
    public required List<Text> rewardLabels { get; init; }
    public required Text priceLabel { get; init; }

    /// <summary>What stands around the hours and around the hammers; hidden in a pack that has none.</summary>
    public required List<SceneObject> infiniteGroups { get; init; }

    public int GetPackIndex() => packIndex;

    public void Setup(int number, bool showPin, VZ_GameDataPackSale? packSale)
    {
        (packIndex, bCanUpdate, sale) = (number, showPin, packSale);
        bannerImage.Value = bannerSprites[number].Translate();
        for (var i = 0; i < packBG.Count; i++)
            packBG[i].Active = i == number;
        (SaleLabel.Active, PopularLabel.Active, BestValueLabel.Active) = (number == OnSale, number == Popular, number == BestValue);
        ShowGoods(sale ?? VZ_GamePackSaleManager.Instance.PackSaleDic.Find(number));
    }

    /// <summary>Does nothing: every pack shines all the time.</summary>
    public void ShowEffect(bool isOn) { }

    public void OnPurchase() => StorePurchase.Begin(productId);

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<UpdatePackCellEvent>(OnUpdatePackCell);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<UpdatePackCellEvent>(OnUpdatePackCell);

    private void ShowGoods(VZ_GameDataPackSale? pack)
    {
        productId = pack?.PlayId ?? "";
        (infiniteGroups[0].Active, infiniteGroups[1].Active) = (pack?.UnlimitedHours > 0, pack?.Hammers > 0);
        if (pack == null)
            return;
        rewardLabels[0].Value = $"{pack.Coins}";
        rewardLabels[1].Value = RewardItem.HoursText(pack.UnlimitedHours);
        rewardLabels[2].Value = $"{pack.Hammers}";
        priceLabel.Value = StoreProduct.PriceText(pack.Price / 100m);
    }

    private void OnUpdatePackCell(UpdatePackCellEvent e)
    {
        if (!bCanUpdate || VZ_SceneBase.GetCurrentScene()?.SceneType != ESceneType.GameOrmunMain)
            return;
        Setup(VZ_UserStatusManager.Instance.FindNextValidPack(), showPin: true, packSale: null);
        Get<VZ_UIImageUpdate>()?.UpdateImage(0);
    }
}
