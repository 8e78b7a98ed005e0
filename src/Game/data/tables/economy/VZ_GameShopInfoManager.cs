/// <summary>
/// Finds the timed gifts by row id in the ShopInfo table. GetShopInfo can return null, and both
/// counts give the number of rows.
/// </summary>
public sealed class VZ_GameShopInfoManager : SimpleSingleton<VZ_GameShopInfoManager>
{
    public const string SchemaItem = "ShopInfo";

    public Table<GDEShopInfoData, VZ_GameDataShopInfo> ItemDir { get; } = new(SchemaItem);

    public int giftCount => ItemDir.Count;

    public VZ_GameDataShopInfo? GetShopInfo(int i) => ItemDir.FindOrLog(i, "error ShopInfo nill , key = {0} ");

    public int GetShopCount() => ItemDir.Count;
}
