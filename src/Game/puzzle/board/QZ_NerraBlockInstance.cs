using Quarvel.LevelData;
using static QZ_NerraScene;

/// <summary>
/// One cell of a board. Every place of the grid has one, holes and generators too. The cell is itself a layer that never
/// breaks and allows everything.
/// </summary>
public sealed class QZ_NerraBlockInstance : IPoppable
{
    /// <summary>The ways to neighbours, straight ones first.</summary>
    public static readonly IReadOnlyList<PuzzleDir> Dir =
    [
        PuzzleDir.Down, PuzzleDir.Left, PuzzleDir.Up, PuzzleDir.Right,
        PuzzleDir.DownLeft, PuzzleDir.DownRight, PuzzleDir.UpLeft, PuzzleDir.UpRight,
    ];

    public const int StraightDirs = 4;

    private readonly List<DropNeighbourBlock> mDropLogicNeighbourBlocks = [];
    private readonly QZ_NerraBoard _ParentBoard;
    private readonly TamselFramework.Callback unlock;
    private bool _isCurrentBlock;

    /// <summary>A hole.</summary>
    public bool InvalidBlock = true;

    public bool CanShuffleBlock = true;
    public bool CanBecomePCorn = true;

    /// <summary>Boosts and items that pick cells at random leave it out.</summary>
    public bool IsBoosterSkip = true;

    public int PresetGroupID = -1;
    public int BlockGroupID = -1;
    public int EffectState = -1;
    public int WindGroupID = -1;
    public int JigsawBoardID = -1;
    public int VineID = -1;
    public int TeleportInID = -1;
    public int TeleportOutID = -1;
    public List<QZ_PopableElementConfig> blockStatusList = [];

    public QZ_GameNerraBlock SceneBlock = null!;
    public QZ_NerraNodeInstance? StayingNode;
    public QZ_GameNerraTelepotBlock? TeleportBlock;
    public QZ_GameBlockGenerator? GeneratorBlock;

    public QZ_NerraBlockInstance(FastVector2Int coord, BlockData blockData, QZ_NerraBoard parentBoard)
    {
        Coord = coord;
        _ParentBoard = parentBoard;
        unlock = () => Lock(false);
        Index = parentBoard.CoordToIndex(coord);
        Data = blockData;
        NodeGenerator.Init(this, parentBoard.DropProp, parentBoard.InitProp, blockData);
        DropNodeFinder.Init(this, blockData);
        ResetWithData(blockData);
        PuzzleStatuses.Add(this);
    }

    public FastVector2Int Coord { get; }
    public int Index { get; }
    public BlockData Data { get; }

    /// <summary>New nodes enter the board here.</summary>
    public bool Generating { get; private set; }

    /// <summary>Collectables leave the board here.</summary>
    public bool CanDropCollect { get; private set; }

    public QZ_NerraBoard ParentBoard => _ParentBoard;
    public QZ_NerraBlockNodeGenerator NodeGenerator { get; } = new();
    public QZ_NerraBlockDropNodeFinder DropNodeFinder { get; } = new();
    public QZ_NerraBlockLastPopInfoHolder LastPopInfo { get; } = new();

    /// <summary>The cell itself and what lies on it, outermost first.</summary>
    public QZ_IPoppableList PuzzleStatuses { get; } = new();

    public void ResetWithData(BlockData data)
    {
        InvalidBlock = data.InvalidBlock;
        CanShuffleBlock = data.CanShuffle;
        CanBecomePCorn = data.CanBecomePCorn;
        IsBoosterSkip = data.IsBoosterSkip;
        Generating = data.Generating;
        CanDropCollect = data.CanDropCollect;
        PresetGroupID = data.PreSetGroupID;
        BlockGroupID = data.BlockGroupID;
        EffectState = data.EffectState;
        WindGroupID = data.WindGroupId;
        JigsawBoardID = data.JigsawGroupId;
        VineID = data.VineId;
        InitTeleport(data);
        blockStatusList = [.. data.BlockStatus ?? []];
    }

    public void BindBlockView(QZ_GameNerraBlock block)
    {
        SceneBlock = block;
        block.BlockInstance = this;
    }

    // The cell as a layer

    public PopableElementType PopableType => PopableElementType.Block;

    public PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => new(PopResult.NotPop);

    public void PopTarget(QZ_NerraPoppingMethod popMethod, QZ_NerraBlockInstance target) { }

    public InfluenceParam Influence(InfluenceParam influPara) => new();

