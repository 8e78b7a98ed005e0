/// <summary>
/// Shows a gift pack row under the names that the game uses, some of which differ from the columns.
/// The contents come as one list of numbers, from which Coins, UnlimitedHours and Hammers each take
/// a fixed place.
/// </summary>
public sealed class VZ_GameDataPackSale : VZ_GDEDataWrapper<GDEGiftpackData>
{
    public override int Id => mGDEData.id;
    public int MinPay => mGDEData.MinPay;
    public int MaxPay => mGDEData.MaxPay;
    public int MinAveragePay => mGDEData.MinAveragePay;
    public int MaxAveragePay => mGDEData.MaxAveragePay;
    public int MinPayTime => mGDEData.MinLastPaidTime;
    public int MaxPayTime => mGDEData.MaxLastPaidTime;
    public int LableIndex => mGDEData.OFFtitle;
    public int Duration => mGDEData.LimitTime;
    public int Price => mGDEData.Price;
    public int OriginalPrice => mGDEData.OriginalPrice;
    public IReadOnlyList<int> Counts => mGDEData.Num;
    /// <summary>
    /// A place past the end of the list counts as 0: with the list 100, 2 a pack has 100 coins, 2
    /// hours and no hammers.
    /// </summary>
    public int Coins => Counts.ElementAtOrDefault(0);
    public int UnlimitedHours => Counts.ElementAtOrDefault(1);
    public int Hammers => Counts.ElementAtOrDefault(2);
    public string PlayId => mGDEData.PlayId;
}
