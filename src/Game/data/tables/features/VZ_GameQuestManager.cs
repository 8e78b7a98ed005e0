/// <summary>
/// Quests and their surprises. Each incident has a column of marks, some of them set at random;
/// claimed rewards walk through the columns side by side, and a set mark adds what the incident gives.
/// </summary>
public sealed class VZ_GameQuestManager : SimpleSingleton<VZ_GameQuestManager>
{
    public const string SchemaQuest = "quest";
    public const string SchemaQuestInc = "questincident";

    private const int ExtraItem = 1;
    private const int MoreGold = 2;

    public Table<GDEquestData, VZ_GameDataQuest> QuestDic { get; } = new(SchemaQuest);
    public Table<GDEquestincidentData, VZ_GameDataQuestIncident> QuestIncidentDic { get; } = new(SchemaQuestInc);

    /// <summary>The length of the longest column.</summary>
    public int maxColumn { get; private set; }

    /// <summary>The next mark: y is the incident, x the place in its column.</summary>
    public VZ_Vec2<int> nowRewardPos { get; private set; } = new(0, 0);

    public Dictionary<int, List<int>> rewardsDict { get; } = [];

    public VZ_GameDataQuest GetQuestData(int id) => QuestDic[id];

    public VZ_GameDataQuestIncident GetQuestIncidentData(int id) => QuestIncidentDic[id];

    public void InitRewardsDict()
    {
        rewardsDict.Clear();
        foreach (var incident in QuestIncidentDic)
        {
            var marks = new List<int>(new int[incident.ListNum]);
            for (var i = 0; i < incident.SelectNum && marks.Count > 0; i++)
                marks[Host.Current.Random.Range(0, marks.Count)] = 1;
            rewardsDict[rewardsDict.Count] = marks;
            maxColumn = Math.Max(maxColumn, marks.Count);
        }
    }

    /// <returns>Counts by item id; item 0 holds the bonus.</returns>
    public Dictionary<int, int> GetQuestRewards(int bonus)
    {
        if (rewardsDict.Count == 0)
            InitRewardsDict();

        var rewards = new Dictionary<int, int> { [0] = bonus };
        var (x, y) = (nowRewardPos.x, nowRewardPos.y);
        if (rewardsDict.GetValueOrDefault(y) is { Count: > 0 } marks && marks[x % marks.Count] == 1)
            AddIncident(rewards, GetQuestIncidentData(y + 1), bonus);
        Advance(x, y + 1);
        return rewards;
    }

    private static void AddIncident(Dictionary<int, int> rewards, VZ_GameDataQuestIncident incident, int bonus)
    {
        if (incident.Type == MoreGold)
            rewards[0] *= bonus * incident.GoldMult;
        else if (incident.Type == ExtraItem)
            rewards[incident.ItemId] = (int)(Host.Current.Random.Range(1 - incident.CountFloat, 1 + incident.CountFloat) * incident.Count);
    }

    private void Advance(int x, int y)
    {
        if (y >= rewardsDict.Count)
        {
            y = 0;
            x++;
        }
        if (x >= maxColumn)
        {
            x = 0;
            InitRewardsDict();
        }
        nowRewardPos = new(x, y);
    }
}
