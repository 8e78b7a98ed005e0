using StatusType = VZ_UserStatus.StatusType;
using ValueID = VZ_GameValueManager.ValueID;

/// <summary>What each start of the game notes about the day, and how many rewarded ads the player has lately been watching.</summary>
public static class DailyBookkeeping
{
    private const string LogTag = VZ_GameInitLoading.LogTag;

    public static void Run()
    {
        var (status, levels, log) = (VZ_UserStatusManager.Instance, VZ_GameLevelManager.Instance, Host.Current.Log);
        var now = UnbiasedTime.Instance.Now;
        levels.IsInEvent = false;
        status.UpdateEvent(now);
        levels.EventLeftDays = VZ_GameUtility.GetEventLeftDays();
        levels.IsInWeekEnd = now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

        // These days are periods of 24 hours since the first start, not days of the calendar.
        if (status.CheckNewDay())
        {
            log.Info($"{LogTag} new day");
            status.AddActiveDays();
            status.UpdateLastThreeDays(status.GetStatus(StatusType.TodayRewardAdView));
            status.SetLastWatchRewardAdTime(Host.Current.DeviceClock.Now);
            status.SetStatus(StatusType.TodayRewardAdView, 0);
        }
        UpdateEngagement(status, log);
    }

    /// <summary>A weighted sum of the means of the last one, two and three active days. It chooses the cool-down of interstitials.</summary>
    private static void UpdateEngagement(VZ_UserStatusManager status, Log log)
    {
        var last = status.GetStatus(StatusType.LastDayRewardAdView);
        var second = status.GetStatus(StatusType.LastSecondDayRewardAdView);
        var third = status.GetStatus(StatusType.LastThirdDayRewardAdView);
        var days = status.GetStatus(StatusType.ActiveDays);
        log.Info($"{LogTag} day1 : {last}");
        log.Info($"{LogTag} day2 : {second}");
        log.Info($"{LogTag} day3 : {third}");
        log.Error($"{HarmlessErrors.ActiveDays}{days}");

        var ofTwo = (last + second) * 0.5;
        var ofThree = days == 3 ? ofTwo : (last + second + third) / 3.0;
        if (days == 1)
            log.Info("First Day, do nothing");
        else
            VZ_UserStatusManager.m = days == 2 ? last : (float)(Weight(ValueID.a) * last + Weight(ValueID.b) * ofTwo + Weight(ValueID.c) * ofThree);
        log.Info($"{LogTag} new M value is: {VZ_UserStatusManager.m}");
    }

    private static double Weight(ValueID id) => VZ_GameValueManager.Instance.GetValue(id).Value / 100.0;
}
