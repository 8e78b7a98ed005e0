/*
 * Runs shop features on the real map instead of a gallery scene, to see how they work together
 * with popups, restarts and play. BareMap clears the way to the map and Buy makes a purchase
 * through the coin shop; ShopGame lends its static helpers for goods and rewards. Games are
 * restarted where something has to be saved, or must not be delivered twice.
 */
using StandIns;

namespace Tests.Store;

public sealed class ShopsOnMapTests
{
    [Fact]
    public void A_pack_from_the_map_shows_its_goods_and_its_lives_and_then_leaves_the_map_bare()
    {
        using var game = BareMap();
        Buy(game);
        Assert.Equal(["500", "2", "1h"], ShopGame.ClaimRewards(game));
        game.Tap("XQ_UnlimitedView/UI_Button_OK");
        game.UntilMap(seconds: 2);
        Assert.Equal("1:500 401:2 60min", ShopGame.Goods);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_lives_of_two_packs_are_shown_one_after_the_other()
    {
        using var game = BareMap();
        Raise(new ShowUnlimitedViewEvent(1));
        // Raised while the first is still pending, this one has to wait: a single view may exist
        // at a time, and the second appears once the first is confirmed.
        Raise(new ShowUnlimitedViewEvent(2));
        foreach (var hours in (string[])["1H", "2H"])
        {
            game.Pass(1);
            Assert.Equal(hours, Assert.Single(game.Host.Scenes.FindAll<VZ_UIUnlimitedView>()).timeLabel.Value);
            game.Tap("XQ_UnlimitedView/UI_Button_OK");
        }
        game.UntilMap(seconds: 1);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(11)]
    public void A_receipt_that_got_no_answer_is_delivered_once_at_the_next_start(float secondsUntilQuit)
    {
        using var game = BareMap();
        game.World.Server.Manner = Manner.Silent;
        Buy(game);
        game.Pass(secondsUntilQuit);
        Assert.Equal("", ShopGame.Goods);

        game.Restart();
        Assert.Equal(["500", "2", "1h"], ShopGame.ClaimRewards(game));
        // The second restart shows that the delivery is not repeated, and that the settled receipt
        // is gone from the save.
        game.Restart();
        game.UntilMap();
        game.Pass(3);
        Assert.Equal(("1:500 401:2 60min", 0), (ShopGame.Goods, VZ_UserSocialManager.Instance.SocialSave.VerityIAPDic.Count));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_store_tab_has_its_dot_exactly_while_a_box_can_be_had_also_after_a_restart()
    {
        using var game = BareMap();
        Assert.True(HasDot());
        game.World.Ads.Script(AdEnding.Reward);
        game.Tap("StoreTab");
        game.Tap("Watch");
        ShopGame.ClaimRewards(game);
        Assert.False(HasDot());

        game.Restart();
        game.UntilMap();
        game.Pass(1);
        Assert.False(HasDot());
        game.Clock.Advance(TimeSpan.FromMinutes(2));
        // The dot has to come back by itself when the waiting time is over, without the store
        // being opened.
        game.Until(HasDot, seconds: 1.5f);

        bool HasDot() => game.Host.Scenes.Find<VZ_UIGameMainButton>()!.GameStoreRedPoint.Active;
    }

    [Fact]
    public void The_reminder_s_video_puts_the_booster_that_it_shows_on_the_board()
    {
        using var game = BareMap(level: 12);
        game.World.Ads.Script(AdEnding.Reward);
        // Uses up the openings that come before the reminder: with a value of 3, two of them lead
        // straight back to the map. The callbacks are empty, so no level starts here.
        for (var press = 1; press < VZ_UIStartLevelView.freeBoosterRemindTimes; press++)
        {
            VZ_UIStartLevelView.Open(() => { }, () => { });
            game.Until<VZ_UIStartLevelView>().EnterLevel();
            game.UntilMap();
        }
        game.Tap("PlayButton");
        game.Until<VZ_UIStartLevelView>().EnterLevel();
        var shown = game.Until<VZ_UIFreeBoosterRemindView>().boosterImage.Sprite;
        game.Tap("UI_Content_FreeGet");
        game.Until(() => QZ_NerraGameMain.IsGamePlaying && PlayedLevel.CanTap);

        // Which booster is offered isn't fixed, so the picture decides which nodes to look for;
        // the remaining booster may leave a node of either direction.
        NodeType[] kinds = shown == Kit.Art("booster-bomb") ? [NodeType.Area3]
            : shown == Kit.Art("booster-ball") ? [NodeType.All] : [NodeType.H1, NodeType.V1];
        Assert.Contains(PlayedLevel.Board.Blocks, cell => cell.StayingNode is { } node && kinds.Contains(node.Type));
    }

    private static HeadlessGame BareMap(int level = 2)
    {
        var game = HeadlessGame.OnMap(level, new() { Frame = 0.1f });
        // The login bonus opens over the map at the start and would be in the way of the taps.
        game.Until<VZ_UILoginBonusView>().Close();
        game.UntilMap();
        return game;
    }

    /// <summary>
    /// Returns as soon as the sheet is confirmed, while the receipt is still to be checked, so
    /// callers must wait for the outcome or may quit in the middle of it.
    /// </summary>
    private static void Buy(HeadlessGame game)
    {
        game.Tap("Coins");
        game.Tap("Pack");
        game.Tap("StandIn_Take");
    }
}
