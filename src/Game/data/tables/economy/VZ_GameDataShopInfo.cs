/// <summary>A timed gift for new players.</summary>
public sealed class VZ_GameDataShopInfo : VZ_GDEDataWrapper<GDEShopInfoData>
{
    public override int Id => mGDEData.id;
    public ShopInformation ShopInfo { get; private set; } = null!;

    public override void SetData(GDEShopInfoData data)
    {
        base.SetData(data);
        ShopInfo = new ShopInformation(
            data.id, data.gp_purchase_id, data.Type, data.Price, data.LastTime, data.CoolingTime, data.Tag, data.Reward, data.Level);
    }

    /// <param name="purchase_id">The product in the store.</param>
    /// <param name="LastTime">Minutes that the gift stays open.</param>
    /// <param name="CoolingTime">Minutes.</param>
    /// <param name="Level">Cleared levels at which the gift opens.</param>
    public sealed record ShopInformation(
        int Id, string purchase_id, int Type, float Price, int LastTime, int CoolingTime, string Tag, IReadOnlyList<int> Reward, IReadOnlyList<int> Level);
}
