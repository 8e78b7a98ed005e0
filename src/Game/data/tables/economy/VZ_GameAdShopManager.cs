/// <summary>
/// Finds the rewards of the ad shop by row id in the AdShop table. GetShopInfo can return null, so
/// callers must check its result.
/// </summary>
public sealed class VZ_GameAdShopManager : SimpleSingleton<VZ_GameAdShopManager>
{
    public const string SchemaItem = "AdShop";

    public Table<GDEAdShopData, VZ_GameDataAdShop> ItemDir { get; } = new(SchemaItem);

    public int giftCount => ItemDir.Count;

    public VZ_GameDataAdShop? GetShopInfo(int i) => ItemDir.FindOrLog(i, "error AdShop Sheet null , key = {0} ");

    public int GetShopCount() => ItemDir.Count;
}
