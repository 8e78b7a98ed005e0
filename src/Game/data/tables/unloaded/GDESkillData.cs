/// <summary>A row of the table "Skill".</summary>
public sealed class GDESkillData
{
    public int id { get; init; }
    /// <summary>
    /// Returned as Starting; it plays no part in the start act, which is built from the start_
    /// columns.
    /// </summary>
    public int start { get; init; }
    public int remain { get; init; }
    public int probability { get; init; }
    public int mp { get; init; }
    public int type { get; init; }
    /// <summary>
    /// A negative number means no start act, so VZ_GameDataSkill.StartAct gives null. 0 is a valid
    /// act, and also what an unset column holds.
    /// </summary>
    public int start_base { get; init; }
    public int start_anim_id { get; init; }
    public int start_target { get; init; }
    public string name { get; init; } = "";
    public string desc { get; init; } = "";
    public string icon { get; init; } = "";
    public IReadOnlyList<int> start_range { get; init; } = [];
    public IReadOnlyList<int> start_range_prob { get; init; } = [];
    public IReadOnlyList<int> start_damage { get; init; } = [];
    public IReadOnlyList<int> start_count { get; init; } = [];
    public IReadOnlyList<int> start_count_prob { get; init; } = [];
}
