using System.Globalization;
using TamselFramework;
using VeskarUtils;

/// <summary>
/// The game's time stamps: whole seconds since 1970 in 32 bits. Those named UTC count from 1970 in UTC, the others from what
/// the device's local clock showed at that moment.
/// </summary>
public static partial class QZ_TimeUtility
{
    public const int MIN_TO_SECOND = 60;
    public const int HOUR_TO_MIN = 60;
    public const int HOUR_TO_SECOND = 3600;
    public const int DAY_TO_SECOND = 86400;
    public const int TICK_TO_SECOND = 10_000_000;

    /// <summary>Seconds from the year 1 to 1970.</summary>
    public const long STAMP_1970_1_1 = 62_135_596_800;

    public static readonly DateTime UTC_START_TIME = new(1970, 1, 1);

    private const string OffsetKey = "PROFILE_DAY_OFFSET";
    private const string TimeZoneKey = "PROFILE_TIME_ZONE";
    private const int NoTimeZone = 24;

    private static readonly PerHost<DateTime> startTime = new(() => Host.Current.DeviceClock.ToLocal(UTC_START_TIME));
    private static readonly PerHost<int> cheatTimeOffset = new(() => VeskarPlayerPref.GetInt("", OffsetKey, 0));
    private static readonly PerHost<int> _cachedTimeStamp = new();
    private static readonly PerHost<int> _curFrameCount = new(() => -1);

    /// <summary>What the local clock showed when 1970 began in UTC.</summary>
    public static DateTime START_TIME => startTime.Value;

    /// <summary>Seconds by which the current stamp is moved for tests.</summary>
    public static int CHEAT_TIME_OFFSET => cheatTimeOffset.Value;

    /// <summary>
    /// Counts from the local start whatever kind the date is of. A UTC date thus gives Unix time less the zone's offset,
    /// which is what the services sign and send.
    /// </summary>
    public static int GetTimeStampFromDateTime(DateTime dt) => (int)(dt - START_TIME).TotalSeconds;

    public static int GetTimeStampFromDateTimeUTC(DateTime dt) => (int)(dt - UTC_START_TIME).TotalSeconds;

    public static DateTime ConvertTimeSpanToDateTime(int unixTimeStamp) => START_TIME.AddSeconds(unixTimeStamp);

    public static string ConvertStringToDateTime(int unixTimeStamp) =>
        ConvertTimeSpanToDateTime(unixTimeStamp).ToString("yyyy/MM/dd HH:mm:ss:ffff", CultureInfo.InvariantCulture);

    /// <summary>From 0, Sunday, to 6.</summary>
    public static int GetWeekDay(int stamp) => (int)ConvertTimeSpanToDateTime(stamp).DayOfWeek;

    public static int GetWeekDayUTC(int stamp) => (int)ToUtcDate(stamp).DayOfWeek;

    public static int GetMonthDay(int timestamp) => ConvertTimeSpanToDateTime(timestamp).Day;

    public static int GetMonthDayUTC(int timestamp) => ToUtcDate(timestamp).Day;

    public static int GetDayHour(int timestamp) => ConvertTimeSpanToDateTime(timestamp).Hour;

    public static int GetDayHourUTC(int timestamp) => ToUtcDate(timestamp).Hour;

    public static int GetDayHourMinute(int timestamp) => ConvertTimeSpanToDateTime(timestamp).Minute;

    public static int GetDayHourMinuteUTC(int timestamp) => ToUtcDate(timestamp).Minute;

    public static int GetDayStartTimeUTC(int timestamp) => timestamp - (int)ToUtcDate(timestamp).TimeOfDay.TotalSeconds;

    public static int GetTimeStampUtcDayStart(int timeStamp) => timeStamp / DAY_TO_SECOND * DAY_TO_SECOND;

    /// <summary>That time of the day in which <paramref name="timeNow"/> lies.</summary>
    public static int GetDayTimeUTC(int hour, int minute, int timeNow) =>
        GetDayStartTimeUTC(timeNow) + hour * HOUR_TO_SECOND + minute * MIN_TO_SECOND;

    /// <summary>That time on a day of this week, or of one that many weeks away. Weeks begin on Monday.</summary>
    public static int GetTimeSinceMondayUTC(int offsetWeek, int dayOfWeek, int hour, int minute, int timeNow)
    {
        return GetDayTimeUTC(hour, minute, timeNow)
            + DAY_TO_SECOND * (SundayLast(dayOfWeek) + 7 * offsetWeek - SundayLast(GetWeekDayUTC(timeNow)));

        static int SundayLast(int day) => day == 0 ? 7 : day;
    }

    /// <summary>Weeks since the base date, counted anew after each <paramref name="period"/>; 0 counts on for ever.</summary>
    public static int GetWeekOffset(int period, DateTime baseDateTime, int timeNow)
    {
        var weeks = (GetDayStartTimeUTC(timeNow) - GetTimeStampFromDateTimeUTC(baseDateTime)) / DAY_TO_SECOND / 7;
        return period == 0 ? weeks : weeks % period;
    }

