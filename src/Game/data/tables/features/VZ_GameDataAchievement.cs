/// <summary>
/// Wraps an achievement row and copies its columns into one immutable record when the data is set.
/// </summary>
public sealed class VZ_GameDataAchievement : VZ_GDEDataWrapper<GDEAchievementData>
{
    public override int Id => mGDEData.id;
    /// <summary>
    /// Null until SetData has run, despite the non-null type.
    /// </summary>
    public AchievementInformation Achievement { get; private set; } = null!;

    /// <summary>
    /// Builds a new record on each call, so a reference taken earlier keeps the old values.
    /// </summary>
    public override void SetData(GDEAchievementData data)
    {
        base.SetData(data);
        Achievement = new AchievementInformation(
            data.id, data.name, data.star_level, data.diamond_level, data.desc, data.priority, data.type, data.reward_type, data.interface_id, data.icon);
    }

    public sealed record AchievementInformation(
        int Id, string Name, IReadOnlyList<int> StarLevel, IReadOnlyList<int> DiamondLevel, string Desc, int Priority, int Type,
        IReadOnlyList<int> RewardType, int InterfaceId, int Icon);
}
