/*
 * Pins down when a day begins for the records in Status, using the clock of a Player that starts
 * at 08:00. Logins and daily counters turn over at midnight, active days at the hour of the first
 * start, and offers run for a span from a stored tick. The tests set a record, move the clock to
 * just before or after such a boundary, and ask again.
 */
using static Tests.Data.Records.Player;

namespace Tests.Data.Records;

public sealed class DayTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// The first session has already counted 5 March, so each value starts at 1. With 6 March left
    /// out the run starts again at 1, accumulated counts the two days played, and total counts the
    /// three calendar days from 5 to 7 March.
    /// </summary>
    [Theory]
    [InlineData("2026-03-05T23:59", 1, 1, 1)] // the same day
    [InlineData("2026-03-06T00:01", 2, 2, 2)] // the next one
    [InlineData("2026-03-07T08:00", 1, 2, 3)] // a day left out
    [InlineData("2026-03-04T08:00", 1, 1, 1)] // the clock was set back
    public void LoginsCountCalendarDays(string next, int consecutive, int accumulated, int total)
    {
        player.Clock.Set(DateTime.Parse(next));
        Status.CheckLogin();

        Assert.Equal((consecutive, accumulated, total), (Status.GetConsecutiveLogin(), Status.GetAccumulateLogin(), Status.GetTotalLoginDays()));
    }

    [Fact]
    public void LoginsRunOnOverTheNewYear()
    {
        // The long gap since March starts the run again at 1, so the 2 below comes from the step
        // from 31 December to 1 January.
        player.Clock.Set(new DateTime(2026, 12, 31, 20, 0, 0));
        Status.CheckLogin();
        player.Clock.Set(new DateTime(2027, 1, 1, 9, 0, 0));
        Status.CheckLogin();

        Assert.Equal(2, Status.GetConsecutiveLogin());
    }

    [Fact]
    public void ANewDayResetsWhatCountsByDay()
    {
        player.Pass(TimeSpan.FromSeconds(10));
        Assert.False(Status.IsANewDay());
        Status.SetRestoreLifeAdCount(6);
        Status.SetFailTimeToday(10);
        Status.SetHotPackTick(-1);
        Status.SetTotalCoinToday(7);
        VZ_UserSocialManager.Instance.SocialSave.ReceiveStaminaCount = 4;

        // From 08:00:10 this reaches 01:00:10 on 6 March, and the turn of the day takes effect
        // without a call to CheckLogin here. The 10 failures of the old day go back to 0 and leave
        // a 1 in FailALotCount.
        player.Pass(TimeSpan.FromHours(17));

        Assert.Equal(
            (0, 0, 1, 0, 0),
            (Status.GetRestoreLifeAdCount(), Status.GetFailTimeToday(), Status.GetFailALotCount(), Status.GetHotPackTick(), Status.GetTotalCoinToday()));
        Assert.Equal((2, 3, 1, -1), (Status.GetChristmasTicket(), Status.GetQuenbrelTicket(), Status.GetChristmasAdTicket(), Status.GetLastPackSaleId()));
        Assert.Equal((2, 0), (Status.GetAccumulateLogin(), VZ_UserSocialManager.Instance.SocialSave.ReceiveStaminaCount));
    }

    [Fact]
    public void ActiveDaysBeginAtTheHourOfTheFirstStart()
    {
        Status.SetActiveTime(player.Clock.Now.Ticks);
        // Watched at 09:00, the ad is only 23 hours old when the new day begins at 08:00, so the
        // boundary follows the active time and not the last watch.
        Status.SetLastWatchRewardAdTime(player.Clock.Now.AddHours(1));

        player.Clock.Advance(new TimeSpan(23, 59, 59));
        Assert.False(Status.CheckNewDay());
        Assert.True(Status.CheckFirstDay());
        player.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(Status.CheckNewDay());
        Assert.False(Status.CheckFirstDay());
    }

    [Fact]
    public void ThePackageForBadLuckOpensForADay()
    {
        Status.SetFailALotCount(2);
        Status.SetFailTimeToday(9);
        Assert.False(Status.FailPackageValid());
        // The tenth failure opens the package. It is still valid after exactly 24 hours and over
        // one second later, when the timer gives -1.
        Status.IncreaseFailTime();
        Assert.True(Status.FailPackageValid());
        player.Clock.Advance(TimeSpan.FromHours(24));
        Assert.True(Status.FailPackageValid());
        player.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.False(Status.FailPackageValid());
        Assert.Equal(-1, Status.GetFailPackageTimer());
    }

    /// <summary>
    /// A total of 0 counts as missing and is worked out from the other two, here 150. A total that
    /// is there stays, even if it is only 1, and without a largest purchase the result stays 0.
    /// </summary>
    [Theory]
    [InlineData(100, 3, 0, 150)]
    [InlineData(100, 3, 1, 1)]
    [InlineData(0, 3, 0, 0)]
    public void PurchasesWithoutATotalGetOne(int largest, int count, int total, int expected)
    {
        Status.SetIAPMax(largest);
        Status.SetIAPCount(count);
        Status.SetIAPValue(total);
        Status.FixIAPSyncBug();

        Assert.Equal(expected, Status.GetIAPValue());
    }

    [Fact]
    public void OffersKeepTheirTimes()
    {
        Assert.True(Status.CanPurchaseWeekEndSale());
        Status.SetLastWeekEndSaleTick(player.Clock.Now.Ticks);
        Status.SetHotPackTick(player.Clock.Now.AddSeconds(-1).Ticks);

        Assert.False(Status.IsInHotPackTime());
        Assert.Equal(-1, Status.GetHotPackTick());
        // 4 days and 23 hours are too short; the next hour completes the 5 days after which the
        // sale can be bought again.
        player.Clock.Advance(new TimeSpan(4, 23, 0, 0));
        Assert.False(Status.CanPurchaseWeekEndSale());
        player.Clock.Advance(TimeSpan.FromHours(1));
        Assert.True(Status.CanPurchaseWeekEndSale());
    }
}