    public bool CanDrop() => true;
    public bool CanSwitch() => true;
    public bool CanChangeKey() => true;
    public bool CanMatch() => true;
    public bool CanSpreadGrass() => true;
    public bool CanSwitchInDirection(PuzzleDir dir) => true;

    // The node on it

    public void Stay(QZ_NerraNodeInstance node)
    {
        StayingNode = node;
        node.StayingBlock = this;
    }

    /// <summary>The node keeps its own link.</summary>
    public void Leave() => StayingNode = null;

    public void Leave(QZ_NerraNodeInstance checkNode)
    {
        if (StayingNode == checkNode)
            StayingNode = null;
    }

    /// <summary>Makes a node with its view. The caller places it.</summary>
    public QZ_NerraNodeInstance? GenerateSpecificNode(QZ_NodeKey? key)
    {
        if (key == null || QZ_NodeFactory.CreateNodeInstance(key, this, null) is not { } node)
            return null;
        SceneBlock.CreateGameNode(node, key);
        return node;
    }

    /// <summary>The node with which the level starts here, or none.</summary>
    public QZ_NerraNodeInstance? GenerateStartUpNode(List<QZ_NodeInitProp>? notAcceptablePropList, Dictionary<NodeValue, int>? placedNodeDic) =>
        GenerateSpecificNode(NodeGenerator.GenerateStartUpNodeKey(notAcceptablePropList, true, placedNodeDic));

    /// <summary>The next node to drop in, or none when nothing may come. Kinds that need a colour get one.</summary>
    public QZ_NerraNodeInstance? GenerateNewNode(List<QZ_NodeInitProp>? nodeProp)
    {
        var key = NodeGenerator.GenerateNodeKey(nodeProp, false);
        if (key is { Prop: { Value: NodeValue.None, Type: NodeType.Normal or NodeType.Gift or NodeType.All or NodeType.ColoredCake or NodeType.ColoredBall } }
            && NodeGenerator.GenerateNodeKey(nodeProp, true) is { } coloured)
            key = key.With(key.Prop.Type, coloured.Prop.Value);
        return GenerateSpecificNode(key);
    }

    /// <summary>The staying node; on a generator the one that waits to drop in, which is made when there is none.</summary>
    public QZ_NerraNodeInstance? GetNodeInOrGenerate()
    {
        if (StayingNode != null || !Generating)
            return StayingNode;
        if (!NodeGenerator.HavePendingNode && GenerateNewNode(null) is { } node)
        {
            NodeGenerator.PushPendingNode(node);
            var below = GetDropLogicNeighbour(PuzzleDir.Down)?.StayingNode?.SceneNode?.DroppingVelocity ?? 0;
            node.SceneNode?.BeginDrop(MathF.Max(QZ_DroppingConfiguration.Instance.NodeStartVel, below));
        }
        return NodeGenerator.GetPendingNode();
    }

    /// <summary>Replaces the node by one of the key, and returns what stands here then.</summary>
    /// <param name="disappearSilencely">The old node does not count as one that left the board.</param>
    public QZ_NerraNodeInstance? ExecuteKey(QZ_NodeKey key, bool disappearSilencely)
    {
        key.Force = true;
        TryGenerateNode(key, disappearSilencely);
        return StayingNode;
    }

    public void TryGenerateNode(QZ_NodeKey key, bool disappearSilently)
    {
        if (StayingNode != null && key.Force)
        {
            if (disappearSilently)
                StayingNode.Die();
            else
                StayingNode.Disappear();
        }
        if (StayingNode != null || GenerateSpecificNode(key) is not { } node)
            return;
        Stay(node);
        node.DoIdle();
    }

    // Neighbours and moves

    public QZ_NerraBlockInstance? GetCoordNeighbour(PuzzleDir dir) => _ParentBoard.GetCoordNeighbour(this, dir);

    public bool IsNeighbourBlock(QZ_NerraBlockInstance block)
    {
        var way = block.Coord - Coord;
        return Math.Abs(way.x) + Math.Abs(way.y) == 1;
    }

    /// <summary>Also the four diagonal ones.</summary>
    public bool IsNeighbourBlockInExchangeGlove(QZ_NerraBlockInstance block)
    {
        var way = block.Coord - Coord;
        return Math.Max(Math.Abs(way.x), Math.Abs(way.y)) == 1;
    }

    /// <param name="isSame">Is also asked about a missing neighbour.</param>
    public List<QZ_NerraBlockInstance?> GetNeighbourSameTypeBlocks(Func<QZ_NerraBlockInstance?, bool> isSame) =>
        [.. Dir.Take(StraightDirs).Select(GetCoordNeighbour).Where(isSame)];

