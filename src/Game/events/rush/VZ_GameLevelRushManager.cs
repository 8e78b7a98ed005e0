/// <summary>The rungs of the level rush, by rush level.</summary>
public sealed class VZ_GameLevelRushManager : SimpleSingleton<VZ_GameLevelRushManager>
{
    public const string SchemaArray = "LevelRush";

    private int maxLevel = -1;

    public Table<GDELevelRushData, VZ_GameDataLevelRush> dataDict { get; } = new(SchemaArray);

    public VZ_GameDataLevelRush? GetDataById(int id) => dataDict.Find(id);

    /// <summary>-1 while there are no rows.</summary>
    public int GetMaxLevel()
    {
        if (maxLevel < 0)
            foreach (var row in dataDict)
                maxLevel = Math.Max(maxLevel, row.Id);
        return maxLevel;
    }
}
