/*
 * Checks the map as the player handles it: the back key, the buttons and their views, the input
 * shield, the icon columns, and the counters of coins and lives. Every test begins with Quiet,
 * where the daily bonus and the level gift are already settled, so that no popup of theirs comes
 * between. A test then changes the stored state, raises the event that makes the map read it, lets
 * the animation pass, and compares labels or open panels.
 */
using TamselFramework;
using static Tests.Home.MapGame;

namespace Tests.Home;

public sealed class MapTests
{
    /// <summary>
    /// Each row but the first covers the map or takes the player off it, and then the back key must
    /// not quit.
    /// </summary>
    [Theory]
    [InlineData("bare map", true)]
    [InlineData("Settings", false)]
    [InlineData("PlayButton", false)]
    [InlineData("LotteryIcon", false)]
    [InlineData("shield", false)]
    [InlineData("curtain", false)]
    [InlineData("opening curtain", false)]
    [InlineData("level", false)]
    [InlineData("loading", false)]
    public void Escape_ends_the_game_only_on_the_bare_map(string where, bool ends)
    {
        using var game = Quiet(19);
        switch (where)
        {
            case "shield":
                Raise(new BlockUserInput(true));
                break;
            case "curtain":
                VZ_UILoadLevelManager.LoadLevel();
                break;
            case "opening curtain":
                // Unlike the case above, time passes here, so that the key is pressed while the
                // curtain opens over the new map.
                VZ_UILoadLevelManager.LoadLoading();
                game.Pass(2.2f);
                break;
            case "level":
                game.PressPlay();
                game.Pass(5);
                break;
            case "loading":
                game.Restart();
                game.Step(3);
                break;
            // Any other value is the name of an object on the map to tap.
            case not "bare map":
                game.Tap(where);
                break;
        }
        game.PressEscape();
        Assert.Equal(ends, game.Host.QuitRequested);
    }

