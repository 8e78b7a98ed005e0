using PuzzleDir = QZ_NerraScene.PuzzleDir;

/// <summary>
/// Gives the tiles of a board without a move new places, so that some of one colour touch. No tile is made or recoloured,
/// and a placement that fails has changed nothing.
/// </summary>
public static partial class QZ_RePlaceNode
{
    private const int LargestGroup = 7;

    private static readonly PuzzleDir[] Straight = [PuzzleDir.Down, PuzzleDir.Left, PuzzleDir.Up, PuzzleDir.Right];

    public static bool GetLegalReplace(QZ_NerraBoard board)
    {
        var cells = new List<QZ_NerraBlockInstance>();
        var nodes = new List<QZ_NerraNodeInstance>();
        var byColour = FindAllNodeForReShuffle(cells, nodes, board, board.ActiveRect);
        return TryToPlaceNode(cells, nodes, byColour) || TryToPlaceOneNode(cells, nodes);
    }

    /// <summary>Fills the cells that take part and the nodes on them, and returns the tiles by colour, in the order in which the colours were met.</summary>
    public static List<(NodeValue Colour, Queue<QZ_NerraNodeInstance> Nodes)> FindAllNodeForReShuffle(
        List<QZ_NerraBlockInstance> ownerBlockList, List<QZ_NerraNodeInstance> reShuffleNodes, QZ_NerraBoard board, FastRectInt rect)
    {
        var byColour = new List<(NodeValue Colour, Queue<QZ_NerraNodeInstance> Nodes)>();
        for (var y = rect.yMin; y < rect.yMax; y++)
            for (var x = rect.xMin; x < rect.xMax; x++)
            {
                if (board.GetBlock(x, y) is not { StayingNode: { } node } block || !node.CanBeShuffled())
                    continue;
                ownerBlockList.Add(block);
                reShuffleNodes.Add(node);
                // Nothing else makes a group, whatever its colour.
                if (!node.IsNormalNode())
                    continue;
                var index = byColour.FindIndex(entry => entry.Colour == node.Value);
                if (index < 0)
                {
                    index = byColour.Count;
                    byColour.Add((node.Value, new()));
                }
                byColour[index].Nodes.Enqueue(node);
            }
        return byColour;
    }

    /// <summary>Puts up to seven tiles of the most frequent colour together, from a random cell on. The others close up.</summary>
    public static bool TryToPlaceNode(
        List<QZ_NerraBlockInstance> reShuffleBlocks, List<QZ_NerraNodeInstance> reShuffleNodes,
        List<(NodeValue Colour, Queue<QZ_NerraNodeInstance> Nodes)> nodeTypeDic)
    {
        // MaxBy keeps the first of equals.
        var chosen = nodeTypeDic.Select(entry => entry.Nodes).MaxBy(nodes => nodes.Count);
        var section = Sections(reShuffleBlocks).MaxBy(cells => cells.Count);
        if (chosen is not { Count: > 1 } || section is not { Count: > 1 })
            return false;

        foreach (var block in reShuffleBlocks)
            block.Leave();
        var count = Math.Min(Math.Min(chosen.Count, section.Count), LargestGroup);
        var first = section[Host.Current.Random.Range(0, section.Count)];
        section.Remove(first);
        List<QZ_NerraBlockInstance> order = [first];
        FindAllNeighboringBlocks(first, section, order, -1);
        for (var i = 0; i < count; i++)
            Place(chosen.Dequeue(), order[i], reShuffleBlocks, reShuffleNodes);
        PlaceRest(reShuffleBlocks, reShuffleNodes);
        return true;
    }

    /// <summary>Puts one tile beside another of its colour that stays where it is, in the played area: one outside gives no move.</summary>
    public static bool TryToPlaceOneNode(List<QZ_NerraBlockInstance> reShuffleBlocks, List<QZ_NerraNodeInstance> reShuffleNodes)
    {
        foreach (var node in reShuffleNodes.Where(node => node.IsNormalNode()))
            foreach (var block in reShuffleBlocks)
                foreach (var dir in Straight)
                {
                    if (block.GetCoordNeighbour(dir) is not { StayingNode: { } beside } neighbour || reShuffleBlocks.Contains(neighbour)
                        || !neighbour.IsCurrentBlock() || !beside.IsNormalNode() || beside.Value != node.Value)
                        continue;
                    foreach (var cell in reShuffleBlocks)
                        cell.Leave();
                    Place(node, block, reShuffleBlocks, reShuffleNodes);
                    PlaceRest(reShuffleBlocks, reShuffleNodes);
                    return true;
                }
        return false;
    }

    /// <summary>Moves the cells that hang together with the first one from the available ones to the section, the nearest first.</summary>
    /// <param name="needed">Stops at so many cells; -1 takes all.</param>
    public static void FindAllNeighboringBlocks(
        QZ_NerraBlockInstance firstBlock, List<QZ_NerraBlockInstance> availableBlocks, List<QZ_NerraBlockInstance> currentSection, int needed)
    {
        var queue = new Queue<QZ_NerraBlockInstance>([firstBlock]);
        while (queue.TryDequeue(out var block))
            foreach (var dir in Straight)
            {
                if (block.GetCoordNeighbour(dir) is not { } neighbour || !availableBlocks.Remove(neighbour))
                    continue;
                currentSection.Add(neighbour);
                queue.Enqueue(neighbour);
                if (needed > 0 && currentSection.Count >= needed)
                    return;
            }
    }

    private static List<List<QZ_NerraBlockInstance>> Sections(List<QZ_NerraBlockInstance> cells)
    {
        var sections = new List<List<QZ_NerraBlockInstance>>();
        List<QZ_NerraBlockInstance> left = [.. cells];
        while (left.Count > 0)
        {
            List<QZ_NerraBlockInstance> section = [left[0]];
            left.RemoveAt(0);
            FindAllNeighboringBlocks(section[0], left, section, -1);
            sections.Add(section);
        }
        return sections;
    }

    private static void Place(
        QZ_NerraNodeInstance node, QZ_NerraBlockInstance block, List<QZ_NerraBlockInstance> blocks, List<QZ_NerraNodeInstance> nodes)
    {
        block.Stay(node);
        blocks.Remove(block);
        nodes.Remove(node);
    }

    private static void PlaceRest(List<QZ_NerraBlockInstance> blocks, List<QZ_NerraNodeInstance> nodes)
    {
        for (var i = 0; i < blocks.Count; i++)
            blocks[i].Stay(nodes[i]);
    }
}
