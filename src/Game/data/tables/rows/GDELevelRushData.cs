/// <summary>A row of the table "LevelRush".</summary>
public sealed class GDELevelRushData
{
    public int id { get; init; }
    public int level_down { get; init; }
    public int icon_index { get; init; }
    /// <summary>
    /// Set separately from reward_num: a row that fills just one leaves the other empty, not null.
    /// </summary>
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
