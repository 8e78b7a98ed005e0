/// <summary>
/// Finds shop rows by id in the Shop table; GetShopItem can return null.
/// </summary>
public sealed class VZ_GameShopManager : SimpleSingleton<VZ_GameShopManager>
{
    public const string SchemaItem = "Shop";

    public Table<GDEShopData, VZ_GameDataShop> ItemDic { get; } = new(SchemaItem);

    public VZ_GameDataShop? GetShopItem(int id) => ItemDic.FindOrLog(id, "error GetShopItem: {0}");
}
