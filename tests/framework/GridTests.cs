/*
 * Checks the whole-number cells and areas of the grid, above all how fractions, negative sizes and
 * edges are treated.
 */
namespace Tests.Framework;

public sealed class GridTests
{
    /// <summary>
    /// Both edges are cut toward zero: from -0.5 with width 2 the edges -0.5 and 1.5 become 0 and
    /// 1. A negative size swaps them, so 4 with width -3 gives 1 to 4.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0, 8.5f, 9, 0, 9, 0, 9)]
    [InlineData(4, 0, -3, 2, 1, 4, 0, 2)]
    [InlineData(-0.5f, 3, 2, -4, 0, 1, -1, 3)]
    public void An_area_is_cut_to_whole_cells(
        float x, float y, float width, float height, int xMin, int xMax, int yMin, int yMax)
    {
        var area = new FastRectInt(new Rect(new Vector2(x, y), new Vector2(width, height)));
        Assert.Equal((xMin, xMax, yMin, yMax), (area.xMin, area.xMax, area.yMin, area.yMax));
        Assert.Equal((xMax - xMin, yMax - yMin), (area.width, area.height));
        Assert.True(area.Contains(xMin, yMin));
        // The upper edges lie outside, so width is simply xMax - xMin.
        Assert.False(area.Contains(xMax, yMin) || area.Contains(xMin, yMax));
    }

    [Fact]
    public void A_cell_changes_in_place_or_gives_a_new_one()
    {
        var cell = new FastVector2Int(2, 5);
        Assert.Equal(new FastVector2Int(2, 6), cell + FastVector2Int.Up);
        // The plus sign above left the cell at [2,5], while Add changes the cell itself. That is
        // why it prints as [1,5].
        Assert.Equal(new FastVector2Int(1, 5), cell.Add(FastVector2Int.Left));
        Assert.Equal("[1,5]", cell.ToString());
        Assert.False(FastVector2Int.Invalid.Valid());
        // Valid does not mean on the board: a far negative cell passes too.
        Assert.True(new FastVector2Int(-99999, 0).Valid());
    }
}
