/*
 * Rates the cells of one board so that QZ_PlaneUtility can choose where paper planes fly.
 * InitScore sets the starting values, then either CalculateScore adds points for the open targets
 * or CalculateScoreInFinalStage sets fixed ranks. CalculateScore picks score lists from
 * QZ_PlaneTargetConfiguration by target type and sums them into one array. The caller then lowers
 * cells through the indexer and skips those that IsPossible refuses. The passes share _crossCount,
 * so the order of Cells decides which cross earns points.
 */
using Quarvel.LevelData;
using static PopableElementType;
using static QZ_GameTargetType;
using Pair = QZ_PlaneTargetConfiguration.Pair;

/// <summary>What each cell of a board is worth to a paper plane.</summary>
internal sealed class PlaneScores(QZ_NerraBoard board, QZ_NerraBlockInstance? trigger)
{
    /// <summary>
    /// Indexed by cell.Index, so a cell must come from this board.
    /// </summary>
    private readonly int[] scores = new int[board.Blocks.Count];

    /// <summary>A plane has been counted already; only the first one attracts others.</summary>
    private int _crossCount;

    /// <summary>In the order in which they are counted.</summary>
    public List<QZ_NerraBlockInstance> Cells { get; } = board.GetActiveBlockEnumerator().GetAllBlocks();

    private static QZ_PlaneTargetConfiguration Config => QZ_PlaneTargetConfiguration.Instance;

    private IEnumerable<QZ_NerraBlockInstance> JellyCells => Cells.Where(static cell => cell.IsJellyStayingBlock());

    public int this[QZ_NerraBlockInstance cell]
    {
        get => scores[cell.Index];
        set => scores[cell.Index] = value;
    }

    /// <summary>Other scores may have been added to the one that rules a cell out.</summary>
    public bool IsPossible(QZ_NerraBlockInstance cell) => this[cell] > QZ_PlaneUtility.INVALID_BLOCK_SCORE / 2;

    /// <summary>Where a plane can land. What touches its start is hit by the start itself.</summary>
    public void InitScore()
    {
        // Later passes still add to a ruled-out cell: -1000000 plus 200 is -999800, far below the
        // -500000 at which IsPossible cuts. A neighbour of the trigger starts at -1, so it loses
        // to an otherwise equal cell but can still be taken.
        foreach (var cell in Cells)
            this[cell] = !cell.IsActiveSceneBlock() ? QZ_PlaneUtility.INVALID_BLOCK_SCORE : trigger != null && cell.IsNeighbourBlock(trigger) ? -1 : 0;
    }

    /// <summary>The bonus after a won level: obstacles before tiles, and items last.</summary>
    public void CalculateScoreInFinalStage()
    {
        // These values replace the earlier ones. Only normal nodes keep what InitScore gave, 0 or
        // -1, and so rank between 100 and -100.
        foreach (var cell in Cells)
            if (!cell.IsActiveSceneBlock() || cell.StayingNode is not { } node)
                this[cell] = QZ_PlaneUtility.INVALID_BLOCK_SCORE;
            else if (node.IsItemNode())
                this[cell] = -100;
            else if (!node.IsNormalNode())
                this[cell] = 100;
    }

