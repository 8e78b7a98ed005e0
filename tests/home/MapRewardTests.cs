/*
 * Checks how rewards reach the player: the fly-in that ShowRewardAnimEvent starts on the map, the
 * gift that flies to the top bar of the level map, and the count down gift. The tests let a set
 * time pass and look at icons and counters in mid-flight, so their waits are tied to the length of
 * the animations. A counter's text may lag behind the stored amount, and the tests read whichever
 * of the two matters.
 */
using static Tests.Home.MapGame;

namespace Tests.Home;

public sealed class MapRewardTests
{
    private static SceneObject Highlight => Map.GetHighlightLayer()!;

    [Theory]
    [InlineData(4, 4)]
    [InlineData(5, 3, 2)]
    [InlineData(6, 3, 3)]
    public void The_fly_in_lays_its_rewards_out_in_one_or_two_rows(int count, params int[] rows)
    {
        using var game = Quiet();
        Raise(new ShowRewardAnimEvent([.. VZ_UserItem.PowerIds.Concat(VZ_UserItem.BoostIds).Take(count)], [.. Enumerable.Repeat(1, count)]));
        game.Pass(0.8f);
        var places = Highlight.GetAllInChildren<RewardItem>().Select(icon => icon.Object.OnScreen()).ToList();
        // Rounding the height joins icons of one row despite small float differences. The mean of
        // 540 also holds for rows of 3 and 2, if each is centred there.
        Assert.Equal(rows, places.GroupBy(place => MathF.Round(place.Y)).OrderByDescending(row => row.Key).Select(row => row.Count()));
        Assert.Equal(540, places.Average(place => place.X), 1f);
    }

    [Fact]
    public void The_fly_in_sends_coins_and_lives_to_their_counters_and_leaves_nothing()
    {
        using var game = Quiet();
        // The coins are stored before the event, which only plays the animation. The counter must
        // still read 0 at 1.9 seconds and 50 at 2.6, when the coins have landed. The dollars, with
        // a count of 0, get no icon.
        Items.AddItem(VZ_UserItem.diamondId, 50);
        Raise(new ShowRewardAnimEvent([VZ_UserItem.diamondId, VZ_UserItem.dollarId, VZ_UserItem.staminaId], [50, 0, 2]));
        game.Pass(1.9f);
        var lives = Assert.Single(Highlight.GetAllInChildren<RewardItem>());
        Assert.True(Vector2.Distance(lives.Object.OnScreen(), Map.HeartAnchor.OnScreen()) < 250);
        Assert.Equal(Enumerable.Repeat(Map.CoinAnchor, 7), Highlight.GetAllInChildren<VZ_UICollection>().Select(coin => coin.target));
        Assert.Equal(["0"], TextsOf(Map.IOSHideCoin));
        game.Pass(0.7f);
        Assert.Equal(["50"], TextsOf(Map.IOSHideCoin));
        Assert.Equal((0, 0), (Highlight.ChildCount, VZ_GameInitLoading.root.ChildCount));
    }

    [Fact]
    public void A_fly_in_without_rewards_or_without_its_map_ends_quietly()
    {
        using var game = Quiet();
        Raise(new ShowRewardAnimEvent([VZ_UserItem.diamondId], [0]));
        game.Step();
        Assert.Empty(OpenPanels);

        // The scene changes while the rewards are in flight, and three more seconds give any
        // leftover routine time to fail.
        Raise(new ShowRewardAnimEvent([VZ_UserItem.diamondId, VZ_UserItem.hammerId], [5, 1]));
        VZ_UILoadLevelManager.LoadLevel();
        game.Pass(3);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData("arrives")]
    [InlineData("is destroyed")]
    [InlineData("is closed")]
    public void A_flying_gift_pays_once_however_it_ends(string end)
    {
        using var game = new HeadlessGame(new() { Scene = "levelmap" });
        game.Tap("gift");
        var bar = game.Until<VZ_UIResourceTopMenu>();
        // The tap alone pays nothing yet. However the flight ends, the store must hold exactly 50
        // after the restart, neither lost nor paid twice.
        Assert.Equal(0, Items.GetCount(VZ_UserItem.diamondId));
        if (end == "is destroyed")
            bar.diamond.Child(bar.diamond.ChildCount - 1).Destroy();
        if (end != "is closed")
        {
            game.Pass(1.2f);
            Assert.Equal(["50"], TextsOf(bar.diamond));
        }
        game.Restart();
        game.Until<VZ_UIResourceTopMenu>();
        Assert.Equal(50, Items.GetCount(VZ_UserItem.diamondId));
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(23, 502, 403)]
    [InlineData(0, 501, 402)]
    public void The_count_down_gift_opens_in_time_and_holds_what_its_code_says(int code, int boost, int power)
    {
        using var game = Quiet(options: new() { ClockRuns = false });
        // The clock stands still, so the label is exact. Of 26:05:09 it shows 02:05:09, as whole
        // days are left out, and the claim button stays hidden until the 27 hours below have
        // passed.
        Status.SetCountDownTick((game.Clock.Now + new TimeSpan(26, 5, 9)).Ticks);
        Status.SetCountDownGift(code);
        var view = VZ_UIManager.Instance.ShowPanel<VZ_UICountDownView>(VZ_UICountDownView.Panel)!;
        Assert.Equal(("02:05:09", false), (view.CountDownLabel.Value, view.ButtonClaim.Active));

        int[] goods = [VZ_UserItem.diamondId, VZ_UserItem.hammerId, boost, power];
        // The player may own some of these goods already, so the gift is measured as a difference.
        var before = Array.ConvertAll(goods, id => Items.GetCount(id));
        game.Clock.Advance(TimeSpan.FromHours(27));
        game.Tap(view.ButtonClaim);
        Assert.Equal([20, 1, 2, 1], goods.Zip(before, (id, had) => Items.GetCount(id) - had));
        Assert.Equal((-1, 0), (Status.GetCountDownTick(), Status.GetCountDownGift()));
    }
}
