/// <summary>A row of the table "SkillTarget".</summary>
public sealed class GDESkillTargetData
{
    public bool include_self { get; init; }
    public int id { get; init; }
    public int type { get; init; }
    public IReadOnlyList<int> value { get; init; } = [];
    public IReadOnlyList<int> disable_row { get; init; } = [];
}
