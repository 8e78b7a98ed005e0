/*
 * Reports the daily bonus, turntable spins and lottery prizes. AfNewUserTurnable compares the
 * running total with fixed counts and sends a milestone on an exact match, so it has to be called
 * at every spin: a total that is skipped is not made up later. The other methods send one event
 * per call, with lists of numbers packed into one text slot.
 */
using static Quarvel.Air.Analytics.EField;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>The daily bonus, the turntable and the lottery.</summary>
public static partial class QZ_AnalyticsUtility
{
    /// <summary>
    /// The index is the day, so day 0 sends Daily_1 and day 6 sends Daily_7. The order must stay.
    /// </summary>
    private static readonly EEvent[] dailyBonusEvents =
        [EEvent.Daily_1, EEvent.Daily_2, EEvent.Daily_3, EEvent.Daily_4, EEvent.Daily_5, EEvent.Daily_6, EEvent.Daily_7];

    private static readonly int[] newUserSpins = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15, 18];
    /// <summary>
    /// Starts above the last first-day count, 18, so one call sends at most one milestone. Keep the
    /// two lists apart if that is to stay true.
    /// </summary>
    private static readonly int[] spins = [20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 150, 200, 300, 400, 500];

    /// <param name="day">From 0 to 6.</param>
    public static void DailyBonus(int day)
    {
        // Without this check, day 7 would read past the end of the array. Days outside the range
        // are dropped silently.
        if (day >= 0 && day < dailyBonusEvents.Length)
            TrackMoment(dailyBonusEvents[day]);
    }

    /// <param name="count">All spins for a video so far.</param>
    public static void AfNewUserTurnable(int count)
    {
        // On the first login day a total of 15 sends spin_15. A total of 20 sends spin_all_20 on
        // any day, and 19 sends nothing.
        if (VZ_UserStatusManager.Instance.FirstLoginDay() && newUserSpins.Contains(count))
            TrackMilestone($"spin_{count}", nameof(AfNewUserTurnable), count);
        if (spins.Contains(count))
            TrackMilestone($"spin_all_{count}", "AfUserTurnable", count);
    }

    /// <param name="spinCount">All spins for a video so far.</param>
    public static void SpinReward(SpinResult? spinResult, int spinCount)
    {
        if (spinResult is not { _TurnTable: var row, _bFixWin: var isForced })
            return;
        // A cash row carries its amount in PaidAmount, any other row in Number; int6 takes
        // whichever applies.
        var amount = row.IsCash ? row.PaidAmount : row.Number;
        Track(
            EEvent.SpinReward, (str0, PlayerId), (int02, Level), (int4, row.Id), (int5, row.Reward), (int6, amount),
            (int7, spinCount), (int9, Bit(isForced)));
        Log.Info($"{LogTag} SpinReward :  {row.Reward}  {amount}   {isForced}");
    }

    public static void LotterySpinReward(IReadOnlyList<int> targetIndexes, IReadOnlyList<int> itemIdList, IReadOnlyList<int> itemCountList, int spinTimes) =>
        Track(
            EEvent.LotterySpinReward, (str0, PlayerId), (str2, InBraces(targetIndexes)), (str3, InBraces(itemIdList)), (str4, InBraces(itemCountList)),
            (int6, targetIndexes.Count), (int7, spinTimes), (dt00, Now));

    public static void LotteryBubbleReward(int bubbleId, int itemId, int count) =>
        Track(EEvent.LotteryBubbleReward, (str0, PlayerId), (str1, $"{bubbleId}"), (int02, itemId), (int6, count), (dt00, Now));

    /// <param name="rewards">Counts by item.</param>
    public static void LotteryPrizeReward(int prizeId, IReadOnlyDictionary<int, int> rewards, int result) =>
        LotteryPrizeReward(prizeId, [.. rewards.Keys], [.. rewards.Values], result);

    /// <summary>
    /// The two lists belong together by position. The overload with a dictionary keeps that,
    /// because Keys and Values come in the same order.
    /// </summary>
    public static void LotteryPrizeReward(int prizeId, IReadOnlyList<int>? itemIdList, IReadOnlyList<int>? itemCountList, int result)
    {
        Track(
            EEvent.LotteryPrizeReward, (str0, PlayerId), (str1, $"{prizeId}"), (str3, OrZero(itemIdList)), (str4, OrZero(itemCountList)),
            (int9, result), (dt00, Now));

        // A null or empty list is sent as {0}, not as {}.
        static string OrZero(IReadOnlyList<int>? numbers) => InBraces(numbers is { Count: > 0 } ? numbers : [0]);
    }

    /// <summary>
    /// 3 and 5 become {3,5}.
    /// </summary>
    private static string InBraces(IReadOnlyList<int> numbers) => "{" + string.Join(',', numbers) + "}";
}
