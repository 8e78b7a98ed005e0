/// <summary>A row of the table "Giftpack".</summary>
public sealed class GDEGiftpackData
{
    public int id { get; init; }
    public int MinPay { get; init; }
    public int MaxPay { get; init; }
    public int MinAveragePay { get; init; }
    public int MaxAveragePay { get; init; }
    public int MinLastPaidTime { get; init; }
    public int MaxLastPaidTime { get; init; }

    /// <summary>Tens of percent.</summary>
    public int OFFtitle { get; init; }

    /// <summary>Hours.</summary>
    public int LimitTime { get; init; }

    /// <summary>Hundredths of the currency unit, like <see cref="OriginalPrice"/>.</summary>
    public int Price { get; init; }

    public int OriginalPrice { get; init; }
    public string PlayId { get; init; } = "";
    public IReadOnlyList<int> Num { get; init; } = [];
}
