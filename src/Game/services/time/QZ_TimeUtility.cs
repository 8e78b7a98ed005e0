namespace Quarvel.Air.Utility;

/// <summary>
/// Unix time and calendar days for the services. Code that means this class and not the game's writes its full name.
/// </summary>
public static class QZ_TimeUtility
{
    /// <summary>Where the device counts the times of its files from.</summary>
    public static readonly DateTime Zero = DateTime.FromFileTimeUtc(0);

    public static DateTime TSZero => DateTime.UnixEpoch;

    public static DateTime UtcNow => UnbiasedTime.Instance.UtcNow;

    public static DateTime Now => UnbiasedTime.Instance.Now;

    /// <summary>The current Unix time, with fractions of a second.</summary>
    public static double TimestampNow => GetTimestamp(UtcNow);

    /// <summary>The current Unix time in whole seconds.</summary>
    public static long TimestampNowL => GetTimestampL(UtcNow);

    public static double GetTimestamp(DateTime dt) => (ToUtc(dt) - TSZero).TotalSeconds;

    public static long GetTimestampL(DateTime dt) => (long)GetTimestamp(dt);

    public static DateTime FromTimestampUtc(double ts) => TSZero.AddSeconds(ts);

    public static DateTime FromTimestampLocal(double ts) => ToLocal(FromTimestampUtc(ts));

    /// <summary>1 when the left date is the later one, -1 when it is the earlier, 0 on the same day of UTC.</summary>
    public static int DayCompareUtc(DateTime ldt, DateTime rdt) => dayCompareInternal(ToUtc(ldt), ToUtc(rdt));

    /// <summary>The same by the days of local time.</summary>
    public static int DayCompareLocal(DateTime ldt, DateTime rdt) => dayCompareInternal(ToLocal(ldt), ToLocal(rdt));

    public static bool IsInSameDayUtc(DateTime ldt, DateTime rdt) => DayCompareUtc(ldt, rdt) == 0;

    public static bool IsInSameDayLocal(DateTime ldt, DateTime rdt) => DayCompareLocal(ldt, rdt) == 0;

    private static int dayCompareInternal(DateTime ldt, DateTime rdt) => Math.Sign(ldt.Date.CompareTo(rdt.Date));

    // A date of no kind counts as local when it is turned into UTC, and as UTC when it is turned into local time.
    private static DateTime ToUtc(DateTime dt) => dt.Kind == DateTimeKind.Utc ? dt : Host.Current.DeviceClock.ToUtc(dt);

    private static DateTime ToLocal(DateTime dt) => dt.Kind == DateTimeKind.Local ? dt : Host.Current.DeviceClock.ToLocal(dt);
}
