using static VZ_UserStatus;
using ServiceTime = Quarvel.Air.Utility.QZ_TimeUtility;

/// <summary>The lottery's day is the local one. Its status slots hold moments as UTC file times.</summary>
public static class LotteryDay
{
    /// <summary>False also for a moment on a later day, as after the clock was set back.</summary>
    public static bool IsToday(StatusType slot) =>
        ServiceTime.DayCompareLocal(ServiceTime.UtcNow, DateTime.FromFileTimeUtc(VZ_UserStatusManager.Instance.GetStatus(slot))) == 0;

    public static void StoreNow(StatusType slot) => VZ_UserStatusManager.Instance.SetStatus(slot, ServiceTime.UtcNow.ToFileTimeUtc());
}
