/*
 * Checks the layers that lie on tiles and cells: which one takes a hit, what it shields and what
 * it bars. Rig builds a small settled board from cell definitions and a grid, Hit strikes a cell,
 * and Life reads what is left of a layer. Tests that hit a cell repeatedly step the board in
 * between, since a hit that follows at once may not count.
 */
using static QZ_NerraScene;

namespace Tests.Puzzle.Elements;

/// <summary>What lies on a tile, hit by one pop after the other.</summary>
public sealed class LayerTests
{
    /// <summary>
    /// Steps that let a cell take the next hit. Without them the bag test gets NotPop.
    /// </summary>
    private const int BetweenHits = 20;

    [Fact]
    public void A_chain_shields_its_tile_and_the_tile_the_ice()
    {
        using var rig = Rig("cell x : Normal Red + Chain 2 + Ice 2", "x");
        var cell = rig.Cell(1, 1);
        // Kept from the start, because the cell no longer leads to this tile once it is popped.
        var tile = cell.StayingNode;

        var left = new List<(int? Chain, bool Tile, int? Ice)>();
        for (var hit = 0; hit < 3; hit++)
        {
            new Hit().On(cell);
            left.Add((Life(cell, PopableElementType.Chain), tile!.HitPoint > 0, Life(cell, PopableElementType.Ice)));
            rig.Step(BetweenHits);
        }
        // The first two hits use up the chain and spare the tile and the ice. The third pops the
        // tile and takes one layer of ice in the same blow.
        Assert.Equal([(1, true, 2), (null, true, 2), (null, false, 1)], left);
    }

    [Theory]
    [InlineData("Normal Red", 1)]
    [InlineData("Normal Red + Chain 1", 2)]
    [InlineData("Normal Red + Chain2 1", 2)]
    public void A_chained_tile_does_not_fall(string above, int row)
    {
        using var rig = Rig($"cell x : {above}", ". x .\n. B .");
        var tile = rig.Cell(1, 2).StayingNode!;
        // With the tile below gone, a free tile drops to row 1, while a chained one stays in row 2
        // above the gap.
        rig.Remove(rig.Cell(1, 1));
        rig.Rest();
        Assert.Equal(row, tile.Coord.y);
    }

    [Fact]
    public void Ice_that_survives_a_hit_shields_the_popsicle()
    {
        using var rig = Rig("cell x : Normal Red + Ice 2 + Hidden 1, BlockGroupID 1", "x x");
        var cell = rig.Cell(1, 1);
        var left = new List<(int? Ice, bool Popsicle)>();
        for (var hit = 0; hit < 2; hit++)
        {
            new Hit().On(cell);
            rig.Step(BetweenHits);
            left.Add((Life(cell, PopableElementType.Ice), cell.PuzzleStatuses.Contains(PopableElementType.Hidden)));
        }
        // The first hit leaves one layer of ice, so the popsicle stays covered. The second takes
        // the last ice and this cell's part of the popsicle together, although the other cell
        // still has its ice.
        Assert.Equal([(1, true), (null, false)], left);
    }

    [Fact]
    public void A_bag_of_two_needs_three_hits()
    {
        using var rig = Rig("cell x : Normal Red 3 + FoodBag 2", "x");
        var cell = rig.Cell(1, 1);
        var answers = new List<PopResult>();
        for (var hit = 0; hit < 3; hit++)
        {
            answers.Add(new Hit().On(cell));
            // A second hit in the same moment must do nothing, or one blow could use up two
            // layers.
            Assert.Equal(PopResult.NotPop, new Hit().On(cell));
            rig.Step(BetweenHits);
        }
        Assert.Equal([PopResult.NotDestroy, PopResult.NotDestroy, PopResult.Destroy], answers);
    }

    [Fact]
    public void Only_a_tap_beside_it_loosens_a_rope_and_any_pop_the_jelly()
    {
        using var rig = Rig("cell x : Normal Red + Chain2 2\ncell y : Normal Red + Chain 2\ncell z : Normal Red + Jelly 2", "x y z");
        foreach (var cause in new[] { EliminateType.Item, EliminateType.PlayerClick })
        {
            for (var x = 1; x <= 3; x++)
            {
                var tap = new Hit(cause);
                tap.PopMethod.IsPopingNeighbour = true;
                tap.On(rig.Cell(x, 1));
            }
            rig.Step(BetweenHits);
        }
        // Each tile is hit twice as a neighbour, first by an item and then by a tap. The rope
        // loses one of its two layers, the chain loses none and the jelly loses both.
        Assert.Equal(
            (1, 2, null),
            (Life(rig.Cell(1, 1), PopableElementType.Chain2), Life(rig.Cell(2, 1), PopableElementType.Chain),
                Life(rig.Cell(3, 1), PopableElementType.Jelly)));
    }

