/// <summary>What the lotto pays for so many matching numbers.</summary>
public sealed class VZ_GameDataLotteryReward : VZ_GDEDataWrapper<GDELotteryRewardData>
{
    public override int Id => mGDEData.id;

    /// <summary>The tier of the prize; several rows may share one.</summary>
    public int rewardLevel => mGDEData.award_level;

    public int normalMatch => mGDEData.blue_match;
    public int redMatch => mGDEData.red_match;
    public IReadOnlyList<int> RewardIDs => mGDEData.reward_id;
    public IReadOnlyList<int> RewardCounts => mGDEData.reward_num;
}