    public static int GetTimeSinceThisMonthUTC(int dayOfMonth, int hour, int minute, int timeNow) =>
        GetDayTimeUTC(hour, minute, timeNow) + (dayOfMonth - GetMonthDayUTC(timeNow)) * DAY_TO_SECOND;

    public static bool IsNewDayUTC(int lastTimeStamp, int timestamp) =>
        GetDayStartTimeUTC(lastTimeStamp) != GetDayStartTimeUTC(timestamp);

    /// <summary>The current stamp, one value through the whole frame.</summary>
    public static int GetTimeStamp()
    {
        if (_curFrameCount.Value != Time.Frame || _cachedTimeStamp.Value == 0)
        {
            _cachedTimeStamp.Value = (int)UnbiasedTime.Instance.GetUnbiasedTimeNow();
            _curFrameCount.Value = Time.Frame;
        }

        return _cachedTimeStamp.Value + CHEAT_TIME_OFFSET;
    }

    /// <summary>Lets the next <see cref="GetTimeStamp"/> read the clock again.</summary>
    public static void ResetCachedTimeStamp() => _cachedTimeStamp.Value = 0;

    /// <summary>The offset from UTC in whole hours, as it was when first asked for.</summary>
    public static int GetTimeZone()
    {
        var hours = VeskarPlayerPref.GetInt("", TimeZoneKey, NoTimeZone);
        if (hours != NoTimeZone)
            return hours;

        var now = GetDateTimeNow();
        hours = (now - Host.Current.DeviceClock.ToUtc(now)).Hours;
        VeskarPlayerPref.SaveInt("", TimeZoneKey, hours);
        return hours;
    }

    public static int GetTimeNow() => GetTimeStamp() + ZoneSeconds();

    public static DateTime GetDateTimeNow() => ConvertTimeSpanToDateTime(GetTimeStamp());

    /// <summary>The start of today, on the scale of <see cref="GetTimeNow"/>.</summary>
    public static int GetTimeStampDayStart() => GetTimeStampUtcDayStart(GetTimeNow());

    /// <summary>The start of the local day in which the stamp lies, as a stamp.</summary>
    public static int GetTimeStampDayStart(int timeStamp) =>
        GetTimeStampUtcDayStart(timeStamp + ZoneSeconds()) - ZoneSeconds();

    public static int GetTimeStampOfDay() => GetTimeStamp() - GetTimeStampDayStart();

    public static int GetNextGivenTimeStamp(int day, DateTime dt)
    {
        var given = GetTimeStampFromDateTime(dt) + day * DAY_TO_SECOND;
        return given < GetTimeStamp() ? given + DAY_TO_SECOND : given;
    }

    public static int GetNextGivenTimeStampByGivenTime(int timeStamp, int day, DateTime dt)
    {
        var given = GetTimeStampFromDateTime(dt) + day * DAY_TO_SECOND;
        return given + DAY_TO_SECOND * ((timeStamp - given) / DAY_TO_SECOND + 1);
    }

    public static int GetDaysSinceTimeStamp(int timestamp) => (ToUtcDate(GetTimeStamp()) - ToUtcDate(timestamp)).Days;

    /// <summary>Unix seconds of the device's clock.</summary>
    public static long GetSystemUTCTime() => UnbiasedTime.Instance.UtcNow.Ticks / TICK_TO_SECOND - STAMP_1970_1_1;

    public static int DayToTimeStampUnit() => DAY_TO_SECOND;

    /// <summary>Moves the current stamp by seconds, also after a restart.</summary>
    public static void SaveTimeOffset(int time)
    {
        VeskarPlayerPref.SaveInt("", OffsetKey, time);
        InitTimeOffset();
    }

    public static void SaveMinuteOffset(int min) => SaveTimeOffset(min * MIN_TO_SECOND);

    public static void InitTimeOffset() => cheatTimeOffset.Value = VeskarPlayerPref.GetInt("", OffsetKey, 0);

    /// <summary>Text that is empty or no date gives the default.</summary>
    public static DateTime SafeParseDateTime(string? str, DateTime defaultValue)
    {
        if (string.IsNullOrEmpty(str))
            return defaultValue;

        try
        {
            return DateTime.Parse(str, CultureInfo.InvariantCulture);
        }
        catch (FormatException exception)
        {
            GameDebug.LogError($"Error: parse dateTime from string fail: {exception.Message}");
            return defaultValue;
        }
    }

    private static int ZoneSeconds() => GetTimeZone() * HOUR_TO_SECOND;

    private static DateTime ToUtcDate(int stamp) => UTC_START_TIME.AddSeconds(stamp);
}
