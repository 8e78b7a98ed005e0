using Quarvel.Air.Analytics;
using static VZ_UserStatus;

/// <summary>
/// The rules of the bubbles. A day has two boards of five: first the fixed bubbles, then random ones. The board lies in the
/// status record; its positions count from 1.
/// </summary>
public static class LotteryBubbles
{
    public const int Positions = 5;

    private const int Empty = -1;

    // A fixed bubble pays this part of what is left of its base number, give or take the spread.
    private const float Share = 0.1f, Spread = 15;

    private static readonly StatusType[] bubblePosStatus =
    [
        StatusType.LotteryBubblePos1, StatusType.LotteryBubblePos2, StatusType.LotteryBubblePos3, StatusType.LotteryBubblePos4, StatusType.LotteryBubblePos5,
    ];

    /// <summary>Both boards of the day have been popped.</summary>
    public static bool IsUsedUp => IsEmpty && HadSecondBoard;

    private static LotteryBubbleData randomData => LotteryBubbleDataManager.Instance.GetRandomBubbleData()!;
    private static bool IsEmpty => bubblePosStatus.All(slot => Status.GetStatus(slot) < 0);
    private static bool HadSecondBoard => Status.GetStatus(StatusType.LotteryBubbleDailySecondRefresh) > 0;
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>None for an empty position.</summary>
    public static LotteryBubbleData? At(int position) => LotteryBubbleDataManager.Instance.GetDataById((int)Status.GetStatus(bubblePosStatus[position - 1]));

    /// <summary>Brings the board up to date for a visit.</summary>
    public static void StartVisit()
    {
        if (!LotteryDay.IsToday(StatusType.LotteryBubbleDailyRefreshTime))
        {
            Status.SetStatus(StatusType.LotteryBubbleDailySecondRefresh, 0);
            LotteryDay.StoreNow(StatusType.LotteryBubbleDailyRefreshTime);
            RefreshBubbles(force: true, allRandom: false);
        }
        else if (!IsEmpty)
            RefreshBubbles(force: false, allRandom: false);
        else
            TryRefill();
    }

    /// <summary>Lays out the day's second board, if the first one is gone and the second is still to come.</summary>
    public static bool TryRefill()
    {
        if (!IsEmpty || HadSecondBoard)
            return false;
        RefreshBubbles(force: false, allRandom: true);
        Status.SetStatus(StatusType.LotteryBubbleDailySecondRefresh, 1);
        return true;
    }

    public static void Remove(int position) => Status.SetStatus(bubblePosStatus[position - 1], Empty);

    /// <summary>What a fixed bubble would pay now: the less, the more bubbles have paid, but always something.</summary>
    public static int DrawAmount(LotteryBubbleData bubble)
    {
        var left = (int)(bubble.baseNumber - FragmentSource.Bubbles.Paid(bubble.itemId));
        return Math.Clamp((int)((Host.Current.Random.Range(-Spread, Spread) + left) * Share), 1, Math.Max(left, 1));
    }

    /// <summary>What the random bubble holds this time. Nothing is paid yet.</summary>
    public static LotteryRandomBubbleData DrawPrize()
    {
        LotteryRandom.Reseed();
        var prizes = LotteryRandomBubbleDataManager.Instance.GetDataList();
        var weights = prizes.ConvertAll(prize =>
            prize is { isFrag: true, limit: >= 0 } && FragmentSource.Bubbles.IsCapped(prize.itemId, prize.limit) ? 0 : prize!.weight);
        return prizes[LotteryRandom.Pick(weights, out _)]!;
    }

    public static void Pay(LotteryBubbleData bubble, int item, int count, bool isFragment)
    {
        FragmentSource.Bubbles.Grant(item, count, isFragment);
        QZ_AnalyticsUtility.LotteryBubbleReward(bubble.Id, item, count);
    }

    /// <param name="force">Puts bubble n on position n.</param>
    /// <param name="allRandom">Puts the random bubble everywhere. With neither, the stored bubbles stay.</param>
    private static void RefreshBubbles(bool force, bool allRandom)
    {
        LotteryRandom.Reseed();
        for (var position = 1; position <= Positions; position++)
        {
            var bubble = force ? LotteryBubbleDataManager.Instance.GetDataById(position) : allRandom ? randomData : At(position);
            if (bubble is { isRandom: false, isFrag: true } && FragmentSource.Bubbles.IsCapped(bubble.itemId, bubble.limit))
                bubble = randomData;
            Status.SetStatus(bubblePosStatus[position - 1], bubble?.Id ?? Empty);
        }
    }
}
