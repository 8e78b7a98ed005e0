/*
 * Pins down the small rules of directions on which falling depends: opposites, neighbours in the
 * circle, the main direction between two places, and the order in which sources are tried.
 */
using static QZ_NerraScene;

namespace Tests.Puzzle.Board;

public class DirectionTests
{
    [Theory]
    [InlineData(PuzzleDir.Up, PuzzleDir.Down)]
    [InlineData(PuzzleDir.UpRight, PuzzleDir.DownLeft)]
    [InlineData(PuzzleDir.TeleportFrom, PuzzleDir.TeleportTo)]
    [InlineData(PuzzleDir.Count, PuzzleDir.Down)]
    [InlineData(PuzzleDir.None, PuzzleDir.Down)]
    public void EveryDirectionHasAnOpposite(PuzzleDir dir, PuzzleDir opposite) =>
        Assert.Equal(opposite, QZ_NerraDirUtility.GetOppositeDir(dir));

    [Fact]
    public void TheCircleOfDirectionsCloses()
    {
        Assert.Equal(PuzzleDir.Up, QZ_NerraDirUtility.GetNextDirClockWise(PuzzleDir.UpLeft));
        Assert.Equal(PuzzleDir.UpLeft, QZ_NerraDirUtility.GetNextDirCounterClockWise(PuzzleDir.Up));
        // The teleport directions lie outside the circle and have no neighbour.
        Assert.Equal(PuzzleDir.None, QZ_NerraDirUtility.GetNextDirClockWise(PuzzleDir.TeleportFrom));
    }

    /// <summary>Points and cells break a tie differently.</summary>
    [Theory]
    [InlineData(1, 1, PuzzleDir.Up, PuzzleDir.Right)]
    [InlineData(-2, -2, PuzzleDir.Down, PuzzleDir.Left)]
    [InlineData(1, -3, PuzzleDir.Down, PuzzleDir.Down)]
    [InlineData(0, 0, PuzzleDir.Down, PuzzleDir.None)]
    public void TheMainDirectionBetweenTwoPlaces(int x, int y, PuzzleDir points, PuzzleDir cells)
    {
        // When both distances are equal, points go up or down and cells go left or right.
        // Otherwise the longer one wins, so (1, -3) is Down for both. No distance at all gives
        // Down for points but None for cells.
        Assert.Equal(points, QZ_NerraDirUtility.GetDir(Vector3.Zero, new Vector3(x, y, 0)));
        Assert.Equal(cells, QZ_NerraDirUtility.GetDir(FastVector2Int.Zero, new FastVector2Int(x, y)));
    }

    [Fact]
    public void SourcesAreTriedByPriorityThenByDirection()
    {
        // Down stands before Up on purpose of the check: a sort by priority alone could leave them
        // so, while the expected order has Up first.
        QZ_DroppingPriority[] sources =
        [
            new(PuzzleDir.Down, DropPriorityType.High), new(PuzzleDir.Up, DropPriorityType.High),
            new(PuzzleDir.DownLeft, DropPriorityType.Low), new(PuzzleDir.TeleportFrom, DropPriorityType.Highest),
        ];

        Assert.Equal([PuzzleDir.TeleportFrom, PuzzleDir.Up, PuzzleDir.Down, PuzzleDir.DownLeft], sources.Order().Select(source => source.Dir));
    }
}
