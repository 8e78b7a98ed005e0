/*
 * Follows whole levels from start to end: won, lost, continued with bought moves, reshuffled, left
 * early, or missing because the last one is done. LevelRig plays the taps and steps the frames,
 * while the tests compare lives, coins, failures and the game's state before and after. CountEnds
 * adds a listener that counts GameEndEvent, which is how the tests notice an end that is announced
 * twice or not at all. The amounts depend on when they are read, because starting a level takes a
 * life.
 */
using TamselFramework;

namespace Tests.Puzzle.Flow;

public sealed class FlowTests
{
    /// <summary>
    /// Four blocks of four tiles each. A hundred reds are out of reach in two moves, so the level
    /// is lost as it stands. Tests here and in other classes swap the exact words "moves 2" and
    /// "Red 100" for their own; string.Replace changes nothing if they are not found, so keep both
    /// as they are.
    /// </summary>
    internal const string Stripes = """
        # Stripes: red beside blue
        moves 2
        colours Red 50, Blue 50
        area 1 1 4 4 : Red 100
        grid
        . g g g g .
        . R R B B .
        . R R B B .
        . B B R R .
        . B B R R .
        . . . . . .
        """;

    /// <summary>
    /// Both stay 0 unless the test calls CountEnds before the level ends.
    /// </summary>
    private int wins, losses;