    /// <summary>The straight neighbours in the played area.</summary>
    public List<QZ_NerraBlockInstance> GetActiveNeighbours(bool bNeedReachable)
    {
        var neighbours = new List<QZ_NerraBlockInstance>(StraightDirs);
        for (var i = 0; i < StraightDirs; i++)
            if (GetCoordNeighbour(Dir[i]) is { } block && block.IsCurrentBlock())
                neighbours.Add(block);
        return neighbours;
    }

    public List<QZ_NerraBlockInstance> GetActiveNeighboursInExchangeGlove() =>
        [.. Dir.Select(GetCoordNeighbour).OfType<QZ_NerraBlockInstance>().Where(block => block.IsActiveSceneBlock())];

    /// <summary>
    /// Whether a node may move from here to the other cell. A diagonal way needs one open way around the corner, or none
    /// at all that anything could take.
    /// </summary>
    public bool CanMoveInDir(QZ_NerraBlockInstance other, PuzzleDir dir) => dir switch
    {
        PuzzleDir.TeleportFrom or PuzzleDir.TeleportTo => true,
        PuzzleDir.Down or PuzzleDir.Left or PuzzleDir.Up or PuzzleDir.Right or PuzzleDir.None =>
            CanMoveInDir(dir) && other.CanMoveInDir(QZ_NerraDirUtility.GetOppositeDir(dir)),
        PuzzleDir.DownLeft => CanMoveAround(other, PuzzleDir.Down, PuzzleDir.Left),
        PuzzleDir.DownRight => CanMoveAround(other, PuzzleDir.Down, PuzzleDir.Right),
        PuzzleDir.UpLeft => CanMoveAround(other, PuzzleDir.Up, PuzzleDir.Left),
        PuzzleDir.UpRight => CanMoveAround(other, PuzzleDir.Up, PuzzleDir.Right),
        _ => false,
    };

    /// <summary>Whether all layers let a node cross that side.</summary>
    public bool CanMoveInDir(PuzzleDir dir) =>
        PuzzleStatuses.IsAllElementsSatisfied(static (layer, dir) => layer.CanSwitchInDirection(dir), dir);

    // Gravity

    /// <summary>Where a node goes that leaves this cell.</summary>
    public List<QZ_DroppingPriority> DropOutPriority => DropNodeFinder.DropOutPriority;

    public void InitDropOutPriority() => DropNodeFinder.InitDropOutPriority();

    public void SortPriority() => DropNodeFinder.SortPriority();

    public bool CanDropFrom(QZ_NerraBlockInstance? block, DropPriorityType priority) => DropNodeFinder.CanDropFrom(block, priority);

    public bool CanBeDroppedInto(QZ_NerraNodeInstance node, PuzzleDir from) => DropNodeFinder.CanBeDroppedInto(node, from);

    public bool CanPassBlock(QZ_NerraNodeInstance node, PuzzleDir from) => DropNodeFinder.CanPassBlock(node, from);

