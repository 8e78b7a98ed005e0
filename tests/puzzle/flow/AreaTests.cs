namespace Tests.Puzzle.Flow;

public sealed class AreaTests
{
    private const string TwoAreas = """
        # Steps: red below, blue above
        moves MOVES
        colours Red 50, Blue 50
        area 1 1 4 2 : Red 2
        area 1 3 4 2 : BLUE
        grid
        . g g g g .
        . B B R R .
        . B B R R .
        . G R R G .
        . Y G Y Y .
        . . . . . .
        """;

    private const string TwoBoards = """
        # Pair: first a small board, then a larger one
        moves 5
        colours Red 50, Blue 50
        area 1 1 2 2 : Red 2
        grid
        . g g .
        . R R .
        . B G .
        . . . .
        board
        Offset 11 0
        colours Red 50, Blue 50
        area 1 1 4 2 : Blue 2
        grid
        . g g g g .
        . B B R R .
        . G R B G .
        . . . . . .
        """;

    [Fact]
    public void Play_goes_through_the_areas_and_ends_with_the_last()
    {
        using var rig = new LevelRig(text: TwoAreas.Replace("MOVES", "5").Replace("BLUE", "Blue 2"));
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(2, 2)!);
        rig.Until(() => LevelRig.Board.CurrentSubRegion() == 1);
        rig.UntilIdle();
        Assert.Equal(GameState.Running, LevelRig.Game.State);
        rig.Play();
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
    }

    /// <summary>The final pop of the first area meets the target of the second one while the scene is locked.</summary>
    [Fact]
    public void The_last_move_wins_when_the_next_area_is_complete_already()
    {
        using var rig = new LevelRig(text: TwoAreas.Replace("MOVES", "1").Replace("BLUE", ""));
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(2, 2)!);
        rig.Until(() => LevelRig.Game.State == GameState.Ending);
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
    }

    [Fact]
    public void Play_goes_on_to_the_next_board()
    {
        using var rig = new LevelRig(text: TwoBoards);
        rig.UntilIdle();
        var first = LevelRig.Board;
        rig.Tap(first.GetBlock(1, 2)!);
        rig.Until(() => LevelRig.Board != first);
        rig.UntilIdle();
        rig.Tap(LevelRig.Board.GetBlock(1, 2)!);
        rig.Until(() => LevelRig.Game.State == GameState.Ending);
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
    }
}
