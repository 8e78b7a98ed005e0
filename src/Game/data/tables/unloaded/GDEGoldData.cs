/// <summary>A row of the table "Gold".</summary>
public sealed class GDEGoldData
{
    public int id { get; init; }
    public int price { get; init; }
    public int gold { get; init; }
}
