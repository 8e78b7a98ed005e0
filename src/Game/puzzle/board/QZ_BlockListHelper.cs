/*
 * Turns yes-or-no questions about a cell into small filter objects, which GetBlocks joins with a
 * logical and. The ready-made filters keep no changing state, so one shared object of each is
 * enough; filters that depend on a kind, a colour or a set of cells come from the two factory
 * methods. The GetActive methods put FilterActiveSceneBlock first, so holes, generators and cells
 * outside the played area are gone before any node is looked at. Filters differ in what they say
 * about an empty cell, so check that before combining them.
 */
using static PopableElementType;

/// <summary>Picks cells by conditions.</summary>
public static class QZ_BlockListHelper
{
    public static readonly BlockFilter FilterActiveSceneBlock = new ActiveSceneBlockFilter();
    public static readonly BlockFilter FilterCurrentSceneBlock = new CurrentSceneBlockFilter();
    public static readonly BlockFilter FilterIdleNodeBlock = new IdleNodeBlockFilter();
    public static readonly BlockFilter FilterMovableNodeBlock = new NodeMovableFilter();
    public static readonly BlockFilter FilterItemBlock = new ItemBlockFilter();
    /// <summary>
    /// Plain tiles of any colour, since None leaves the colour open; empty cells fail.
    /// </summary>
    public static readonly BlockFilter FilterNormalBlock = GetSpecificTypeNodeTypeBlock(NodeType.Normal, NodeValue.None, false);
    public static readonly BlockFilter FilterBareBlock = new BareBlockFilter();
    public static readonly BlockFilter FilterNoWaterDropBlock = new NoWaterDropBlockFilter();
    public static readonly BlockFilter FilterNoFoodBagBlock = new NoFoodBagBlockFilter();
    public static readonly BlockFilter FilterCanPopLockNode = new CanPopNodeFilter();
    public static readonly BlockFilter FilterCanMatchBlock = new CanMatchBlockFilter();
    public static readonly BlockFilter FilterJellyBlock = new IsJellyBlock();
    public static readonly BlockFilter FilterNoJellyBlock = new NoJellyBlock();
    public static readonly BlockFilter FilterNoWallPaperBlock = new NoWallPaperBlock();
    public static readonly BlockFilter FilterNoJigsawBoardBlock = new NoJigsawBoardBlock();
    public static readonly BlockFilter FilterNoBoosterSkip = new NoBoosterSkip();
    public static readonly BlockFilter FilterSpreadingIce = new SpreadingIceBlockFilter();
    public static readonly BlockFilter FilterNoSpreadingIce = new NoSpreadingIceBlockFilter();
    public static readonly BlockFilter FilterFoam = new FoamFilter();

    /// <summary>The cells that pass every filter, in their order.</summary>
    public static List<QZ_NerraBlockInstance> GetBlocks(IEnumerable<QZ_NerraBlockInstance> cells, params ReadOnlySpan<BlockFilter> filters)
    {
        var accepted = new List<QZ_NerraBlockInstance>();
        foreach (var cell in cells)
        {
            var passes = true;
            // Stops at the first filter that refuses, so cheap or narrowing filters belong in
            // front. With no filters every cell passes, and a cell listed twice is returned twice.
            for (var i = 0; i < filters.Length && passes; i++)
                passes = filters[i].Accept(cell);
            if (passes)
                accepted.Add(cell);
        }
        return accepted;
    }

    /// <summary>
    /// AcceptEmptyBlock alone decides about a cell without a node; kind and colour are not asked
    /// then.
    /// </summary>
    public static BlockFilter GetSpecificTypeNodeTypeBlock(NodeType type, NodeValue value, bool AcceptEmptyBlock) =>
        new SpecificTypeNodeTypeBlockFilter(AcceptEmptyBlock, type, value);

