using Quarvel.LevelData;

namespace Tests.Puzzle;

/// <summary>A level on a real scene, without a window: the templates, pools and frame order of the game.</summary>
internal sealed class BoardRig : IDisposable
{
    public const float Frame = 1 / 30f;

    private readonly List<string> faults = [];

    public BoardRig(QZ_GameData level, uint seed = 1)
    {
        Host = new Host(new HostOptions { DeviceClock = new SetClock(new DateTime(2024, 5, 1)), Random = new RandomSource(7), Assets = new RuleAssets() });
        Host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Error or LogKind.Exception)
                faults.Add(line.Text + line.Trace);
        };
        PuzzleTemplates.Register(Host.Templates);
        Host.Scenes.Add(PuzzleScene.Build((view, top, shadows) => new Controller(level, seed)
        {
            _gamePuzzleScene = view, TopLayer = top, ShadowLayer = shadows, Pools = PuzzlePools.All,
        }));
        Step(3);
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
            idle = QZ_NerraGameMain.GameStatistics.AllBlocksIdle ? idle + 1 : 0;
            if (idle == 2)
                return frame;
        }
        return -1;
    }

    public void Remove(QZ_NerraBlockInstance cell) => cell.StayingNode?.Die();

    /// <summary>The board as text, with what keeps each cell busy.</summary>
    public string Print()
    {
        var text = new System.Text.StringBuilder();
        for (var y = Board.Height - 1; y >= 0; y--)
        {
            for (var x = 0; x < Board.Width; x++)
                text.Append(Mark(Cell(x, y)).PadRight(14));
            text.AppendLine();
        }
        return text.ToString();

        string Mark(QZ_NerraBlockInstance cell)
        {
            var node = cell.StayingNode;
            var mark = cell.InvalidBlock ? "." : cell.Generating ? "g" : node == null ? "_" : $"{node.Type.ToString()[0]}{node.Value.ToString()[0]}";
            if (node != null && !node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
                mark += ":" + node.FSM?.CurrentId;
            if (node?.DropTarget.targetBlock is { } target)
                mark += ">" + target.Coord;
            return Board.GetLockCount(cell.Index) is not 0 and var locks ? mark + "#" + locks : mark;
        }
    }

    /// <summary>What holds for every board at rest.</summary>
    public void CheckRest()
    {
        // The bounce at landing does not count as busy.
        Step(8);
        Assert.True(Faults.Count == 0, string.Join("\n", Faults.Take(5)));
        var nodes = new HashSet<QZ_NerraNodeInstance>();
        foreach (var cell in Board.Blocks)
        {
            // It was called, and then another source served the cell.
            if (cell.NodeGenerator.GetPendingNode() is { } waiting)
                nodes.Add(waiting);
            Assert.True(Board.GetLockCount(cell.Index) == 0, $"{cell} is locked\n{Print()}");
            if (cell.StayingNode is not { } node)
            {
                Assert.False(cell.IsSceneBlock() && IsReached(cell, []), $"{cell}\n{Print()}");
                continue;
            }
            Assert.Same(cell, node.StayingBlock);
            Assert.True(nodes.Add(node));
            var away = Vector3.Distance(cell.SceneBlock.Object.WorldPosition, node.SceneNode!.Object.WorldPosition);
            Assert.True(away < 1e-3f, $"{cell} shows its node {away} away\n{Print()}");
        }
        Assert.All(nodes.GroupBy(node => node.Type), kind => Assert.Equal(kind.Count(), Board.GetCurrentNodeTypeCount(kind.Key)));
    }

    /// <summary>Whether anything that falls can come to the cell.</summary>
    private static bool IsReached(QZ_NerraBlockInstance cell, HashSet<QZ_NerraBlockInstance> seen) =>
        cell.Generating
        || seen.Add(cell) && cell.IsSceneBlock() && cell.StayingNode is null or { BasicProp.CanDrop: true }
        && cell.DropNodeFinder.DropInPriority.Exists(source =>
            cell.GetDropLogicNeighbour(source.Dir) is { } from && cell.CanMoveInDir(from, source.Dir) && IsReached(from, seen));

    public void Dispose() => Host.Dispose();

    private sealed class Controller(QZ_GameData level, uint seed) : QZ_GameMain
    {
        protected override void HandleStarted()
        {
            var runtime = QZ_NerraGameMain.Instance.Level;
            runtime.LevelRawData = new QZ_LevelArrangeData.LevelArrangeItem("test") { LevelAsset = level };
            runtime.SetData();
            QZ_NodeFactory.InitState(seed, seed);
            MarloFramework.DrumoRandom.InitState(seed, seed);
            StartGame();
        }
    }
}
