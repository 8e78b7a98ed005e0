/// <summary>A row of the table "Standard".</summary>
public sealed class GDEStandardData
{
    public int id { get; init; }

    /// <summary>Thousandths, exclusive.</summary>
    public int dollar_min { get; init; }

    /// <summary>Thousandths, inclusive.</summary>
    public int dollar_max { get; init; }

    public float standard { get; init; }
}
