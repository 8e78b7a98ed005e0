/*
 * Tests the daily login bonus: which reward a day gives, how a video adds to it, and what
 * midnight, a restart or a restored record do to the count of days. One test asks
 * VZ_LoginBonusManager directly, the others mostly press the buttons of the popup through Take.
 * PassMidnight moves the clock to the next day and Restore writes the record of another device
 * over the local one. Rewards are compared as Gain strings, where item 6 is the cash.
 */
using System.Text.Json.Nodes;
using StandIns;
using static Tests.Store.CashGame;

namespace Tests.Store;

public sealed class LoginBonusTests
{
    private const string Claim = "UI_Button_Claim", Double = "UI_Button_ClaimX2", OnceMore = "UI_Button_OnceMore";

    private static VZ_LoginBonusManager Bonus => VZ_LoginBonusManager.Instance;

    [Fact]
    public void Fifteen_days_with_one_missed_give_the_first_week_and_then_the_regular_one_from_its_start()
    {
        // Seven days of the first week are followed by the regular week. The null is a missed day,
        // after which the regular week starts over with 1:200 instead of going on with its fifth
        // day.
        string?[] days =
        [
            "1:300", "501:2", "6:200", "401:2", "1:500", "503:2", "6:500",
            "1:200", "501:1", "6:100", null, "1:200", "501:1", "6:100", "401:1",
        ];
        using var game = new CashGame("login-bonus");
        foreach (var expected in days)
        {
            if (expected != null)
            {
                Assert.True(Bonus.TryLoginBonus());
                Assert.Equal(expected, Gain(() => Bonus.AddLoginReward(false)));
                Assert.False(Bonus.TryLoginBonus());
            }
            PassMidnight(game);
        }
        // The cash days add up to 200 + 500 + 100 + 100 = 900, so the running total covers both
        // weeks and survives the missed day.
        Assert.Equal(900, Status.GetLoginBonusDollar());
    }

