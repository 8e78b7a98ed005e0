/*
 * Plays the bubble machine, the spinning ring and the stub booth inside the lottery scene. The
 * test runner makes a new instance for each test, so each begins with a fresh LotteryVisit that
 * has already arrived and whose videos pay after 0.2 seconds. A test scripts the draws or the end
 * of a video, taps a button, lets TakeResult read and close the result view, and then compares
 * what was shown with the items and status values that were kept.
 */
using System.Globalization;
using StandIns;
using TamselFramework;
using static Tests.Events.LotteryVisit;
using static VZ_UserStatus;

namespace Tests.Events;

public sealed class LotteryTests : IDisposable
{
    private readonly LotteryVisit game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Ten_bubbles_pay_what_they_show_and_then_the_machine_sleeps()
    {
        var shown = new LotteryRewards();
        // Bubbles come in two sets of five: the count runs from 5 down to 1, and at popped = 5 it
        // is 5 again, now with the mystery picture. The tenth pop leaves none.
        for (var popped = 0; popped < 10; popped++)
        {
            game.Pass(0.9f);
            Assert.Equal(5 - popped % 5, game.BubbleCount);
            Assert.Equal(popped >= 5, game.Host.Scenes.FindObject("Look")!.Get<Image>()?.Sprite == Kit.Art("lottery-bubble-mystery"));
            game.Tap("Bubble/Body");
            var (item, count, isLit) = Assert.Single(game.TakeResult());
            Assert.True(isLit);
            // The text looks like "x 13", so the first two characters are cut off before it is
            // parsed.
            shown.Collect(item, int.Parse(count[2..], CultureInfo.InvariantCulture));
        }

        // The sums match only because the player starts with none of these items; a starting stock
        // would have to be subtracted.
        Assert.All(shown, reward => Assert.Equal(reward.Value, Count(reward.Key)));
        Assert.Equal((shown[Stub], 10), (Status.GetStatus(StatusType.LotteryBubbleFrag5), Status.GetStatus(StatusType.LotteryBubbleTimes)));
        Assert.Equal(0, game.BubbleCount);
        Assert.NotNull(game.Host.Scenes.FindObject("UI_Lottery_NoBubbles"));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_light_stops_on_each_slot_of_a_series_with_a_banner_between()
    {
        // The numbers go in pairs of pick and luck: 0.85 stops at Slot7, 0.6 at Slot5 and 0.15 at
        // Slot2.
        game.Spin(0.85f, 0, 0.6f, 0, 0.15f, 0);
        // The whole series is paid when it begins, before the light has stopped anywhere. The same
        // counts are checked again after the result, so showing the prizes must not pay them
        // twice.
        Assert.Equal((13, 1, 1), (Count(Stub), Count(501), Status.GetStatus(StatusType.LotterySpinTimes)));

        foreach (var (stop, slot) in new[] { "Slot7", "Slot5", "Slot2" }.Index())
        {
            game.Until(() => game.Host.Scenes.FindObject("lottery-slot-chosen") != null);
            var lit = Assert.Single(game.Host.Scenes.FindAll<LotterySpinItem>(), item => item.highlightNode.Active);
            Assert.Equal((slot, true), (lit.Name, lit.chosenEffect.Active));
            Assert.Null(game.Host.Input.Reach("Lottery/Exit"));
            // The banner announces a further stop, so none follows the third and waiting for one
            // would time out.
            if (stop == 2)
                break;
            var banner = game.Until<LotteryLuckyTime>();
            // At stop 0 the sign is off and the speed is 1; at stop 1 the sign is on and the speed
            // is 1.25.
            Assert.Equal((stop == 1, 1 + stop * 0.25f), (banner.multiSign.Active, banner.animator.Speed));
            Assert.Same(banner.numbers[stop], banner.imgCount.Sprite);
        }

        Assert.Equal([(Stub, "x 13", true), (501, "x 1", false)], game.TakeResult());
        Assert.Equal((13, 1), (Count(Stub), Count(501)));
        Assert.True(game.Host.Scenes.Find<LotteryPrizeItem>()!.claimNode.Active);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void After_a_big_win_the_ring_is_whole_and_goes_on_until_the_days_limit()
    {
        for (var series = 0; series < 5; series++)
        {
            // A pick of 0 falls on the first slot, which gives 30 stubs, so five series make the
            // 150 checked below. The sixth attempt meets the limit.
            game.Spin(0);
            Assert.Equal([(Stub, "x 30", true)], game.TakeResult());
        }
        var ring = game.Host.Scenes.Find<LotterySpinView>()!;
        game.Until(() => ring.currentHighlightIndex == 1, seconds: 4);
        Assert.Equal((150, 8), (Count(Stub), game.Host.Scenes.FindAll<LotterySpinItem>().Count));

        game.Tap("Wagon/Spin");
        Assert.Equal("LotteryLimit", game.Until<LotteryInfoView>().Name);
    }

    [Fact]
    public void Ending_the_game_during_a_spin_keeps_the_prize()
    {
        // Spin returns in the frame in which the series begins, so the restart comes before any
        // result is shown. The prize and the count survive because both are already stored by
        // then.
        game.Spin(0.45f, 1);
        game.Restart();
        game.Arrive();
        Assert.Equal((1, 1), (Count(401), Status.GetStatus(StatusType.LotterySpinTimes)));
    }

    [Theory]
    [InlineData("Wagon/Spin", AdEnding.None, "LotteryNoVideo")]
    [InlineData("Wagon/Spin", AdEnding.Close, "LotteryVideoFailed")]
    [InlineData("Bubble/Body", AdEnding.Close, "LotteryVideoFailed")]
    [InlineData("Bubble/Body", AdEnding.Fail, "LotteryVideoFailed")]
    public void Without_a_whole_video_there_is_a_warning_and_nothing_else(string button, AdEnding ending, string warning)
    {
        game.World.Ads.Script(ending, 0.2f);
        game.Tap(button);
        var popup = game.Until<LotteryInfoView>();
        Assert.Equal(warning, popup.Name);
        game.Dismiss(popup, "OK");
        // A failed video must use up nothing: all five bubbles are left, no stubs have come and no
        // series is counted.
        Assert.Equal((5, 0, 0), (game.BubbleCount, Count(Stub), Status.GetStatus(StatusType.LotterySpinTimes)));

        game.World.Ads.Script(AdEnding.Reward, 0.2f);
        game.Tap(button);
        Assert.NotEmpty(game.TakeResult());
        // Each button raises just one of the two counters, so their sum is 1 for both.
        Assert.Equal(1, Status.GetStatus(StatusType.LotterySpinTimes) + Status.GetStatus(StatusType.LotteryBubbleTimes));
    }

    [Theory]
    [InlineData("Wagon/Spin")]
    [InlineData("Bubble/Body")]
    public void No_video_begins_before_the_one_that_was_closed_early_is_decided(string first)
    {
        // The point is looked up before the video starts, so the later tap needs no reachable
        // button and goes to the same place whatever covers it.
        var spin = game.Host.Input.Reach("Wagon/Spin")!.Value;
        game.World.Ads.Script(AdEnding.Close, 0.5f);
        game.Tap(first);
        // The video is off the screen here but its outcome is not settled yet. A tap in this gap
        // must start no second video, and the one warning must still come.
        game.Until(() => !game.World.Ads.IsShowing);
        game.Tap(spin);
        game.Pass(0.5f);
        Assert.Single(game.World.Ads.Calls, call => call.Name == "ShowRewardedVideo");
        Assert.Equal("LotteryVideoFailed", Assert.Single(game.Host.Scenes.FindAll<LotteryInfoView>()).Name);
    }

    [Fact]
    public void Twenty_one_stubs_claimed_twice_give_two_boosters()
    {
        // Two claims at 10 stubs each leave 1 of the 21. The stubs go straight into the item
        // manager, so the event is raised by hand to announce them.
        VZ_UserItemManager.Instance.AddFrag(Stub, 21);
        MarloEventManager.Instance.Raise(new LotteryRefreshItemEvent());
        game.ScrollUp();
        var prize = game.Host.Scenes.Find<LotteryPrizeItem>()!;
        // One scripted draw for each claim: 5 gives item 503 and 0 gives item 401.
        game.Host.Random.Script(5, 0);
        game.Tap("Booth/UI_Button_Claim");
        // The second claim comes before the first result is read, and both prizes then appear in
        // one result view.
        prize.claimButton.Press();

        Assert.Equal([(503, "x 1", false), (401, "x 1", false)], game.TakeResult());
        Assert.Equal((1, 2), (Count(Stub), LotteryPrizes.gameItems.Sum(Count)));
        Assert.Equal(("1", "10"), (prize.itemCount.Value, prize.totalLimit.Value));
        game.Tap("Booth/Stubs");
        Assert.Equal("LotteryTooFewStubs", game.Until<LotteryInfoView>().Name);
    }

    [Theory]
    [InlineData(2, "10%")]
    [InlineData(3, "3%")]
    public void Each_line_of_the_odds_page_is_true(int seriesPlayed, string bigWin)
    {
        const int Picks = 100_000;
        // The odds depend on the series already played, so the status is set before the page is
        // opened: the big win stands at 10% after two and at 3% after three.
        VZ_UserStatusManager.Instance.SetStatus(StatusType.LotterySpinTimes, seriesPlayed);
        game.Tap("Wagon/Odds");
        var lines = game.Until<LotterySpinTipView>().spinTipItems;
        Assert.Equal(("x 30", bigWin, 8), (lines[0].txtCount.Value, lines[0].txtProb.Value, lines.Length));

        var rows = LotteryRing.WeighSlots();
        // Both columns of weights must match the one printed percentage. With 100,000 picks the
        // standard error is at most about 0.16 points, so a tolerance of 0.5 leaves room for
        // chance but not for a wrong line.
        foreach (var weights in new[] { rows.ConvertAll(row => row.relWeight), rows.ConvertAll(row => row.relWeight2) })
        {
            var hits = new int[lines.Length];
            for (var i = 0; i < Picks; i++)
                hits[LotteryRandom.Pick(weights, out _)]++;
            foreach (var (line, count) in lines.Zip(hits))
                Assert.Equal(double.Parse(line.txtProb.Value.TrimEnd('%'), CultureInfo.InvariantCulture), 100.0 * count / Picks, tolerance: 0.5);
        }
    }

    [Fact]
    public void Twenty_visits_leave_nothing_behind_even_with_a_video_still_open()
    {
        Footprint second = default;
        List<WeakReference> visits = [];
        for (var visit = 1; visit <= 20; visit++)
        {
            Visit(visit % 2 == 0 ? "Wagon/Spin" : "Bubble/Body", visits);
            var held = Footprint.Of(game.Host);
            // The second visit is the measure, so what the first one loads for good does not count
            // as a leak. From the third on, the footprint must stay exactly the same.
            if (visit == 2)
                second = held;
            else if (visit > 2)
                Assert.Equal(second, held);
            game.Tap("open");
            // The scene is asked for twice in a row, and Arrive then waits for the view of the
            // next visit. After the last round that view is still open, but it is not in the list,
            // since only Visit adds to it.
            LotteryScene.Open();
            game.Arrive();
            game.Clock.Advance(TimeSpan.FromDays(1));
        }

        Assert.Equal((0, 0), (Status.GetStatus(StatusType.LotterySpinTimes), Status.GetStatus(StatusType.LotteryBubbleTimes)));
        game.Tap("Lottery/Rules");
        GC.Collect();
        Assert.DoesNotContain(visits, view => view.IsAlive);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Leaves the lottery while its video is still showing. The exit handler is called directly,
    /// and twice, and the 1.5 seconds outlast the video of 0.2 seconds. Being a method of its own,
    /// it leaves no reference to the view in the caller's frame that could keep it alive through
    /// the collection.
    /// </summary>
    private void Visit(string video, List<WeakReference> visits)
    {
        visits.Add(new WeakReference(game.View));
        game.Tap(video);
        Assert.True(game.World.Ads.IsShowing);
        game.View.OnExitButtonClicked();
        game.View.OnExitButtonClicked();
        game.Pass(1.5f);
    }
}
