/// <summary>A row of the table "LotterySpinLimit".</summary>
public sealed class GDELotterySpinLimitData
{
    public int id { get; init; }
    public int spin_type { get; init; }
    public int item_id { get; init; }

    /// <summary>Negative: no limit.</summary>
    public int num_limit { get; init; }
}
