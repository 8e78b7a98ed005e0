/*
 * Checks what a hit does to the node and the layers of a cell, by the PopResult it returns and the
 * hit points left. A Hit stands for one pop: On aims it at a cell, and the same Hit may be aimed
 * again. The tests share the layout of a board of 3 x 3 tiles, except for the last, which builds a
 * taller one to catch a node in its fall. The board must rest before the first hit, and time
 * passes through the rig's Step and Rest.
 */
namespace Tests.Puzzle.Nodes;

public sealed class HitTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so hits on one board don't reach another. The rows
    /// count up from the bottom: c is (1, 2), s is (2, 2) and k is (3, 2).
    /// </summary>
    private readonly BoardRig rig = new(Board.FallTests.Parse("""
        moves 20
        colours Blue 1, Red 1
        area 1 1 3 3 : Blue 9
        cell c : LockedNone 3
        cell s : SafeBox 1
        cell k : ColoredCake Red 1
        grid
        . . . . .
        . R R B .
        . c s k .
        . B B R .
        . . . . .
        """));

    private QZ_NerraBlockInstance Box => rig.Cell(1, 2);

    public void Dispose() => rig.Dispose();

    [Fact]
    public void A_pop_hits_once_and_the_next_must_wait()
    {
        rig.Rest();
        var first = new Hit();
        Assert.Equal(PopResult.NotDestroy, first.On(Box));
        Assert.Equal(2, Box.StayingNode!.HitPoint);

        // Three frames after the first hit a new pop still comes too early. After seven a new one
        // counts, but the first does not, as it has already hit this cell. The box goes from 3 to
        // 2, 1 and 0.
        rig.Step(3);
        Assert.Equal(PopResult.NotPop, new Hit().On(Box));
        rig.Step(4);
        Assert.Equal(PopResult.NotPop, first.On(Box));
        Assert.Equal(PopResult.NotDestroy, new Hit().On(Box));
        rig.Step(7);
        Assert.Equal(PopResult.Destroy, new Hit().On(Box));
        Assert.True(rig.Rest() > 0, rig.Print());
        Assert.DoesNotContain(rig.Board.Blocks, cell => cell.StayingNode?.Type == NodeType.LockedNone);
    }

    [Theory]
    [InlineData(2, 2, EliminateType.PlayerClick, NodeValue.None, false)] // the safe wants an item
    [InlineData(2, 2, EliminateType.Item, NodeValue.None, true)]
    [InlineData(3, 2, EliminateType.Item, NodeValue.Blue, false)] // the red cake wants red, or no colour
    [InlineData(3, 2, EliminateType.Item, NodeValue.Red, true)]
    [InlineData(3, 2, EliminateType.Item, NodeValue.None, true)]
    public void Some_kinds_choose_what_hits_them(int x, int y, EliminateType cause, NodeValue colour, bool hits)
    {
        rig.Rest();
        // The safe and the cake have one hit point each, so a hit that they accept destroys them.
        Assert.Equal(hits ? PopResult.Destroy : PopResult.NotPop, new Hit(cause, colour).On(rig.Cell(x, y)));
    }

    [Fact]
    public void The_end_of_a_tile_hits_the_obstacle_beside_it()
    {
        rig.Rest();
        var tap = new Hit(EliminateType.PlayerClick, NodeValue.Red, QZ_NerraPopGroupType.ClickDrumo, rig.Cell(1, 3));
        // The cells beside the popped one are worked out here and handed to the tap. Popping (1,
        // 3) then takes the box below from 3 to 2, while the red tile at (2, 3) stays, being no
        // obstacle.
        tap.BlockInfo.ExtraBlockList.UnionWith(QZ_ExtraPopListFinder.InitExtraPopList([rig.Cell(1, 3)]));
        Assert.Equal(PopResult.Destroy, tap.On(rig.Cell(1, 3)));
        Assert.Equal(2, Box.StayingNode!.HitPoint);
        Assert.Equal(NodeType.Normal, rig.Cell(2, 3).StayingNode!.Type);
    }

    [Theory]
    [InlineData(PopableElementType.Chain, 2, false, 1)] // it takes the hit and keeps the tile
    [InlineData(PopableElementType.Chain, 1, false, 0)]
    [InlineData(PopableElementType.Grass, 1, true, 0)]
    public void Layers_shield_what_lies_below(PopableElementType kind, int life, bool reachesTile, int left)
    {
        rig.Rest();
        var cell = rig.Cell(1, 1);
        var layer = new TestLayer(kind, life, cell);
        cell.PuzzleStatuses.Add(layer);
        // The chain stops the hit even when it breaks by it, so life 1 gives NotPop with 0 left.
        // Grass loses its life and lets the same hit through to the tile.
        Assert.Equal(reachesTile ? PopResult.Destroy : PopResult.NotPop, new Hit().On(cell));
        Assert.Equal((left, left == 0, left > 0), (layer.Life, layer.Killed, cell.PuzzleStatuses.Contains(kind)));
    }

    [Fact]
    public void A_hit_in_mid_fall_does_not_leave_the_node_hanging()
    {
        using var fall = new BoardRig(Board.FallTests.Parse("""
            moves 9
            colours Blue 1
            area 1 1 1 4 : Blue 9
            cell b : LockedNoneBrick 3
            grid
            . . .
            . b .
            . * .
            . * .
            . * .
            . . .
            """));
        // Clears the three cells under the brick, so that it falls from (1, 4) to (1, 1).
        for (var y = 1; y < 4; y++)
            fall.Remove(fall.Cell(1, y));
        var brick = fall.Cell(1, 4).StayingNode!;
        while (!brick.IsInState(QZ_NerraNodeFSM.StateUniqueId.Dropping))
            fall.Step();
        // Two frames into the fall the brick is still on its way when the pop reaches it.
        fall.Step(2);
        QZ_NerraPopGroupSelf.CreateAndPop(brick, true, null, 0);
        Assert.True(fall.Rest() > 0, fall.Print());
        fall.CheckRest();
        // The hit must count, 3 to 2, and the brick must still get to the bottom cell.
        Assert.Equal((2, fall.Cell(1, 1)), (brick.HitPoint, brick.StayingBlock));
    }
}
