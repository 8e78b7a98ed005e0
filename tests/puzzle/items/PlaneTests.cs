/*
 * Checks where planes fly and how several planes or guns share a turn. Some tests put items on the
 * board, tap one and wait until QZ_PlaneUtility or the gun manager reports activity; others just
 * ask QZ_PlaneUtility for targets or scores. Levels made by Replace on Rest.Open depend on its
 * exact rows: if a search string no longer matches, the level silently stays as it was.
 */
using static NodeType;

namespace Tests.Puzzle.Items;

public sealed class PlaneTests
{
    [Fact]
    public void A_level_left_with_a_plane_in_the_air_leaves_the_next_one_alone()
    {
        using var rig = new LevelRig(text: Rest.Open);
        rig.UntilIdle();
        var cell = LevelRig.Board.GetBlock(4, 4)!;
        Gallery.ItemsScene.Put(cell, Cross);
        rig.Step(2);
        rig.Tap(cell);
        rig.Until(() => QZ_PlaneUtility.IsPlaneFlying);
        Rest.PlayNextLevel(rig);
    }

    [Fact]
    public void No_more_planes_fly_than_there_are_cells_and_only_these_count()
    {
        using var rig = new LevelRig(text: """
            # Narrow: two cells
            moves 99
            colours Red 50, Blue 50
            area 1 1 2 1 : ItemCross 20
            grid
            . g g .
            . R R .
            . . . .
            """);
        QZ_PowerConfiguration.Instance.eventPowerProperty = [new(QZ_NerraBoostManager.BoostType.DoublePlane)];
        QZ_NerraBoostManager.PrepareEventBoost([1]);
        rig.UntilIdle();
        Gallery.ItemsScene.Put(LevelRig.Board.GetBlock(1, 1)!, Cross);
        Gallery.ItemsScene.Put(LevelRig.Board.GetBlock(2, 1)!, Cross);
        rig.Step(2);
        rig.Tap(LevelRig.Board.GetBlock(1, 1)!);
        rig.Until(() => QZ_PlaneUtility.IsPlaneFlying);
        // Two planes tapped together under the DoublePlane boost still get just the board's two
        // cells as targets, and the goal falls by as many: 20 - 2 = 18.
        Assert.Equal(2, QZ_PlaneUtility.GetAllTargetingBlock().Distinct().Count());
        Assert.Equal(18, LevelRig.Scene.GetTargetCount(QZ_GameTargetType.ItemCross));
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    /// <summary>A tile among obstacles, or the obstacle that the level wants.</summary>
    [Fact]
    public void Planes_fly_to_what_the_level_wants()
    {
        using var rig = new LevelRig(text: Rest.Open.Replace("Red 9000", "Cake 40")
            .Replace("grid", "cell c : LockedNone 3\ngrid")
            .Replace(". * * * * * * * .\n. . .", ". c * * * * * c .\n. . ."));
        rig.UntilIdle();
        // The two ends of the bottom row were made LockedNone, and two planes have to take one
        // each.
        var targets = QZ_PlaneUtility.GetTargetBlock(LevelRig.Board, LevelRig.Board.GetBlock(4, 4), 2);
        Assert.All(targets, cell => Assert.Equal(LockedNone, cell.StayingNode!.Type));
        Assert.Equal(2, targets.Distinct().Count());
    }

    /// <summary>Which cells of the middle column, from the top, are worth more than the tile at the side.</summary>
    [Theory]
    [InlineData("DropCollect 1", "DropCollect", "*", "*", ".++")]
    [InlineData("DropCollect 1", "DropCollect", "* + Brick 1", "*", ".+.")]
    [InlineData("WaterDrop 9", "Launcher 3 + Jelly 1", "*", "* + Jelly 1", "+.+")]
    [InlineData("WaterDrop 9", "Launcher 3", "*", "*", "+..")]
    public void Planes_clear_the_way_to_a_target(string target, string top, string middle, string bottom, string wanted)
    {
        using var rig = Elements.LayerTests.Rig($"cell a : {top}\ncell b : {middle}\ncell c : {bottom}", ". . a . . .\n. . b . . .\n. . c . * .", target);
        // The score panel follows the order of this list, so a cell's index here is its index
        // there.
        var cells = rig.Board.GetActiveBlockEnumerator().GetAllBlocks();
        var scores = QZ_PlaneUtility.GetScorePanel(rig.Board, null);
        // Reads column 2 from top to bottom and marks a cell with + if it beats the tile at (4, 1)
        // by more than 50. With a DropCollect on top, both cells below it are marked; a brick on
        // the middle one leaves that one alone marked.
        Assert.Equal(wanted, string.Concat(((int[])[3, 2, 1]).Select(y => Score(2, y) > Score(4, 1) + 50 ? '+' : '.')));

        int Score(int x, int y) => scores[cells.IndexOf(rig.Cell(x, y))];
    }

    [Fact]
    public void Several_planes_fly_to_one_boulder()
    {
        using var rig = new LevelRig(text: Rest.Open.Replace("Red 9000", "Boulder 1").Replace("grid", "cell b : SubBoulder 3, PreSetGroupID 1\ngrid")
            .Replace(". * * * * * * * .\n. * * * * * * * .\n. . .", ". b b * * * * * .\n. b b * * * * * .\n. . ."));
        rig.UntilIdle();
        // Four cells with one group id form the boulder at the bottom left. Just the type is
        // compared, so it doesn't matter which of its parts each plane gets.
        Assert.Equal([SubBoulder, SubBoulder, SubBoulder], QZ_PlaneUtility.GetTargetBlock(LevelRig.Board, null, 3).Select(cell => cell.StayingNode!.Type));
    }

    /// <summary>A rocket sets off two guns: they shoot one after the other, and the turn ends after both.</summary>
    [Fact]
    public void Two_guns_take_turns()
    {
        using var rig = new LevelRig(text: Rest.Open);
        rig.UntilIdle();
        var lent = Rest.Lent;
        var (board, guns) = (LevelRig.Board, LevelRig.Board.SGManager);
        Gallery.ItemsScene.Put(board.GetBlock(1, 4)!, SuperGun);
        // The rocket stands in the row of both guns, at columns 1 and 7, so one tap reaches them
        // both.
        Gallery.ItemsScene.Put(board.GetBlock(4, 4)!, H1);
        Gallery.ItemsScene.Put(board.GetBlock(7, 4)!, SuperGun);
        rig.Step(2);
        rig.Tap(board.GetBlock(4, 4)!);
        rig.Until(() => guns.HavePendingGun);
        var shots = 0;
        var wasShooting = false;
        rig.Until(() =>
        {
            var isShooting = guns.ProcessingLines > 0;
            // Counts the moments when shooting begins, not the checks that find it under way:
            // readings of 0, 1, 1, 0, 1 give two shots.
            shots += isShooting && !wasShooting ? 1 : 0;
            wasShooting = isShooting;
            Assert.InRange(guns.ProcessingLines, 0, 1);
            // A gun that still waits must keep the scene from being idle, or the turn would end
            // before it has fired.
            Assert.False(guns.HavePendingGun && LevelRig.Scene.IsInIdle());
            return !guns.HavePendingGun;
        });
        Assert.True(shots >= 2);
        Rest.Await(rig, "two guns", lent);
    }
}
