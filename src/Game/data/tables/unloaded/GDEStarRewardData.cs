/// <summary>A row of the table "StarReward".</summary>
public sealed class GDEStarRewardData
{
    public int reward_id { get; init; }
    public int star_num { get; init; }
    public IReadOnlyList<int> rewards_id { get; init; } = [];
    public IReadOnlyList<int> rewards_count { get; init; } = [];
}
