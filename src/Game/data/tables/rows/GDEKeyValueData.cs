/// <summary>A row of the table "KeyValue".</summary>
public sealed class GDEKeyValueData
{
    public int id { get; init; }
    public string gkey { get; init; } = "";
    public string gvalue { get; init; } = "";
    public string desc { get; init; } = "";
}
