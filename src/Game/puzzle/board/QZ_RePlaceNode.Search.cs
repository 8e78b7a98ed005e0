using MarloFramework;

/// <summary>Lays nodes out on a whole area so that no group arises, going back where it gets stuck.</summary>
public static partial class QZ_RePlaceNode
{
    /// <summary>How often the search may come to one cell.</summary>
    public const int DFS_MAX_TIME = 50;

    /// <summary>False when no way was found; the nodes are in their queues again then.</summary>
    /// <param name="withOutLegal">Groups don't matter.</param>
    /// <param name="hasNodes">The cells that get a node, by column and row.</param>
    public static bool PlaceNode(
        List<(NodeValue Colour, Queue<QZ_NerraNodeInstance> Nodes)> nodeTypeDic, bool withOutLegal, bool[,] hasNodes, QZ_NerraBoard board)
    {
        var cells = board.GetActiveBlockEnumerator().GetAllBlocks();
        var steps = new Stack<Step>([new Step()]);
        var visits = new int[cells.Count];
        while (steps.TryPeek(out var step))
        {
            var index = steps.Count - 1;
            if (index == cells.Count)
                return true;

            var cell = cells[index];
            TakeBack(cell, step);
            if (++visits[index] > DFS_MAX_TIME)
                break;
            if (Fill(cell, step))
                steps.Push(new Step());
            else
                steps.Pop();
        }
        for (var index = steps.Count - 1; steps.TryPop(out var step); index--)
            TakeBack(cells[index], step);
        return false;

        bool Fill(QZ_NerraBlockInstance cell, Step step)
        {
            var isOpen = cell.StayingNode == null && hasNodes[cell.Coord.x, cell.Coord.y];
            if (!isOpen)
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

        void TakeBack(QZ_NerraBlockInstance cell, Step step)
        {
            if (step.Taken < 0)
                return;
            nodeTypeDic[step.Taken].Nodes.Enqueue(cell.StayingNode!);
            cell.Leave();
            step.Taken = -1;
        }
    }

    private static bool FormsGroup(QZ_NerraBlockInstance cell) => QZ_NerraPopGroupChanger.Instance.PeekGroup(cell, out _) != null;

    /// <summary>Draws a colour that was not tried yet, by how many of its nodes are left; -1 when there is none.</summary>
    private static int GetRandIndex(List<(NodeValue Colour, Queue<QZ_NerraNodeInstance> Nodes)> queueList, List<int> hadTryList)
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

    /// <summary>What the search has done at one cell.</summary>
    private sealed class Step
    {
        public readonly List<int> Tried = [];
        public int Taken = -1;
        public bool WasPassed;
    }
}
