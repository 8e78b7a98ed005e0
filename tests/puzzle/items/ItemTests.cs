/*
 * Sets off items alone, in pairs or next to obstacles, and checks what they hit, what they score
 * and that the board comes to rest. The usual path is to wait for idle, put the items, step two
 * frames, tap and wait again. Where Rest.Lent is used, it is read before the tap and handed to
 * Rest.Await after it.
 */
using MarloFramework;
using static NodeType;

namespace Tests.Puzzle.Items;

public sealed class ItemTests
{
    private static readonly NodeType[] kinds = [H1, V1, Area3, Cross, All, SuperGun];

    /// <summary>Each item alone, and each pair tapped from either side, also among holes and obstacles.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Whatever_goes_off_the_board_comes_to_rest(int seed, bool hasObstacles)
    {
        // The goal among the obstacles is raised to 9000 so that the 49 turns below, 7 tapped
        // items times 7 neighbours, don't win the level and end the run.
        using var rig = new LevelRig(text: hasObstacles ? RandomLevel.Text(0).Replace("Blue 20", "Blue 9000") : Rest.Open);
        DrumoRandom.InitState((uint)seed, (uint)seed);
        rig.UntilIdle();
        var random = new Random(seed);
        var lent = Rest.Lent;
        foreach (var tapped in kinds.Append(V1Plus))
            foreach (var beside in kinds.Append(None))
            {
                var row = $"{tapped} with {beside}, seed {seed}";
                // Searched anew on each turn, since the last one has moved the tiles; both the
                // cell and its left neighbour must be plain tiles to take the pair.
                var cells = LevelRig.Board.Blocks.Where(static cell => IsTile(cell) && IsTile(Left(cell))).ToList();
                var cell = cells[random.Next(cells.Count)];
                // Refilled for each pair, so that 98 after the tap proves it was taken as exactly
                // one move.
                LevelRig.Game.SetMoveStep(99);
                Gallery.ItemsScene.Put(cell, tapped);
                if (beside != None)
                    Gallery.ItemsScene.Put(Left(cell)!, beside);
                rig.Step(2);
                rig.Tap(cell);
                Assert.True(LevelRig.Game.Level.LeftStep == 98, row + " was refused");
                Rest.Await(rig, row, lent);
                Assert.False(LevelRig.Board.Blocks.Any(cell => cell.StayingNode?.IsItemNode() == true), row + ": an item was left standing");
            }
    }

    [Fact]
    public void Each_item_of_a_turn_adds_five_to_what_scores_after_it_and_the_next_turn_begins_anew()
    {
        using var rig = new LevelRig(text: Rest.Open);
        rig.UntilIdle();
        var (info, cell) = (QZ_NerraGameMain.GameStatistics.GamePuzzleInfo, LevelRig.Board.GetBlock(1, 4)!);
        Gallery.ItemsScene.Put(cell, H1);
        rig.Step(2);
        rig.Tap(cell);
        rig.Until(() => info.Score > 0);
        // The rocket has gone off and scored, so 100 points are booked as 105; once the turn is
        // over the same 100 count as 100.
        Assert.Equal(105, ScoreOf(100));
        rig.UntilIdle();
        Assert.Equal(100, ScoreOf(100));

        int ScoreOf(int points)
        {
            var before = info.Score;
            info.AddScore(points);
            return info.Score - before;
        }
    }

    [Fact]
    public void A_wood_block_stops_one_half_of_a_rocket()
    {
        using var rig = new LevelRig(text: Rest.Open);
        rig.UntilIdle();
        var row = Enumerable.Range(1, 7).Select(x => LevelRig.Board.GetBlock(x, 4)!).ToArray();
        Gallery.ItemsScene.Put(row[2], H1);
        row[4].ExecuteKey(new QZ_NodeKey(PropBlocker, NodeValue.None), true);
        var before = row.Select(cell => cell.StayingNode).ToArray();
        rig.Step(2);
        rig.Tap(row[2]);
        rig.UntilIdle();
        // Compares nodes, not types, so a cell refilled with the same colour still counts as
        // changed. The rocket at index 2 clears 0 and 1 on the left; on the right it takes 3 and
        // the block at 4 and stops, so 5 and 6 keep their nodes.
        Assert.Equal([false, false, false, false, false, true, true], row.Select((cell, x) => cell.StayingNode == before[x]));
        Assert.Empty(rig.Faults);
    }

    [Fact]
    public void A_colour_ball_bursts_without_its_arcs()
    {
        using var rig = new LevelRig(text: Rest.Open);
        rig.UntilIdle();
        // Drains the pool until Spawn gives null, so the ball finds no arc left and must still
        // finish its turn.
        while (PoolManager.Spawn("FX_LightingBolt") != null)
        {
        }
        var cell = LevelRig.Board.GetBlock(4, 4)!;
        Gallery.ItemsScene.Put(cell, All);
        rig.Step(2);
        rig.Tap(cell);
        rig.UntilIdle();
        Assert.DoesNotContain(LevelRig.Board.Blocks, block => block.StayingNode?.IsItemNode() == true);
    }

    [Fact]
    public void A_tile_in_a_bag_does_not_keep_the_glow_of_a_colour_ball()
    {
        using var rig = new LevelRig(text: """
            # Bag: a red tile that the ball can't change
            moves 9
            colours Blue 1
            area 1 1 7 1 : Blue 90
            cell f : Normal Red 3 + FoodBag 2
            grid
            . . . . . . . . .
            . B B B B B B f .
            . . . . . . . . .
            """);
        rig.UntilIdle();
        Gallery.ItemsScene.Put(LevelRig.Board.GetBlock(1, 1)!, All);
        Gallery.ItemsScene.Put(LevelRig.Board.GetBlock(2, 1)!, V1);
        rig.Step(90);
        var lent = Rest.Lent;
        rig.Tap(LevelRig.Board.GetBlock(1, 1)!);
        Rest.Await(rig, "a bag", lent);
    }

    /// <summary>Whatever is under way when a level is left must not reach the next one.</summary>
    [Theory]
    [InlineData(H1, H1)]
    [InlineData(Area3, V1)]
    [InlineData(Area3, Area3)]
    [InlineData(Cross, Cross)]
    [InlineData(All, H1)]
    [InlineData(All, All)]
    [InlineData(SuperGun, Area3)]
    public void A_level_can_be_left_in_the_middle_of_it(NodeType tapped, NodeType beside)
    {
        using var rig = new LevelRig(text: Rest.Open);
        // The level is left at five different moments after the tap. One rig serves them all, so
        // anything left over from one round could also disturb the next.
        foreach (var frames in (int[])[4, 16, 27, 45, 70])
        {
            rig.UntilIdle();
            var cell = LevelRig.Board.GetBlock(4, 4)!;
            Gallery.ItemsScene.Put(cell, tapped);
            Gallery.ItemsScene.Put(Left(cell)!, beside);
            rig.Step(2);
            rig.Tap(cell);
            rig.Step(frames);
            VZ_UILoadLevelManager.LoadLevel();
            rig.UntilNextLevel();
            rig.UntilIdle();
            // Gives late effects of the abandoned level time to show before the check.
            rig.Step(100);
            Rest.Check(rig, $"after {frames} frames");
        }
    }

    private static QZ_NerraBlockInstance? Left(QZ_NerraBlockInstance cell) => cell.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Left);

    /// <summary>
    /// The pattern is false for a null cell and for one without a node, so Left may return null at
    /// the edge.
    /// </summary>
    private static bool IsTile(QZ_NerraBlockInstance? cell) => cell is { StayingNode.Type: Normal };
}
