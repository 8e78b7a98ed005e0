using TamselFramework;
using static VZ_GameValueManager;

/// <summary>The prizes of the claw machine, and its free games. No screen of the game draws from it.</summary>
public sealed class VZ_GameLottoryManager : SimpleSingleton<VZ_GameLottoryManager>
{
    public const string SchemaLottory = "Treasures";

    /// <summary>The reward types in each group.</summary>
    public const int TypeCount = 5;

    private readonly Dictionary<string, GameLottoryGroup> groups = [];

    public enum LottoryType { Free, Paid }

    public Table<GDETreasuresData, VZ_GameDataLottory> LottoryDic { get; } = new(SchemaLottory);

    /// <summary>The groups by the names of their types; empty until the tables have arrived.</summary>
    public IReadOnlyDictionary<string, GameLottoryGroup> LottoryGroupDic
    {
        get
        {
            if (groups.Count == 0 && LottoryDic.IsLoaded)
                BuildGroups();
            return groups;
        }
    }

    /// <summary>Draws a prize; none for a type without a group.</summary>
    public VZ_GameDataLottory? StartLottory(LottoryType type, bool bShowLog)
    {
        if (bShowLog)
            GameDebug.Log($"The Lottory Type is {type}");
        return LottoryGroupDic.GetValueOrDefault($"{type}")?.StartLottory(bShowLog);
    }

    /// <summary>The free games left today; below 0 when more were played.</summary>
    public int ClawMachineLeft() => VZ_GameValueManager.Instance.GetIntValue(ValueID.FreeClawDailyCount) - VZ_UserStatusManager.Instance.GetFreeClawCount();

    /// <summary>The local time from which the next game is free.</summary>
    public DateTime NextClawMachineSeconds() => DateTime.MinValue
        .AddTicks(VZ_UserStatusManager.Instance.GetClawMachineTicks())
        .AddMinutes(VZ_GameValueManager.Instance.GetIntValue(ValueID.FreeClawDailyInterval));

    public bool HaveFreeClawChance() => ClawMachineLeft() > 0 && NextClawMachineSeconds() <= UnbiasedTime.Instance.Now;

    private void BuildGroups()
    {
        foreach (var type in Enum.GetValues<LottoryType>())
        {
            var group = groups[$"{type}"] = new GameLottoryGroup();
            group.InitWithType(type, TypeCount);
        }
        foreach (var row in LottoryDic)
            groups[row.LottoryType].UpdateData(row);
        foreach (var group in groups.Values)
            group.UpdateTypeProb(TypeCount);
    }
}