    [Fact]
    public void A_strong_hit_counts_no_more_layers_than_there_are()
    {
        using var rig = Rig("cell x : Normal Red + Ice 2\ncell y : Normal Red + Ice 2", "x y", "ClearIce 4");
        var hit = new Hit();
        hit.PopMethod.mDamage = QZ_NerraPopGroup.MAX_DAMAGE;
        hit.On(rig.Cell(1, 1));
        // Four layers are wanted and the cell has two, so two remain to be cleared, however great
        // the damage.
        Assert.Equal(2, QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(QZ_GameTargetType.ClearIce));
    }

    [Fact]
    public void The_clearing_of_an_area_takes_everything_that_breaks()
    {
        using var rig = Rig("""
            cell i : * + Ice 2 + Hidden 1, BlockGroupID 1
            cell y : * + Jelly 4
            cell c : Cherry + Jelly 2
            cell n : * + Chain 2
            cell r : * + Chain2 2
            cell s : * + SpreadingIce 1
            cell j : * + JigsawBoard 1, JigsawGroupId 1
            cell d : Normal Red + WaterDrop 1
            cell e : * + WaterDrop2 1
            cell f : Normal Red 3 + FoodBag 2
            """, ". i i y c n .\n. r s j j d .\n. e f * * * .");
        rig.Board.FinalPop();
        rig.Step(120);
        Assert.Empty(rig.Faults);
        // No timer may be left waiting, as it would act on a board that has already been cleared.
        Assert.Equal(0, LogicTimer.Instance.PendingCount);
        // The list of layers may hold a QZ_NerraBlockInstance even on a cleared cell, so the check
        // is for that type and not for an empty list.
        Assert.All(rig.Board.Blocks, cell => Assert.True(cell.PuzzleStatuses.IsAllElementsSatisfied(layer => layer is QZ_NerraBlockInstance), rig.Print()));
    }

    [Fact]
    public void Obstacles_at_rest_make_no_garbage()
    {
        using var rig = Rig("""
            cell i : * + Ice 2 + Hidden 1, BlockGroupID 1
            cell y : * + Jelly 4
            cell n : * + Chain 2
            cell r : * + Chain2 2
            cell s : * + SpreadingIce 1
            cell w : * + WallPaper 1
            cell j : * + JigsawBoard 1, JigsawGroupId 1
            cell d : Normal Red + WaterDrop 1
            cell e : * + WaterDrop2 1
            cell f : Normal Red 3 + FoodBag 2
            cell m : MusicBox 1
            cell l : Launcher 3
            cell x : Cracker 2, PreSetGroupID 1
            cell h : HardFoam 3
            cell v : SubVine 1, PreSetGroupID 2, VineId 11101
            cell q : SubPCornBox 1, PreSetGroupID 3
            """, ". i i y w n .\n. r s j j d .\n. e f m l x .\n. q q h v * .\n. q q * * * .");
        // The rig is built and at rest before the measuring starts, so only the 120 steps count. A
        // single allocation in the update of any of these elements fails the test.
        Assert.Equal(0, Garbage.Of(() => rig.Step(120)));
    }

    [Fact]
    public void Nothing_falls_through_a_wall()
    {
        using var rig = Rig("cell 3 : * + Brick 3", ". * * .\n. * 3 .\n. * * .");
        var cell = rig.Cell(2, 2);
        // This wall bars the lower and the left edge of its cell. The lower one is tried from both
        // sides, and the upper edge stays open.
        Assert.False(cell.CanMoveInDir(rig.Cell(2, 1), PuzzleDir.Down));
        Assert.False(rig.Cell(2, 1).CanMoveInDir(cell, PuzzleDir.Up));
        Assert.False(rig.Cell(1, 2).CanMoveInDir(cell, PuzzleDir.Right));
        Assert.True(cell.CanMoveInDir(rig.Cell(2, 3), PuzzleDir.Up));
    }

