/// <summary>
/// Describes one prize of the claw machine. GameLottoryGroup sorts prizes by reward type, then
/// draws by the two weights given here.
/// </summary>
public sealed class VZ_GameDataLottory : VZ_GDEDataWrapper<GDETreasuresData>
{
    public override int Id => mGDEData.id;
    public string LottoryType => mGDEData.lottery_type;
    /// <summary>
    /// Counted from 1: GameLottoryGroup files type 3 at index 2.
    /// </summary>
    public int RewardType => mGDEData.reward_type;
    /// <summary>
    /// Only the first prize filed under a type decides that type's weight.
    /// </summary>
    public int RewardTypeProb => mGDEData.reward_type_point;
    public int RewardProb => mGDEData.reward_point;
    public string RewardName => mGDEData.reward_name;
    public string RewardDesc => mGDEData.desc;
    public IReadOnlyList<int> RewardContent => mGDEData.reward_content_id;
    public IReadOnlyList<int> RewardNumber => mGDEData.reward_num;
}
