/*
 * Follows play time over restarts, and the notifications that a pause or a restart leaves pending.
 * The tests set the player's state through Status, move a clock that does not run by itself where
 * seconds matter, and read from game.World what was reported or scheduled. Pending writes each
 * notification as a short text, with its delay counted from the fixed afternoon, so that a whole
 * schedule is compared at once.
 */
using static Tests.Home.MapGame;
using StatusType = VZ_UserStatus.StatusType;

namespace Tests.Home;

/// <summary>What the game notes and schedules when the player leaves.</summary>
public sealed class AwayTests
{
    private static readonly DateTime afternoon = new(2024, 5, 1, 17, 0, 0);

    private static VZ_NotificationUtility Notifications => VZ_NotificationUtility.Instance!;

    /// <summary>
    /// Both numbers are seconds. 539 seconds report nothing and 540 report the mark of 8 minutes.
    /// 750 saved and 540 played make 21.5 minutes, which passes 15 and 20 but does not report 8
    /// again. From 50 to 110 minutes there is no mark.
    /// </summary>
    [Theory]
    [InlineData(0, 8 * 60 + 59)]
    [InlineData(0, 9 * 60, 8)]
    [InlineData(750, 9 * 60, 15, 20)]
    [InlineData(3000, 3600)]
    [InlineData(750, -3600)]
    public void Play_time_adds_up_over_runs_and_reports_the_milestones_that_it_passes(int saved, int played, params int[] milestones)
    {
        using var game = new HeadlessGame(new() { ClockRuns = false, Start = new() { OnMap = true } });
        Status.SetStatus(StatusType.UserPlayingTime, saved);
        game.UntilMap();
        game.Clock.Advance(TimeSpan.FromSeconds(played));
        game.Step(10);
        var reported = game.World.InstallTracker.Calls.Select(call => $"{call.Arguments.ElementAtOrDefault(0)}").Where(name => name.Contains("Play_"));
        Assert.Equal(milestones.Select(minutes => $"Play_{minutes}min"), reported);

        // The second run ends before its timer has read anything.
        game.Restart();
        game.Step(2);
        game.Restart();
        // A clock that was turned back takes nothing off the total: 750 stays 750.
        Assert.Equal(saved + Math.Max(0, played), Status.GetStatus(StatusType.UserPlayingTime));
    }

    /// <summary>
    /// A life takes 1800 seconds and five are full. With three lives and 600 seconds gone, 2 * 1800
    /// - 600 = 3000 remain. With four lives and 1795 gone only 5 remain, and no reminder is made
    /// for them.
    /// </summary>
    [Theory]
    [InlineData(true, 3, 600, "1 in 3000 s", "2 in 90000 s, daily")]
    [InlineData(true, 4, 1795, "2 in 90000 s, daily")]
    [InlineData(true, 5, 0, "2 in 90000 s, daily")]
    [InlineData(false, 3, 600)]
    public void Leaving_schedules_the_reminders_and_coming_back_clears_them(bool isOn, int lives, int secondsGone, params string[] pending)
    {
        using var game = Quiet(options: new() { Clock = new SetClock(afternoon), ClockRuns = false });
        Status.SetStatus(StatusType.NotificationToggle, isOn ? 1 : 0);
        SetCount(VZ_UserItem.staminaId, lives);
        Status.SetStatus(StatusType.StaminaTicksUTC, afternoon.AddSeconds(-secondsGone).Ticks);

        game.Host.Pause(true);
        Assert.Equal(pending, Pending(game));
        game.Host.Pause(false);
        Assert.Empty(Pending(game));

        // A restart without a pause has to leave the same schedule, which is cleared by the time
        // the map is reached.
        game.Restart();
        Assert.Equal(pending, Pending(game));
        game.UntilMap();
        Assert.Empty(Pending(game));
    }

    /// <summary>
    /// Zero minutes stand for a notification that is sent once, and null for a kind that sends
    /// none.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(7, 7 * 24 * 60)]
    [InlineData(3, null)]
    public void A_notification_repeats_by_its_kind(int repeat, int? minutes)
    {
        using var game = Quiet();
        Notifications.SendNotificationWithId(9, 60, "text", "title", repeat);
        var sent = game.World.Notifications.Pending.SingleOrDefault();
        Assert.Equal(minutes, sent == null ? null : (int)(sent.RepeatInterval?.TotalMinutes ?? 0));
        Assert.True(sent is null or { Title: "title", Text: "text", Channel: "2020", LargeIcon: "large_notif_icon" });
    }

    [Fact]
    public void Tips_suit_the_player_and_all_have_their_texts()
    {
        using var game = Quiet();
        // A list of one key takes the chance out of the random choice, so each tip's title can be
        // checked.
        Assert.All(Notifications.GetRandomTipsList(), tip => Assert.Equal("Tip", Notifications.GetRandomStringValue([tip]).Title));
        Status.SetStatus(StatusType.PurchaseBrenvik, 1);
        Assert.Equal(["Notice_random_tips_1", "Notice_random_tips_2", "Notice_random_tips_3", "Notice_NoHotSale"], Notifications.GetRandomTipsList());
        Assert.Equal(("UI_Common_Home", "UI_Common_Home_Title"), Notifications.GetRandomStringValue(["UI_Common_Home"]));
    }

    /// <summary>
    /// At nine sharp the answer is a full week, not zero. From Wednesday 17:00 to Monday 09:00 it
    /// is five days less eight hours.
    /// </summary>
    [Theory]
    [InlineData(DayOfWeek.Wednesday, 8, 1)]
    [InlineData(DayOfWeek.Wednesday, 9, 7 * 24)]
    [InlineData(DayOfWeek.Monday, 17, 5 * 24 - 8)]
    public void The_next_weekday_begins_at_nine(DayOfWeek day, int hourOnWednesday, int hours) =>
        Assert.Equal(hours * 3600, VZ_NotificationUtility.SecondsTillNextDayOfWeek(day, afternoon.Date.AddHours(hourOnWednesday)));

    private static IEnumerable<string> Pending(HeadlessGame game) => game.World.Notifications.Pending.Select(notification =>
        $"{notification.Id} in {(notification.FireTime - afternoon).TotalSeconds} s{(notification.RepeatInterval == TimeSpan.FromDays(1) ? ", daily" : "")}");
}
