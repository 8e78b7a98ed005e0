/// <summary>A row of the table "Diamond".</summary>
public sealed class GDEDiamondData
{
    public int id { get; init; }
    public int diamond { get; init; }
    public int unlimited { get; init; }
    /// <summary>
    /// Both prices are binary floats: an amount such as 0.99 is stored only approximately, so avoid
    /// testing for equality.
    /// </summary>
    public float price { get; init; }
    public float HW_Price { get; init; }
    public string name { get; init; } = "";
    public string purchase_id { get; init; } = "";
}
