public sealed class VZ_GamePackSaleManager : SimpleSingleton<VZ_GamePackSaleManager>
{
    public const string SchemaPackSale = "Giftpack";

    public Table<GDEGiftpackData, VZ_GameDataPackSale> PackSaleDic { get; } = new(SchemaPackSale);

    public static bool CanHavePack() => false;

    /// <summary>No pack is on sale, so the banner stays hidden.</summary>
    public VZ_GameDataPackSale? GetCurrentPackSale() => null;
}
