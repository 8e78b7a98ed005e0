/// <summary>A row of the table "Array".</summary>
public sealed class GDEArrayData
{
    public int id { get; init; }
    public IReadOnlyList<int> value { get; init; } = [];
}
