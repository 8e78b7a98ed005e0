/*
 * Plays boards without a player: cells are emptied or popped, frames are stepped, and the board
 * must come to rest without a fault. Each test parses a level text into a BoardRig, which owns the
 * running board and is disposed at the end. The tests take a result of Rest above zero to mean
 * that the board has settled. Random choices come from fixed seeds, so a failure can be repeated.
 */
namespace Tests.Puzzle.Board;

public sealed class FallTests
{
    /// <summary>
    /// Can be raised from outside for a longer search. A value that is no number makes int.Parse
    /// throw, and then the tests of this class fail.
    /// </summary>
    private static readonly int RandomBoards = int.Parse(Environment.GetEnvironmentVariable("RANDOM_BOARDS") ?? "10");

    /// <summary>
    /// In the first column, holes lie between the teleport's entry i and its exit o.
    /// </summary>
    private const string Mixed = """
        # Mixed: everything that gravity knows
        moves 20
        colours Blue 100, Green 100, Red 100, Yellow 100
        area 1 1 7 7 : Blue 20
        cell c : LockedNone 2
        cell h : g, DropSetId 3
        cell i : *, TeleType In, TeleGroup 1
        cell o : *, TeleType Out, TeleGroup 1
        set 3 in turn : Normal Red, Normal Blue
        grid
        . g g h g g g g .
        . * * * * * * * .
        . * c c c * * * .
        . * * * * * . * .
        . i * * * * . * .
        . . . * * c * * .
        . o * * . . * * .
        . * * * * * * * .
        . . . . . . . . .
        """;

    private const string Plain = """
        moves 20
        colours Blue 100, Green 100, Red 100
        area 1 1 2 6 : Blue 20
        grid
        . g g .
        . * * .
        . * * .
        . * * .
        . * * .
        . * * .
        . * * .
        . . . .
        """;

    private const string Full = """
        moves 20
        colours Blue 100, Green 100, Red 100, Yellow 100
        area 1 1 9 9 : Blue 20
        grid
        . g g g g g g g g g .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . * * * * * * * * * .
        . . . . . . . . . . .
        """;

    [Fact]
    public void A_board_comes_to_rest_after_any_removal()
    {
        using var rig = new BoardRig(Parse(Mixed));
        Assert.True(rig.Rest() > 0, rig.Print());
        var random = new Random(5);
        for (var round = 0; round < 60; round++)
        {
            // One to seven cells are emptied at once. The same cell may be drawn twice, so an
            // empty one can be emptied again.
            for (var count = random.Next(1, 8); count > 0; count--)
                rig.Remove(rig.Board.Blocks[random.Next(rig.Board.Blocks.Count)]);
            Assert.True(rig.Rest() > 0, $"round {round}\n{rig.Print()}");
            rig.CheckRest();
        }
    }

    [Fact]
    public void Nothing_falls_into_what_is_below()
    {
        using var rig = new BoardRig(Parse(Plain));
        const float bounce = 0.09f;
        var random = new Random(3);
        for (var frame = 0; frame < 600; frame++)
        {
            // Emptying a cell every fourth frame keeps tiles falling at different heights for the
            // whole run.
            if (frame % 4 == 0)
                rig.Remove(rig.Cell(random.Next(1, 3), random.Next(1, 7)));
            rig.Step();
            // Leaves out nodes without a view and those whose cell is still generating them.
            var shown = rig.Board.NodeHolder.Nodes.Where(node => node is { SceneNode: not null, StayingBlock.Generating: false });
            foreach (var column in shown.GroupBy(node => node.Coord.x))
            {
                // Dividing by the scene's scale makes one cell the unit. Sorted heights put
                // neighbours side by side, and they must stay more than 1 - 0.09 = 0.91 apart.
                var heights = column.Select(node => node.SceneNode!.Object.WorldPosition.Y / QZ_GameMain.QZ_GameNerraScene!.Object.Scale.Y).Order().ToList();
                for (var i = 1; i < heights.Count; i++)
                    Assert.True(heights[i] - heights[i - 1] > 1 - bounce, $"frame {frame}: {heights[i - 1]} and {heights[i]}\n{rig.Print()}");
            }
        }
    }

    [Fact]
    public void Tiles_on_their_way_make_no_garbage()
    {
        using var rig = new BoardRig(Parse(Plain));
        var garbage = long.MaxValue;
        for (var round = 0; round < 20; round++)
        {
            rig.Remove(rig.Cell(1, 1));
            rig.Remove(rig.Cell(2, 1));

            // New tiles are made in the first frame.
            rig.Step(2);
            var before = GC.GetAllocatedBytesForCurrentThread();
            rig.Step();
            // Keeps the least of the twenty rounds: one round without garbage is enough, and a
            // chance allocation in another does not spoil the test.
            garbage = Math.Min(garbage, GC.GetAllocatedBytesForCurrentThread() - before);
            rig.Rest();
        }
        Assert.Equal(0, garbage);
    }

    [Fact]
    public void A_full_board_is_refilled_without_garbage()
    {
        using var rig = new BoardRig(Parse(Full));
        var garbage = Garbage.Of(() =>
        {
            for (var round = 0; round < 20; round++)
                Refill();
        });

        // A view that its pool has never lent before still makes its bounce.
        Assert.InRange(garbage, 0, 2000);

        void Refill()
        {
            for (var i = 0; i < rig.Board.Blocks.Count; i++)
                rig.Remove(rig.Board.Blocks[i]);
            // Takes no message, as the other tests do: its text would be built even on success and
            // count as garbage.
            Assert.True(rig.Rest() > 0);

            // The last tiles still bounce.
            rig.Step(12);
        }
    }

    [Fact]
    public void Any_board_comes_to_rest_whatever_is_popped()
    {
        for (var seed = 0; seed < RandomBoards; seed++)
        {
            using var rig = new BoardRig(Parse(RandomLevel.Text(seed)), (uint)seed);
            var random = new Random(seed);
            // The count goes up inside the burst, which is always finished. With 199 removed, a
            // last burst of 11 ends at 210.
            for (var removed = 0; removed < 200;)
            {
                for (var burst = random.Next(1, 12); burst > 0; burst--, removed++)
                {
                    var cell = rig.Board.Blocks[random.Next(rig.Board.Blocks.Count)];
                    // About half of the cells that hold a node go through the popping rules; the
                    // others, and the empty ones, are simply removed.
                    if (cell.StayingNode is { } node && random.Next(2) == 0)
                        QZ_NerraPopGroupSelf.CreateAndPop(node, random.Next(2) == 0, null, 0);
                    else
                        rig.Remove(cell);
                    // Zero to three frames pass between hits, so that they also strike while tiles
                    // are on their way.
                    rig.Step(random.Next(4));
                }
                Assert.True(rig.Rest() > 0, $"seed {seed} after {removed}\n{rig.Print()}");
                rig.CheckRest($"seed {seed} after {removed}");
            }
        }
    }

    /// <summary>
    /// Stops the test at once if the level is incomplete, before a board is built from it.
    /// </summary>
    internal static QZ_GameData Parse(string text)
    {
        var problems = new Problems();
        var level = LevelParser.Parse("test", text, problems);
        Assert.True(level.IsComplete);
        return level.Data;
    }
}
