/*
 * Plays the level rush through the screens of a headless game. Start begins a level, Win books it
 * and leaves the wheel, and PlayOn crosses the map into the next one, whose board shows the
 * boosters that the reached rung gives. LitRung and ItemsOnBoard turn the ladder and the board
 * into numbers to compare. RushLevel n lights the rung with index n - 1, so level 0 lights none.
 */
using StandIns;

namespace Tests.Events;

public sealed class RushRunTests
{
    private const string Ladder = VZ_UILevelRushView.Panel, Warning = VZ_UILevelRushWarningView.Panel;

    private static QZ_LevelRushManager Rush => QZ_LevelRushManager.Instance;

    [Fact]
    public void After_the_twentieth_win_each_win_climbs_a_rung_and_the_next_board_starts_with_its_boosters()
    {
        // Level 20 is being played with 19 won, so this win is the twentieth: it unlocks the rush
        // but climbs no rung yet.
        using var game = Start(level: 20);
        Win(game);
        game.Until<VZ_UILoginBonusView>().Close();
        Assert.Equal(-1, LitRung(game.Until<VZ_UILevelRushView>()));
        Press(game, Ladder + "/round-close");

        (int Rockets, int Bombs, int Balls)[] boards = [(0, 0, 0), (1, 0, 0), (2, 0, 0), (2, 1, 0), (3, 1, 0), (3, 1, 1), (3, 1, 1)];
        foreach (var (wins, expected) in boards.Index())
        {
            PlayOn(game);
            Assert.Equal(expected, ItemsOnBoard());
            Win(game);
            // Five wins fill the ladder. The sixth opens none, which the next PlayOn checks, and
            // the last board repeats (3, 1, 1).
            if (wins >= 5)
                continue;
            var ladder = game.Until<VZ_UILevelRushView>();
            // The ladder opens on the old rung without its button and then moves up. After the
            // first win in the loop the lit rung goes from -1 to 0 and the bar stands at 1 / 5.
            Assert.Equal((wins - 1, false), (LitRung(ladder), ladder.buttonNode.Active));
            game.Until(() => ladder.buttonNode.Active, 1);
            Assert.Equal((wins, (wins + 1) / 5f), (LitRung(ladder), ladder.progressBar.FillAmount));
            Assert.Equal(["OK"], TextsOf(ladder.buttonNode));
            Press(game, Ladder + "/UI_Button_OK");
        }
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(true, null, 1)]
    [InlineData(true, AdEnding.Reward, 3)]
    [InlineData(true, AdEnding.Close, 1)]
    [InlineData(false, null, 1)]
    [InlineData(false, AdEnding.Reward, 3)]
    public void Giving_up_costs_the_rung_unless_the_video_is_watched(bool outOfMoves, AdEnding? video, int rung)
    {
        using var game = Start(level: 22);
        Rush.SetRushLevel(3);
        // The rung was set while a level was already running, so the level is started again on it.
        Restart(game);
        if (outOfMoves)
        {
            QZ_GameMain.Instance!.OpenMoreMovePanel();
            Press(game, VZ_UIPlusStepView.Panel + "/round-close");
        }
        else
        {
            game.Tap("icon-settings");
            Press(game, "UI_Button_Quit");
        }
        var warning = game.Until<VZ_UILevelRushWarningView>();
        Assert.Equal(("x2", outOfMoves ? "Retry" : "Quit"), (warning.countTxt.Value, warning.retryLabel.Value));

        if (video is { } ending)
        {
            game.World.Ads.Script(ending);
            Press(game, Warning + "/UI_Button_Protect");
        }
        // A video closed early leaves the warning open, so the player still has to give up by
        // hand; a rewarded one moves on without a tap.
        if (video != AdEnding.Reward)
        {
            game.Pass(2);
            game.Tap(warning.retryLabel.Object);
        }

        if (outOfMoves)
        {
            game.Until<VZ_UIFailView>();
            Press(game, VZ_UIFailView.Panel + "/LevelRush");
            Assert.Equal(rung - 1, LitRung(game.Until<VZ_UILevelRushView>()));
            Press(game, Ladder + "/round-close");
            Press(game, VZ_UIFailView.Panel + "/round-close");
        }
        PlayOn(game);
        // Giving up takes level 3 down to 1, so the board has the boosters of one win, (1, 0, 0),
        // in place of (2, 1, 0) for three.
        Assert.Equal(rung == 3 ? (2, 1, 0) : (1, 0, 0), ItemsOnBoard());
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void On_the_open_map_a_round_ends_pauses_and_starts_anew()
    {
        // With the clock stopped, only After moves it, so the steps taken for the display do not
        // eat into the countdown.
        using var game = HeadlessGame.OnMap(level: 22, new() { ClockRuns = false });
        Rush.SetRushLevel(4);
        // The tuple assignment that follows runs from left to right, so the icon is switched off
        // and then on again after the rung was set.
        var icon = game.Until<QZ_LevelRushIcon>();
        (icon.Enabled, icon.Enabled) = (false, true);
        // The calls add up: 86399 s leaves one second, 86400 begins the pause, 89999 is its last
        // second and 90000 starts a round on level 0. The count is one less than the level, x3 for
        // 4.
        Assert.Equal((true, "x3", "00:00:01"), After(86399));
        Assert.False(After(1).Shown);
        Assert.False(After(3599).Shown);
        Assert.Equal((true, "", "24:00:00"), After(1));
        Assert.True(icon.startNode.Active);

        (bool Shown, string Count, string Time) After(int seconds)
        {
            game.Clock.Advance(TimeSpan.FromSeconds(seconds));
            game.Step(2);
            return (icon.activeNode.ActiveInTree, icon.countTxt.Value, icon.countDownTxt.Value);
        }
    }

    private static PlayedLevel Start(int level)
    {
        var game = new PlayedLevel(new HeadlessOptions { Frame = 0.05f, Start = new() { Level = level } }, static world => world.Ads.Script(AdEnding.Reward));
        game.Until(static () => PlayedLevel.CanTap);
        return game;
    }

    /// <summary>Lets the popup arrive first.</summary>
    private static void Press(HeadlessGame game, string button)
    {
        game.Tap(button);
    }

    private static void Restart(PlayedLevel game)
    {
        // The old game may still count as playing just after LoadLevel, so the wait also asks for
        // a different game object.
        var old = PlayedLevel.Game;
        VZ_UILoadLevelManager.LoadLevel();
        game.Until(() => QZ_NerraGameMain.IsGamePlaying && PlayedLevel.Game != old && PlayedLevel.CanTap);
    }

    /// <summary>Books the level as won, and leaves the wheel.</summary>
    private static void Win(PlayedLevel game)
    {
        // No prompt for a rating on the way out.
        VZ_UserStatusManager.Instance.SetRatingMaxLevel(99);
        QZ_GameMain.Instance!.OpenSuccessPanel();
        game.Tap(VZ_UISpinGame.Panel + "/Quit");
    }

    /// <summary>Over the map into the next level, whatever comes up there.</summary>
    private static void PlayOn(PlayedLevel game)
    {
        game.Until<VZ_GameInitLoading>();
        game.Until(static () => !VZ_UILoadLevelManager.IsSwitching);
        game.Pass(3);
        // Within three seconds on the map no ladder may have come up. Other panels are cleared
        // away before the level loads.
        Assert.Null(game.Host.Scenes.Find<VZ_UILevelRushView>());
        VZ_UIManager.Instance.ClearPanel();
        VZ_UILoadLevelManager.LoadLevel();
        game.Until(static () => QZ_NerraGameMain.IsGamePlaying && PlayedLevel.CanTap);
    }

    private static int LitRung(VZ_UILevelRushView ladder) => ladder.rewardItems.ToList().FindIndex(static rung => rung.highlight.Object.Active);

    private static (int Rockets, int Bombs, int Balls) ItemsOnBoard()
    {
        // An empty cell gives null, which matches no kind and so is not counted.
        var types = PlayedLevel.Board.Blocks.Select(static cell => cell.StayingNode?.Type).ToList();
        return (Count(NodeType.H1) + Count(NodeType.V1), Count(NodeType.Area3), Count(NodeType.All));

        int Count(NodeType kind) => types.Count(type => type == kind);
    }
}
