/// <summary>A row of the table "LotterySpinWeight".</summary>
public sealed class GDELotterySpinWeightData
{
    public int id { get; init; }
    public int spin_type { get; init; }
    public int spin_id { get; init; }
    public int table_weight { get; init; }
    public int table_weight2 { get; init; }

    /// <summary>Percent.</summary>
    public int lucky_time { get; init; }

    /// <summary>
    /// Not computed from table_weight or table_weight2 here: it is set on its own, so changing a
    /// weight does not move it.
    /// </summary>
    public float probability { get; init; }
}
