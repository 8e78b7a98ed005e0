/// <summary>The most that spins pay of a fragment in a player's life, under one spin type.</summary>
public sealed class LotterySpinLimitData : VZ_GDEDataWrapper<GDELotterySpinLimitData>
{
    public override int Id => mGDEData.id;
    public int spinType => mGDEData.spin_type;
    public int itemId => mGDEData.item_id;

    /// <summary>Negative for no limit.</summary>
    public int numLimit => mGDEData.num_limit;
}
