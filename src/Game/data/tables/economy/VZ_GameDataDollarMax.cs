/// <summary>The cash that a player may have earned by a login day.</summary>
public sealed class VZ_GameDataDollarMax : VZ_GDEDataWrapper<GDEDollarMaxData>
{
    public override int Id => mGDEData.id;
    public DollarMaxInformation ItemInfo { get; private set; } = null!;

    public override void SetData(GDEDollarMaxData data)
    {
        base.SetData(data);
        ItemInfo = new DollarMaxInformation(data.id, data.dollar_day_max);
    }

    /// <param name="maxDollar">Thousandths.</param>
    public sealed record DollarMaxInformation(int Id, int maxDollar);
}
