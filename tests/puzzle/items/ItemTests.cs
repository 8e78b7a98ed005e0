using MarloFramework;
using static NodeType;

namespace Tests.Puzzle.Items;

public sealed class ItemTests
{
    private const string Open = """
        # Open: nothing in the way
        moves 99
        colours Red 40, Blue 40, Green 40, Yellow 40
        area 1 1 7 7 : Red 9000
        grid
        . g g g g g g g .
        . * * * * * * * .
        . * * * * * * * .
        . * * * * * * * .
        . * * * * * * * .
        . * * * * * * * .
        . * * * * * * * .
        . * * * * * * * .
        . . . . . . . . .
        """;

    private static readonly NodeType[] kinds = [H1, V1, Area3, Cross, All, SuperGun];

    private static int Lent => PoolManager.SpawnedCount - LevelRig.Board.Blocks.Count - LevelRig.Board.NodeHolder.Nodes.Count;

    /// <summary>Each item alone, and each pair tapped from either side.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_goes_off_the_board_comes_to_rest(int seed)
    {
        using var rig = new LevelRig(text: Open);
        DrumoRandom.InitState((uint)seed, (uint)seed);
        rig.UntilIdle();
        var random = new Random(seed);
        var lent = Lent;
        foreach (var tapped in kinds.Append(V1Plus))
            foreach (var beside in kinds.Append(None))
            {
                var row = $"{tapped} with {beside}, seed {seed}";
                var cell = LevelRig.Board.GetBlock(random.Next(2, 8), random.Next(1, 8))!;
                LevelRig.Game.SetMoveStep(99);
                ItemsScene.Put(cell, tapped);
                if (beside != None)
                    ItemsScene.Put(cell.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Left)!, beside);
                rig.Step(2);
                rig.Tap(cell);
                Assert.True(LevelRig.Game.Level.LeftStep == 98, row + " was refused");
                rig.UntilIdle();
                rig.Step(100);
                rig.UntilIdle();
                CheckRest(rig, row);
                Assert.False(LevelRig.Board.Blocks.Any(cell => cell.StayingNode?.IsItemNode() == true), row + ": an item was left standing");
                Assert.True(lent == Lent, $"{row}: {Lent - lent} views or effects were not given back");
                Assert.True(LogicTimer.Instance.PendingCount + DrumoCoroutine.Instance.RoutineCount == 0, row + ": something is still to come");
            }
    }

    /// <summary>Whatever is under way when a level is left must not reach the next one.</summary>
    [Theory]
    [InlineData(H1, H1)]
    [InlineData(Area3, V1)]
    [InlineData(Area3, Area3)]
    [InlineData(Cross, Cross)]
    [InlineData(All, H1)]
    [InlineData(All, All)]
    public void A_level_can_be_left_in_the_middle_of_it(NodeType tapped, NodeType beside)
    {
        using var rig = new LevelRig(text: Open);
        foreach (var frames in (int[])[4, 16, 27, 45, 70])
        {
            rig.UntilIdle();
            var cell = LevelRig.Board.GetBlock(4, 4)!;
            ItemsScene.Put(cell, tapped);
            ItemsScene.Put(cell.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Left)!, beside);
            rig.Step(2);
            rig.Tap(cell);
            rig.Step(frames);
            VZ_UILoadLevelManager.LoadLevel();
            rig.UntilNextLevel();
            rig.UntilIdle();
            rig.Step(100);
            CheckRest(rig, $"after {frames} frames");
        }
    }

    private static void CheckRest(LevelRig rig, string row)
    {
        foreach (var cell in LevelRig.Board.Blocks)
        {
            Assert.True(LevelRig.Board.GetLockCount(cell.Index) == 0, $"{row}: {cell} has {LevelRig.Board.GetLockCount(cell.Index)} locks");
            Assert.True(cell.StayingNode?.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle) != false, $"{row}: {cell} is {cell.StayingNode?.FSM?.CurrentId}");
        }
        Assert.True(rig.Faults.Count == 0, $"{row}: {rig.Describe()}");
    }
}