    /// <summary>
    /// The neighbours are worked out once, when the filter is made. Build a new one after the
    /// played area or the set of cells changes.
    /// </summary>
    public static BlockFilter GetNeighbourBlockFilter(IEnumerable<QZ_NerraBlockInstance> cells) => new NeighbourBlockFilter(cells);

    /// <summary>
    /// With bAcceptEmpty, cells without a node are added, but still no holes or generators, because
    /// the first filter has refused those.
    /// </summary>
    public static List<QZ_NerraBlockInstance> GetActiveBlocks(
        IEnumerable<QZ_NerraBlockInstance> cells, NodeType type, NodeValue value, bool bAcceptEmpty) =>
        GetBlocks(cells, FilterActiveSceneBlock, GetSpecificTypeNodeTypeBlock(type, value, bAcceptEmpty));

    public static List<QZ_NerraBlockInstance> GetActiveNormalBlocks(IEnumerable<QZ_NerraBlockInstance> cells) =>
        GetActiveBlocks(cells, NodeType.Normal, NodeValue.None, false);

    /// <param name="item">None for any; <see cref="NodeType.HV1"/> for a rocket of either direction.</param>
    public static List<QZ_NerraBlockInstance> GetActiveItemBlocks(IEnumerable<QZ_NerraBlockInstance> cells, NodeType item) =>
        GetBlocks(cells, FilterActiveSceneBlock, FilterItemBlock, GetSpecificTypeNodeTypeBlock(item, NodeValue.None, false), FilterIdleNodeBlock);

    /// <summary>
    /// Needs no active filter of its own, as the bare test already includes that one.
    /// </summary>
    public static List<QZ_NerraBlockInstance> GetBareBlocks(IEnumerable<QZ_NerraBlockInstance> cells) => GetBlocks(cells, FilterBareBlock);

    public static List<QZ_NerraBlockInstance> GetNoWaterDropBlocks(IEnumerable<QZ_NerraBlockInstance> cells) => GetBlocks(cells, FilterNoWaterDropBlock);

    public static List<QZ_NerraBlockInstance> GetNoBoosterSkipBlocks(IEnumerable<QZ_NerraBlockInstance> cells) => GetBlocks(cells, FilterNoBoosterSkip);

    public abstract class BlockFilter
    {
        public abstract bool Accept(QZ_NerraBlockInstance block);
    }

