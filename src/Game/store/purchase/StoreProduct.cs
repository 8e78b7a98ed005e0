using System.Collections;
using System.Globalization;

/// <summary>Something that the store sells, and what it grants.</summary>
/// <param name="Title">In the player's language.</param>
/// <param name="Price">In dollars.</param>
/// <param name="Grant">Gives and saves the goods inside the call.</param>
/// <param name="AnnouncesEnd">Whether the grant, or the view that it opens, raises an event of its own for the end of the purchase.</param>
public sealed record StoreProduct(string Id, string Title, decimal Price, Action Grant, bool AnnouncesEnd)
{
    public const string NoAds = "no_ads", WeeklyCard = "weekly_card", UnlimitedLives = "unlimited_2h";
    public const decimal NoAdsPrice = 2.99m;

    private static readonly TextId[] packNames =
        [new("UI_Pack_GoodyBag"), new("UI_Pack_PicnicBasket"), new("UI_Pack_BumperPack"), new("UI_Pack_GrandParade")];

    private static VZ_UserSocialManager Grants => VZ_UserSocialManager.Instance;

    /// <summary>By row.</summary>
    public static IReadOnlyList<TextId> PackNames => packNames;

    /// <summary>Everything on sale: coins, packs, offers for new players, and three products without a table.</summary>
    public static IEnumerable<StoreProduct> All() =>
    [
        .. VZ_GameDiamondManager.Instance.DiamondProductDic.Select(Coins),
        .. VZ_GamePackSaleManager.Instance.PackSaleDic.Select(Pack),
        .. VZ_GameShopInfoManager.Instance.ItemDir.Select(NewPlayerGift),
        new(NoAds, Translate("UI_Product_NoAds"), NoAdsPrice, static () => Run(Grants.crExecuteNoAds()), AnnouncesEnd: true),
        new(WeeklyCard, Translate("UI_Product_WeeklyCard"), 4.99m, Grants.ExecuteWeeklyCardPurchase, AnnouncesEnd: false),
        new(UnlimitedLives, Translate("UI_Product_Unlimited"), 0.99m, static () => Grants.ExecuteUnlimitedOne(UnlimitedLives), AnnouncesEnd: true),
    ];

    public static StoreProduct? Find(string id) => All().FirstOrDefault(product => product.Id == id);

    public static string PriceText(decimal dollars) => string.Create(CultureInfo.InvariantCulture, $"${dollars:0.00}");

    private static StoreProduct Coins(VZ_GameDataDiamond row)
    {
        var coins = row.diamondInformation;
        var title = new TextId("UI_Product_Coins").Translate(coins.Diamond);
        return new(coins.PurchaseId, title, (decimal)coins.Price, () => Grants.ExecuteDiamondPurchase(row), AnnouncesEnd: true);
    }

    private static StoreProduct Pack(VZ_GameDataPackSale row) => new(
        row.PlayId, row.Id < packNames.Length ? packNames[row.Id].Translate() : Translate("UI_Title_PackSale"), row.Price / 100m,
        () => Run(Grants.crExecutePackSale(row)), AnnouncesEnd: true);

    private static StoreProduct NewPlayerGift(VZ_GameDataShopInfo row) => new(
        row.ShopInfo.purchase_id, Translate("UI_Product_WelcomeGift"), (decimal)row.ShopInfo.Price,
        () => Run(Grants.crExecuteShopItemPurchase(row)), AnnouncesEnd: false);

    private static void Run(IEnumerator grant) => StorePurchase.Instance.StartRoutine(grant);

    private static string Translate(string textId) => TranslateManager.Instance.Translate(textId);
}