    /// <summary>Where a pop touches a field of two by two, three cells in from both sides.</summary>
    [Theory]
    [InlineData(3, 1, "w w\nw w", PuzzleDir.Up)]
    [InlineData(1, 3, "w w\nw w", PuzzleDir.Right)]
    [InlineData(2, 2, "w w\nw w", PuzzleDir.Right)]
    [InlineData(2, 2, "w *\nw *", PuzzleDir.Up)]
    [InlineData(2, 2, "* *\nw w", PuzzleDir.Right)]
    public void Paper_peels_away_from_the_pop(int x, int y, string paper, PuzzleDir expected)
    {
        var rows = paper.Split('\n');
        using var rig = Rig("cell w : * + WallPaper 1", $". * * * * .\n. * * {rows[0]} .\n. * * {rows[1]} .\n. * * * * .\n. * * * * .");
        // From straight below the paper peels up, and from the left it peels right. A pop at (2,
        // 2) is diagonal to the corner (3, 3), so the shape decides: a lone column peels up, a
        // lone row peels right, and the full square also peels right.
        Assert.Equal(expected, rig.Board.WallManager.GetPuzzleDir(rig.Cell(x, y), rig.Cell(3, 3), PuzzleDir.None));
    }

    [Fact]
    public void A_sweep_takes_the_paper_and_leaves_the_tiles()
    {
        using var rig = Rig("cell w : * + WallPaper 1\ncell j : * + WallPaper 1 + JigsawBoard 1, JigsawGroupId 1", ". w w j w .");
        // Made into a list now, as a lazy query would read the board after the sweep and compare
        // it with itself.
        var tiles = rig.Board.Blocks.Select(cell => cell.StayingNode).ToList();
        Sweep(PuzzleDir.Right);
        // The sweep passes over the cell with the picture and still reaches the fourth cell behind
        // it.
        Assert.Equal([false, false, true, false], Papered());
        Assert.Equal(tiles, rig.Board.Blocks.Select(cell => cell.StayingNode));

        // What the picture has kept the sweep from can be peeled when that is gone.
        rig.Cell(3, 1).PuzzleStatuses.Remove(rig.Cell(3, 1).PuzzleStatuses.Find(PopableElementType.JigsawBoard));
        Sweep(PuzzleDir.None);
        Assert.Equal([false, false, false, false], Papered());

        IEnumerable<bool> Papered() => Enumerable.Range(1, 4).Select(x => rig.Cell(x, 1).IsWallPaperStayingBlock());

        void Sweep(PuzzleDir dir)
        {
            // Starts at the leftmost cell that still has paper, and throws if there is none.
            var start = Enumerable.Range(1, 4).Select(x => rig.Cell(x, 1)).First(cell => cell.IsWallPaperStayingBlock());
            QZ_NerraStateWallPaper.CreateWallPaperPopGroupWithDelay(null, start, start, dir);
            rig.Step(90);
        }
    }

    /// <summary>
    /// Null means that the layer is gone, so a test can tell this from a life of zero.
    /// </summary>
    internal static int? Life(QZ_NerraBlockInstance cell, PopableElementType kind) => (cell.PuzzleStatuses.Find(kind) as QZ_NerraState)?.Life;

    /// <param name="grid">Its rows with their rim, or the only one without it.</param>
    internal static BoardRig Rig(string cells, string grid, string targets = "Blue 99")
    {
        // A leading dot marks a grid that brings its own side rims. Anything else is taken as one
        // row, so "x y" becomes ". x y .".
        var rows = (grid.StartsWith('.') ? grid : $". {grid} .").Split('\n');
        var rim = string.Join(' ', Enumerable.Repeat('.', rows[0].Split(' ').Length));
        // The area leaves out the rims. A row such as ". * * ." has four columns and gives a width
        // of 2, while the height is the plain number of rows, since the top and bottom rims are
        // only added here.
        var rig = new BoardRig(Board.FallTests.Parse(
            $"moves 20\ncolours Yellow 1, Green 1\narea 1 1 {rows[0].Split(' ').Length - 2} {rows.Length} : {targets}\n"
                + $"{cells}\ngrid\n{rim}\n{string.Join('\n', rows)}\n{rim}\n"));
        // Settled first, so that what a test sees later comes from its own hits. The caller must
        // dispose of the rig.
        rig.Rest();
        return rig;
    }
}
