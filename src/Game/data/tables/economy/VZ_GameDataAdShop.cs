/// <summary>What the ad shop gives for one rewarded ad.</summary>
public sealed class VZ_GameDataAdShop : VZ_GDEDataWrapper<GDEAdShopData>
{
    public override int Id => mGDEData.id;
    /// <summary>
    /// Null until SetData has run, although its type does not say so.
    /// </summary>
    public AdShopInformation ShopInfo { get; private set; } = null!;

    public override void SetData(GDEAdShopData data)
    {
        base.SetData(data);
        // Built anew from the given row, so another SetData replaces the record and leaves earlier
        // references unchanged.
        ShopInfo = new AdShopInformation(data.id, data.reward_content_id, data.reward_num);
    }

    public sealed record AdShopInformation(int Id, IReadOnlyList<int> ItemID, IReadOnlyList<int> ItemCount);
}