    [Fact]
    public void A_level_is_won_by_taps_and_leads_on()
    {
        using var rig = new LevelRig();
        CountEnds();
        // Read after the level has taken its life. The win gives one back and the next level takes
        // one again, so a count of 4 here becomes 5 and then 4.
        var lives = Count(VZ_UserItem.staminaId);
        rig.Play();
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        rig.Until(() => VZ_UserStatusManager.Instance.GetClearedLevel() == 1);
        Assert.Equal(lives + 1, Count(VZ_UserItem.staminaId));
        // Read once the level counts as cleared, so the difference at the next level is the
        // default count of prize 0.
        var coins = Count(VZ_UserItem.diamondId);
        rig.UntilNextLevel();
        Assert.Equal((lives, coins + VZ_GameLevelPrizeManager.Instance.GetItem(0)!.defaultCount), (Count(VZ_UserItem.staminaId), Count(VZ_UserItem.diamondId)));
        Assert.Equal((1, 1, 0), (VZ_UserStatusManager.Instance.GetClearedLevel(), wins, losses));
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_level_without_moves_is_lost_once_and_can_be_tried_again()
    {
        using var rig = new LevelRig(text: Stripes);
        CountEnds();
        var lives = Count(VZ_UserItem.staminaId);
        var failures = VZ_UserStatusManager.Instance.GetTotalFailTime();
        // Counted before one is added; when the chosen booster has been used up, the count is back
        // at this number.
        var bombs = Count(VZ_UserItem.preItem2);
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.preItem2, 1);
        rig.Play();
        rig.Refuse();
        rig.Step(60);
        Assert.Equal((0, 1, failures + 1), (wins, losses, VZ_UserStatusManager.Instance.GetTotalFailTime()));

        rig.Tap("Booster1");
        rig.UntilNextLevel();
        rig.UntilIdle();
        Assert.Equal((1, bombs), (LevelRig.Board.GetActiveItemBlocks(NodeType.Area3).Count, Count(VZ_UserItem.preItem2)));
        // A loss gives no life back, so the second try leaves one life fewer, and the moves start
        // again at 2.
        Assert.Equal((2, lives - 1), (LevelRig.Game.Level.LeftStep, Count(VZ_UserItem.staminaId)));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Bought_moves_let_a_lost_level_go_on()
    {
        using var rig = new LevelRig(text: Stripes);
        rig.Play();
        rig.Until(() => LevelRig.Game.State == GameState.GameOver);
        // The offer is removed and its outcome called directly, with the continuation that returns
        // the game to play.
        VZ_UIManager.Instance.Find<VZ_UIPlusStepView>()!.Object.DestroyNow();
        QZ_MoreMovePanelHelper.AddMoveSteps(3, QZ_MoreMovePanelHelper.AddMoveEndSetPuzzleContinuePlayOn);
        rig.UntilIdle();
        Assert.Equal(3, LevelRig.Game.Level.LeftStep);
        Assert.True(rig.TapBest());
        Assert.Equal(2, LevelRig.Game.Level.LeftStep);
    }

    /// <summary>
    /// The first board has no two equal tiles side by side, but its four reds and three blues can
    /// be rearranged into groups. The second holds three tiles of three colours and no g cells
    /// above them, so no order of them gives a pair.
    /// </summary>
    [Theory]
    [InlineData("R B R|B R B|Y P R", GameState.Running)]
    [InlineData("R B G|. . .|. . .", GameState.GameOver)]
    public void A_board_without_a_move_is_reshuffled_or_lost(string rows, GameState end)
    {
        var grid = string.Join("\n", rows.Split('|').Select(row => $". {row} ."));
        using var rig = new LevelRig(text: $"# Stuck\nmoves 9\ncolours Red 50, Blue 50\narea 1 1 3 3 : Yellow 90\ngrid\n. . . . .\n{grid}\n. . . . .\n");
        CountEnds();
        rig.UntilIdle();
        rig.Step(30 * 8);
        Assert.Equal((end, end == GameState.Running), (LevelRig.Game.State, QZ_NerraGameMain.CanPlayerClick));
        Assert.Equal((0, end == GameState.Running ? 0 : 1), (wins, losses));
        // After a reshuffle a possible move must exist again, while the lost board still has none.
        Assert.Equal(end == GameState.Running, QZ_PotentialPopGroup.GetPotentialSwitch(LevelRig.Board) != null);
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Lives_come_back_while_a_level_is_played()
    {
        using var rig = new LevelRig();
        var lives = Count(VZ_UserItem.staminaId);
        rig.Step(40);
        // The start of the level has taken a life, so there is room for one to come back.
        rig.Clock.Advance(TimeSpan.FromHours(2));
        rig.Step(40);
        Assert.Equal(lives + 1, Count(VZ_UserItem.staminaId));
    }

    /// <summary>The last tiles are still flying to their icon when the moves have run out.</summary>
    [Fact]
    public void The_last_move_can_win()
    {
        // Red 4 is exactly one block of the stripes, so the single move pops just enough.
        using var rig = new LevelRig(text: Stripes.Replace("moves 2", "moves 1").Replace("Red 100", "Red 4"));
        CountEnds();
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.Blocks.First(cell => cell.StayingNode?.Value == NodeValue.Red));
        rig.UntilNextLevel();
        Assert.Equal((1, 0), (wins, losses));
    }

    /// <summary>
    /// Ten coins are paid for each move up to 100 in all: 7 moves give 70, while 15 and 30 both
    /// give 100. The wait is half a second for up to 15 moves and longer for 30.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0.5f)]
    [InlineData(7, 70, 0.5f)]
    [InlineData(15, 100, 0.5f)]
    [InlineData(30, 100, 0.75f)]
    public void Left_over_moves_are_paid_before_the_logo_comes(int moves, int coins, float seconds)
    {
        using var rig = new LevelRig();
        rig.UntilIdle();
        LevelRig.Game.SetMoveStep(moves);
        var before = Count(1);
        QZ_GameMain.Instance!.StartRoutine(QZ_GameMain.Instance.OpenLevelCompleteView());
        // No frame has been stepped since the routine started, so the coins must be paid before
        // its first wait.
        Assert.Equal(coins, Count(1) - before);
        var frames = rig.Until(() => Host.Current.Scenes.FindObject("XQ_WinLogo(Clone)") != null);
        Assert.Equal(seconds, frames * LevelRig.Frame, 0.07f);
    }

    [Fact]
    public void After_the_last_level_a_view_says_so_and_no_life_is_taken()
    {
        using var rig = new LevelRig(1000);
        var lives = Count(VZ_UserItem.staminaId);
        // The count stands at its limit, which shows that no life was taken on the way in.
        Assert.Equal(VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaLimit).Value, lives);
        var view = rig.Until<VZ_UIFinishAllLevelView>();
        rig.Step(30);
        Assert.Equal(GameState.None, LevelRig.Game.State);
        view.Close();
        rig.UntilMap();
        rig.Tap("PlayButton");
        rig.Until<VZ_UIFinishAllLevelView>();
        Assert.Equal(lives, Count(VZ_UserItem.staminaId));
        // Complaints about a missing asset are accepted here, and any other fault fails the test.
        Assert.All(rig.Faults, static fault => Assert.Contains("has no asset", fault));
    }

    [Fact]
    public void A_level_can_be_ended_on_the_spot()
    {
        using var rig = new LevelRig(text: Stripes);
        rig.UntilIdle();
        // The level is left right after a tap, without waiting for the board to settle. The pool
        // must have all its objects back before another frame runs.
        rig.TapBest();
        QZ_GameMain.Instance!.LeaveScene();
        Assert.Equal((false, 0), (QZ_NerraGameMain.IsGamePlaying, PoolManager.SpawnedCount));
        // Gives anything that outlived the level time to run and report a fault before the next
        // one is loaded.
        rig.Step(90);
        VZ_UILoadLevelManager.LoadLevel();
        rig.Until(() => QZ_NerraGameMain.IsGamePlaying);
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    private void CountEnds() => MarloEventManager.Instance.AddListener<GameEndEvent>(CountEnd);

    private void CountEnd(GameEndEvent e)
    {
        if (e.IsWin)
            wins++;
        else
            losses++;
    }
}
