/// <summary>How likely one slot is under one spin type.</summary>
public sealed class LotterySpinWeightData : VZ_GDEDataWrapper<GDELotterySpinWeightData>
{
    public override int Id => mGDEData.id;
    public int spinType => mGDEData.spin_type;
    public int spinId => mGDEData.spin_id;

    /// <summary>For the first draw of a series.</summary>
    public int tableWeight => mGDEData.table_weight;

    /// <summary>For all later draws.</summary>
    public int tableWeight2 => mGDEData.table_weight2;

    /// <summary>The percentage with which another draw follows a stop on this slot.</summary>
    public int luckyTime => mGDEData.lucky_time;

    /// <summary>The percentage on the odds page.</summary>
    public float probability => mGDEData.probability;

    // The two weights as they hold for the running series: 0 for a capped fragment.

    public int relWeight { get; set; }
    public int relWeight2 { get; set; }
}