    /// <summary>
    /// Demands both a cell on which nodes can stand and a place in the area played now.
    /// </summary>
    public sealed class ActiveSceneBlockFilter : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => block.IsActiveSceneBlock();
    }

    /// <summary>
    /// Asks only about the played area, so a hole or generator that is marked as current passes
    /// here and fails in ActiveSceneBlockFilter.
    /// </summary>
    public sealed class CurrentSceneBlockFilter : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => block.IsCurrentBlock();
    }

    public sealed class IdleNodeBlockFilter : BlockFilter
    {
        /// <summary>
        /// An empty cell counts as idle, for no node is busy on it. Add a filter that demands a
        /// node where one is needed.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.StayingNode?.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle) ?? true;
    }

    public sealed class NodeMovableFilter : BlockFilter
    {
        /// <summary>
        /// As with idle nodes, an empty cell passes.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.StayingNode?.CanMove() ?? true;
    }

    public sealed class ItemBlockFilter : BlockFilter
    {
        /// <summary>
        /// An empty cell fails, which is why GetActiveItemBlocks returns no empty cells although
        /// its idle filter would let them through.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.StayingNode?.IsItemNode() ?? false;
    }

    public sealed class BareBlockFilter : BlockFilter
    {
        /// <summary>
        /// The overload without a direction also demands an active cell, so a hole fails even if no
        /// layer objects. The layers of the node are not asked.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.CanAllStatuesSwitch();
    }

    public sealed class NoWaterDropBlockFilter : BlockFilter
    {
        /// <summary>
        /// Looks in two places: for WaterDrop among the layers of the node and for WaterDrop2 among
        /// those of the cell.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => !block.IsWaterDropStayingBlock();
    }

    public sealed class NoFoodBagBlockFilter : BlockFilter
    {
        /// <summary>
        /// The bag is sought only among the layers of the node, so an empty cell passes.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => !block.IsFoodBagStayingBlock();
    }

    public sealed class CanPopNodeFilter : BlockFilter
    {
        /// <summary>
        /// Without a node there is nothing to pop, so an empty cell fails.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.StayingNode?.CanLockInPop() ?? false;
    }

    public sealed class CanMatchBlockFilter : BlockFilter
    {
        /// <summary>
        /// Asks the layers of the cell and not its node. A hole or an empty cell passes when no
        /// layer objects, so combine this with other filters to get real tiles.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.CanAllStatusCanMatch();
    }

    public sealed class IsJellyBlock : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => block.IsJellyStayingBlock();
    }

    public sealed class NoJellyBlock : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => !block.IsJellyStayingBlock();
    }

    public sealed class NoWallPaperBlock : BlockFilter
    {
        /// <summary>
        /// Searches the layers of the cell, not those of its node; a cell without a node can
        /// therefore fail too.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => !block.PuzzleStatuses.Contains(WallPaper);
    }

    public sealed class NoJigsawBoardBlock : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => !block.PuzzleStatuses.Contains(JigsawBoard);
    }

    public sealed class NoBoosterSkip : BlockFilter
    {
        /// <summary>
        /// The flag comes from the level data and says nothing about what stands on the cell now.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => !block.IsBoosterSkip;
    }

    public sealed class SpreadingIceBlockFilter : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => block.IsSpreadingIceBlock();
    }

    public sealed class NoSpreadingIceBlockFilter : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) => !block.IsSpreadingIceBlock();
    }

    public sealed class FoamFilter : BlockFilter
    {
        /// <summary>
        /// True for both Foam and HardFoam nodes; an empty cell fails.
        /// </summary>
        public override bool Accept(QZ_NerraBlockInstance block) => block.CanSpreadFoam();
    }

    /// <summary>By kind and colour; None accepts any. One collectable stands for all four.</summary>
    public sealed class SpecificTypeNodeTypeBlockFilter(bool AcceptEmptyBlock, NodeType NodeType, NodeValue NodeValue) : BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block)
        {
            if (block.StayingNode is not { } node)
                return AcceptEmptyBlock;
            // Answers before the colour is compared, so a NodeValue passed along with DropCollect
            // has no effect.
            if (NodeType == NodeType.DropCollect)
                return node.IsDropCollectNode();
            // HV1 is matched against the two directions: with HV1 asked for, an H1 or V1 node
            // passes and a node of type HV1 itself does not. Other kinds must be equal.
            var isKind = NodeType == NodeType.None
                || (NodeType == NodeType.HV1 ? node.Type is NodeType.H1 or NodeType.V1 : node.Type == NodeType);
            // Kind and colour must both fit. Normal with None takes each plain tile, while None
            // with a colour takes every node of that colour, whatever its kind.
            return isKind && (NodeValue == NodeValue.None || node.Value == NodeValue);
        }
    }

    /// <summary>The played cells next to any of these, themselves included where two of them touch.</summary>
    public sealed class NeighbourBlockFilter(IEnumerable<QZ_NerraBlockInstance> cells) : BlockFilter
    {
        /// <summary>
        /// Indexes are kept instead of cells, so the filter only makes sense for cells of the same
        /// board. Only straight neighbours count: for one cell inside the area that is up to four,
        /// and the cell itself is not among them.
        /// </summary>
        private readonly HashSet<int> _neighbours = [.. cells.SelectMany(cell => cell.GetActiveNeighbours(false)).Select(cell => cell.Index)];

        public override bool Accept(QZ_NerraBlockInstance block) => _neighbours.Contains(block.Index);
    }
}
