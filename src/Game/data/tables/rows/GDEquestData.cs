/// <summary>A row of the table "quest".</summary>
public sealed class GDEquestData
{
    public int id { get; init; }
    public int min_time { get; init; }
    /// <summary>
    /// Five separate lists, not one list of lists; each starts empty, so looping over one that the
    /// row leaves unset does nothing.
    /// </summary>
    public IReadOnlyList<int> type1 { get; init; } = [];
    public IReadOnlyList<int> type2 { get; init; } = [];
    public IReadOnlyList<int> type3 { get; init; } = [];
    public IReadOnlyList<int> type4 { get; init; } = [];
    public IReadOnlyList<int> type5 { get; init; } = [];
}
