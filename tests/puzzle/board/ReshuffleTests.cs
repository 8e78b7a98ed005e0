/*
 * Checks how a board without a move is laid out anew. GetLegalReplace is tested as a whole, with
 * GetPotentialSwitch to tell whether a move exists before or after it. Its steps are also tested
 * alone: FindAllNodeForReShuffle collects cells and tiles by colour, Empty lifts the tiles and
 * marks the cells as open, and PlaceNode or PlaceLegalMatch lays tiles into the open cells.
 */
namespace Tests.Puzzle.Board;

public sealed class ReshuffleTests
{
    private const string Head = "# Test\nmoves 20\ncolours Red 50, Blue 50\narea 1 1 3 3 : Yellow 90\n";

    private const string NoMove = Head + """
        cell n : Nut
        grid
        . . . . .
        . G P R .
        . B R B .
        . R B R .
        . . . . .
        """;

    [Fact]
    public void The_most_frequent_colour_gathers_around_a_drawn_cell_and_the_rest_closes_up()
    {
        // Columns run from the left and each from below, so this shows red in the centre and in
        // the cells to its left, above and below. That is all four reds of NoMove. Read by rows
        // from the top, the others are still G P B B B, as before.
        const string fromCentre = "BRG RRR BBP";
        var seen = new List<string>();
        // The seed decides which cell is drawn, so seeds are tried until the centre comes up. The
        // limit of 100 ends the search and lists the layouts seen.
        for (uint seed = 1; !seen.Contains(fromCentre); seed++)
        {
            Assert.True(seed < 100, string.Join(", ", seen.Distinct()));
            using var rig = new BoardRig(Parse(NoMove), seed);
            rig.Rest();
            Assert.Null(QZ_PotentialPopGroup.GetPotentialSwitch(rig.Board));
            Assert.True(QZ_RePlaceNode.GetLegalReplace(rig.Board));
            Assert.NotNull(QZ_PotentialPopGroup.GetPotentialSwitch(rig.Board));
            seen.Add(Columns(rig.Board));
        }
    }

    [Theory]
    [InlineData("B R .|R B .|. . .", true)]
    [InlineData("B R .|Y G .|. . .", false)]
    [InlineData("R n R|n n n|n R n", false)]
    [InlineData(". . .|. R .|. . .", false)]
    public void Two_tiles_of_a_colour_and_two_cells_that_touch_make_a_move(string rows, bool canBePlaced)
    {
        // The first case has two reds and touching cells. The second has four different colours,
        // the third has three reds but nuts between their cells, and the last has a single tile.
        var grid = string.Join("\n", rows.Split('|').Select(row => $". {row} ."));
        using var rig = new BoardRig(Parse($"{Head}cell n : Nut\ngrid\n. . . . .\n{grid}\n. . . . .\n"));
        rig.Rest();
        Assert.Equal(canBePlaced, QZ_RePlaceNode.GetLegalReplace(rig.Board));
        Assert.Equal(canBePlaced, QZ_PotentialPopGroup.GetPotentialSwitch(rig.Board) != null);
    }

    [Fact]
    public void Tiles_can_be_laid_out_so_that_none_touch_their_like()
    {
        using var rig = new BoardRig(Parse(NoMove));
        rig.Rest();
        List<QZ_NerraBlockInstance> cells = [];
        List<QZ_NerraNodeInstance> nodes = [];
        var colours = QZ_RePlaceNode.FindAllNodeForReShuffle(cells, nodes, rig.Board, rig.Board.ActiveRect);
        var open = Empty(rig.Board, cells);
        Assert.True(QZ_RePlaceNode.PlaceNode(colours, false, open, rig.Board));
        Assert.All(cells, cell => Assert.NotNull(cell.StayingNode));
        Assert.Null(QZ_PotentialPopGroup.GetPotentialSwitch(rig.Board));

        // Two neighbours, one colour.
        colours = [(NodeValue.Red, new(nodes.Where(node => node.Value == NodeValue.Red).Take(2)))];
        // Two reds for two cells that touch cannot be kept apart. The failed try must hand both
        // tiles back and leave the cells empty, so the cells are cleared of the first layout
        // beforehand.
        open = new bool[rig.Board.Width, rig.Board.Height];
        foreach (var cell in cells)
            cell.Leave();
        open[1, 1] = open[1, 2] = true;
        Assert.False(QZ_RePlaceNode.PlaceNode(colours, false, open, rig.Board));
        Assert.Equal(2, colours[0].Nodes.Count);
        Assert.All(cells, cell => Assert.Null(cell.StayingNode));
    }

