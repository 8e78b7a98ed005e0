/// <summary>A row of the table "MainLevel".</summary>
public sealed class GDEMainLevelData
{
    /// <summary>
    /// The key that VZ_GameDataLevel returns as Id; world_id is passed on separately as WorldId.
    /// </summary>
    public int id { get; init; }
    public int world_id { get; init; }
    public int star1 { get; init; }
    public int star2 { get; init; }
    public int star3 { get; init; }
    public int stamina { get; init; }
    public int enemy_id { get; init; }
    /// <summary>
    /// Surfaces as MagicLimit in VZ_GameDataLevel.
    /// </summary>
    public int magic { get; init; }
    public int move { get; init; }
    public int hardLv { get; init; }
    /// <summary>
    /// Surfaces as MpGain; the one fractional number of the row.
    /// </summary>
    public float coefficient { get; init; }
    public IReadOnlyList<int> puzzle_collections { get; init; } = [];
    public IReadOnlyList<int> collection_count { get; init; } = [];
    /// <summary>
    /// The type does not tie the length of a reward list to that of its count list, so code that
    /// pairs them by index relies on the table.
    /// </summary>
    public IReadOnlyList<int> star1_reward { get; init; } = [];
    public IReadOnlyList<int> star1_count { get; init; } = [];
    public IReadOnlyList<int> star2_reward { get; init; } = [];
    public IReadOnlyList<int> star2_count { get; init; } = [];
    public IReadOnlyList<int> star3_reward { get; init; } = [];
    public IReadOnlyList<int> star3_count { get; init; } = [];
    public IReadOnlyList<int> ally_id { get; init; } = [];
    public IReadOnlyList<int> use_item { get; init; } = [];
    public IReadOnlyList<int> repeat_reward { get; init; } = [];
    public IReadOnlyList<int> repeat_count { get; init; } = [];
    /// <summary>
    /// Texts, where the other lists hold integers; an unset list is empty, not null.
    /// </summary>
    public IReadOnlyList<string> sub_levels { get; init; } = [];
}
