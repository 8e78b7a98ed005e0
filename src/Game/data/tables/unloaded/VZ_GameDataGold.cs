/// <summary>
/// Wraps a gold row and, when SetData runs, packs its numbers into one GoldInformation record.
/// </summary>
public sealed class VZ_GameDataGold : VZ_GDEDataWrapper<GDEGoldData>
{
    public override int Id => mGDEData.id;
    /// <summary>
    /// Null until SetData has run; each call replaces the record.
    /// </summary>
    public GoldInformation goldInformation { get; private set; } = null!;

    public override void SetData(GDEGoldData data)
    {
        base.SetData(data);
        // Gold goes before price, the reverse of the row's order; both are integers, so a swap
        // would still compile.
        goldInformation = new GoldInformation(data.id, data.gold, data.price);
    }

    public sealed record GoldInformation(int Id, int Gold, int Price);
}
