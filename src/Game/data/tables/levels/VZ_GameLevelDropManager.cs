public sealed class VZ_GameLevelDropManager : SimpleSingleton<VZ_GameLevelDropManager>
{
    public const string SchemaLevelDrop = "LevelDrop";
    public const int defaultDay = 100;

    public Table<GDELevelDropData, VZ_GameDataLevelDrop> LevelDropDic { get; } = new(SchemaLevelDrop);

    /// <summary>The row of a login day, or the one that serves all days without their own.</summary>
    public VZ_GameDataLevelDrop GetLevelDropData(int currentLoginDay) => LevelDropDic.Find(currentLoginDay) ?? LevelDropDic[defaultDay];
}
