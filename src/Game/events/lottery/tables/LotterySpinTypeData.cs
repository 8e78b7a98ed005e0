/// <summary>Says for how long a set of weights serves.</summary>
public sealed class LotterySpinTypeData : VZ_GDEDataWrapper<GDELotterySpinTypeData>
{
    public override int Id => mGDEData.id;
    public int spinType => mGDEData.spin_type;

    /// <summary>The type serves while the player has finished at most so many series; negative for without end.</summary>
    public int spinTimes => mGDEData.spin_times;
}
