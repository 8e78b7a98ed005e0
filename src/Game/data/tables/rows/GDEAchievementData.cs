/// <summary>A row of the table "Achievement".</summary>
public sealed class GDEAchievementData
{
    public int id { get; init; }
    public int interface_id { get; init; }
    public int priority { get; init; }
    public int type { get; init; }
    public int icon { get; init; }
    public string name { get; init; } = "";
    public string desc { get; init; } = "";
    /// <summary>
    /// This list, reward_type and diamond_level start empty rather than null, so a loop over an
    /// unset one does nothing; the type does not make their lengths equal.
    /// </summary>
    public IReadOnlyList<int> star_level { get; init; } = [];
    public IReadOnlyList<int> reward_type { get; init; } = [];
    public IReadOnlyList<int> diamond_level { get; init; } = [];
}
