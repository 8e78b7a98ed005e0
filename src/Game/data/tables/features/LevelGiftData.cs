/// <summary>
/// One gift row, read straight from the wrapped record; LevelGiftDataManager indexes it by Level
/// and finds it by Id.
/// </summary>
public sealed class LevelGiftData : VZ_GDEDataWrapper<GDELevelGiftData>
{
    public override int Id => mGDEData.id;

    /// <summary>The level whose clearing unlocks the gift.</summary>
    public int Level => mGDEData.level;
    public bool CanDouble => mGDEData.can_double;
    public IReadOnlyList<int> RewardIDList => mGDEData.reward_content_id;
    public IReadOnlyList<int> RewardCountList => mGDEData.reward_num;
}
