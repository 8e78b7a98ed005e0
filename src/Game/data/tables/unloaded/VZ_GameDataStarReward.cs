/// <summary>
/// Gives read-only access to one star reward row, keyed by reward_id; rewards and counts stay
/// separate lists.
/// </summary>
public sealed class VZ_GameDataStarReward : VZ_GDEDataWrapper<GDEStarRewardData>
{
    public override int Id => mGDEData.reward_id;
    public int StarNum => mGDEData.star_num;
    public IReadOnlyList<int> RewardsId => mGDEData.rewards_id;
    public IReadOnlyList<int> RewardsCount => mGDEData.rewards_count;
}
