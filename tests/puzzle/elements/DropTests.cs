/*
 * Checks drops and paint that are still in the air when the board changes under them. Throw
 * launches one from a tile towards another through GenerateNodePuzzleState, and the test then
 * moves or pops the target, or spends the last move. The first two tests step a bare board, the
 * others play a whole level through LevelRig.
 */
namespace Tests.Puzzle.Elements;

/// <summary>What flies to a tile, and what becomes of it when that does not wait.</summary>
public sealed class DropTests
{
    [Fact]
    public void A_drop_follows_a_tile_that_falls()
    {
        using var rig = LayerTests.Rig("", ". * .\n. * .\n. * .\n. * .");
        var (launcher, tile) = (rig.Cell(1, 1).StayingNode!, rig.Cell(1, 4).StayingNode!);
        Throw(rig, PopableElementType.WaterDrop, launcher, tile);
        // Long enough to be under way, too short to arrive. The launcher and the two tiles between
        // then go, so the target falls from row 4 to row 1 during the flight.
        rig.Step(8);
        for (var y = 1; y < 4; y++)
            rig.Remove(rig.Cell(1, y));
        rig.Step(150);
        Assert.Same(rig.Cell(1, 1), tile.StayingBlock);
        Assert.Same(tile.SceneNode!.Object, View(tile, PopableElementType.WaterDrop).Object.Parent);
    }

    [Fact]
    public void A_drop_counts_at_once_when_its_tile_is_popped_before_it_arrives()
    {
        using var rig = LayerTests.Rig("", "* *", "WaterDrop 2");
        var tile = rig.Cell(2, 1).StayingNode!;
        Throw(rig, PopableElementType.WaterDrop, rig.Cell(1, 1).StayingNode!, tile);
        rig.Step(8);
        new Hit().On(rig.Cell(2, 1));
        // No step runs between the hit and this check, so the count must drop from 2 to 1 within
        // the hit itself.
        Assert.Equal(1, QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(QZ_GameTargetType.WaterDrop));
    }

    /// <summary>The level is not lost while something is under way that may still win it.</summary>
    [Fact]
    public void The_last_move_is_won_by_paint_that_still_flies()
    {
        using var rig = new LevelRig(2, "moves 1\ncolours Red 1, Yellow 1\narea 1 1 4 2 : Blue 1\ngrid\n. . . . . .\n. R R Y B .\n. R R Y Y .\n. . . . . .\n");
        rig.UntilIdle();
        var blue = PlayedLevel.Board.GetBlock(4, 2)!.StayingNode!;
        // The tap spends the only move on the four reds, which do not touch the blue tile, and no
        // new blue can drop in. Only the paint can meet the target.
        Throw(PlayedLevel.Board, PopableElementType.PaintDrop, PlayedLevel.Board.GetBlock(3, 1)!.StayingNode!, blue);
        rig.Tap(PlayedLevel.Board.GetBlock(1, 1)!);
        rig.Play();
        Assert.True(PlayedLevel.Game.Level.TrueForWin, rig.Describe());
    }

    [Fact]
    public void The_last_move_is_won_by_what_a_full_picture_sets_free()
    {
        using var rig = new LevelRig(2, """
            moves 1
            colours Red 1, Yellow 1
            area 1 1 3 2 : DropCollect 1
            cell p : JigsawPiece Red
            cell j : DropCollect + JigsawBoard 1, JigsawGroupId 1, CanDropCollect true
            grid
            . . . . .
            . p R Y .
            . Y Y j .
            . . . . .
            """);
        rig.UntilIdle();
        // The tap pops the red tile with the red piece beside it. That piece fills the picture,
        // which frees the collectable already standing on its exit.
        rig.Tap(PlayedLevel.Board.GetBlock(2, 2)!);
        rig.Play();
        Assert.True(PlayedLevel.Game.Level.TrueForWin, rig.Describe());
    }

    private static void Throw(BoardRig rig, PopableElementType kind, QZ_NerraNodeInstance from, QZ_NerraNodeInstance to) => Throw(rig.Board, kind, from, to);

    private static void Throw(QZ_NerraBoard board, PopableElementType kind, QZ_NerraNodeInstance from, QZ_NerraNodeInstance to) =>
        board.GenerateNodePuzzleState(kind, 1, from.SceneNode!, [], [to], 0, 0);

    /// <summary>
    /// Throws if the drop has not yet become a layer of the tile.
    /// </summary>
    private static QZ_GameNerraState View(QZ_NerraNodeInstance node, PopableElementType kind) => ((QZ_NerraState)node.PuzzleStatuses.Find(kind)!).SceneState!;
}