    /// <summary>What helps with the open targets. What is hidden by jelly is reached through the jelly.</summary>
    public void CalculateScore()
    {
        // allHidden stays true unless a target clears it, so with no open target the base scores
        // are skipped too.
        var (allHidden, jellySeen, jellyTarget) = (true, false, false);
        // The board's current sub-targets come first, then its own targets, and those of the scene
        // only when both are empty.
        var targets = board.SubTarget is { Count: > 0 } area ? area : board.TargetHandler.GetTargets();
        if (targets.Count == 0)
            targets = QZ_NerraGameMain.QZ_NerraScene.GetTargets();
        foreach (var target in targets)
        {
            if (target.Count <= 0)
                continue;
            _crossCount = 0;
            var type = QZ_TargetToNodeTypeConfiguration.TargetToNodeType(target.Type);
            var colour = QZ_TargetToNodeTypeConfiguration.TargetToNodeValue(target.Type);
            var hidden = IsTargetHideByJelly(type, colour, out var seen);
            jellySeen |= seen;
            jellyTarget |= target.Type is QZ_GameTargetType.Jelly or QZ_GameTargetType.Cherry;
            // A null result leaves allHidden as it was.
            if (ScoreTarget(target, type, colour, hidden) is { } stays)
                allHidden &= stays;
        }
        if (allHidden)
            return;

        // Crosses counted for a target must not use up the one that may score in this pass.
        _crossCount = 0;
        // Jelly cells get no base score when some target was seen under jelly and jelly itself is
        // not asked for.
        foreach (var cell in Cells)
            if (!jellySeen || jellyTarget || !cell.IsJellyStayingBlock())
                this[cell] += GetAllBlockScore(cell, Config.BaseScores);
    }

    /// <summary>Whether nothing but hidden things is left of it afterwards; none when that says nothing.</summary>
    private bool? ScoreTarget(LevelTarget target, NodeType type, NodeValue colour, bool hidden)
    {
        switch (target.Type)
        {
            case DropCollect or DropOut or DropCollect2 or DropCollect3 or DropCollect4:
                ScoreCollectables(colour, hidden);
                return hidden ? null : false;
            // With the trigger on grass only cells without grass score; the empty list gives the
            // others 0.
            case ClearGrass when trigger != null && trigger.PuzzleStatuses.Contains(Grass):
                ScoreLayer(Config.NoGrassScores, [], static cell => cell.PuzzleStatuses.Contains(Grass));
                return hidden;
            case ClearGrass:
                ScoreLayer([], Config.GrassScores, static cell => HasLayer(cell, Grass));
                return hidden;
            case ClearIce or FindHidden:
                ScoreLayer(Config.NoIceScores, Config.IceScores, static cell => HasLayer(cell, Ice));
                return hidden;
            case QZ_GameTargetType.WaterDrop:
                ScoreLayer(Config.NoWaterDropScores, Config.WaterDropScores, static cell => HasLayer(cell, PopableElementType.WaterDrop));
                ScoreLaunchers(NodeType.Launcher, colour);
                return hidden;
            case QZ_GameTargetType.WaterDrop2:
                // A drop on a cell without a node does not count here, so that cell is scored from
                // the other list.
                ScoreLayer(Config.NoWaterDropScores, Config.WaterDropScores,
                    static cell => HasLayer(cell, PopableElementType.WaterDrop2) && cell.StayingNode != null);
                if (board.CanGenerateTarget(QZ_GameTargetType.WaterDrop2))
                    ScoreLaunchers(NodeType.Launcher2, colour);
                return hidden;
            case QZ_GameTargetType.Jelly or QZ_GameTargetType.Cherry:
                ScoreLayer(Config.NoJellyScores, Config.JellyScores, static cell => cell.IsJellyStayingBlock());
                return hidden;
            case MusicBox:
                // Each kind is looked up under its own type, and passing false keeps the points on
                // boxes outside jelly.
                ScoreNodes(NodeType.MusicBox, colour, false);
                ScoreNodes(NodeType.MusicBoxEmpty, colour, false);
                return hidden;
            case QZ_GameTargetType.SpreadingIce:
                ScoreNodes(type, colour, false, acceptEmpty: true);
                return hidden;
            case QZ_GameTargetType.DiscolorBall:
                ScoreNodes(type, colour, false);
                ScoreNodes(NodeType.Jupiter, colour, false);
                return hidden;
            default:
                ScoreNodes(type, colour, hidden);
                return hidden ? null : false;
        }
    }

    private bool IsTargetHideByJelly(NodeType type, NodeValue colour, out bool seen)
    {
        var cells = QZ_BlockListHelper.GetActiveBlocks(Cells, type, colour, false);
        seen = cells.Exists(static cell => cell.IsJellyStayingBlock());
        // TrueForAll is true for an empty list, so seen keeps a target without cells from counting
        // as hidden.
        return seen && cells.TrueForAll(static cell => cell.IsJellyStayingBlock());
    }

