/// <summary>A row of the table "LevelGift".</summary>
public sealed class GDELevelGiftData
{
    public int id { get; init; }
    public int level { get; init; }
    public bool can_double { get; init; }
    /// <summary>
    /// The type does not tie its length to reward_num, so compare both counts before pairing by
    /// index.
    /// </summary>
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
