using Engine;

namespace Content;

/// <summary>The game as it is played, without a window and faster: its content, its scenes, its panels and its frame order.</summary>
public class PlayedLevel : IDisposable
{
    public const float Frame = 1 / 30f;
    private const float Patience = 30;

    private readonly List<string> faults = [];

    /// <param name="level">The level to begin with.</param>
    /// <param name="named">A level outside the sequence, in its place.</param>
    /// <param name="seed">Below 1000: tells apart the games of one level.</param>
    public PlayedLevel(AssetSource assets, int level, string? named = null, int seed = 7)
    {
        Clock = new SetClock(new DateTime(2024, 5, 1).AddMilliseconds(seed));
        Host = new Host(new HostOptions { Assets = assets, DeviceClock = Clock, Random = new RandomSource(seed) });
        Host.Log.Written += line =>
        {
            // A level that lies in no bundle is reported, and played all the same.
            if (line.Kind is LogKind.Error or LogKind.Exception && !line.Text.StartsWith("LoadLevel", StringComparison.Ordinal))
                faults.Add(line.Text + "\n" + line.Trace);
        };
        StartOptions.Current = new StartOptions { Level = level };
        GameScenes.Register(Host);
        if (named != null)
            QZ_GameLevelManager.Instance.SetLevelFromExtern(named, "", "", "");
        Host.Scenes.Load(StartScene.Name);
        Wait(static () => QZ_NerraGameMain.IsGamePlaying);
    }

    public Host Host { get; }

    /// <summary>The time of day; it stands still.</summary>
    public SetClock Clock { get; }

    public static QZ_NerraGameMain Game => QZ_NerraGameMain.Instance;

    public static QZ_NerraSceneInstance Scene => QZ_NerraGameMain.QZ_NerraScene;

    public static QZ_NerraBoard Board => Scene.CurrentBoard;

    public static bool CanTap => QZ_NerraGameMain.CanPlayerClick && Scene.IsInIdle();

    /// <summary>Whatever was logged as an error.</summary>
    public IReadOnlyList<string> Faults => faults;

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
            Host.Step(Frame);
    }

    /// <summary>Steps until it holds, and returns the frames that it took, or -1 when it never did.</summary>
    public int Wait(Func<bool> holds, float seconds = Patience)
    {
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            if (holds())
                return frame;
            Step();
        }
        return -1;
    }

    public void Tap(QZ_NerraBlockInstance cell)
    {
        Host.Input.Tap(cell.SceneBlock.Object.OnScreen());
        Step(3);
    }

    /// <summary>Plays like somebody who looks at the targets, until the level is decided. False when it hangs.</summary>
    public bool TryPlay()
    {
        while (true)
        {
            if (Wait(static () => CanTap || Game.State is not (GameState.Starting or GameState.Prepare or GameState.Running)) < 0)
                return false;
            if (Game.State != GameState.Running)
                return true;
            if (!TapBest())
                Step(30);
        }
    }

    /// <summary>Taps what looks most useful; false when there is nothing to tap.</summary>
    public bool TapBest()
    {
        var best = Board.Blocks
            .Where(cell => cell.StayingNode is { } node && cell.CanAllStatuesSwitch() && node.CanAllPopableSwitch())
            .Select(cell => (Cell: cell, Use: Use(cell))).MaxBy(choice => choice.Use);
        if (best.Use <= 0)
            return false;
        Tap(best.Cell);
        return true;
    }

    public string Describe() => QZ_NerraGameMain.IsGamePlaying && Scene.FSM != null
        ? $"{Game.State}, {(QZ_NerraSceneFSM.StateUniqueId)(Scene.FSM.CurrentStateID)}, {Game.Level.LeftStep} moves, targets {Game.GetTargetLeft()}\n"
            + $"{BoardText.Write(Board)}{Busy()}\n{string.Join("\n", faults.Take(5))}"
        : "no game\n" + string.Join("\n", faults.Take(5));

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Tiles that are wanted count more, and so do those under a collectable and every obstacle that a group hits beside it.</summary>
    private static int Use(QZ_NerraBlockInstance cell)
    {
        const int item = 9, wanted = 2, obstacle = 3, layer = 3, carries = 2, makesItem = 4;
        var node = cell.StayingNode!;
        if (node.IsItemNode())
            return item + CountLayers(cell);
        if (!node.IsNormalNode() || QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out var left, false) is not { } group)
            return 0;
        var isWanted = Scene.GetTargetCount(QZ_TargetToNodeTypeConfiguration.GetTargetType(node)) > 0;
        return group.Count * (isWanted ? wanted : 1)
            + (left == NodeType.None ? 0 : makesItem)
            + layer * (group.Sum(CountLayers) + GrassGain(group))
            + carries * group.Count(IsUnderCollectable)
            + obstacle * QZ_ExtraPopListFinder.InitExtraPopList(group).Count(static beside =>
                (beside.StayingNode?.BasicProp.PopMethodTypeByNeighBour.HasFlag(EliminateType.PlayerClick) ?? false)
                || beside.IsJellyStayingBlock() || beside.IsWallPaperStayingBlock() || beside.PuzzleStatuses.Contains(PopableElementType.Chain2));
    }

    /// <summary>What lies on the cell and its tile, and can be broken or collected.</summary>
    private static int CountLayers(QZ_NerraBlockInstance cell)
    {
        var count = 0;
        foreach (var layer in cell.PuzzleStatuses)
            count += layer is QZ_NerraState and not (QZ_Brick or QZ_Grass or QZ_NoHidden) ? 1 : 0;
        foreach (var layer in cell.StayingNode!.PuzzleStatuses)
            count += layer is QZ_NerraState ? 1 : 0;
        return count;
    }

    /// <summary>On how many cells of a group grass would spread.</summary>
    private static int GrassGain(List<QZ_NerraBlockInstance> group)
    {
        var covered = group.Count(static cell => cell.PuzzleStatuses.Contains(PopableElementType.Grass));
        return covered > 0 ? group.Count - covered : 0;
    }

    private static bool IsUnderCollectable(QZ_NerraBlockInstance cell)
    {
        for (var above = cell; above != null; above = above.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Up))
            if (above.StayingNode is { } node && node.IsDropCollectNode())
                return true;
        return false;
    }

    /// <summary>What keeps the board from resting.</summary>
    private static string Busy() => string.Join("\n",
    [
        .. Board.Blocks.Where(cell => cell.IsLocked()).Select(cell => $"{cell} has {Board.GetLockCount(cell.Index)} locks"),
        .. Board.NodeHolder.Nodes.Where(node => !node.IsBlockIdle() || node.IsTeleporting)
            .Select(node => $"{node} at {node.Coord} is {node.FSM?.CurrentId}, on its way to {node.DropTarget.targetBlock?.Coord}"),
    ]);
}
