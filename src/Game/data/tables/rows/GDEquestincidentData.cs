/// <summary>A row of the table "questincident".</summary>
public sealed class GDEquestincidentData
{
    public int id { get; init; }
    public int type { get; init; }
    public int item { get; init; }
    public int count { get; init; }
    public int gold_add { get; init; }
    public int list { get; init; }
    public int succeed { get; init; }
    /// <summary>
    /// Not derived from count: the int and the float are set separately, so a row may carry either,
    /// both or neither.
    /// </summary>
    public float count_float { get; init; }
    public string mean { get; init; } = "";
}