    public bool CanAllStatuesDrop() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanDrop());

    /// <summary>Links a teleport.</summary>
    public void AddLogicNeighbour(QZ_NerraBlockInstance neighbour, PuzzleDir dir) =>
        mDropLogicNeighbourBlocks.Add(new DropNeighbourBlock(neighbour, dir, true));

    public DropNeighbourBlock? GetDropLogicNeighbourBlock(PuzzleDir dir)
    {
        foreach (var link in mDropLogicNeighbourBlocks)
            if (link.Dir == dir)
                return link;
        return null;
    }

    /// <summary>The cell at the other end of a teleport, or else the neighbour on the grid.</summary>
    public QZ_NerraBlockInstance? GetDropLogicNeighbour(PuzzleDir dir) => GetDropNeighbourBlock(dir).Block;

    public DropNeighbourBlock GetDropNeighbourBlock(PuzzleDir dir) =>
        GetDropLogicNeighbourBlock(dir) ?? new DropNeighbourBlock(GetCoordNeighbour(dir), dir, false);

    /// <summary>Follows teleports until a cell with a straight way.</summary>
    public List<QZ_DroppingPriority>? GetFinder(List<QZ_DroppingPriority> dropPrioritys, PuzzleDir puzzleDir)
    {
        var block = this;
        while (dropPrioritys.Count > 0 && dropPrioritys.TrueForAll(static way => IsTeleport(way.Dir)))
        {
            if (block.GetDropLogicNeighbourBlock(puzzleDir) is not { Block: { } next })
                return null;
            block = next;
            dropPrioritys = puzzleDir == PuzzleDir.TeleportTo ? block.DropOutPriority : block.DropNodeFinder.DropInPriority;
        }
        return dropPrioritys.Count > 0 ? dropPrioritys : null;
    }

    public static PuzzleDir GetTeleDir(List<QZ_DroppingPriority>? droppingPriorities) =>
        QZ_NerraDirUtility.GetOppositeDir(droppingPriorities?.Find(static way => !IsTeleport(way.Dir))?.Dir ?? PuzzleDir.None);

    /// <summary>The side on which a node comes back out of a teleport.</summary>
    public PuzzleDir GetTeleportOutDir() =>
        GetFinder(DropOutPriority, PuzzleDir.TeleportTo) is { } ways
            ? GetTeleDir(ways)
            : QZ_NerraDirUtility.GetOppositeDir(GetTeleDir(GetFinder(DropNodeFinder.DropInPriority, PuzzleDir.TeleportFrom)));

    /// <summary>The way in which a node sinks into a teleport.</summary>
    public PuzzleDir GetTeleportInDir() =>
        GetFinder(DropNodeFinder.DropInPriority, PuzzleDir.TeleportFrom) is { } ways
            ? GetTeleDir(ways)
            : QZ_NerraDirUtility.GetOppositeDir(GetTeleDir(GetFinder(DropOutPriority, PuzzleDir.TeleportTo)));

    /// <summary>The cells of the list through which a node falls that leaves a cell.</summary>
    /// <param name="bSkipNodeCheck">Also takes in cells whose node no item can pop.</param>
    /// <param name="bNoLow">Does not slide off sideways where a straight way is only barred.</param>
    public static List<QZ_NerraBlockInstance> GetDropPath(
        QZ_NerraBlockInstance block, IReadOnlyCollection<QZ_NerraBlockInstance> blockList, bool bSkipNodeCheck, bool bNoLow)
    {
        const int longest = 100;
        var path = new List<QZ_NerraBlockInstance>();
        var hasHigh = false;
        for (var step = 0; step < longest; step++)
        {
            if (FindNext(block, blockList, bNoLow, ref hasHigh) is not { } next)
                break;
            if (bSkipNodeCheck || next.StayingNode != null && next.StayingNode.CanPop(EliminateType.Item))
                path.Add(next);
            block = next;
        }
        return path;
    }

    /// <summary>The cell's step of a frame.</summary>
    public void UpdateBlock(float deltaTime)
    {
        if (DropNodeFinder.UpdateDropLogic(deltaTime))
            QZ_NerraGameMain.GameStatistics.AllBlocksIdle = false;
    }

    // Locks and questions

    public bool IsLocked() => _ParentBoard.IsLocked(Coord.x, Coord.y);

    /// <summary>Locks are counted: each needs its own unlock.</summary>
    public void Lock(bool bLock)
    {
        if (bLock)
            _ParentBoard.LockBlock(Coord.x, Coord.y);
        else
            _ParentBoard.UnLockBlock(Coord.x, Coord.y);
    }

    /// <summary>Takes back one lock after so many seconds of puzzle time.</summary>
    public void UnlockAfter(float seconds) => LogicTimer.Instance.StartTimer(seconds, unlock);

    /// <summary>A cell on which nodes stand: no hole, no generator.</summary>
    public bool IsSceneBlock() => !InvalidBlock && !Generating;

    public bool IsActiveSceneBlock() => IsSceneBlock() && _isCurrentBlock;

    public bool IsEmtpyBlock() => StayingNode == null && IsSceneBlock();

    /// <summary>Whether it lies in the area that is played now.</summary>
    public bool IsCurrentBlock() => _isCurrentBlock;

    public void MarkAsCurrentBlock(bool isCurrent) => _isCurrentBlock = isCurrent;

    public bool IsInitSpecified() => NodeGenerator.IsInitSpecified;

    public bool IsPresetGroup() => NodeGenerator.IsPresetGroup;

    /// <summary>Whether a collectable stands at its exit.</summary>
    public bool CanColloctNow() => CanDropCollect && StayingNode != null && StayingNode.IsDropCollectNode();

    public bool CanAllPopableSwitch() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanSwitch());

    /// <summary>A played cell that nothing covers.</summary>
    public bool CanAllStatuesSwitch() => IsActiveSceneBlock() && CanAllPopableSwitch();

    /// <summary>Whether the player may exchange this cell with its neighbour in a straight direction.</summary>
    public bool CanAllStatuesSwitch(PuzzleDir dir)
    {
        if (!QZ_NerraSwitchHelper.IsCanSwitchDir(dir) || GetCoordNeighbour(dir) is not { } neighbour || !neighbour.IsSceneBlock())
            return false;
        return neighbour.StayingNode == null
            ? CanAllStatuesSwitch()
            : neighbour.CanAllStatuesSwitch() && (CanAllStatuesSwitch() || IsEmtpyBlock());
    }

    public bool CanAllStatusChangeKey() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanChangeKey());

    public bool CanAllStatusCanMatch() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanMatch());

    public bool CanAllStatusSpreadGrass() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanSpreadGrass());

    public bool CanAllStatesPopNeighbour(QZ_NerraPoppingMethod popMethod) =>
        PuzzleStatuses.IsAllElementsSatisfied(static (layer, hit) => layer is not QZ_NerraState state || state.CanPopNeighbour(hit), popMethod);

    public bool IsWaterDropStayingBlock() =>
        StayingNode != null && StayingNode.PuzzleStatuses.Contains(PopableElementType.WaterDrop)
        || PuzzleStatuses.Contains(PopableElementType.WaterDrop2);

    public bool IsFoodBagStayingBlock() => StayingNode?.PuzzleStatuses.Find(PopableElementType.FoodBag)?.PopableType == PopableElementType.FoodBag;

    public bool IsJellyStayingBlock() => PuzzleStatuses.Contains(PopableElementType.Jelly);

    public bool IsWallPaperStayingBlock() => PuzzleStatuses.Contains(PopableElementType.WallPaper);

    public bool IsJigsawBoardBlock() => PuzzleStatuses.Contains(PopableElementType.JigsawBoard);

    public bool IsSpreadingIceBlock() => PuzzleStatuses.Contains(PopableElementType.SpreadingIce);

    public bool CanSpreadFoam() => StayingNode is { Type: NodeType.Foam or NodeType.HardFoam };

    public override string ToString() => $"{Coord} {(InvalidBlock ? "hole" : Generating ? "generator" : StayingNode?.ToString() ?? "empty")}";

    private static bool IsTeleport(PuzzleDir dir) => dir is PuzzleDir.TeleportTo or PuzzleDir.TeleportFrom;

    private static QZ_NerraBlockInstance? FindNext(
        QZ_NerraBlockInstance block, IReadOnlyCollection<QZ_NerraBlockInstance> blockList, bool bNoLow, ref bool hasHigh)
    {
        foreach (var way in block.DropOutPriority)
        {
            if (hasHigh && way.Priority == DropPriorityType.Low)
                return null;
            if (block.GetDropLogicNeighbour(way.Dir) is not { Generating: false } next
                || !blockList.Contains(next) || !next.CanDropFrom(block, way.Priority))
                continue;

            var isHigh = way.Priority < DropPriorityType.Low;
            if (next.InvalidBlock || bNoLow && !block.CanMoveInDir(next, way.Dir))
                hasHigh |= bNoLow && isHigh;
            else if (next.StayingNode == null || next.StayingNode.CanPop(EliminateType.Item) || next.CanAllStatuesDrop())
            {
                hasHigh |= isHigh;
                return next;
            }
        }
        return null;
    }

    private void InitTeleport(BlockData data)
    {
        if (data.TeleType == TeleportType.In)
            TeleportInID = data.TeleGroup;
        else if (data.TeleType == TeleportType.Out)
            TeleportOutID = data.TeleGroup;
        if (data.TeleportInGroup != -1)
            TeleportInID = data.TeleportInGroup;
        if (data.TeleportOutGroup != -1)
            TeleportOutID = data.TeleportOutGroup;
    }

    private bool CanMoveAround(QZ_NerraBlockInstance other, PuzzleDir vertical, PuzzleDir horizontal)
    {
        var upright = GetCoordNeighbour(vertical);
        var beside = GetCoordNeighbour(horizontal);
        var hasUpright = upright != null && upright.IsSceneBlock();
        var hasBeside = beside != null && beside.IsSceneBlock();
        return !hasUpright && !hasBeside
            || hasUpright && CanMoveInDir(upright!, vertical) && upright!.CanMoveInDir(other, horizontal)
            || hasBeside && CanMoveInDir(beside!, horizontal) && beside!.CanMoveInDir(other, vertical);
    }

    /// <summary>A cell next to this one, on the grid or through a teleport.</summary>
    public readonly record struct DropNeighbourBlock(QZ_NerraBlockInstance? Block, PuzzleDir Dir, bool IsTelePot);
}
