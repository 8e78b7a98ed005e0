/// <summary>A row of the table "value".</summary>
public sealed class GDEvalueData
{
    public int id { get; init; }
    public int value { get; init; }
}
