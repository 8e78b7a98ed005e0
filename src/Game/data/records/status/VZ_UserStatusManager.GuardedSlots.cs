/*
 * Puts rules around status values that a plain read or write would not keep: progress is compared
 * with its present value, ticket counts stay from 0 to 3, two ids are stored one higher, and the
 * region is set once. The one-line TryTo methods work out their condition and leave the write to
 * TrySet, which hands the condition back as the result. Spin values go through GetOfMode and
 * SetOfMode, which pick the slot for the mode. The lists of spin counts are fields of UserSave
 * instead of slots, so their setter has to call SaveData itself.
 */
using Quarvel.Air.Analytics;
using StatusType = VZ_UserStatus.StatusType;

/// <summary>The slots with a rule of their own.</summary>
public sealed partial class VZ_UserStatusManager
{
    public const int HighestLevel = 5000;

    private const int MostTickets = 3;

    /// <summary>
    /// Reads 0 while no record is loaded, so callers may ask before the load.
    /// </summary>
    public int GetClearedLevel() => UserSave is null ? 0 : (int)GetStatus(StatusType.MainLevel);

    /// <summary>
    /// Writes without a check and reports a completed level on each call, even for a lower or
    /// repeated value. TryToSetClearedLevel is the guarded way in.
    /// </summary>
    public void SetClearedLevel(int value)
    {
        SetStatus(StatusType.MainLevel, value);
        QZ_AnalyticsUtility.CompleteLevel(value);
    }

    public bool TryToSetClearedLevel(int value)
    {
        // Accepts only a step upwards within the limit: with level 40 cleared, 41 and 5000 pass,
        // while 40 and 5001 are refused and nothing is reported.
        if (value > HighestLevel || value <= GetClearedLevel())
            return false;
        SetClearedLevel(value);
        return true;
    }

    /// <summary>
    /// An equal value is allowed here and for UnlockLevel, so repeating the present world returns
    /// true. The star reward, challenge score and kitchen index below need a strictly higher value.
    /// </summary>
    public bool TryToSetUnlockWorld(int value) => TrySet(StatusType.UnlockWorld, value, value >= GetUnlockWorld());

    public bool TryToSetUnlockLevel(int value) => TrySet(StatusType.UnlockLevel, value, value >= GetUnlockLevel());

    public bool TryToGainStarReward(int id) => TrySet(StatusType.StarRewardID, id, id > GetGainedStarReward());

    public bool TryToChangeChallengerScore(int score) => TrySet(StatusType.ChallengeScore, score, score > GetChallengeScore());

    public bool TryToUnlockKitchenIndex(int idx) => TrySet(StatusType.KitchenUnlockIndex, idx, idx > GetKitchenUnlockIndex());

    public void AddKitchenStoreUnlockTimes() => AddStatus(StatusType.KitchenStoreUnlockTimes, 1);

    public void ProcessFacebookReward() => SetFacebookReward(1);

    /// <summary>
    /// CheckLogin depends on this staying true until its end: it writes the last login time only
    /// after both login counters have been updated.
    /// </summary>
    public bool CheckFirstLogin() => GetLastLoginTime() <= 0;

    /// <summary>
    /// The counter rises once per calendar day, so this holds from the first counted login until a
    /// login on a later day.
    /// </summary>
    public bool FirstLoginDay() => GetAccumulateLogin() == 1;

    /// <summary>-1 when none is pending.</summary>
    public int GetUnfinishedClawRewardId() => (int)GetStatus(StatusType.UnfinishedClawRewardId) - 1;

    /// <summary>
    /// Stored one higher so that an untouched slot, 0, reads as -1. Id 0 is stored as 1 and read
    /// back as 0. Go through this pair, because the raw slot is off by one.
    /// </summary>
    public void SetUnfinishedClawRewardId(long value) => SetStatus(StatusType.UnfinishedClawRewardId, value + 1);

    /// <summary>-1 before the first bonus.</summary>
    public long GetLastDailyBonusIndex() => GetStatus(StatusType.LastDailyBonusIndex) - 1;

    public void SetLastDailyBonusIndex(long value) => SetStatus(StatusType.LastDailyBonusIndex, value + 1);

    public void TryAddChristmasTicket(int value)
    {
        // Only spending stamps the time, and each spending moves it on; adding tickets leaves it
        // alone.
        if (value < 0)
            SetChristmasTick(Now.Ticks);
        SetChristmasTicket(ClampTickets(GetChristmasTicket() + value));
    }

    public void TryAddQuenbrelTicket(int value)
    {
        SetQuenbrelTicket(ClampTickets(GetQuenbrelTicket() + value));
        // Raised after the write, so listeners read the new count. It is raised even when the
        // clamp left the count as it was.
        TamselFramework.MarloEventManager.Instance.Raise(new UpdateTicketEvent());
    }

    /// <summary>
    /// No time is stamped when the last ticket goes. CheckChickTicketRefresh notices the 0 later
    /// and starts the wait then.
    /// </summary>
    public void TryAddChickTicket(int value) => SetChickTicket(ClampTickets(GetChickTicket() + value));

