/// <summary>
/// One login bonus row, with reward ids and counts kept as two separate lists.
/// </summary>
public sealed class VZ_GameDataLoginBonus : VZ_GDEDataWrapper<GDEBonusData>
{
    public override int Id => mGDEData.id;
    public int Type => mGDEData.type;
    public IReadOnlyList<int> RewardIds => mGDEData.reward_content_id;
    public IReadOnlyList<int> RewardCounts => mGDEData.reward_num;
}
