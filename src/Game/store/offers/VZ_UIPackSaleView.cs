/*
 * Shows a pack with its old price, discount, sale price and goods, and starts its purchase. SetUp
 * decides everything visible from the sale it is given and keeps that sale for OnPurchase, so it
 * has to run before the player can buy. The popup closes on CloseUnlimitedViewEvent, and PostClose
 * then raises PackSalePostCloseEvent for others to react to.
 */
using TamselFramework;

/// <summary>The offer of one pack at a lower price.</summary>
public sealed partial class VZ_UIPackSaleView : StorePopup
{
    public const string Panel = "XQ_PackSaleView";

    // What it shows without a sale: cents, and tens of percent.
    private const int SampleOriginalPrice = 1299, SamplePrice = 399, SampleDiscount = 6;

    /// <summary>
    /// The column's centre for two extras and for one.
    /// </summary>
    private static readonly Vector3 gridOfTwo = new(249.87f, 156, 0), gridOfOne = new(269.2f, 168, 0);

    public required SceneObject title1 { get; init; }
    public required SceneObject title2 { get; init; }
    public required Text originalPrice { get; init; }
    public required Text discountPrice { get; init; }
    public required Text coinCount { get; init; }
    public required Text hammerCount { get; init; }
    public required Text unlimitCount { get; init; }
    public required SceneObject hammerGroup { get; init; }
    public required SceneObject unlimitGroup { get; init; }
    public required SceneObject plus { get; init; }

    /// <summary>Holds the goods that come with the coins.</summary>
    public required SceneObject grid { get; init; }
    public required VZ_UITextGrid price { get; init; }
    public VZ_GameDataPackSale? sale { get; private set; }

    /// <summary>
    /// Null is allowed: the second title, the sample prices and no extras are shown then.
    /// </summary>
    public void SetUp(VZ_GameDataPackSale? packSale)
    {
        sale = packSale;
        (title1.Active, title2.Active) = (sale != null, sale == null);
        // Prices are kept in cents, so 1299 becomes 12.99.
        originalPrice.Value = StoreProduct.PriceText((sale?.OriginalPrice ?? SampleOriginalPrice) / 100m);
        // The index counts tens of percent: 6 gives "60%".
        discountPrice.Value = $"{(sale?.LableIndex ?? SampleDiscount) * 10}%";
        price.Setup(sale?.Price ?? SamplePrice, bHaveDot: true);

        // A missing sale counts as 0 hammers and 0 hours, which hides both extras and the plus
        // below.
        var (hammers, hours) = (sale?.Hammers ?? 0, sale?.UnlimitedHours ?? 0);
        (coinCount.Value, hammerCount.Value, unlimitCount.Value) = ($"{sale?.Coins ?? 0}", $"{hammers}", RewardItem.HoursText(hours));
        (hammerGroup.Active, unlimitGroup.Active, plus.Active) = (hammers > 0, hours > 0, hammers > 0 || hours > 0);
        // Both extras need the place for two. With 3 hammers and 0 hours, for example, the hours
        // are hidden and the column moves to gridOfOne.
        grid.Position = hammers > 0 && hours > 0 ? gridOfTwo : gridOfOne;
    }

    public void OnPurchase() => StorePurchase.Begin(sale?.PlayId ?? "");

    public override void PostClose()
    {
        // The base finishes its closing first, so listeners of the event find that work done.
        base.PostClose();
        MarloEventManager.Instance.Raise(new PackSalePostCloseEvent());
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<CloseUnlimitedViewEvent>(OnPurchaseShown);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<CloseUnlimitedViewEvent>(OnPurchaseShown);

    private void OnPurchaseShown(CloseUnlimitedViewEvent e) => Close();
}
