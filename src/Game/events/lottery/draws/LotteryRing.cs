using Quarvel.Air.Analytics;
using static VZ_GameValueManager;
using static VZ_UserStatus;

/// <summary>The rules of the ring of lights. Slots count from 1; a target is a slot's number less 1.</summary>
public static class LotteryRing
{
    public const int BigWinTarget = 0;

    private const int NoCap = -1;

    /// <summary>The most draws in one series.</summary>
    public static int maxSpinConsecutiveCount => VZ_GameValueManager.Instance.GetIntValue((ValueID)136);

    /// <summary>So many big wins end a series.</summary>
    public static int maxSpinBigWinCount => VZ_GameValueManager.Instance.GetIntValue((ValueID)137);

    /// <summary>The spin type of the series that comes next.</summary>
    public static int SpinType => LotterySpinTypeDataManager.Instance.GetSpinType(SpinTimes);

    private static int SpinTimes => (int)Status.GetStatus(StatusType.LotterySpinTimes);
    private static int BigWinItem => (int)Status.GetStatus(StatusType.LotterySpinBigWinId);
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;
    private static Log Log => Host.Current.Log;

    public static LotterySpinData Slot(int number) => LotterySpinDataManager.Instance.ValueDic[number];

    public static int ItemOf(LotterySpinData slot) => slot.isBigWin ? BigWinItem : slot.itemId;

    /// <summary>The item of the big-win slot. It is drawn anew once a day, and on request.</summary>
    public static int ChooseBigWin(bool renew)
    {
        var candidates = LotterySpinDataManager.Instance.GetBigWinData()!.bigWinItems;
        if (!renew && LotteryDay.IsToday(StatusType.LotterySpinBigWinSetTime) && candidates.Contains(BigWinItem))
            return BigWinItem;

        var allowed = candidates.Where(item => !IsCapped(item)).ToList();
        int chosen;
        do
            chosen = candidates[Host.Current.Random.Range(0, candidates.Count)];
        while (allowed.Count > 0 && !allowed.Contains(chosen));
        Status.SetStatus(StatusType.LotterySpinBigWinId, chosen);
        LotteryDay.StoreNow(StatusType.LotterySpinBigWinSetTime);
        return chosen;
    }

    /// <summary>The weight rows of the next series in the order of the slots, with the weights of capped fragments set to 0.</summary>
    public static List<LotterySpinWeightData> WeighSlots()
    {
        List<LotterySpinWeightData> rows = [];
        for (var number = 1; number <= LotterySpinDataManager.Instance.ValueDic.Count; number++)
        {
            var (slot, row) = (Slot(number), LotterySpinWeightDataManager.Instance.GetData(SpinType, number)!);
            (row.relWeight, row.relWeight2) = slot.isFrag && IsCapped(ItemOf(slot)) ? (0, 0) : (row.tableWeight, row.tableWeight2);
            rows.Add(row);
        }
        return rows;
    }

    /// <summary>The targets of one series: one draw, and more for as long as the player is lucky. Nothing is paid yet.</summary>
    public static List<int> DrawSeries()
    {
        LotteryRandom.Reseed();
        var rows = WeighSlots();
        List<int> targets = [];
        var bigWins = 0;
        while (targets.Count < maxSpinConsecutiveCount)
        {
            var weights = rows.ConvertAll(row => targets.Count == 0 ? row.relWeight : row.relWeight2);
            var target = LotteryRandom.Pick(weights, out var roll);
            Log.Info($"Spin Rand: {roll}/{weights.Sum()}");
            Log.Info($"Spin Index: {target}");
            targets.Add(target);
            if (target == BigWinTarget && ++bigWins >= maxSpinBigWinCount)
                break;

            var luck = Host.Current.Random.Range(0f, 100);
            Log.Info($"Luck Rand: {luck}/{rows[target].luckyTime}");
            if (luck > rows[target].luckyTime)
                break;
        }
        return targets;
    }

    /// <summary>Grants what the slots of a series hold, and counts the series.</summary>
    public static LotteryRewards Pay(List<int> targets)
    {
        var slots = targets.ConvertAll(target => Slot(target + 1));
        LotteryRewards rewards = [];
        foreach (var slot in slots)
            rewards.Collect(ItemOf(slot), slot.count);
        foreach (var (item, count) in rewards)
        {
            Log.Info($"Spin Reward: {item}/{count}");
            FragmentSource.Spins.Grant(item, count, isFragment: LotteryFragDataManager.Instance.GetDataById(item) != null);
        }
        Status.AddStatus(StatusType.LotterySpinTimes, 1);
        QZ_AnalyticsUtility.LotterySpinReward(targets, slots.ConvertAll(ItemOf), slots.ConvertAll(slot => slot.count), SpinTimes);
        return rewards;
    }

    private static bool IsCapped(int fragment) =>
        FragmentSource.Spins.IsCapped(fragment, LotterySpinLimitDataManager.Instance.GetData(SpinType, fragment)?.numLimit ?? NoCap);
}
