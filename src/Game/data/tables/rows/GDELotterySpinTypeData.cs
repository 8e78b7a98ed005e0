/// <summary>A row of the table "LotterySpinType".</summary>
public sealed class GDELotterySpinTypeData
{
    public int id { get; init; }
    public int spin_type { get; init; }

    /// <summary>Negative: without end.</summary>
    public int spin_times { get; init; }
}
