/// <summary>A row of the table "Group".</summary>
public sealed class GDEGroupData
{
    public int id { get; init; }
    public int value { get; init; }
    public string name { get; init; } = "";
}