    public void SetTotalQuenbrel(long value)
    {
        SetStatus(StatusType.QuenbrelTotal, value);
        // Each write starts the score routine, including the reset to 0 in UpdateEventCycle.
        VZ_NetworkHost.Instance.StartRoutine(VZ_NetworkHost.Instance.crTryToSetQuenBrelScore());
    }

    /// <summary>There is one kind of weekly card, whatever an older version stored.</summary>
    public int GetWeeklyCardType() => 1;

    /// <summary>Spins without a best prize; -1 for a mode that counts none.</summary>
    public int GetTurnableMaxDollar(SpinMode mode) => GetOfMode(mode, StatusType.TurnableMaxDollar, StatusType.TurnableAdMaxDollar);

    public void SetTurnableMaxDollar(SpinMode mode, long value) => SetOfMode(mode, StatusType.TurnableMaxDollar, StatusType.TurnableAdMaxDollar, value);

    /// <summary>Spins after which a good prize is due; -1 for a mode that counts none.</summary>
    public int GetTurnableLowCount(SpinMode mode) => GetOfMode(mode, StatusType.TurnableNormalLowCount, StatusType.TurnableAdsLowCount);

    public void SetTurnableLowCount(SpinMode mode, int count) => SetOfMode(mode, StatusType.TurnableNormalLowCount, StatusType.TurnableAdsLowCount, count);

    /// <summary>The spins that are left until each good prize; a fresh copy of the table's list while none is stored.</summary>
    public List<int>? GetTurnableLowCountList(SpinMode mode)
    {
        if (mode is not (SpinMode.Normal or SpinMode.Ads))
            return null;

        var isAds = mode == SpinMode.Ads;
        var counts = isAds ? UserSave.mAdsTurnableLowCount : UserSave.mNormalTurnableLowCount;
        // This is the stored list itself, so a change to it changes the record at once but is not
        // saved until something calls SaveData.
        if (counts.Count > 0)
            return counts;

        Host.Current.Log.Warning($"TurnTable : SpinMode is {mode}, CurrentCounts is empty and will be reset");
        var start = isAds ? VZ_GameArrayManager.ValueID.AdsTurnableCounts : VZ_GameArrayManager.ValueID.NormalTurnableCounts;
        // The copy keeps the table's own list unchanged. It is not stored here: the caller has to
        // pass it to SetTurnableLowCountList, or the next call starts afresh. A missing table row
        // gives an empty list.
        return [.. VZ_GameArrayManager.Instance.GetItem((int)start) ?? []];
    }

    public void SetTurnableLowCountList(SpinMode mode, List<int> counts)
    {
        if (mode == SpinMode.Ads)
            UserSave.mAdsTurnableLowCount = counts;
        else if (mode == SpinMode.Normal)
            UserSave.mNormalTurnableLowCount = counts;
        SaveData();
    }

    /// <summary>All cash ever earned, in thousandths; the caps of all categories count the same sum.</summary>
    public int GetDollarCount(DollarLimit category) => GetPlayerMaxDollar();

    public void RecordLevelPassDollar(int dollar) => AddStatus(StatusType.LevelPassDollarReward, dollar);

    public void RecordSpinAndLevelDollar(int dollar) => AddStatus(StatusType.SpinAndLevelDollarReward, dollar);

    public bool IsPlayerInYinNi()
    {
        // The translation manager sets the region when it starts.
        TranslateManager.Instance.Touch();
        return GetStatus(StatusType.IsPlayerInYinNi) == 1;
    }

    /// <summary>The region stays as it was set first: cash is shown and counted by it.</summary>
    public void SetPlayerYinNi(int value)
    {
        if (IsInitedInYinNi())
            return;
        // Marked before the value is written; from here on further calls return early. Calling
        // SetInitedInYinNi alone therefore also locks the region, at whatever the slot holds.
        SetInitedInYinNi();
        Host.Current.Log.Warning($"Set Player Is In YinNi, value {value}");
        SetStatus(StatusType.IsPlayerInYinNi, value);
    }

    public void SetInitedInYinNi()
    {
        if (!IsInitedInYinNi())
            SetStatus(StatusType.IsInitedInYinNi, 1);
    }

    /// <summary>
    /// Too much is dropped, not refused: 2 tickets plus 5 give 3, and 1 minus 2 gives 0.
    /// </summary>
    private static int ClampTickets(int count) => Math.Clamp(count, 0, MostTickets);

    private int GetOfMode(SpinMode mode, StatusType normal, StatusType ads) => mode switch
    {
        SpinMode.Normal => (int)GetStatus(normal),
        SpinMode.Ads => (int)GetStatus(ads),
        _ => -1,
    };

    private void SetOfMode(SpinMode mode, StatusType normal, StatusType ads, long value)
    {
        if (mode == SpinMode.Normal)
            SetStatus(normal, value);
        else if (mode == SpinMode.Ads)
            SetStatus(ads, value);
    }

    /// <summary>
    /// The caller's comparison has already run when this is entered, so it saw the old value. A
    /// refused value writes nothing.
    /// </summary>
    private bool TrySet(StatusType slot, long value, bool isAllowed)
    {
        if (isAllowed)
            SetStatus(slot, value);
        return isAllowed;
    }
}
