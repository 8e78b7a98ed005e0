/*
 * Checks the filling of a board before play starts. The rig has already filled it, so each test
 * first calls CancelAllNodes, then fills again with one method of QZ_InitNodes. The test class is
 * created anew for each test, so neither sees the other's tiles.
 */
namespace Tests.Puzzle.Board;

public sealed class StartFillTests : IDisposable
{
    private readonly BoardRig rig = new(FallTests.Parse("""
        moves 20
        colours Blue 1, Red 1, Green 1
        area 1 1 4 4 : Blue 9
        cell c : LockedNone 3
        grid
        . g g g g .
        . * * * * .
        . * c . * .
        . * * * * .
        . R * * * .
        . . . . . .
        """));

    public void Dispose() => rig.Dispose();

    [Fact]
    public void The_careful_fill_leaves_no_tiles_that_pop_together()
    {
        QZ_InitNodes.CancelAllNodes(rig.Board);
        // Only the red tile and the locked cell, which the level text names, survive. The area has
        // sixteen places and one hole, which makes the fifteen below.
        Assert.Equal(2, rig.Board.Blocks.Count(cell => cell.StayingNode != null));

        Assert.True(QZ_InitNodes.GeneraterNodes(false, rig.Board));
        Assert.Equal(15, rig.Board.Blocks.Count(cell => cell.StayingNode != null));
        Assert.All(rig.Board.Blocks, cell => Assert.Null(QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out _, false)));
    }

    [Fact]
    public void A_match_goes_only_where_it_does_not_pop_at_once()
    {
        QZ_InitNodes.CancelAllNodes(rig.Board);
        var apart = new List<QZ_NerraBlockInstance> { rig.Cell(1, 3), rig.Cell(4, 3) };
        Assert.True(QZ_InitNodes.IsPotentialPlaceLegal(rig.Board, apart, [], []));
        Assert.Equal(apart[0].StayingNode!.Value, apart[1].StayingNode!.Value);

        var together = new List<QZ_NerraBlockInstance> { rig.Cell(3, 1), rig.Cell(4, 1) };
        // These two cells touch, so one colour on both would pop at once. The refusal must leave
        // both empty.
        Assert.False(QZ_InitNodes.IsPotentialPlaceLegal(rig.Board, together, [], []));
        Assert.All(together, cell => Assert.Null(cell.StayingNode));
    }
}
