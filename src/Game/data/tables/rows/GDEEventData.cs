/// <summary>A row of the table "Event".</summary>
public sealed class GDEEventData
{
    public int id { get; init; }
    public int flower { get; init; }
    public IReadOnlyList<int> reward { get; init; } = [];
    public IReadOnlyList<int> count { get; init; } = [];
}
