/// <summary>A row of the table "LotteryReward".</summary>
public sealed class GDELotteryRewardData
{
    public int id { get; init; }
    public int award_level { get; init; }
    public int blue_match { get; init; }
    public int red_match { get; init; }
    /// <summary>
    /// A list even where a row has a single reward; unset it is empty, so check Count before taking
    /// entry 0.
    /// </summary>
    public IReadOnlyList<int> reward_id { get; init; } = [];
    public IReadOnlyList<int> reward_num { get; init; } = [];
}
