/// <summary>A row of the table "DollarMax".</summary>
public sealed class GDEDollarMaxData
{
    public int id { get; init; }

    /// <summary>Thousandths, for the whole life of the player.</summary>
    public int dollar_day_max { get; init; }
}
