/// <summary>The multiplier of cash rewards for a range of the player's balance.</summary>
public sealed class VZ_GameDataStandard : VZ_GDEDataWrapper<GDEStandardData>
{
    public override int Id => mGDEData.id;
    public StandardInformation ItemInfo { get; private set; } = null!;

    public override void SetData(GDEStandardData data)
    {
        base.SetData(data);
        ItemInfo = new StandardInformation(data.id, data.dollar_min, data.dollar_max, data.standard);
    }

    /// <param name="minDollar">Thousandths, exclusive.</param>
    /// <param name="maxDollar">Thousandths, inclusive.</param>
    public sealed record StandardInformation(int Id, int minDollar, int maxDollar, float standard);
}
