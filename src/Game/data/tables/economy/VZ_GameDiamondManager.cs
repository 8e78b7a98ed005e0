/// <summary>
/// Keeps the products of the coin shop and finds one by its id in the store, which differs from its
/// row id.
/// </summary>
public sealed class VZ_GameDiamondManager : SimpleSingleton<VZ_GameDiamondManager>
{
    public const string SchemaDiamond = "Diamond";

    /// <summary>Products that the coin shop shows.</summary>
    public const int DiamondProductCount = 6;

    public Table<GDEDiamondData, VZ_GameDataDiamond> DiamondProductDic { get; } = new(SchemaDiamond);

    public VZ_GameDataDiamond? GetDiamondDataByItemId(string ItemId)
    {
        // Tries the ids from 0 to Count - 1, so row ids must run without gaps from 0: with 0, 1
        // and 5 the last is never tried. The first match wins.
        for (var id = 0; id < DiamondProductDic.Count; id++)
            if (DiamondProductDic.Find(id) is { } row && row.diamondInformation.PurchaseId == ItemId)
                return row;
        return null;
    }
}
