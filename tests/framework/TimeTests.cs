/*
 * Checks day comparison, Unix stamps, week arithmetic and short time texts. The alias ServiceTime
 * keeps the helper of Quarvel.Air.Utility apart from the one that plain QZ_TimeUtility names. Each
 * test gets a new Host whose device clock starts at a fixed moment, seven hours ahead of UTC, so
 * the expected numbers do not depend on the machine.
 */
using ServiceTime = Quarvel.Air.Utility.QZ_TimeUtility;

namespace Tests.Framework;

public sealed class TimeTests : IDisposable
{
    private static readonly TimeZoneInfo Jakarta = TimeZoneInfo.CreateCustomTimeZone("Jakarta", TimeSpan.FromHours(7), "Jakarta", "Jakarta");

    // A Sunday evening in UTC, Monday morning on the device.
    private readonly SetClock clock = new(new DateTime(2021, 2, 28, 23, 30, 0), Jakarta);
    private readonly Host host;

    public TimeTests() => host = new Host(new HostOptions { DeviceClock = clock });

    public void Dispose() => host.Dispose();

    [Fact]
    public void Days_are_compared_in_utc_and_in_the_devices_zone()
    {
        // The two moments are 23:30 and 00:30 in UTC, on different days, but 06:30 and 07:30 of
        // the same day on the device.
        var (now, later) = (ServiceTime.UtcNow, ServiceTime.UtcNow.AddHours(1));
        Assert.Equal((-1, 1, 0), (ServiceTime.DayCompareUtc(now, later), ServiceTime.DayCompareUtc(later, now), ServiceTime.DayCompareLocal(now, later)));
        Assert.Equal(new DateTime(2021, 3, 1, 6, 30, 0), UnbiasedTime.Instance.Now);
        Assert.Equal(1614555000, ServiceTime.TimestampNowL);
        Assert.Equal(ServiceTime.TimestampNowL, ServiceTime.GetTimestampL(UnbiasedTime.Instance.Now));
        Assert.Equal(ServiceTime.UtcNow, ServiceTime.FromTimestampUtc(1614555000));
    }

    [Fact]
    public void A_stamp_of_a_utc_date_lacks_the_zones_offset()
    {
        // The helper takes its argument for local time. The UTC date therefore comes out 25200
        // seconds too early, and the device's own date gives the true stamp.
        Assert.Equal(0, QZ_TimeUtility.GetTimeStampFromDateTime(QZ_TimeUtility.START_TIME));
        Assert.Equal(1614555000 - 7 * 3600, QZ_TimeUtility.GetTimeStampFromDateTime(ServiceTime.UtcNow));
        Assert.Equal(1614555000, QZ_TimeUtility.GetTimeStampFromDateTime(UnbiasedTime.Instance.Now));
    }

    [Fact]
    public void The_current_stamp_holds_through_a_frame_and_ignores_the_devices_date()
    {
        var start = QZ_TimeUtility.GetTimeStamp();
        Assert.Equal(1614555000, start);
        // Moving the clock alone changes nothing: the stamp is renewed by the host's step.
        clock.Advance(TimeSpan.FromSeconds(5));
        Assert.Equal(start, QZ_TimeUtility.GetTimeStamp());
        host.Step(1 / 32f);
        Assert.Equal(start + 5, QZ_TimeUtility.GetTimeStamp());

        // 1440 minutes are 86400 seconds, and they count at once, without another step.
        QZ_TimeUtility.SaveMinuteOffset(1440);
        Assert.Equal(start + 5 + 86400, QZ_TimeUtility.GetTimeStamp());
        Assert.Equal(7, QZ_TimeUtility.GetTimeZone());
        // Local days begin at 17:00 UTC.
        Assert.Equal(1614531600, QZ_TimeUtility.GetTimeStampDayStart(start));
    }

    [Fact]
    public void Weeks_run_from_monday_to_sunday()
    {
        // Day 0, 1 January 1970, was a Thursday, so day 4 is the first Monday. The Sunday six days
        // later still belongs to that Monday's week. One week on at 01:30 adds 7 days and 5400
        // seconds.
        const int monday = 4 * 86400, sunday = monday + 6 * 86400 + 3600;
        Assert.Equal(monday, QZ_TimeUtility.GetTimeSinceMondayUTC(0, 1, 0, 0, sunday));
        Assert.Equal(monday, QZ_TimeUtility.GetTimeSinceMondayUTC(0, 1, 0, 0, monday));
        Assert.Equal(monday + 7 * 86400 + 5400, QZ_TimeUtility.GetTimeSinceMondayUTC(1, 1, 1, 30, sunday));
        Assert.Equal((0, 86400), (QZ_TimeUtility.GetDayStartTimeUTC(86399), QZ_TimeUtility.GetDayStartTimeUTC(86400)));
    }

    /// <summary>
    /// The rows sit on the borders between formats: exactly 86400 seconds still reads as hours, and
    /// one more gives "1d". Some formats drop the larger part, as 3725 seconds are 62:05 but read
    /// "2:05".
    /// </summary>
    public static TheoryData<Func<int, string>, int, string> Texts => new()
    {
        { QZ_TimeUtility.FormatActivityRecTime, -5, "00:00" },
        { QZ_TimeUtility.FormatActivityRecTime, 3599, "59:59" },
        { QZ_TimeUtility.FormatActivityRecTime, 3600, "01:00:00" },
        { QZ_TimeUtility.FormatActivityRecTime, 86400, "24:00:00" },
        { QZ_TimeUtility.FormatActivityRecTime, 86401, "1d" },
        { QZ_TimeUtility.FormatActivityRecTimeV2, 59, "59s" },
        { QZ_TimeUtility.FormatActivityRecTimeV2, 61, "1m01s" },
        { QZ_TimeUtility.FormatActivityRecTimeV2, 3661, "1h01m" },
        { QZ_TimeUtility.FormatActivityRecTimeV2, 90000, "1d" },
        { QZ_TimeUtility.TimeStampToStr_HourMin, 0, "0min" },
        { QZ_TimeUtility.TimeStampToStr_HourMin, 60, "1h" },
        { QZ_TimeUtility.TimeStampToStr_HourMin, 61, "1h1min" },
        { QZ_TimeUtility.TimeStampToStr_HourMinSec, 90061, "25:01:01" },
        { QZ_TimeUtility.TimeStampToStr_MinSec, 3725, "2:05" },
        { QZ_TimeUtility.TimeStampToStr_SecMicro, 61234, "1:23" },
        { QZ_TimeUtility.TimeStampToStr_Date, 86400, "01/02/1970 00:00:00" },
    };

    /// <summary>
    /// The rows hold delegates, which test discovery cannot serialize, so they are enumerated only
    /// when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Texts), DisableDiscoveryEnumeration = true)]
    public void Durations_are_written_short(Func<int, string> format, int time, string text) => Assert.Equal(text, format(time));
}
