/*
 * Looks for start nodes by trial and takes them back when they do not fit. GeneraterNodes walks
 * the whole board depth first, with a stack of cell indexes as its memory of where to return.
 * IsPotentialPlaceLegal works on a given list of cells: it first counts which colours could cover
 * them all, then tries those colours one after another. Both place nodes on the real board, have
 * PlaceSameGroupNode carry a colour to the rest of a preset group, and use FormsGroup to spot
 * tiles that would pop at once.
 */
using MarloFramework;

/// <summary>Start boards under conditions, found by trying.</summary>
public static partial class QZ_InitNodes
{
    /// <summary>
    /// Counts rounds of the search loop, not time.
    /// </summary>
    private const int sDfsMaxTime = 2500;

    /// <summary>Fills the empty cells one by one and goes back where nothing fits. False when it takes too long.</summary>
    /// <param name="withoutLegal">Tiles that pop together are welcome.</param>
    public static bool GeneraterNodes(bool withoutLegal, QZ_NerraBoard board)
    {
        // The lists have one place more than there are cells, because GoTo also writes to the
        // index after the last cell, which marks the end.
        var groups = GetGroupDictionary(board);
        var colours = new Dictionary<NodeValue, int>();
        var tried = new List<QZ_NodeInitProp>[board.Blocks.Count + 1];
        var isPlaced = new bool[board.Blocks.Count + 1];
        var way = new Stack<int>();
        GoTo(0);

        for (var round = 0; way.TryPeek(out var index); round++)
        {
            if (index >= board.Blocks.Count)
                return true;
            // Nodes placed so far stay on the board when the search gives up here.
            if (round >= sDfsMaxTime)
                return false;

            var block = board.Blocks[index];
            // A cell met again with its node placed means that a later cell failed, so the node
            // goes and another is drawn.
            if (isPlaced[index])
                CancelNode(block);
            isPlaced[index] = false;

            if (!block.IsSceneBlock())
            {
                // Popped before going on, so that a later failure returns past this cell to one
                // that has a choice.
                way.Pop();
                GoTo(index + 1);
            }
            else if (block.StayingNode != null)
            {
                way.Pop();
                // If the fixed node pops with its neighbours, nothing is pushed and the next round
                // changes an earlier cell.
                if (withoutLegal || !FormsGroup(block))
                    GoTo(index + 1);
            }
            else if (Place(block, tried[index]))
            {
                isPlaced[index] = true;
                GoTo(index + 1);
            }
            else
            {
                way.Pop();
                // An empty list means that no node was ever offered, so the cell stays empty and
                // the search moves on. Otherwise all offers failed, and the cell before has to
                // change.
                if (tried[index].Count == 0)
                    GoTo(index + 1);
            }
        }
        return false;

        void GoTo(int index)
        {
            way.Push(index);
            // Refusals are forgotten on each new visit, since they held only for the neighbours of
            // that time.
            tried[index] = [];
            isPlaced[index] = false;
        }

        bool Place(QZ_NerraBlockInstance block, List<QZ_NodeInitProp> refused)
        {
            while (block.GenerateStartUpNode(refused, colours) is { } node)
            {
                block.Stay(node);

                // The cell may have changed the kind of what was drawn.
                refused.Add(new QZ_NodeInitProp(node.Type, node.Value));
                // Refuses the whole colour, not just this kind, so the next draw brings another
                // colour.
                refused.AddRange(board.InitProp.List.Select(entry => entry.Prop).Where(prop => prop.Value == node.Value));
                // The left side runs even with withoutLegal, because PlaceSameGroupNode also fills
                // the rest of the group.
                if (PlaceSameGroupNode(board, groups, block) && !FormsGroup(block) || withoutLegal)
                {
                    if (node.Value != NodeValue.None)
                        AddValue(node.Value, colours, 1);
                    return true;
                }
                CancelSameGroupNode(groups, block);
            }
            return false;
        }
    }

    /// <summary>Tries to give all the cells one colour, so that none of them pops with its neighbours.</summary>
    public static bool IsPotentialPlaceLegal(
        QZ_NerraBoard board, List<QZ_NerraBlockInstance> blockList,
        Dictionary<NodeValue, int> nodeTypeDic, Dictionary<int, List<QZ_NerraBlockInstance>> groupDic)
    {
        GetNodeType(board, blockList, nodeTypeDic);
        return PlaceLegalMatch(board, blockList, nodeTypeDic, groupDic);
    }

    /// <summary>How many of the cells have each colour or could take it.</summary>
    private static void GetNodeType(QZ_NerraBoard board, List<QZ_NerraBlockInstance> blockList, Dictionary<NodeValue, int> nodeTypeDic)
    {
        nodeTypeDic.Clear();
        var free = 0;
        foreach (var block in blockList)
            if (block.StayingNode is { } node)
            {
                // Other kinds add to no colour, so a list that holds one cannot reach a full
                // count.
                if (node.IsNormalNode())
                    AddValue(node.Value, nodeTypeDic, 1);
            }
            else if (block.IsInitSpecified())
                return;
            else
                free++;

        // With three cells, one of colour A and two free, A reaches 1 + 2 = 3 and can cover them;
        // a colour with no tile there reaches only 2.
        foreach (var entry in board.InitProp.List)
            if (entry is { ForceWeight: > 0, Prop.Type: NodeType.Normal })
                AddValue(entry.Prop.Value, nodeTypeDic, free);
    }

    private static bool PlaceLegalMatch(
        QZ_NerraBoard board, List<QZ_NerraBlockInstance> blockList,
        Dictionary<NodeValue, int> nodeTypeDic, Dictionary<int, List<QZ_NerraBlockInstance>> groupDic)
    {
        const int Colours = 6;
        var first = DrumoRandom.Range(0, Colours);
        for (var i = 0; i < Colours; i++)
        {
            // Starts at a random colour and wraps around: from 4 the order is 4, 5, 0, 1, 2, 3.
            var colour = (NodeValue)((first + i) % Colours);
            if (nodeTypeDic.TryGetValue(colour, out var count) && count >= blockList.Count && PlaceLegalMatch(board, blockList, colour, groupDic))
                return true;
        }
        return false;
    }

    private static bool PlaceLegalMatch(
        QZ_NerraBoard board, List<QZ_NerraBlockInstance> blockList,
        NodeValue nodeValue, Dictionary<int, List<QZ_NerraBlockInstance>> groupDic)
    {
        for (var i = 0; i < blockList.Count; i++)
        {
            var block = blockList[i];
            // A group only counts against the cell when its node has the wanted colour.
            if (Fill(block) && !(block.StayingNode?.Value == nodeValue && FormsGroup(block)))
                continue;
            // Includes the cell that failed. Nodes that the level specified stay; others go, along
            // with their preset group.
            foreach (var done in blockList.Take(i + 1))
                if (!done.IsInitSpecified())
                    CancelSameGroupNode(groupDic, done);
            return false;
        }
        return true;

        bool Fill(QZ_NerraBlockInstance block)
        {
            if (block.StayingNode != null)
                return true;
            // The key holds a clone, so changing its type leaves the board's own list alone.
            var key = GetKeyWithNodeValue(board, nodeValue);
            key.Prop.Type = block.NodeGenerator.IsInitDiscolorBall ? NodeType.DiscolorBall
                : block.NodeGenerator.IsInitJigsawPiece ? NodeType.JigsawPiece : NodeType.Normal;
            if (block.GenerateSpecificNode(key) is not { } node)
                return false;
            block.Stay(node);
            return PlaceSameGroupNode(board, groupDic, block);
        }
    }
}
