/// <summary>
/// Shows an item row through properties that read the raw row at each access and keep no copy.
/// </summary>
public sealed class VZ_GameDataItem : VZ_GDEDataWrapper<GDEItemData>
{
    public override int Id => mGDEData.id;
    public int Hidden => mGDEData.hidden;
    public string Icon => mGDEData.icon;
    /// <summary>
    /// Matches the numbers of VZ_GameItemManager.ItemType, where Food is 4.
    /// </summary>
    public int Type => mGDEData.type;
    public int Value => mGDEData.value;
    public int Rarity => mGDEData.rarity;
    public int SellValue => mGDEData.sell_value;
    public int BuyValue => mGDEData.buy_value;
    public string Desc => mGDEData.desc1;
}
