/// <summary>
/// Gives shared access to the achievement table, built from the schema name below.
/// </summary>
public sealed class VZ_GameAchievementManager : SimpleSingleton<VZ_GameAchievementManager>
{
    public const string SchemaAchievement = "Achievement";

    public Table<GDEAchievementData, VZ_GameDataAchievement> AchievementDic { get; } = new(SchemaAchievement);
}
