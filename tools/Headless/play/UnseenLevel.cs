namespace Headless;

/// <summary>A level on its real scene, without a window: the templates, pools and frame order of the game.</summary>
public class UnseenLevel : IDisposable
{
    public const float Frame = 1 / 30f;

    private readonly List<string> faults = [];

    public UnseenLevel(QZ_GameData level, AssetSource assets, uint seed = 1)
    {
        Host = new Host(new HostOptions { DeviceClock = new SetClock(new DateTime(2024, 5, 1)), Random = new RandomSource((int)seed), Assets = assets });
        Host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Error or LogKind.Exception)
                faults.Add(line.Text + line.Trace);
        };
        PuzzleTemplates.Register(Host.Templates);
        Host.Scenes.Add(PuzzleStage.Build((view, top, shadows) => new Controller(level, seed)
        {
            _gamePuzzleScene = view, TopLayer = top, ShadowLayer = shadows, Pools = PuzzlePools.All,
        }));
        Step(3);

        // There are no tables here.
        faults.Clear();
    }

    public Host Host { get; }

    public QZ_NerraBoard Board => QZ_NerraGameMain.QZ_NerraScene.CurrentBoard;

    /// <summary>Whatever was logged as an error.</summary>
    public IReadOnlyList<string> Faults => faults;

    public QZ_NerraBlockInstance Cell(int x, int y) => Board.GetBlock(x, y)!;

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Host.Step(Frame);
    }

    /// <summary>Steps until the board has been at rest for two frames, and tells in how many; -1 when it never was.</summary>
    public int Rest(int longest = 600)
    {
        var idle = 0;
        for (var frame = 1; frame <= longest; frame++)
        {
            Step();
            idle = QZ_NerraGameMain.GameStatistics.AllBlocksIdle && !Board.HasPendingChange ? idle + 1 : 0;
            if (idle == 2)
                return frame;
        }
        return -1;
    }

    public void Remove(QZ_NerraBlockInstance cell) => cell.StayingNode?.Die();

    /// <summary>The board as text, with what keeps each cell busy.</summary>
    public string Print() => BoardText.Write(Board);

    /// <summary>What is not as it must be on a board at rest, or none.</summary>
    public string? FindFault()
    {
        // The bounce at landing does not count as busy.
        Step(8);
        if (FindCause() is { } cause)
            return cause;

        var nodes = new HashSet<QZ_NerraNodeInstance>();
        foreach (var cell in Board.Blocks)
        {
            // It was called, and then another source served the cell.
            if (cell.NodeGenerator.GetPendingNode() is { } waiting)
                nodes.Add(waiting);
            if (Board.GetLockCount(cell.Index) != 0)
                return $"{cell.Coord} is locked";
            if (cell.StayingNode is not { } node)
            {
                if (cell.IsSceneBlock() && IsReached(cell, []))
                    return $"{cell.Coord} is empty, though nodes can fall there";
                continue;
            }
            if (node.StayingBlock != cell || !nodes.Add(node))
                return $"the node on {cell.Coord} takes itself to be on {node.StayingBlock?.Coord}";
            var away = Vector3.Distance(cell.SceneBlock.Object.WorldPosition, node.SceneNode!.Object.WorldPosition);
            if (away > 1e-3f)
                return $"{cell.Coord} shows its node {away} away";
        }
        return nodes.GroupBy(node => node.Type).FirstOrDefault(kind => kind.Count() != Board.GetCurrentNodeTypeCount(kind.Key)) is { } miscounted
            ? $"{miscounted.Count()} {miscounted.Key} lie on the board, and {Board.GetCurrentNodeTypeCount(miscounted.Key)} are counted"
            : null;
    }

    /// <summary>What keeps a board from ever coming to rest, or none that shows: an error, or a node without the view for which its rules wait.</summary>
    public string? FindCause() =>
        faults.FirstOrDefault()
        ?? (Board.Blocks.FirstOrDefault(cell => cell.StayingNode is { SceneNode: null }) is { } blind ? $"{blind.StayingNode!.Type} has no view" : null);

    public void Dispose()
    {
        Host.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Whether anything that falls can come to the cell.</summary>
    private static bool IsReached(QZ_NerraBlockInstance cell, HashSet<QZ_NerraBlockInstance> seen) =>
        cell.Generating
        || seen.Add(cell) && cell.IsSceneBlock() && cell.StayingNode is null or { BasicProp.CanDrop: true }
        && cell.DropNodeFinder.DropInPriority.Exists(source =>
            cell.GetDropLogicNeighbour(source.Dir) is { } from && from.CanAllStatuesDrop() && cell.CanMoveInDir(from, source.Dir) && IsReached(from, seen));

    private sealed class Controller(QZ_GameData level, uint seed) : QZ_GameMain
    {
        protected override bool InitLevel()
        {
            var runtime = QZ_NerraGameMain.Instance.Level;
            runtime.LevelRawData = new QZ_LevelArrangeData.LevelArrangeItem("unseen") { LevelAsset = level };
            runtime.SetData();
            QZ_NodeFactory.InitState(seed, seed);
            MarloFramework.DrumoRandom.InitState(seed, seed);
            return true;
        }
    }
}
