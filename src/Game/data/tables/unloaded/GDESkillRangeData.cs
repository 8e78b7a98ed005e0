/// <summary>A row of the table "SkillRange".</summary>
public sealed class GDESkillRangeData
{
    public int id { get; init; }
    public int type { get; init; }
    public IReadOnlyList<int> range { get; init; } = [];
    public IReadOnlyList<int> range_prob { get; init; } = [];
}
