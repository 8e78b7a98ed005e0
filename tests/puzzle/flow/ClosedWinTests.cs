using StandIns;

namespace Tests.Puzzle.Flow;

/// <summary>The window is closed during the show of a win.</summary>
public sealed class ClosedWinTests
{
    private const int Level = 21, Rung = 2;
    private const float Frame = 0.1f;

    /// <summary>One tap wins it. Only with the score of the moves that are left does it have its third star.</summary>
    private const string OneTap = """
        # One tap
        moves 6
        StarScore 10 300 500
        colours Red 50, Blue 50
        area 1 1 4 2 : Red 4
        grid
        . g g g g .
        . R R B B .
        . R R B B .
        . . . . . .
        """;

    private static QZ_LevelRushManager Rush => QZ_LevelRushManager.Instance;

    private static Holdings Held => new(
        Status.GetClearedLevel(), VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarNum(Level), Rush.RushLevel,
        Count(VZ_UserItem.staminaId), Count(VZ_UserItem.diamondId), Count(VZ_UserItem.dollarId));

    [Fact]
    public void At_any_moment_from_the_winning_tap_to_the_wheel_the_player_keeps_all_that_the_win_brings_and_gets_it_once()
    {
        var (hasAdvertShown, hasWheelShown) = (false, false);
        for (var frames = 0; !hasWheelShown; frames += 2)
        {
            using var game = Begin(out var before);
            game.Tap(PlayedLevel.Board.GetActiveNormalBlocks().First(static cell => cell.StayingNode!.Value == NodeValue.Red).SceneBlock.Object.OnScreen());
            game.Step(frames);
            hasAdvertShown |= game.World.Ads.IsShowing;
            hasWheelShown = game.Shows<VZ_UISpinGame>();

            Reopen(game);
            var won = before with { Cleared = Level, Stars = 3, Rung = Rung + 1, Coins = before.Coins + 50, Cash = before.Cash + 50 };
            Assert.Equal((frames, won), (frames, Held));
            Assert.Empty(game.Faults);
        }
        Assert.True(hasAdvertShown);
    }

    [Fact]
    public void Before_the_winning_tap_it_costs_a_life_and_the_rungs()
    {
        using var game = Begin(out var before);
        Reopen(game);
        Assert.Equal(before with { Rung = 0, Lives = before.Lives - 1 }, Held);
    }

    /// <param name="before">What the player held on the way into the level.</param>
    private static HeadlessGame Begin(out Holdings before)
    {
        var assets = new OneMoreLevel(ContentSource.BesideProgram(), OneTap);
        var game = new HeadlessGame(new() { Assets = assets, Frame = Frame, Start = new() { Level = Level, NamedLevel = OneMoreLevel.Name } });
        game.World.Ads.Script(AdEnding.Reward);
        game.Until(static () => VZ_GDEDataManagerEx.GotData());
        Rush.Refresh();
        Rush.SetRushLevel(Rung);
        before = Held;
        game.Until(static () => QZ_NerraGameMain.IsGamePlaying && PlayedLevel.CanTap);
        // A level outside the sequence would not count as won.
        QZ_GameLevelManager.ResetHiddenParam(retry: false);
        // Money that falls on the board by chance would blur the sums.
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        info.CoinTotalMax = info.CashTotalMax = 0;
        return game;
    }

    private static void Reopen(HeadlessGame game)
    {
        game.Restart(options: game.Options with { Start = new() });
        game.Until(static () => VZ_GDEDataManagerEx.GotData());
    }

    private sealed record Holdings(int Cleared, int Stars, int Rung, int Lives, int Coins, int Cash);
}