    [Theory]
    [InlineData("Lives", VZ_UIRestoreLifeView.Panel)]
    [InlineData("Coins", VZ_UIDiamondView.Panel)]
    [InlineData("Cash", VZ_UIDollarShow.MapPanel)]
    [InlineData("LevelPlaque", VZ_UIStartLevelView.Panel)]
    [InlineData("LoginBonusIcon", VZ_UILoginBonusView.Panel)]
    [InlineData("LevelGiftIcon", LevelGiftClaimView.Panel)]
    [InlineData("FreeCoinsIcon", VZ_UIFreeCoinView.Panel)]
    public void Each_button_opens_its_view(string button, string panel)
    {
        using var game = Quiet(12);
        game.Tap(button);
        game.Pass(1);
        Assert.Equal([panel], OpenPanels);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// The life is added while the refill view is open, and whether play goes on is decided when
    /// that view closes. With nothing gained, no panel may follow.
    /// </summary>
    [Theory]
    [InlineData(1, VZ_UIStartLevelView.Panel)]
    [InlineData(0)]
    public void Without_lives_play_opens_the_refill_and_goes_on_when_that_brought_one(int gained, params string[] next)
    {
        using var game = Quiet();
        SetCount(VZ_UserItem.staminaId, 0);
        game.Tap("PlayButton");
        Assert.Equal([VZ_UIRestoreLifeView.Panel], OpenPanels);
        Items.TryToAddStamina(gained);
        game.Tap("round-close");
        game.Pass(1);
        Assert.Equal(next, OpenPanels);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_exactly_the_last_level_play_opens_the_closing_view(bool isRestoredUnderTheLivesView)
    {
        using var game = Quiet();
        if (isRestoredUnderTheLivesView)
        {
            SetCount(VZ_UserItem.staminaId, 0);
            game.Tap("PlayButton");
            Items.TryToAddStamina(1);
        }
        // With as many levels cleared as there are, no next one exists. In the second case this
        // becomes true only after the lives view has opened, so its closing has to check again
        // instead of going on to a start view.
        Status.SetClearedLevel(VZ_GameLevelManager.Instance.GetLevelCount());
        game.Tap(isRestoredUnderTheLivesView ? "round-close" : "PlayButton");
        game.Pass(1);
        Assert.Equal([VZ_UIFinishAllLevelView.Panel], OpenPanels);
    }

    [Fact]
    public void Showing_the_map_again_adds_no_second_start_view_and_no_second_handler()
    {
        using var game = Quiet();
        var handlers = MarloEventManager.Instance.ListenerCount;
        Map.Enabled = false;
        // The map takes off 18 handlers when it is disabled. The number has to change along with
        // the map's subscriptions.
        Assert.Equal(handlers - 18, MarloEventManager.Instance.ListenerCount);
        Map.Enabled = true;
        // Both calls repeat what showing the map has already done. The loop opens and closes the
        // start view twice, to find a second copy or one that cannot come back.
        Map.InitLoadingScene();
        Map.OnClickJumpToNextScene();

        for (var time = 0; time < 2; time++)
        {
            game.Tap("PlayButton");
            Assert.Equal([VZ_UIStartLevelView.Panel], OpenPanels);
            game.Tap("round-close");
        }
    }

    [Fact]
    public void A_shield_that_is_lowered_without_being_up_takes_no_popup_off_the_count()
    {
        using var game = Quiet();
        game.Tap("Settings");
        // Settings counts as one popup. If this lowering took one off the count, the map would
        // seem free while the view is still open.
        Raise(new BlockUserInput(false));
        Assert.False(Map.HaveNoPopups());
        // The shield does not nest: it is raised twice, and a single lowering frees the input.
        Raise(new BlockUserInput(true));
        Raise(new BlockUserInput(true));
        Assert.Null(game.Host.Input.Reach("round-close"));
        Raise(new BlockUserInput(false));
        game.Tap("round-close");
        Assert.True(Map.HaveNoPopups());
    }

    [Fact]
    public void Another_level_changes_the_play_button_and_the_icons_and_the_columns_close_their_gaps()
    {
        using var game = Quiet();
        game.Pass(2);
        var (icons, lotto) = (Map.LoadingGameEvent, game.Host.Scenes.FindObject("LottoIcon")!);
        Assert.Equal((null, -214), (game.Host.Input.Reach(icons.levelRushIcon), lotto.Position.Y));

        // The stored level alone changes nothing on screen, so the event has to follow it. With 39
        // cleared the label names level 40, and the lotto icon moves one place down, from -214 to
        // -428.
        Status.SetClearedLevel(39);
        Raise(new UpdateLevelEvent());
        game.Pass(1);
        Assert.Equal(("LEVEL 40", -428), (Map.StarGameMeshLevel.Value, lotto.Position.Y));
        Assert.All([icons.levelRushIcon, icons.levelGiftIcon, icons.lotteryIcon], icon => Assert.NotNull(game.Host.Input.Reach(icon)));
    }

    [Fact]
    public void A_counter_runs_on_when_it_is_tapped()
    {
        using var game = Quiet();
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, 900);
        Raise(new ResourceUpdateEvent());
        // The tap opens a view while the number is still running. The run must reach 900 all the
        // same.
        game.Tap("Coins");
        game.Pass(1);
        Assert.Equal(["900"], TextsOf(Map.IOSHideCoin));
    }

    [Fact]
    public void A_counter_runs_to_the_newest_amount_also_when_a_change_is_undone_at_once()
    {
        using var game = Quiet();
        Change(1000);
        game.Pass(0.2f);
        // After 0.2 seconds the number is about halfway to 1000, so the next change arrives in the
        // middle of a run.
        Assert.InRange(int.Parse(TextsOf(Map.IOSHideCoin)[0]), 400, 600);
        Change(123456);
        game.Pass(0.5f);
        Assert.Equal(["123K"], TextsOf(Map.IOSHideCoin));

        // Both changes fall in one frame. The run towards 5 must not outlast the return to the old
        // amount.
        Change(5);
        Change(123456);
        game.Pass(0.5f);
        Assert.Equal(["123K"], TextsOf(Map.IOSHideCoin));

        // This amount is held back from the counter: 100 stored less 30 shows 70.
        VZ_UserStatusManager.LevelPassDiamond = 30;
        Change(100);
        game.Pass(0.5f);
        Assert.Equal(["70"], TextsOf(Map.IOSHideCoin));

        static void Change(int coins)
        {
            SetCount(VZ_UserItem.diamondId, coins);
            Raise(new CoinUpdateEvent());
        }
    }

    /// <summary>
    /// Below five lives the time to the next one shows. Unlimited time reads as minutes and seconds
    /// under an hour, and from there as whole hours plus one: 3600 seconds give "2h" and 9000 give
    /// "3h".
    /// </summary>
    [Theory]
    [InlineData(3, 0, "30:00", "3")]
    [InlineData(5, 59 * 60 + 5, "59:05", "")]
    [InlineData(5, 3600, "2h", "")]
    [InlineData(5, 9000, "3h", "")]
    public void The_lives_show_the_time_that_matters(int lives, int unlimitedSeconds, string info, string count)
    {
        using var game = Quiet(options: new() { ClockRuns = false });
        SetCount(VZ_UserItem.staminaId, lives);
        if (unlimitedSeconds > 0)
            Status.SetUnlimitedStaminaTicks(game.Clock.Now.AddSeconds(unlimitedSeconds).Ticks);
        // The label is written by a clock that ticks, so the wait is a little longer than a
        // second.
        game.Pass(1.1f);
        var heart = Map.IOSHideHeart.Get<VZ_UILoadingHeart>()!;
        Assert.Equal((info, count, count == ""), (heart.staminaInfo.Value, heart.staminaText.Value, heart.InfiniteHeart.Object.Active));
    }

    [Fact]
    public void The_map_at_rest_makes_no_garbage_between_the_ticks_of_its_clocks()
    {
        using var game = Quiet(25, new() { Frame = 1 / 60f });
        // The popup watch gives the map four seconds to come to rest before anything is measured.
        game.WatchPopups(4);
        var cleanFrames = 0;
        for (var frame = 0; frame < 120; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            cleanFrames += GC.GetAllocatedBytesForCurrentThread() == before ? 1 : 0;
        }
        // Of 120 frames, two seconds in all, up to 20 may allocate, which leaves room for the
        // clocks' new texts. The count covers this thread alone, the one that steps the game.
        Assert.InRange(cleanFrames, 100, 120);
    }
}
