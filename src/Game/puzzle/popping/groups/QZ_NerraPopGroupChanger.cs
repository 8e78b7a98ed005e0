/// <summary>
/// Finds the connected tiles of one colour, and keeps for each cell of the current board the item that its group would
/// become. The tiles ask for that once a frame.
/// </summary>
public sealed class QZ_NerraPopGroupChanger : SimpleSingleton<QZ_NerraPopGroupChanger>
{
    /// <summary>Known this frame: the group shows no item.</summary>
    public const NodeType NoHint = NodeType.Normal;

    private static readonly FastVector2Int[] checkDir =
        [FastVector2Int.Up, FastVector2Int.Down, FastVector2Int.Left, FastVector2Int.Right];

    private readonly List<bool> checkedBoard = [];
    private readonly List<NodeType> determinedTypeCache = [];
    private readonly List<QZ_NerraBlockInstance> scratch = [];

    /// <summary>The group of a cell, that cell first, or none for a lone tile.</summary>
    /// <param name="itemType">The item that the group becomes, or None.</param>
    public List<QZ_NerraBlockInstance>? MakeGroup(QZ_NerraBlockInstance? trigger, out NodeType itemType, bool needActive)
    {
        var group = new List<QZ_NerraBlockInstance>();
        return Fill(trigger, group, out itemType) ? group : null;
    }

    /// <summary>The same in a list that the next call uses again.</summary>
    public List<QZ_NerraBlockInstance>? PeekGroup(QZ_NerraBlockInstance trigger, out NodeType itemType) =>
        Fill(trigger, scratch, out itemType) ? scratch : null;

    /// <summary>The remembered item of a cell: None when it was not computed in this frame.</summary>
    public NodeType FindNodeTypeInCache(int blockIndex) =>
        blockIndex < determinedTypeCache.Count ? determinedTypeCache[blockIndex] : NodeType.None;

    public void SetNodeTypeInCache(int blockIndex, NodeType type)
    {
        if (blockIndex < determinedTypeCache.Count)
            determinedTypeCache[blockIndex] = type;
    }

    public void ResetNodeTypeCache()
    {
        for (var i = 0; i < determinedTypeCache.Count; i++)
            determinedTypeCache[i] = NodeType.None;
    }

    /// <summary>The item beside an item with which it would go off, or none. Among equals the first one counts.</summary>
    /// <param name="quickSearch">Any will do.</param>
    public static QZ_NerraBlockInstance? FindHighestItemNeighbor(QZ_NerraBlockInstance? trigger, bool quickSearch)
    {
        if (!IsFreeItem(trigger))
            return null;
        QZ_NerraBlockInstance? best = null;
        var bestRank = 0;
        for (var i = 0; i < QZ_NerraBlockInstance.StraightDirs; i++)
        {
            var neighbour = trigger!.GetCoordNeighbour(QZ_NerraBlockInstance.Dir[i]);
            if (!IsFreeItem(neighbour))
                continue;
            if (quickSearch)
                return neighbour;
            var rank = NodeTypeHelper.GetRank(neighbour!.StayingNode!.Type);
            if (best == null || rank > bestRank)
                (best, bestRank) = (neighbour, rank);
        }
        return best;

        static bool IsFreeItem(QZ_NerraBlockInstance? block) =>
            block?.StayingNode is { } node && node.IsItemNode() && block.CanAllStatuesSwitch() && node.CanAllPopableSwitch();
    }

    private bool Fill(QZ_NerraBlockInstance? trigger, List<QZ_NerraBlockInstance> group, out NodeType itemType)
    {
        itemType = NodeType.None;
        group.Clear();
        if (trigger?.StayingNode is not { } first)
            return false;

        // The board of the cell, not the current one: later boards are asked while they are still being built.
        var board = trigger.ParentBoard;
        Grow(board.Width * board.Height);
        for (var i = 0; i < checkedBoard.Count; i++)
            checkedBoard[i] = false;

        group.Add(trigger);
        checkedBoard[trigger.Index] = true;
        for (var next = 0; next < group.Count; next++)
            foreach (var step in checkDir)
            {
                if (board.GetBlock(group[next].Coord + step) is not { } block || checkedBoard[block.Index])
                    continue;
                checkedBoard[block.Index] = true;
                if (block.IsCurrentBlock() && block.StayingNode is { } node && node.IsNormalNode() && node.Value == first.Value)
                    group.Add(block);
            }

        if (group.Count == 1 && !first.IsItemNode())
            return false;
        itemType = group.Count switch
        {
            < 5 => NodeType.None,
            5 => NodeType.H1,
            6 => NodeType.V1,
            7 => NodeType.Area3,
            8 => NodeType.Cross,
            <= 12 => NodeType.All,
            _ => NodeType.SuperGun,
        };
        return true;
    }

    private void Grow(int cells)
    {
        while (checkedBoard.Count < cells)
        {
            checkedBoard.Add(false);
            determinedTypeCache.Add(NodeType.None);
        }
    }
}
