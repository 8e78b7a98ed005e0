/// <summary>
/// Hands out the values of a shop row unchanged, read from the raw row at each access. The rows are
/// reached by id through VZ_GameShopManager.
/// </summary>
public sealed class VZ_GameDataShop : VZ_GDEDataWrapper<GDEShopData>
{
    public override int Id => mGDEData.id;
    public int Type => mGDEData.type;
    public string Name => mGDEData.name;
    public IReadOnlyList<int> Item_Id => mGDEData.item_id;
    /// <summary>
    /// Comes from a column of its own, so its length does not depend on that of Item_Id.
    /// </summary>
    public IReadOnlyList<int> Item_count => mGDEData.item_count;
    public int AddOnCount => mGDEData.add_on_count;
    public int CostId => mGDEData.cost_id;
    public int CostCount => mGDEData.cost_count;
    public int Discount => mGDEData.discount;
    public int Limite => mGDEData.limite;
    public string Icon => mGDEData.Icon;
    public string BgPic => mGDEData.bg_pic;
    public string LeftTipPic => mGDEData.left_tip_pic;
    public string RightTipPic => mGDEData.right_tip_pic;
}
