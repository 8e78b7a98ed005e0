/// <summary>A row of the table "Bonus".</summary>
public sealed class GDEBonusData
{
    public int id { get; init; }
    public int review_mode { get; init; }
    public int type { get; init; }
    public IReadOnlyList<int> reward_content_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
