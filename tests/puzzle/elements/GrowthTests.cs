/*
 * Checks what foam and spreading ice do when a turn ends. Each test sets up a board, hits a cell
 * where needed and calls Grow, then looks at the new cells and at the target count, which rises
 * with the growth.
 */
namespace Tests.Puzzle.Elements;

/// <summary>What spreads at the end of a turn.</summary>
public sealed class GrowthTests
{
    [Fact]
    public void Foam_that_was_not_hit_takes_a_tile_without_a_drop_and_is_wanted_too()
    {
        using var rig = LayerTests.Rig("cell f : Foam\ncell d : Normal Red + WaterDrop 1", ". * * * .\n. d f d .\n. * d * .", "Foam 1");
        Assert.True(Grow(rig));
        // The other three neighbours carry a water drop, so only the tile above is free to be
        // taken.
        Assert.Equal(NodeType.Foam, rig.Cell(2, 3).StayingNode!.Type);
        Assert.Equal(2, QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(QZ_GameTargetType.Foam));

        rig.Step(30);
        new Hit().On(rig.Cell(2, 2));
        Assert.False(Grow(rig));
    }

    [Fact]
    public void Ice_grows_after_every_turn_where_there_is_no_foam()
    {
        using var rig = LayerTests.Rig("cell i : * + SpreadingIce 1", ". * * * .\n. * i i .\n. * * * .", "SpreadingIce 2");
        // The hit takes one of two ices and growth brings it back, in the count as well. Unlike
        // foam, ice is not held up by a hit.
        new Hit().On(rig.Cell(2, 2));
        Assert.True(Grow(rig));
        Assert.Equal(2, rig.Board.Blocks.Count(cell => cell.IsSpreadingIceBlock()));
        Assert.Equal(2, QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(QZ_GameTargetType.SpreadingIce));
    }

    private static bool Grow(BoardRig rig)
    {
        var grows = rig.Board.CheckExpanding();
        if (grows)
            rig.Board.UpdateExpanding();
        return grows;
    }
}
