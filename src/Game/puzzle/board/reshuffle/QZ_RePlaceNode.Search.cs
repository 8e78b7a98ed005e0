using MarloFramework;
using ColourQueues = System.Collections.Generic.List<(NodeValue Colour, System.Collections.Generic.Queue<QZ_NerraNodeInstance> Nodes)>;

/// <summary>Lays nodes out so that no group arises: on a whole area, going back where it gets stuck, or one swap away from a pattern.</summary>
public static partial class QZ_RePlaceNode
{
    /// <summary>How often the search may come to one cell.</summary>
    public const int DFS_MAX_TIME = 50;

    /// <summary>False when no way was found; the nodes are in their queues again then.</summary>
    /// <param name="withOutLegal">Groups don't matter.</param>
    /// <param name="hasNodes">The cells that get a node, by column and row.</param>
    public static bool PlaceNode(ColourQueues nodeTypeDic, bool withOutLegal, bool[,] hasNodes, QZ_NerraBoard board)
    {
        var itor = board.GetActiveBlockEnumerator();
        itor.Reset();
        var checkStack = new Stack<QZ_NerraBlockInstance>();
        var steps = new Dictionary<QZ_NerraBlockInstance, Step>();
        if (!PushNextToStack(checkStack, itor, steps))
            return true;
        while (checkStack.TryPeek(out var cell) && ++steps[cell].Visits <= DFS_MAX_TIME)
        {
            RevertStayingNodeIfNeed(steps, nodeTypeDic, cell);
            itor.SeekTo(cell);
            if (!Fill(cell, steps[cell]))
                checkStack.Pop();
            else if (!PushNextToStack(checkStack, itor, steps))
                return true;
        }
        foreach (var cell in checkStack)
            RevertStayingNodeIfNeed(steps, nodeTypeDic, cell);
        return false;

        bool Fill(QZ_NerraBlockInstance cell, Step step)
        {
            if (cell.StayingNode != null || !hasNodes[cell.Coord.x, cell.Coord.y])
            {
                var isFirst = !step.WasPassed;
                step.WasPassed = true;
                return isFirst && (withOutLegal || cell.StayingNode == null || !FormsGroup(cell));
            }
            while (GetRandIndex(nodeTypeDic, step.Tried) is >= 0 and var colour)
            {
                step.Tried.Add(colour);
                cell.Stay(nodeTypeDic[colour].Nodes.Peek());
                if (withOutLegal || !FormsGroup(cell))
                {
                    nodeTypeDic[colour].Nodes.Dequeue();
                    step.Taken = colour;
                    return true;
                }
                cell.Leave();
            }
            return false;
        }
    }

    /// <summary>Lays out tiles of one colour so that one swap completes a pattern. Returns their cells, or none.</summary>
    /// <param name="hasNodes">The cells that may get a node, by column and row.</param>
    public static List<QZ_NerraBlockInstance>? PlaceLegalMatch(
        IReadOnlyList<MatchPattern> patternList, ColourQueues nodeTypeDic, bool[,] hasNodes, QZ_NerraBoard board)
    {
        var target = GetMaxNodeValue(nodeTypeDic);
        return QZ_PlaceNodes.GetPotentialPlace(patternList, Check, board);

        bool Check(List<QZ_NerraBlockInstance> cells)
        {
            var colour = cells.FindLast(static cell => cell.StayingNode != null)?.StayingNode!.Value ?? target;
            if (cells.TrueForAll(cell => cell.StayingNode is { } node ? node.Value == colour : Fill(cell, colour)))
                return true;
            ResetState(cells, nodeTypeDic, hasNodes);
            return false;
        }

        bool Fill(QZ_NerraBlockInstance cell, NodeValue colour)
        {
            if (!hasNodes[cell.Coord.x, cell.Coord.y] || QueueOf(nodeTypeDic, colour) is not { Count: > 0 } queue)
                return false;
            cell.Stay(queue.Dequeue());
            return !FormsGroup(cell);
        }
    }

    /// <summary>The colour with the most nodes left, the first of equals; None when there are none.</summary>
    public static NodeValue GetMaxNodeValue(ColourQueues nodeTypeDic) =>
        nodeTypeDic.Exists(static entry => entry.Nodes.Count > 0) ? nodeTypeDic.MaxBy(static entry => entry.Nodes.Count).Colour : NodeValue.None;

    /// <summary>Empties those of the cells that are marked; their nodes go back into the queues.</summary>
    public static void ResetState(List<QZ_NerraBlockInstance> hadTryList, ColourQueues nodeTypeDic, bool[,] hasNodes)
    {
        foreach (var cell in hadTryList)
            if (hasNodes[cell.Coord.x, cell.Coord.y] && cell.StayingNode is { } node && QueueOf(nodeTypeDic, node.Value) is { } queue)
            {
                queue.Enqueue(node);
                cell.Leave();
            }
    }

    /// <summary>Goes on to the next cell, where nothing has been tried yet; false behind the last one.</summary>
    private static bool PushNextToStack(
        Stack<QZ_NerraBlockInstance> checkStack, QZ_NerraBoardActiveBlockEnumerator itor, Dictionary<QZ_NerraBlockInstance, Step> hadTryValueList)
    {
        if (!itor.MoveNext())
            return false;
        checkStack.Push(itor.Current);
        hadTryValueList[itor.Current] = new Step { Visits = hadTryValueList.GetValueOrDefault(itor.Current)?.Visits ?? 0 };
        return true;
    }

    /// <summary>Gives back the node that the search has put on a cell.</summary>
    private static void RevertStayingNodeIfNeed(Dictionary<QZ_NerraBlockInstance, Step> hadTryValueList, ColourQueues queueList, QZ_NerraBlockInstance block)
    {
        var step = hadTryValueList[block];
        if (step.Taken < 0)
            return;
        queueList[step.Taken].Nodes.Enqueue(block.StayingNode!);
        block.Leave();
        step.Taken = -1;
    }

    /// <summary>Draws a colour that was not tried yet, by how many of its nodes are left; -1 when there is none.</summary>
    private static int GetRandIndex(ColourQueues queueList, List<int> hadTryList)
    {
        var total = 0;
        for (var i = 0; i < queueList.Count; i++)
            total += hadTryList.Contains(i) ? 0 : queueList[i].Nodes.Count;
        var draw = DrumoRandom.Range(0, total);
        for (var i = 0; i < queueList.Count; i++)
            if (!hadTryList.Contains(i) && (draw -= queueList[i].Nodes.Count) < 0)
                return i;
        return -1;
    }

    private static bool FormsGroup(QZ_NerraBlockInstance cell) => QZ_NerraPopGroupChanger.Instance.PeekGroup(cell, out _) != null;

    private static Queue<QZ_NerraNodeInstance>? QueueOf(ColourQueues queues, NodeValue colour) => queues.Find(entry => entry.Colour == colour).Nodes;

    /// <summary>What the search has done at one cell.</summary>
    private sealed class Step
    {
        public readonly List<int> Tried = [];
        public int Taken = -1;
        public int Visits;
        public bool WasPassed;
    }
}
