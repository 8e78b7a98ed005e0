using Quarvel.LevelData;
using static QZ_NerraScene;

/// <summary>Decides which node a cell gets: at the start of the level, and as a generator each time a neighbour pulls.</summary>
public sealed class QZ_NerraBlockNodeGenerator
{
    private int _dropSetID = -1;
    private DropSetConfig? _dropConfig;
    private QZ_IGenerator? generator;
    private InitSet _defaultDropConfig = new();
    private QZ_NodeInitProp _InitProp = new();
    private QZ_NerraBlockInstance _ownerBlock = null!;

    /// <summary>Made, and waiting on the generator cell until it falls.</summary>
    private QZ_NerraNodeInstance? _pendingNode;

    public DropSetConfig? DropConfig => _dropConfig;
    public bool IsInitSpecified => _InitProp.IsSpecified();
    public bool IsPresetGroup => _InitProp.IsPreset();
    public bool IsInitDiscolorBall => _InitProp.Type == NodeType.DiscolorBall;
    public bool IsInitJigsawPiece => _InitProp.Type == NodeType.JigsawPiece;
    public bool HavePendingNode => _pendingNode != null;

    public void Init(QZ_NerraBlockInstance ownerBlock, DropSet dropSet, InitSet initSet, BlockData blockData)
    {
        _ownerBlock = ownerBlock;
        _defaultDropConfig = initSet;
        _InitProp = blockData.InitProp.Clone();
        UseDropSet(blockData.DropSetId, dropSet);
    }

    /// <summary>The node for a neighbour that pulls. None only when not even the start colours give one.</summary>
    /// <param name="forceDefault">Draws from the start colours, whatever set the cell has.</param>
    public QZ_NodeKey? GenerateNodeKey(List<QZ_NodeInitProp>? notAcceptablePropList, bool forceDefault)
    {
        if (!forceDefault && !InLastBonus)
        {
            if (_dropSetID == -1)
                return GenerateDefaultNodeKey(notAcceptablePropList, null, true, true);
            if (generator?.GenerateNodeKey() is { } key)
                return key;
        }
        return GenerateDefaultNodeKey(notAcceptablePropList, null, false, false);
    }

    public QZ_NodeKey? GenerateDefaultNodeKey(
        List<QZ_NodeInitProp>? notAcceptablePropList, Dictionary<NodeValue, int>? placedNodeDic, bool bUseDynamic, bool canDropCoinOrCash)
    {
        if (InLastBonus)
        {
            placedNodeDic = null;
            bUseDynamic = false;
        }
        else if (canDropCoinOrCash && QZ_DroppingConfiguration.Instance?.TryToDropCoinOrCash() is { } treasure)
            return treasure;
        return QZ_NodeFactory.GetRandomProp(_defaultDropConfig.List, notAcceptablePropList, placedNodeDic, bUseDynamic)?.GenerateKey();
    }

    /// <summary>The node with which the cell starts, or none.</summary>
    /// <param name="derive">Where the level fixes the kind but not the colour, only the colour is drawn.</param>
    public QZ_NodeKey? GenerateStartUpNodeKey(
        List<QZ_NodeInitProp>? notAcceptablePropList, bool derive, Dictionary<NodeValue, int>? placedNodeDic)
    {
        if (_InitProp.Type == NodeType.None)
            return null;
        if (IsInitSpecified)
            return notAcceptablePropList?.Contains(_InitProp) == true ? null : new QZ_NodeKey { Prop = _InitProp.Clone() };

        var key = GenerateDefaultNodeKey(notAcceptablePropList, placedNodeDic, false, false);
        return derive && !IsPresetGroup ? key?.With(_InitProp.Type, key.Prop.Value) : key;
    }

    /// <param name="HitPoint">Below 0 the cell keeps the points it had.</param>
    public void ResetInitProp(NodeType nodeType, NodeValue nodeValue, int HitPoint) =>
        _InitProp = new(nodeType, nodeValue) { HitPoint = HitPoint < 0 ? _InitProp.HitPoint : HitPoint };

    public void ResetDropSetId(int newId) => UseDropSet(newId, _ownerBlock.ParentBoard.DropProp);

    public void PushPendingNode(QZ_NerraNodeInstance node)
    {
        _pendingNode = node;
        node.StayingBlock = _ownerBlock;
        _ownerBlock.GeneratorBlock?.OnNodeDropping();
    }

    public QZ_NerraNodeInstance? PopPendingNode()
    {
        var node = _pendingNode;
        _pendingNode = null;
        return node;
    }

    public QZ_NerraNodeInstance? GetPendingNode() => _pendingNode;

    public bool ShouldGenerateDropCollect(int id) => _ownerBlock.ParentBoard.CanDropCollect(id);

    public void UseDrop(int id) => _ownerBlock.ParentBoard.UesDrop(id);

    /// <summary>For each way straight out of the cell, the cells through which a node falls.</summary>
    public List<List<QZ_NerraBlockInstance>> GetAllBlocksUnderGenerator()
    {
        var paths = new List<List<QZ_NerraBlockInstance>>();
        var active = _ownerBlock.ParentBoard.GetActiveBlockEnumerator().GetAllBlocks();
        foreach (var way in _ownerBlock.DropOutPriority)
            if (way.Priority == DropPriorityType.High && _ownerBlock.GetCoordNeighbour(way.Dir) is { InvalidBlock: false } neighbour)
                paths.Add(QZ_NerraBlockInstance.GetDropPath(neighbour, active, true, true));
        return paths;
    }

    public List<QZ_NodeInitProp>? GetHighlightTypes() => generator?.GetHighlightTypes();

    private static bool InLastBonus => QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.Instance.State == GameState.LastBonus;

    private void UseDropSet(int id, DropSet dropSet)
    {
        _dropSetID = id;
        _dropConfig = dropSet.GetDropConfig(id);
        if (_dropConfig != null)
            generator = GeneratorCreater.Create(_dropConfig, this, dropSet);
    }
}
