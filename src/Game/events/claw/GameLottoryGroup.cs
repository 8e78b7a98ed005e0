using TamselFramework;

/// <summary>The free or the paid prizes of the claw machine. A draw picks a reward type first, and then a prize of that type.</summary>
public sealed class GameLottoryGroup
{
    public VZ_GameLottoryManager.LottoryType Type { get; private set; }

    /// <summary>The prizes of each reward type, type 1 first.</summary>
    public List<List<VZ_GameDataLottory>> DataList { get; private set; } = [];

    /// <summary>The weights of <see cref="DataList"/>.</summary>
    public List<List<int>> DataProb { get; private set; } = [];

    /// <summary>The weight of each reward type.</summary>
    public List<int> TypeProb { get; private set; } = [];

    /// <summary>A blank, then each number with a blank behind it.</summary>
    public static string ListToString(IEnumerable<int> list) => " " + string.Concat(list.Select(number => $"{number} "));

    public void InitWithType(VZ_GameLottoryManager.LottoryType type, int count)
    {
        Type = type;
        DataList = [.. Enumerable.Range(0, count).Select(_ => new List<VZ_GameDataLottory>())];
        DataProb = [.. Enumerable.Range(0, count).Select(_ => new List<int>())];
    }

    public void UpdateData(VZ_GameDataLottory row)
    {
        DataList[row.RewardType - 1].Add(row);
        DataProb[row.RewardType - 1].Add(row.RewardProb);
    }

    /// <summary>A reward type weighs what its first prize says.</summary>
    public void UpdateTypeProb(int count) => TypeProb = [.. DataList.Take(count).Select(prizes => prizes[0].RewardTypeProb)];

    public VZ_GameDataLottory? StartLottory(bool bShowLog)
    {
        var index = VZ_GameUtility.GetRandomIndexFromList(TypeProb);
        if (bShowLog)
            GameDebug.Log($"First Step ------ The ratio is {ListToString(TypeProb)} The random selected index is {index}");
        var prize = VZ_GameUtility.RandomFromList(DataList[index], DataProb[index]);
        if (bShowLog)
            GameDebug.Log($"Second Step ------ The ratio is {ListToString(DataProb[index])} The random selected reward is {prize?.RewardDesc}");
        return prize;
    }
}
