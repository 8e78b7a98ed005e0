using Content;
using TamselFramework;

namespace Tests.Puzzle.Elements;

/// <summary>Each kind of obstacle has a level of its own. It can be won, and once more on the same pools.</summary>
public sealed class GalleryTests
{
    public static TheoryData<string> Levels =>
        [.. LevelContent.GalleryFiles(new ContentFolders(Path.Combine(Repository.Root, "content"), "")).Select(file => Path.GetFileNameWithoutExtension(file))];

    /// <summary>What a level could leave behind.</summary>
    private readonly record struct Held(int Listeners, int Lent, int Timers, int Routines, int Tweens);

    [Theory]
    [MemberData(nameof(Levels))]
    public void Is_won_twice_and_leaves_nothing_behind(string level)
    {
        using var rig = new LevelRig(2, File.ReadAllText(Path.Combine(Repository.Root, "content", "levels", "gallery", level + ".txt")));
        var first = Win(rig, level);
        QZ_GameLevelManager.Instance.SetLevelFromExtern("test", "", "", "");
        rig.UntilNextLevel();
        Assert.Equal(first, Win(rig, level));
    }

    private static Held Win(LevelRig rig, string level)
    {
        rig.UntilIdle();
        rig.Step(30);
        var start = new Held(
            MarloEventManager.Instance.ListenerCount, PoolManager.SpawnedCount - LevelRig.Board.NodeHolder.Nodes.Count,
            LogicTimer.Instance.PendingCount, rig.Host.Routines.Count + DrumoCoroutine.Instance.RoutineCount, 0);
        for (var taps = 0; ; taps++)
        {
            Assert.True(taps < 200, $"{level} goes on for ever. {rig.Describe()}");
            rig.Until(() => LevelRig.Game.State != GameState.Running || QZ_NerraGameMain.CanPlayerClick && LevelRig.Scene.IsInIdle());
            Assert.True(rig.Faults.Count == 0, $"{level}: {rig.Describe()}");
            if (LevelRig.Game.State != GameState.Running)
                break;
            foreach (var cell in LevelRig.Board.Blocks)
                Assert.True(LevelRig.Board.GetLockCount(cell.Index) == 0, $"{level}: {cell} is locked\n{rig.Describe()}");
            if (!TapNearest(rig))
                rig.Step(30);
        }
        rig.Until(() => LevelRig.Game.State is not (GameState.Ending or GameState.LastBonus));
        Assert.True(LevelRig.Game.Level.TrueForWin, $"{level} was lost. {rig.Describe()}");
        Assert.True(rig.Faults.Count == 0, $"{level}: {rig.Describe()}");
        return start;
    }

    /// <summary>Taps the group that touches the most obstacles, or an item where that reaches more.</summary>
    private static bool TapNearest(LevelRig rig)
    {
        const int item = 12;
        var groups = LevelRig.Board.GetActiveNormalBlocks().Where(IsFree)
            .Select(cell => QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out _, false)).OfType<List<QZ_NerraBlockInstance>>()
            .Select(group => (Cell: group[0], Worth: group.Count + 3 * Gain(group) + 3 * group.Concat(group.SelectMany(cell => cell.GetActiveNeighbours(false))).Distinct().Sum(Worth)));
        var items = LevelRig.Board.GetActiveItemBlocks(NodeType.None).Where(IsFree).Select(cell => (Cell: cell, Worth: item + Worth(cell)));
        var best = groups.Concat(items).MaxBy(tap => tap.Worth).Cell;
        if (best == null)
            return false;
        rig.Tap(best);
        return true;

        static bool IsFree(QZ_NerraBlockInstance cell) => cell.CanAllStatuesSwitch() && cell.StayingNode!.CanAllPopableSwitch();
    }

    /// <summary>How many cells get grass.</summary>
    private static int Gain(List<QZ_NerraBlockInstance> group) =>
        group.Exists(HasGrass) ? group.Count(cell => !HasGrass(cell)) : 0;

    private static bool HasGrass(QZ_NerraBlockInstance cell) => cell.PuzzleStatuses.Contains(PopableElementType.Grass);

    private static int Worth(QZ_NerraBlockInstance cell)
    {
        var layers = 0;
        foreach (var layer in cell.PuzzleStatuses)
            layers += layer is QZ_BlockNerraState and not (QZ_Brick or QZ_Grass) ? 1 : 0;
        return layers + (cell.StayingNode is { } node && (!node.IsNormalNode() && !node.IsItemNode() || node.PuzzleStatuses.Contains(PopableElementType.WaterDrop)) ? 1 : 0);
    }
}