    /// <summary>Clears the way of collectables, or frees those that are held.</summary>
    private void ScoreCollectables(NodeValue colour, bool hidden)
    {
        if (hidden)
        {
            foreach (var cell in JellyCells)
                this[cell] += Config.CannotDropScore;
            return;
        }

        // A set, so that a cell below two collectables is scored once.
        var path = new HashSet<QZ_NerraBlockInstance>();
        foreach (var cell in QZ_BlockListHelper.GetActiveBlocks(Cells, NodeType.DropCollect, colour, false))
            if (cell.CanAllStatuesDrop() && cell.StayingNode!.PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanDrop()))
                path.UnionWith(QZ_NerraBlockInstance.GetDropPath(cell, Cells, bSkipNodeCheck: false, bNoLow: true));
            else if (cell.StayingNode!.BasicProp.CanDrop && !cell.IsJellyStayingBlock())
                this[cell] += Config.CannotDropScore;
        foreach (var cell in path)
            this[cell] += GetAllBlockScore(cell, Config.DropScores);
    }

    private void ScoreLayer(List<Pair> without, List<Pair> with, Func<QZ_NerraBlockInstance, bool> hasLayer)
    {
        foreach (var cell in Cells)
            this[cell] += GetAllBlockScore(cell, hasLayer(cell) ? with : without);
    }

    private void ScoreLaunchers(NodeType type, NodeValue colour) => ScoreNodes(type, colour, IsTargetHideByJelly(type, colour, out _));

    private void ScoreNodes(NodeType type, NodeValue colour, bool hidden, bool acceptEmpty = false)
    {
        // For a hidden target every jelly cell earns the points, not just those that cover it.
        // Otherwise cells under jelly are left out.
        var cells = hidden
            ? JellyCells
            : QZ_BlockListHelper.GetActiveBlocks(Cells, type, colour, acceptEmpty).Where(static cell => !cell.IsJellyStayingBlock());
        foreach (var cell in cells)
            this[cell] += GetNodeTypeScore(type, Config.TargetScores);
    }

    private int GetAllBlockScore(QZ_NerraBlockInstance cell, List<Pair> pairs)
    {
        // Returning here also leaves _crossCount untouched, so an empty list uses up no cross.
        if (pairs.Count == 0)
            return 0;
        // Layers of the cell, layers of its node and the node's type add up: 10, 20 and 30 make
        // 60.
        var score = LayerScore(cell.PuzzleStatuses, pairs);
        return cell.StayingNode is { } node ? score + LayerScore(node.PuzzleStatuses, pairs) + GetNodeTypeScore(node.Type, pairs) : score;
    }

    private int GetNodeTypeScore(NodeType type, List<Pair> pairs)
    {
        // Find gives a default pair, and so 0, when nothing matches. None is shut out because it
        // marks the pairs meant for layers.
        var score = pairs.Find(pair => pair.nodeType == type && type != NodeType.None).Score;
        if (QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.TotalCrossTargetThisTurn > 0)
            return type is NodeType.Cross or NodeType.HV1 or NodeType.Area3 or NodeType.All ? 0 : score;
        // The count rises only for a cross: with a score of 50, three crosses in one pass get 50,
        // 0 and 0.
        return type == NodeType.Cross && _crossCount++ > 0 ? 0 : score;
    }

    private static int LayerScore(QZ_IPoppableList layers, List<Pair> pairs)
    {
        var score = 0;
        foreach (var layer in layers)
            score += pairs.Find(pair => pair.poppable == layer.PopableType && pair.nodeType == NodeType.None).Score;
        return score;
    }

    /// <summary>
    /// Looks at the cell and at its node, unlike the grass case with a trigger on grass, which
    /// looks at the cell alone.
    /// </summary>
    private static bool HasLayer(QZ_NerraBlockInstance cell, PopableElementType kind) =>
        cell.PuzzleStatuses.Contains(kind) || cell.StayingNode != null && cell.StayingNode.PuzzleStatuses.Contains(kind);
}