    [Theory]
    [InlineData("today", "1:300", Claim)]
    [InlineData("today", "1:600", Double)]
    [InlineData("today", "1:600", Claim, OnceMore)]
    [InlineData("day 3", "6:400", Double)]
    [InlineData("day 7", "6:1000", Claim, OnceMore)]
    public void A_video_doubles_the_day_or_pays_it_once_more_and_nothing_pays_a_third_time(string day, string gain, params string[] presses)
    {
        using var game = new CashGame("login-bonus");
        Assert.Equal(gain, Gain(() =>
        {
            foreach (var (index, press) in presses.Index())
                Take(game, index == 0 ? day : "today", press);
        }));
        Assert.Equal(Count(Cash), Status.GetLoginBonusDollar());

        game.Tap("today");
        var view = game.Until<VZ_UILoginBonusView>();
        var hadVideo = presses is not [Claim];
        // After a claim the normal and the double button are gone. The offer to take the reward
        // once more stays just as long as no video has been used for this day.
        Assert.Equal((false, false, !hadVideo), (view.NormalGroup.Active, view.DoubleButton.Active, view.OnceMoreButton.Active));
        Assert.Equal(!hadVideo, view.BeforeToday[view.GetCurrentIndex()].Active);
        Assert.Equal("", Gain(() =>
        {
            // The handlers are called directly, because hidden buttons can't be tapped. WatchAd is
            // left out if no video was used yet, since it would then rightly pay.
            view.OnLoginBonusClick();
            if (hadVideo)
                view.WatchAd();
            game.Pass(2);
        }));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_cash_day_pays_once_although_its_popup_stays_and_is_saved_before_anything_flies()
    {
        using var game = new CashGame("login-bonus");
        game.Tap("day 3");
        game.Tap(Claim);
        var view = game.Until<VZ_UILoginBonusView>();
        // The cash popup is still open after the claim, so more clicks can reach it. The balance
        // of 200 after the restart shows that neither call paid again, and that the reward was
        // saved while the popup was still up.
        view.OnLoginBonusClick();
        view.WatchAd();
        game.Pass(0.5f);
        Assert.True(view.IsOpen);

        game.Restart();
        game.Arrive();
        Assert.Equal((200, 200), (Count(Cash), Status.GetLoginBonusDollar()));
        Assert.False(Bonus.TryLoginBonus());
    }

    [Fact]
    public void Cash_that_the_cap_refuses_brings_a_message_and_does_not_lower_the_cap()
    {
        using var game = new CashGame("login-bonus");
        var messages = Hear<ShowMessageEvent>();
        // This leaves room for 100 units below the limit, while day 3 pays 200. The whole reward
        // is refused, not cut to fit, and the bonus total stays at 0 as well.
        Status.SetPlayerMaxDollar(VZ_UserDollarManager.Instance.GetLimitDollar() - 100);
        Take(game, "day 3", Claim);

        Assert.Equal("You have reached today's cash limit.", Assert.Single(messages).message);
        Assert.Equal((0, 0), (Count(Cash), Status.GetLoginBonusDollar()));
        Assert.False(game.Shows<VZ_UILoginFXShow>());
    }

    [Fact]
    public void A_video_that_is_closed_early_pays_nothing_and_gives_the_buttons_back()
    {
        using var game = new CashGame("login-bonus", prepare: world => world.Ads.Ending = AdEnding.Close);
        game.Tap("today");
        Assert.Equal("1:300", Gain(() =>
        {
            // The video is closed early, so the double claim pays nothing. The plain claim must
            // still work afterwards, and 300 is the single reward.
            game.Tap(Double);
            game.Pass(2);
            game.Tap(Claim);
        }));
    }

    [Fact]
    public void A_video_for_the_last_day_that_ends_after_midnight_leaves_the_new_week_its_first_day()
    {
        using var game = new CashGame("login-bonus");
        Take(game, "day 7", Claim);
        game.Tap("today");
        PassMidnight(game);
        // The popup was opened before midnight, so its video still pays the 500 of day 7. That
        // late payment must not use up the new day, which gives the first reward of the regular
        // week.
        Assert.Equal("6:500", Gain(() => Take(game, null, OnceMore)));
        Assert.Equal("1:200", Gain(() => Take(game, "today", Claim)));
    }

    [Fact]
    public void After_a_restore_a_day_that_was_taken_here_stays_taken_and_its_video_pays()
    {
        using var game = HeadlessGame.OnMap(options: new() { Frame = 0.1f });
        Take(game, null, Claim);
        // The other device claimed last on day 27 and counts today as day 30, while today's reward
        // has been taken here. The local claim has to hold, or the day would be paid twice.
        Restore(game, claimedDay: 27, today: 30);

        game.Restart();
        game.UntilMap();
        game.Pass(3);
        Assert.False(game.Shows<VZ_UILoginBonusView>());
        Assert.Equal("1:300", Gain(() => Take(game, "LoginBonusIcon", OnceMore)));
        PassMidnight(game);
        // The next day brings the second reward of the first week, so the restored day numbers
        // have not moved the place in the week that was reached here.
        Assert.Equal("501:2", Gain(() => Take(game, "LoginBonusIcon", Claim)));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void After_a_restore_with_today_s_claim_a_week_that_is_over_here_begins_anew()
    {
        using var game = new CashGame("login-bonus");
        Take(game, "day 7", Claim);
        PassMidnight(game);
        // The record says that today's claim was made on the other device. Here the seventh day is
        // behind the player, so the next reward has to be the first of the regular week and not a
        // repeat of day 7.
        Restore(game, claimedDay: 30, today: 30);

        Assert.False(Bonus.TryLoginBonus());
        Assert.Equal("1:200", Gain(() => Take(game, "today", Claim)));
    }

    /// <summary>The record of another device, which has logged in today too.</summary>
    private static void Restore(HeadlessGame game, int claimedDay, int today)
    {
        var misc = Net.OtherDevice.Misc(level: 1);
        (misc["lastBonusDays_TB"], misc["totaldays_TB"], misc["lastLogin_TB"]) = (claimedDay, today, game.Clock.Now.Ticks);
        // The record is written out and parsed again, so the host receives a tree of its own that
        // shares no nodes with misc.
        VZ_NetworkHost.Instance.OverwriteData(JsonNode.Parse(misc.ToJsonString())!.AsObject());
    }

    private static void Take(HeadlessGame game, string? opener, string button)
    {
        // Without an opener the popup must already be open, either by itself on the map or from an
        // earlier tap.
        if (opener != null)
            game.Tap(opener);
        game.Tap(button);
        game.Until(() => !game.Shows<VZ_UILoginBonusView>());
    }

    private static void PassMidnight(HeadlessGame game)
    {
        game.Clock.Advance(TimeSpan.FromDays(1));
        // Moving the clock is not enough: the game has to notice the new day first. Once IsANewDay
        // is false again, the change of day has been handled and a claim counts for the new day.
        game.Until(() => !Status.IsANewDay());
    }
}
