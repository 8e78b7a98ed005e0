/// <summary>The gifts along the levels.</summary>
public sealed class LevelGiftDataManager : SimpleSingleton<LevelGiftDataManager>
{
    public const string SchemaValue = "LevelGift";

    private readonly SortedDictionary<int, LevelGiftData> byLevel = [];

    public Table<GDELevelGiftData, LevelGiftData> ValueDic { get; } = new(SchemaValue);

    /// <summary>In the order of the levels. Of two rows with one level the later one counts.</summary>
    public IReadOnlyDictionary<int, LevelGiftData> Level2BonusDict
    {
        get
        {
            if (byLevel.Count == 0)
                foreach (var row in ValueDic)
                    byLevel[row.Level] = row;
            return byLevel;
        }
    }

    public LevelGiftData? GetDataById(int id) => ValueDic.Find(id);

    public LevelGiftData? GetDataByLevel(int level) => Level2BonusDict.GetValueOrDefault(level);

    /// <summary>The gift of that level, or else the next one above it.</summary>
    public LevelGiftData? GetDataCeilingNearLevel(int level) => Level2BonusDict.Values.FirstOrDefault(row => row.Level >= level);
}