    /// <summary>The red tile of the next area stays where it is, but no tap can reach it.</summary>
    [Fact]
    public void A_tile_outside_the_played_area_gives_no_move()
    {
        // The first area holds one red and one blue, which make no pair. Red would have a partner
        // only if the tile at (3, 1) counted.
        using var rig = new BoardRig(Parse(
            "moves 20\ncolours Red 50, Blue 50\narea 1 1 2 1 : Yellow 9\narea 3 1 2 1 : Yellow 9\ngrid\n. . . . . .\n. R B R R .\n. . . . . .\n"));
        rig.Rest();
        Assert.False(QZ_RePlaceNode.GetLegalReplace(rig.Board));
    }

    /// <summary>Three in a row on the top line, where the last tile would come from below.</summary>
    [Theory]
    [InlineData("B", true)]
    [InlineData("n", false)]
    public void Tiles_can_be_laid_one_swap_away_from_a_pattern(string middle, bool fits)
    {
        using var rig = new BoardRig(Parse($"{Head}cell n : LockedNone 1\ngrid\n. . . . .\n. R {middle} R .\n. . R . .\n. . G . .\n. . . . .\n"));
        rig.Rest();
        List<QZ_NerraBlockInstance> cells = [];
        var colours = QZ_RePlaceNode.FindAllNodeForReShuffle(cells, [], rig.Board, rig.Board.ActiveRect);
        var open = Empty(rig.Board, cells);
        var row = new MatchPattern([new(0, 0), new(1, 0), new(2, 0)], [new(0, 0), new(1, 0), new(2, 0)]);

        // The third red has to wait at (2, 2), below its place in the row. It gets there by a swap
        // with the middle tile, which a locked cell does not allow.
        var placed = QZ_RePlaceNode.PlaceLegalMatch([row], colours, open, rig.Board);
        Assert.Equal(fits ? [rig.Cell(1, 3), rig.Cell(2, 2), rig.Cell(3, 3)] : null, placed);
        Assert.All(cells, cell => Assert.Equal(placed?.Contains(cell) == true ? NodeValue.Red : null, cell.StayingNode?.Value));
        // Success uses up the three reds and leaves one blue and one green, of which green is
        // given. After a failure red must still lead with its three tiles.
        Assert.Equal(fits ? NodeValue.Green : NodeValue.Red, QZ_RePlaceNode.GetMaxNodeValue(colours));
    }

    /// <summary>Takes the nodes off these cells, and marks them.</summary>
    private static bool[,] Empty(QZ_NerraBoard board, List<QZ_NerraBlockInstance> cells)
    {
        var open = new bool[board.Width, board.Height];
        foreach (var cell in cells)
        {
            open[cell.Coord.x, cell.Coord.y] = true;
            cell.Leave();
        }
        return open;
    }

    /// <summary>The colours of the columns from the left, each from below.</summary>
    private static string Columns(QZ_NerraBoard board) => string.Join(' ', Enumerable.Range(1, 3).Select(x =>
        string.Concat(Enumerable.Range(1, 3).Select(y => board.GetBlock(x, y)!.StayingNode!.Value.ToString()[0]))));

    private static QZ_GameData Parse(string text) => FallTests.Parse(text);
}
