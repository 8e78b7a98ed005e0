/*
 * Checks which placements may show an ad, given daily limits, cool-downs, cleared levels and
 * payments. The clock stands still unless a test moves it, so boundaries can be tested to the
 * second. Tests change the config rows or the user's status, record shows with RecordForPlacement
 * at chosen times and then ask IsReadyForPlacement.
 */
using System.Globalization;
using Quarvel.Air.Monetization;
using static Quarvel.Air.Monetization.QZ_MonetizationUtility;

namespace Tests.Services;

public sealed class LimitTests : IDisposable
{
    private readonly ServicesRig rig = ServicesRig.Started(new() { ClockRuns = false });

    /// <summary>
    /// Thirteen is the lowest level at which LevelPass is ready, so the beginners' rule does not
    /// disturb the other tests.
    /// </summary>
    public LimitTests() => Status.SetClearedLevel(13);

    public void Dispose() => rig.Dispose();

    /// <param name="triggers">Days of May with times.</param>
    [Theory]
    [InlineData(3, 0, "1 13:00:00, 1 14:00:00", "1 15:00:00", true)]
    [InlineData(3, 0, "1 13:00:00, 1 14:00:00, 1 15:00:00", "1 23:59:59", false)]
    [InlineData(3, 0, "1 13:00:00, 1 14:00:00, 1 15:00:00", "2 00:00:00", true)]
    [InlineData(3, 0, "1 13:00:00, 1 14:00:00, 1 15:00:00, 2 01:00:00, 2 02:00:00", "2 03:00:00", true)]
    [InlineData(0, 60, "1 12:00:00", "1 12:01:00", false)]
    [InlineData(0, 60, "1 12:00:00", "1 12:01:01", true)]
    [InlineData(0, 60, "1 23:59:50", "2 00:00:10", true)]
    [InlineData(0, 0, "3 08:00:00", "2 20:00:00", false)]
    public void A_placement_keeps_its_limit_and_cool_down_within_a_day_of_UTC(uint limit, uint coolDown, string triggers, string asked, bool isReady)
    {
        // A zero switches the limit or the cool-down off. The cool-down must be exceeded: with 60
        // seconds, 12:01:00 is too soon after 12:00:00 and 12:01:01 is not. A new day clears both,
        // so 20 seconds across midnight are enough. A record dated later than the time asked
        // blocks the placement even with both at zero.
        var row = config!.PlacementDict[EPlacement.AddStep];
        (row.DailyLimit, row.CD) = (limit, coolDown);
        foreach (var time in triggers.Split(", "))
        {
            SetClock(time);
            RecordForPlacement(EPlacement.AddStep);
        }
        SetClock(asked);
        // An ad is loaded in each case, so a refusal can come only from the limit or the
        // cool-down.
        Assert.Equal((isReady, true), (IsReadyForPlacement(EPlacement.AddStep, out var isFilled), isFilled));
        Assert.True(IsReadyForPlacement(EPlacement.AdShop));
    }

    [Fact]
    public void The_interstitials_share_their_cool_down_and_six_a_day_also_over_a_restart()
    {
        for (var shown = 0; shown < 6; shown++)
        {
            // Alternates the two placements, so that each show has to block the other one. At
            // exactly 300 seconds it is still refused; one second more frees it for the next
            // round.
            var (placement, other) = shown % 2 == 0 ? (EPlacement.LevelPass, EPlacement.BackToMap) : (EPlacement.BackToMap, EPlacement.LevelPass);
            Assert.True(IsReadyForPlacement(placement));
            RecordForPlacement(placement);
            rig.Clock.Advance(TimeSpan.FromSeconds(300));
            Assert.False(IsReadyForPlacement(other));
            rig.Clock.Advance(TimeSpan.FromSeconds(1));
        }
        rig.Restart();
        rig.Start();
        // The last cool-down has run out by now, so the refusal comes from the six recorded shows,
        // which outlived the restart.
        Assert.Equal((false, 6), (IsReadyForPlacement(EPlacement.LevelPass), GetUnitRecordCount(EAdUnit.Interstitial)));
        SetClock("2 00:00:01");
        Assert.True(IsReadyForPlacement(EPlacement.LevelPass));
    }

    /// <summary>
    /// LevelPass needs 13 cleared levels and no payment at all, as even 0.01 bars it.
    /// PropsGameBegin opens at level 5 and ignores payments.
    /// </summary>
    [Theory]
    [InlineData(EPlacement.LevelPass, 12, 0, false)]
    [InlineData(EPlacement.LevelPass, 13, 0, true)]
    [InlineData(EPlacement.LevelPass, 13, 0.01, false)]
    [InlineData(EPlacement.PropsGameBegin, 4, 0, false)]
    [InlineData(EPlacement.PropsGameBegin, 5, 9, true)]
    [InlineData(EPlacement.SpecialLevel, 50, 0, false)]
    public void Beginners_and_payers_are_spared(EPlacement placement, int cleared, double paid, bool isReady)
    {
        Status.SetClearedLevel(cleared);
        Status.SetTotalPayAmount(paid);
        Assert.Equal(isReady, IsReadyForPlacement(placement));
        Assert.Empty(rig.Faults);
    }

    /// <summary>
    /// Before a day has passed the cool-down is 300 whatever was watched. At 25 hours, 2 videos
    /// give 120, 2.1 give 240 and 5.1 give 300.
    /// </summary>
    [Theory]
    [InlineData(23, 0, 300)]
    [InlineData(25, 2, 120)]
    [InlineData(25, 2.1f, 240)]
    [InlineData(25, 5.1f, 300)]
    public void After_the_first_day_who_watches_few_videos_gets_interstitials_sooner(int hours, float videos, uint coolDown)
    {
        rig.Clock.Advance(TimeSpan.FromHours(hours));
        VZ_UserStatusManager.m = videos;
        config!.GetPlacementById(EPlacement.BackToMap, out var unit);
        Assert.Equal(coolDown, unit!.CD);
    }

    [Fact]
    public void A_placement_without_a_row_is_reported_and_never_ready()
    {
        config!.PlacementDict.Remove(EPlacement.AdShop);
        Assert.False(IsReadyForPlacement(EPlacement.AdShop));
        Assert.StartsWith("[QZ_PlacementConfig] GetPlacementById(AdShop)! CHECK Config!!!", Assert.Single(rig.Faults));
    }

    [Fact]
    public void A_record_of_another_version_is_fitted_and_a_time_that_is_no_date_dropped()
    {
        var writer = new VZ_SaveWriter("QZ_PlacementRecord");
        writer.WriteArray("AdUnitTriggerCounts_0", [4, 5, 6]);
        writer.WriteArray("PlacementTriggerPoints_0", [7L, long.MaxValue]);
        // Has to come before the record is read. The three stored counts are cut to two, the two
        // times are padded with zeros to twenty, and long.MaxValue, beyond any date, becomes zero
        // as well.
        writer.Commit();
        var read = new QZ_PlacementRecord(0);
        Assert.Equal([4, 5], read.AdUnitTriggerCountList);
        Assert.Equal([7, .. new long[19]], read.PlacementTriggerPointList);
    }

    /// <summary>
    /// The argument is glued to "2024-05-0", so "1 13:00:00" means 1 May at 13:00 and only days of
    /// one digit work.
    /// </summary>
    private void SetClock(string dayAndTime) => rig.Clock.Set(DateTime.Parse("2024-05-0" + dayAndTime, CultureInfo.InvariantCulture));
}
