/*
 * Runs the wheel popup in a headless game and compares what the player sees with what is granted.
 * Start opens a scene with the wheel and waits until it has moved in; in the ad scene a new wheel
 * follows when one is left, which the longer tests rely on. Spins begin with a tap and a scripted
 * video, or with a raised AdsSpinEvent where the video does not matter. UnderThePointer and
 * AmountOf read the result off the screen, to be held against Items and Status.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using StandIns;
using TamselFramework;

namespace Tests.Events;

public sealed class WheelTests
{
    private static VZ_GameTurnTableManager Table => VZ_GameTurnTableManager.Instance;

    [Theory]
    [InlineData("US", 0, 1)]
    // So rich that cash has shrunk to 60 %.
    [InlineData("ID", 5010, 15000)]
    public void Wedge_large_picture_counter_and_grant_agree_for_every_row(string country, int cash, int rate)
    {
        using var game = Start("wheel", country);
        Items.AddItem(VZ_UserItem.dollarId, cash);
        // One counted spin and a far pity count leave the draw to the weights. The wheel already
        // open is then left, and the loop works on those that follow.
        Status.SetAdSpinCount(1);
        Status.SetTurnableLowCount(SpinMode.Ads, 99);
        game.Tap("Quit");
        game.Pass(1);
        // The sum of the weights before a row is the lowest number that draws it: weights of 10,
        // 20 and 30 give 0, 10 and 30.
        var draw = 0;
        foreach (var row in Table.GetTurnableData(SpinMode.Ads)!.GetRewards())
        {
            var popup = game.Until<VZ_UISpinGame>();
            var (wheel, before) = (popup.SpinAds, Items.GetCount(row.Reward));
            game.Host.Random.Script(draw);
            draw += row.TableWeight;
            MarloEventManager.Instance.Raise(new AdsSpinEvent());
            // The prize is granted as soon as the event is raised, before the wheel has turned.
            // The last check in the loop shows that the animation adds nothing to it.
            var paid = Items.GetCount(row.Reward) - before;
            Assert.Equal(row.IsCash && cash > 0 ? row.Number * 6 / 10 : row.Number, paid);

            game.Pass(4.5f);
            var wedge = UnderThePointer(wheel);
            Assert.True(wheel.rewardImage.IsActiveAndEnabled);
            Assert.Same(wheel.rewardImage.Sprite, wedge.GetInChildren<Image>()!.Sprite);
            Assert.Equal((Shown(paid), Shown(paid)), (AmountOf(wedge.GetInChildren<Text>()!), AmountOf(wheel.rewardCount)));

            if (row.IsCash || row.IsCoins)
            {
                var counter = (row.IsCash ? popup.DollarAnchor : popup.CoinAnchor).Number;
                game.Until(() => popup.MoneyObj.Active);
                // Items already holds the prize, but the counter has to show the old amount until
                // the money has flown.
                Assert.Equal(Shown(before), AmountOf(counter));
                game.Until(() => !popup.MoneyObj.Active);
                Assert.Equal(Shown(before + paid), AmountOf(counter));
            }
            // The next pass must find a new wheel and not this one on its way out.
            game.Until(() => !popup.IsAlive());
            Assert.Equal(before + paid, Items.GetCount(row.Reward));

            // Cash is held in thousandths, so 500 shows as 0.5 at rate 1. At 15000, a prize of 50
            // shrinks to 30 and shows as 450. Coins and items show as they are.
            decimal Shown(int amount) => row.IsCash ? amount * rate / 1000m : amount;
        }
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_wheel_gathers_speed_and_runs_out_without_a_jerk()
    {
        using var game = Start("wheel");
        var face = game.Until<VZ_UISpinGame>().SpinAds.manualSpinPart;
        MarloEventManager.Instance.Raise(new AdsSpinEvent());
        var speeds = new List<float>();
        // At 1/30 s a frame this covers 3.8 s, by which time the wheel must stand still.
        for (var frame = 0; frame < 114; frame++)
        {
            var before = face.WorldRotation.Z;
            game.Step();
            // The angle falls as the wheel turns, so the speed is positive. An angle that wrapped
            // at 360 degrees would show up as a jump.
            speeds.Add(before - face.WorldRotation.Z);
        }
        // Degrees in a frame.
        Assert.InRange(speeds.Max(), 20, 35);
        Assert.InRange(speeds.IndexOf(speeds.Max()), 25, 45);
        Assert.All(speeds.Zip(speeds.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, -2.5f, 2.5f));
        Assert.Equal(0, speeds[^1], 0.01);
    }

    [Theory]
    [InlineData("Spin", AdEnding.Reward, 500, 9)]
    [InlineData("Spin", AdEnding.Close, 0, 1)]
    [InlineData("Spin", AdEnding.Fail, 0, 1)]
    [InlineData("Quit", AdEnding.Reward, 0, 0.7f)]
    public void Each_way_out_leads_on_once_however_often_one_taps(string button, AdEnding ending, int coins, float seconds)
    {
        // Level 2 means one level cleared, for which the ad spin has a sure prize, so 500 coins
        // can be expected without scripting a draw.
        using var game = Start("wheel", level: 2);
        game.World.Ads.Script(ending, 0.2f);
        var (popup, before, leaves) = (game.Until<VZ_UISpinGame>(), Items.GetCount(VZ_UserItem.diamondId), 0);
        popup.RegisterQuit(() => leaves++);
        game.Tap(button);
        (button == "Spin" ? popup.SpinAds.spinButton : popup.SpinAds.quitButton).Get<Button>()!.Press();
        game.Until(() => leaves > 0, seconds);
        // The button was pressed a second time right after the tap. Waiting on gives a second
        // leave or a second prize time to appear.
        game.Pass(2);
        Assert.Equal((1, false, coins), (leaves, popup.IsAlive(), Items.GetCount(VZ_UserItem.diamondId) - before));
        Assert.Equal(ending == AdEnding.Fail ? 1 : 0, game.Faults.Count);
    }

    [Fact]
    public void Without_a_video_a_message_shows_and_the_wheel_stays()
    {
        using var game = Start("wheel");
        game.World.Ads.Script(AdEnding.None);
        var popup = game.Until<VZ_UISpinGame>();
        game.Tap("Spin");
        game.Until<VZ_UICommonPopup>().Close();
        game.World.Ads.Script(AdEnding.Reward);
        game.Tap("Spin");
        // This is the wheel fetched before the message came, so it has stayed open and can still
        // spin.
        game.Until(() => popup.SpinAds.bSpinning);
    }

    [Fact]
    public void Ending_the_program_during_a_spin_keeps_the_prize_which_was_reported()
    {
        using var game = Start("wheel", level: 3);
        game.World.Ads.Script(AdEnding.Reward);
        var popup = game.Until<VZ_UISpinGame>();
        game.Tap("Spin");
        game.Until(() => popup.SpinAds.bSpinning);
        // The report is on disk while the wheel still turns. The restart cuts the spin short, so
        // the 50 cash found afterwards must have been saved at its start.
        Assert.Contains("SpinReward", File.ReadAllText(Path.Combine(game.Folder, "outside", "analytics.log")));
        game.Restart();
        game.Until<VZ_UISpinGame>();
        Assert.Equal((50, 1, 2), (Items.GetCount(VZ_UserItem.dollarId), Status.GetTotalAdSpinCount(), Status.GetTurnableAdsLevel()));
    }

    [Fact]
    public void A_wheel_that_dies_under_its_video_pays_for_no_later_one()
    {
        using var game = Start("wheel");
        game.World.Ads.Script(AdEnding.Reward);
        var popup = game.Until<VZ_UISpinGame>();
        game.Tap("Spin");
        // The wheel goes while its video is running. Another one is open when the reward arrives,
        // and it must not take that for its own.
        popup.Object.DestroyNow();
        VZ_UISpinGame.Open(static () => { });
        game.Pass(3);
        Assert.Equal(0, Status.GetTotalAdSpinCount());
    }

    /// <summary>
    /// With 10 levels cleared, a last spin 3 levels back brings the hint at once and one 2 levels
    /// back does not. With a single level cleared it comes at once even though the gap is 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(10, 7, true)]
    [InlineData(10, 8, false)]
    public void The_hint_comes_at_once_for_who_has_not_spun_lately_and_then_again_and_again(int cleared, int lastSpin, bool atOnce)
    {
        using var game = Start("wheel", level: cleared + 1);
        Status.SetTurnableAdsLevel(lastSpin);
        // The open wheel was set up before the status changed, so it is left and the next one is
        // examined.
        game.Tap("Quit");
        game.Pass(1.2f);
        var hint = game.Until<VZ_UISpinGame>().SpinAds.ToolTip;
        Assert.Equal(atOnce, hint.Active);
        game.Until(() => hint.Active, 5);
        game.Until(() => !hint.Active, 3.2f);
        // Until returns how long it waited, here about 150 s from the end of one hint to the next.
        Assert.InRange(game.Until(() => hint.Active), 145, 155);
    }

    [Fact]
    public void Each_line_of_the_odds_page_is_true_to_half_a_point()
    {
        const int picks = 100_000;
        using var game = Start("wheel");
        game.Tap("round-info");
        var lines = game.Until<VZ_UITurnableRatio>().RatioItems;
        Assert.Equal([0.5m, 0.1m, 0.05m, 500, 200, 100], lines.Where(line => line.count.Object.Active).Select(line => AmountOf(line.count)));

        var wheel = Table.GetTurnableData(SpinMode.Ads)!;
        // Rows without a line of their own count towards the last line. With 100,000 picks the
        // standard deviation of a share is at most 0.16 points, so the 0.5 allowed is more than
        // three times that.
        var won = Enumerable.Range(0, picks).Select(_ => VZ_GameTurnTableManager.SpinReward(wheel.totalWeight, wheel.GetRewards())!)
            .CountBy(row => lines.FirstOrDefault(line => line.TurnTableReward == row) ?? lines[^1]).ToDictionary();
        Assert.All(lines, line => Assert.Equal((double)AmountOf(line.ratio), 100.0 * won[line] / picks, 0.5));
    }

    [Fact]
    public void The_first_free_spin_stops_on_the_largest_cash_and_pays_it()
    {
        using var game = Start("free-wheel");
        var popup = game.Until<VZ_UISpinGame>();
        game.Tap("Spin");
        game.Pass(4.5f);
        Assert.Equal(0.2m, AmountOf(UnderThePointer(popup.SpinNormal).GetInChildren<Text>()!));
        game.Until(() => !popup.IsAlive());
        // The 200 held and the 0.2 on the wedge are the same amount, as cash is kept in
        // thousandths.
        Assert.Equal(200, Items.GetCount(VZ_UserItem.dollarId));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Twenty_wheels_leave_no_more_behind_than_two()
    {
        using var game = Start("wheel", frame: 0.2f);
        game.World.Ads.Script(AdEnding.Reward, 0.2f);
        var held = new List<Footprint>();
        var first = WatchWheel(game);
        for (var i = 0; i < 20; i++)
        {
            var spins = Status.GetTotalAdSpinCount();
            game.Tap("Spin");
            // The total rises only when the video has paid out, so this waits for the spin to
            // begin; the next line waits for a wheel that can be tapped.
            game.Until(() => Status.GetTotalAdSpinCount() > spins);
            game.Until(() => game.Host.Input.Reach("Spin") != null);
            game.Pass(1.6f);
            held.Add(Footprint.Of(game.Host));
        }
        // The second wheel is the baseline, so what is set up once with the first does not count
        // as a leak.
        Assert.Equal(held[1], held[^1]);
        GC.Collect();
        Assert.False(first.IsAlive);
        Assert.Empty(game.Faults);
    }

    /// <summary>The wheel has moved in.</summary>
    private static HeadlessGame Start(string scene, string country = "US", int level = 6, float frame = 1 / 30f)
    {
        var game = new HeadlessGame(new() { Scene = scene, Country = country, Frame = frame, Start = new() { Level = level } });
        game.Until<VZ_UISpinGame>();
        game.Pass(1);
        return game;
    }

    /// <summary>In a method of its own, so that no variable of the test holds the popup.</summary>
    private static WeakReference WatchWheel(HeadlessGame game) => new(game.Until<VZ_UISpinGame>());

    /// <summary>
    /// The remainder brings full turns back to about 0, so 719.95 becomes -0.05 and passes. Single
    /// throws if no slot or more than one is upright, so a wheel that stops between two wedges
    /// fails the test.
    /// </summary>
    private static SceneObject UnderThePointer(VZ_UISpinBase wheel) =>
        wheel.fixPoint.Single(slot => MathF.Abs(MathF.IEEERemainder(slot.WorldRotation.Z, 360)) < 0.1f);

    /// <summary>
    /// Takes only the digits and dots at the start, so "50%" gives 50. A text that begins with
    /// anything else leaves an empty match, and Parse throws.
    /// </summary>
    private static decimal AmountOf(Text text) => decimal.Parse(Regex.Match(text.Value, @"^[\d.]+").Value, CultureInfo.InvariantCulture);
}
