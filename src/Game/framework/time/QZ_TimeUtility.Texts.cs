using System.Globalization;

// The texts of durations and dates.
public static partial class QZ_TimeUtility
{
    /// <summary>Seconds as 01:30, 02:01:30 or, above one day, 3d.</summary>
    public static string FormatActivityRecTime(int time)
    {
        if (time > DAY_TO_SECOND)
            return $"{time / DAY_TO_SECOND}d";

        var (h, m, s) = SplitDay(time);
        return h == 0 ? $"{m:D2}:{s:D2}" : $"{h:D2}:{m:D2}:{s:D2}";
    }

    /// <summary>Seconds as 30s, 1m30s, 2h01m or, above one day, 3d.</summary>
    public static string FormatActivityRecTimeV2(int time)
    {
        if (time > DAY_TO_SECOND)
            return $"{time / DAY_TO_SECOND}d";

        var (h, m, s) = SplitDay(time);
        return h > 0 ? $"{h}h{m:D2}m" : m > 0 ? $"{m}m{s:D2}s" : $"{s}s";
    }

    /// <summary>Minutes as 5min, 2h or 2h5min.</summary>
    public static string TimeStampToStr_HourMin(int timeMin)
    {
        var (h, m) = (timeMin / HOUR_TO_MIN, timeMin % HOUR_TO_MIN);
        return h == 0 ? $"{m}min" : m == 0 ? $"{h}h" : $"{h}h{m}min";
    }

    /// <summary>Seconds as 25:01:01; hours are not wrapped.</summary>
    public static string TimeStampToStr_HourMinSec(int time) =>
        $"{time / HOUR_TO_SECOND:D2}:{time / MIN_TO_SECOND % HOUR_TO_MIN:D2}:{time % MIN_TO_SECOND:D2}";

    /// <summary>Seconds as 2:05; whole hours are dropped.</summary>
    public static string TimeStampToStr_MinSec(int timeStamp) =>
        $"{timeStamp / MIN_TO_SECOND % HOUR_TO_MIN}:{timeStamp % MIN_TO_SECOND:D2}";

    /// <summary>Milliseconds as seconds and hundredths.</summary>
    public static string TimeStampToStr_SecMicro(int timeStamp) =>
        $"{timeStamp / 1000 % MIN_TO_SECOND}:{timeStamp % 1000 / 10:D2}";

    /// <summary>Date and time of a stamp, in UTC.</summary>
    public static string TimeStampToStr_Date(int time) => ToUtcDate(time).ToString(CultureInfo.InvariantCulture);

    private static (int Hours, int Minutes, int Seconds) SplitDay(int time)
    {
        time = Math.Clamp(time, 0, DAY_TO_SECOND);
        return (time / HOUR_TO_SECOND, time % HOUR_TO_SECOND / MIN_TO_SECOND, time % MIN_TO_SECOND);
    }
}
