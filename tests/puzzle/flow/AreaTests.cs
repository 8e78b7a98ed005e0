/*
 * Plays levels that consist of several areas or several boards and checks how play moves from one
 * to the next. The levels are written as text and run in a LevelRig, except for the last test,
 * which edits a parsed level and pops a group directly in a BoardRig. ShadedRows tells which rows
 * are out of play, and CheckTouches confirms that screen positions still lead to the right cells
 * after the view has moved or changed its scale.
 */
namespace Tests.Puzzle.Flow;

public sealed class AreaTests
{
    /// <summary>
    /// MOVES and BLUE are placeholders that each test replaces. The grid lists its top row first,
    /// while coordinates count from the bottom: area 1 3 4 2 starts at column 1, row 3 and is four
    /// wide and two high, so it covers rows 3 and 4.
    /// </summary>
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
        colours Red 50, Blue 50
        cell p : PCornPiece
        area 1 1 4 2 : Blue 2
        grid
        . g g g g .
        . B B R R .
        . p R B G .
        . . . . . .
        """;

    [Fact]
    public void Play_goes_through_the_areas_and_ends_with_the_last()
    {
        using var rig = new LevelRig(text: TwoAreas.Replace("MOVES", "5").Replace("BLUE", "Blue 2"));
        rig.Until(() => LevelRig.Scene.SceneView.IsNavigating());
        Assert.Equal(GameState.Starting, LevelRig.Game.State);
        rig.UntilIdle();
        CheckTouches();
        Assert.Equal([3, 4], ShadedRows(LevelRig.Board));
        // Cell 2, 2 belongs to the pair of reds in the lower area, so this one tap meets Red 2.
        rig.Tap(LevelRig.Board.GetBlock(2, 2)!);
        rig.Until(() => LevelRig.Board.CurrentSubRegion() == 1);
        rig.UntilIdle();
        CheckTouches();
        Assert.Equal([1, 2], ShadedRows(LevelRig.Board));
        Assert.Equal(GameState.Running, LevelRig.Game.State);
        rig.Play();
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
    }

    /// <summary>The final pop of the first area meets the target of the second one while the scene is locked.</summary>
    [Fact]
    public void The_last_move_wins_when_the_next_area_is_complete_already()
    {
        // With BLUE replaced by nothing the second area has no target left to meet, and the single
        // move is spent on the first.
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
        // The second board already exists while the first is in play, with its whole area shaded.
        Assert.Equal([1, 2], ShadedRows(LevelRig.Scene.Boards[1]));
        rig.Until(() => LevelRig.Board != first);
        rig.UntilIdle();
        Assert.Empty(ShadedRows(LevelRig.Board));
        // Centres outside 0 to 1080 mean that the first board has left the screen sideways.
        Assert.All(first.Blocks, static cell => Assert.NotInRange(cell.SceneBlock.Object.OnScreen().X, 0, 1080));
        Assert.Equal(NodeType.PCornPiece, LevelRig.Board.GetBlock(1, 1)!.StayingNode!.Type);
        rig.Tap(LevelRig.Board.GetBlock(1, 2)!);
        // Read without waiting: the piece at 1, 1 lies right under the tapped blue pair and leaves
        // the count at once.
        Assert.Equal(0, LevelRig.Board.GetCurrentNodeTypeCount(NodeType.PCornPiece));
        rig.Until(() => LevelRig.Game.State == GameState.Ending);
        Assert.True(LevelRig.Game.Level.TrueForWin, rig.Describe());
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void Play_goes_on_in_the_last_area_while_the_level_wants_more()
    {
        var level = Board.FallTests.Parse(FlowTests.Stripes.Replace("Red 100", "Red 2"));
        level.Targets.Add(new(QZ_GameTargetType.Blue, 90));
        using var rig = new BoardRig(level);
        rig.Rest();
        QZ_NerraGameMain.Instance.TransitionTo(GameState.Running);
        // The group holds four reds for a target of two, and the count is expected to stop at 0
        // and not at -2. Blue keeps its 90, so the level must go on.
        new QZ_NerraPopGroupClickDrumo(rig.Cell(1, 4).StayingNode!, rig.Cell(1, 4)).Pop();
        rig.Step(90);
        Assert.Equal([(QZ_GameTargetType.Blue, 90), (QZ_GameTargetType.Red, 0)],
            QZ_NerraGameMain.QZ_NerraScene.GetTargets().Select(static target => (target.Type, target.Count)));
        Assert.True(QZ_NerraGameMain.QZ_NerraScene.IsInIdle());
        Assert.Empty(rig.Faults);
    }

    /// <summary>
    /// Distinct keeps the order in which the cells come, so the expected lists rely on Blocks
    /// running from lower to higher rows.
    /// </summary>
    private static IEnumerable<int> ShadedRows(QZ_NerraBoard board) =>
        board.Blocks.Where(static cell => cell.SceneBlock.Shade is { Object.Active: true, Alpha: > 0 }).Select(static cell => cell.Coord.y).Distinct();

    /// <summary>Small boards are shown larger, and an area may have slid into view.</summary>
    private static void CheckTouches()
    {
        // Measured from the centre of a cell along both axes, so four points near its corners must
        // lead back to that same cell.
        const float nearBorder = 50;
        foreach (var cell in LevelRig.Board.Blocks)
            foreach (var side in (Vector2[])[new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)])
                Assert.Equal(cell, QZ_NerraSwitchHelper.TransformPointToGameBlock(cell.SceneBlock.Object.OnScreen(side * nearBorder), out _)?.BlockInstance);
    }
}
