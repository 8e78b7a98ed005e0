using MarloFramework;

namespace Tests.Puzzle.Items;

/// <summary>What must hold when an item, a power or a boost is over.</summary>
internal static class Rest
{
    /// <summary>A board with nothing in the way, and a target out of reach.</summary>
    public const string Open = """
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

    /// <summary>The longest that an effect is lent for.</summary>
    private const int Effects = 160;

    /// <summary>Views and effects that are neither cells nor living nodes.</summary>
    public static int Lent => PoolManager.SpawnedCount - LevelRig.Board.Blocks.Count - LevelRig.Board.NodeHolder.Nodes.Count;

    /// <summary>Waits until everything is over: nothing is held, lent or still to come.</summary>
    public static void Await(LevelRig rig, string row, int lent)
    {
        rig.UntilIdle();
        rig.Step(Effects);
        rig.UntilIdle();
        Check(rig, row);
        Assert.True(lent == Lent, $"{row}: {Lent - lent} views or effects were not given back");
        Assert.True(LogicTimer.Instance.PendingCount + DrumoCoroutine.Instance.RoutineCount == 0, row + ": something is still to come");
    }

    /// <summary>Leaves the level as it stands; the next one must play as if nothing had been.</summary>
    public static void PlayNextLevel(LevelRig rig)
    {
        VZ_UILoadLevelManager.LoadLevel();
        rig.UntilNextLevel();
        rig.UntilIdle();
        Assert.True(rig.TapBest());
        rig.UntilIdle();
        Assert.Empty(rig.Faults);
    }

    /// <summary>All cells and nodes of a resting board are free.</summary>
    public static void Check(LevelRig rig, string row)
    {
        foreach (var cell in LevelRig.Board.Blocks)
        {
            Assert.True(LevelRig.Board.GetLockCount(cell.Index) == 0, $"{row}: {cell} has {LevelRig.Board.GetLockCount(cell.Index)} locks");
            Assert.True(cell.StayingNode?.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle) != false, $"{row}: {cell} is {cell.StayingNode?.FSM?.CurrentId}");
        }
        Assert.False(QZ_PlaneUtility.IsPlaneFlying || LevelRig.Board.SGManager.HavePendingGun, row);
        Assert.True(rig.Faults.Count == 0, $"{row}: {rig.Describe()}");
    }
}
