/// <summary>One rung of the level rush.</summary>
public sealed class VZ_GameDataLevelRush : VZ_GDEDataWrapper<GDELevelRushData>
{
    public override int Id => mGDEData.id;

    /// <summary>The rung to which a level started on this one lets the player fall.</summary>
    public int LevelDown => mGDEData.level_down;
    public int IconIndex => mGDEData.icon_index;

    /// <summary>Values of <see cref="QZ_NerraBoostManager.BoostItemType"/>, not item ids.</summary>
    public IReadOnlyList<int> RewardIdList => mGDEData.reward_content_id;
    public IReadOnlyList<int> RewardCountList => mGDEData.reward_num;

    /// <summary>The count that the views show: that of the first booster.</summary>
    public int ShownCount => RewardCountList.ElementAtOrDefault(0);

    /// <summary>One entry for each item that a level begins with.</summary>
    public IEnumerable<QZ_NerraBoostManager.BoostItemType> Boosters =>
        RewardIdList.Zip(RewardCountList).SelectMany(static kind => Enumerable.Repeat((QZ_NerraBoostManager.BoostItemType)kind.First, kind.Second));
}
