using MarloFramework;
using static QZ_NerraScene;

/// <summary>
/// Finds the cells onto which a board's popcorn is thrown, and throws it. Plain tiles come first, then items; those where the
/// level does not want popcorn come last.
/// </summary>
public sealed class QZ_PopCornManager(QZ_NerraBoard _owner)
{
    private const string FlyingLayer = "NodeUpperLayer";

    /// <summary>A pair of cells, and the way from the first to the second.</summary>
    private static readonly PuzzleDir[] ways = [PuzzleDir.Right, PuzzleDir.Up];

    /// <summary>Puts the parts with which a board starts together to boxes.</summary>
    public static void GeneratePopCorn(IReadOnlyList<QZ_NerraBlockInstance> blocks) =>
        QZ_NerraCombinedNode.Combine(blocks, NodeType.SubPCornBox, NodeType.PCornBox);

    // Bars

    public bool HasRoomForBars() => FindTwoApart(Pairs()) != null;

    /// <summary>Two pairs of cells that have none in common, the best ones that there are; none when there are no two.</summary>
    public List<PuzzleBlockGroup>? FindPositionForPCornBar()
    {
        var candidates = new List<PuzzleBlockGroup>();
        foreach (var group in Pairs().GroupBy(pair => pair.Score).OrderByDescending(group => group.Key))
        {
            var drawn = group.ToList();
            SortAlgorithm.Shuffle(drawn);
            candidates.AddRange(drawn);
            if (FindTwoApart(candidates) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Throws a bar out of each half of a box.</summary>
    public void GenerateCornBar(IReadOnlyList<QZ_NerraNodeInstance> boxParts, List<PuzzleBlockGroup> groups)
    {
        for (var i = 0; i < groups.Count; i++)
        {
            var group = groups[i];
            var start = (boxParts[i].SceneNode!.Object.WorldPosition + boxParts[i + 2].SceneNode!.Object.WorldPosition) / 2;
            if (Launch(NodeType.PCornBar, start) is not QZ_GameNerraNodePCornBar view)
                continue;
            view.SetDirection(group.Dir);
            Fly(view, group.MiddlePosition(), group.Members, NodeType.SubPCornBar, () =>
            {
                var first = group.Members[0];
                var bar = (QZ_NerraCombinedNode)QZ_NodeFactory.CreateNodeInstance(new QZ_NodeKey(NodeType.PCornBar, NodeValue.None), first, group.Members)!;
                bar.SetStayingBlock(first);
                view.BindNodeInstance(bar);
                bar.BindSceneNode(view);
                view.SetRow();
                view.StopFlying();
            });
        }
    }

    // Pieces

    public bool HasRoomForPieces(int total) => GeneratePCornScorePanel().Count >= total;

    /// <summary>So many cells, the best ones that there are; none when there are fewer.</summary>
    public List<QZ_NerraBlockInstance>? FindPositionForPCornPiece(int total)
    {
        var scores = GeneratePCornScorePanel();
        if (scores.Count < total)
            return null;
        var found = new List<QZ_NerraBlockInstance>();
        foreach (var group in scores.GroupBy(entry => entry.Value, entry => entry.Key).OrderByDescending(group => group.Key))
        {
            var left = group.ToList();
            for (; left.Count > 0 && found.Count < total; left.RemoveAt(left.Count - 1))
            {
                SortAlgorithm.DoSwitch(left, left.Count - 1, DrumoRandom.Range(0, left.Count));
                found.Add(left[^1]);
            }
        }
        return found;
    }

    public void GenerateCornPieces(QZ_NerraNodeInstance cornBar, List<QZ_NerraBlockInstance> blockInstances)
    {
        foreach (var cell in blockInstances)
        {
            if (Launch(NodeType.PCornPiece, cornBar.SceneNode!.Object.WorldPosition) is not QZ_GameNerraNodePCornPiece view)
                continue;
            view.StartToFly();
            Fly(view, cell.SceneBlock.Object.WorldPosition, [cell], NodeType.PCornPiece, () => QZ_GameMain.UnloadObject(view.Object));
        }
    }

    /// <summary>A view without a node yet, over the place from which it is thrown.</summary>
    private QZ_GameNerraNode? Launch(NodeType type, Vector3 from)
    {
        if (PoolManager.Spawn(QZ_NodeFactory.LoadNode(new QZ_NodeInitProp(type, NodeValue.None)))?.Get<QZ_GameNerraNode>() is not { } view)
            return null;
        view.Object.SetParent(_owner.BoardView.GetGridLayer(FlyingLayer));
        view.Reset();
        view.Object.WorldPosition = from + QZ_SwitchConfiguration.Instance.PopCornGenerateOffset;
        view.Object.Scale = Vector3.One;
        return view;
    }

    /// <summary>The tiles wait for it. They make way when it lands, and count like any other that leaves.</summary>
    private static void Fly(QZ_GameNerraNode view, Vector3 target, List<QZ_NerraBlockInstance> cells, NodeType becomes, TamselFramework.Callback landed)
    {
        foreach (var cell in cells)
            cell.StayingNode?.Lock();
        QZ_GameNerraEffect.PlayPopCornFlyAnimation(target, view.Object, () =>
        {
            foreach (var cell in cells)
            {
                cell.StayingNode?.UnLock();
                cell.ExecuteKey(new QZ_NodeKey(becomes, NodeValue.None), false);
            }
            landed();
        });
    }

    // Scores

    /// <summary>The cells onto which popcorn can be thrown, with what speaks for them.</summary>
    private Dictionary<QZ_NerraBlockInstance, int> GeneratePCornScorePanel()
    {
        var scores = new Dictionary<QZ_NerraBlockInstance, int>();
        foreach (var cell in _owner.GetActiveBlockEnumerator().GetAllBlocks())
            if (Score(cell) is > 0 and var score)
                scores.Add(cell, score);
        return scores;
    }

    private static int Score(QZ_NerraBlockInstance cell)
    {
        if (cell.InvalidBlock || cell.StayingNode is not { } node || !cell.CanAllPopableSwitch() || !node.CanAllPopableSwitch()
            || !node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
            return -1;
        var isWanted = cell.CanBecomePCorn && node.Type != NodeType.JigsawPiece;
        return node.IsNormalNode() ? isWanted ? 10000 : 100 : node.IsItemNode() ? isWanted ? 1000 : 10 : -1;
    }

    private List<PuzzleBlockGroup> Pairs()
    {
        var scores = GeneratePCornScorePanel();
        var pairs = new List<PuzzleBlockGroup>();
        foreach (var (cell, score) in scores)
            foreach (var dir in ways)
                if (cell.GetCoordNeighbour(dir) is { } other && scores.TryGetValue(other, out var otherScore) && cell.CanMoveInDir(other, dir))
                    pairs.Add(new PuzzleBlockGroup { Members = [cell, other], Score = score + otherScore, Dir = dir });
        return pairs;
    }

    private static List<PuzzleBlockGroup>? FindTwoApart(List<PuzzleBlockGroup> pairs)
    {
        for (var i = 0; i < pairs.Count; i++)
            for (var j = i + 1; j < pairs.Count; j++)
                if (!pairs[i].Members.Exists(pairs[j].Members.Contains))
                    return [pairs[i], pairs[j]];
        return null;
    }
}
