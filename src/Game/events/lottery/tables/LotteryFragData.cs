/// <summary>A fragment that the lottery gives.</summary>
public sealed class LotteryFragData : VZ_GDEDataWrapper<GDELotteryFragData>
{
    public override int Id => mGDEData.id;

    /// <summary>The most of it that a player may hold; negative for no limit.</summary>
    public int limit => mGDEData.limit;

    public string fragName => mGDEData.name;
}
