using TamselFramework;

/// <summary>
/// All living nodes of a board, on a cell or between two. Nodes that come or go while the others are stepped wait for the
/// next frame.
/// </summary>
public sealed class QZ_NerraNodeHolder
{
    private readonly List<QZ_NerraNodeInstance> _pendingAddList = [];
    private readonly List<QZ_NerraNodeInstance> _pendingRemoveList = [];
    private readonly List<QZ_NerraNodeInstance> _nodes = [];

    /// <summary>Tiles that have left the board. What is still under way may ask them for what they were.</summary>
    private readonly List<QZ_NerraNodeNormal> _goneTiles = [];

    private readonly Stack<QZ_NerraNodeNormal> _freeTiles = [];

    public IReadOnlyList<QZ_NerraNodeInstance> Nodes => _nodes;

    public bool HasGoneTiles => _goneTiles.Count > 0;

    public QZ_ActiveFoamNodeManager FoamManager { get; } = new();

    public void RegisterNode(QZ_NerraNodeInstance node) => _pendingAddList.Add(node);

    public void UnRegisterNode(QZ_NerraNodeInstance node)
    {
        _pendingRemoveList.Add(node);
        _pendingAddList.Remove(node);
    }

    /// <summary>A tile without a past.</summary>
    public QZ_NerraNodeNormal TakeTile() => _freeTiles.TryPop(out var tile) ? tile : new QZ_NerraNodeNormal();

    /// <summary>
    /// Lets new tiles use the objects of those that are gone. Only for a moment in which nothing is under way that could
    /// remember one of them.
    /// </summary>
    public void FreeGoneTiles()
    {
        foreach (var tile in _goneTiles)
        {
            tile.Forget();
            _freeTiles.Push(tile);
        }
        _goneTiles.Clear();
    }

    /// <summary>The nodes' step of a frame. They read the puzzle clock themselves.</summary>
    public void Update(float deltaTime)
    {
        _nodes.AddRange(_pendingAddList);
        _pendingAddList.Clear();
        foreach (var node in _pendingRemoveList)
        {
            if (_nodes.Remove(node) && node is QZ_NerraNodeNormal { Type: NodeType.Normal, IsSource: false } tile)
                _goneTiles.Add(tile);
            node.ReleaseFSM();
        }
        _pendingRemoveList.Clear();

        QZ_NerraPopGroupChanger.Instance.ResetNodeTypeCache();
        for (var i = 0; i < _nodes.Count; i++)
            _nodes[i].Update();
    }

    public void OnStartGame() =>
        MarloEventManager.Instance.AddListener<GeneralCollectCountIncreaseEvent>(OnGeneralCollectCountIncreaseEvent);

    public void OnPuzzleEnd() =>
        MarloEventManager.Instance.RemoveListener<GeneralCollectCountIncreaseEvent>(OnGeneralCollectCountIncreaseEvent);

    /// <summary>Moves the views of the start nodes into their rows, and sets up what covers several cells.</summary>
    public void InitNodeView(QZ_NerraBoard board)
    {
        foreach (var node in _nodes.Concat(_pendingAddList))
            if (node.SceneNode != null)
                board.BoardView.SetNodeToNodeLayer(node.SceneNode, true);
        FoamManager.Init(board.Blocks);
        QZ_NerraSnowManGenerator.GenerateSnowMan(board.Blocks);
        QZ_PopCornManager.GeneratePopCorn(board.Blocks);
    }

    /// <summary>Whether no foam was hit since the last question.</summary>
    public bool CheckExpand(QZ_NerraBoard board) => FoamManager.UpdateInfo(board.Blocks);

    public void UpdateExpanding(QZ_NerraBoard board)
    {
        if (FoamManager.ChooseExpandPos(board.Blocks) is { } block)
            FoamManager.ExpandFoam(block);
    }

    /// <summary>The colours of all tiles, each once.</summary>
    public List<NodeValue> GetActiveNodeValues() =>
        [.. _nodes.Where(node => node.IsNormalNode()).Select(node => node.Value).Distinct()];

    /// <summary>The views of the colour balls.</summary>
    public List<QZ_GameNerraNodeItemAll> GetActiveNodeItemAll() =>
        [.. _nodes.Where(node => node.Type == NodeType.All).Select(node => node.SceneNode).OfType<QZ_GameNerraNodeItemAll>()];

    /// <summary>Idle plain tiles that nothing covers.</summary>
    public List<QZ_NerraNodeInstance> GetActiveNormalNode(QZ_NerraBoard board) =>
        [.. QZ_BlockListHelper.GetBlocks(board.GetActiveNormalBlocks(),
                QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterIdleNodeBlock,
                QZ_BlockListHelper.FilterBareBlock, QZ_BlockListHelper.FilterNormalBlock)
            .Select(block => block.StayingNode!)];

    private static void OnGeneralCollectCountIncreaseEvent(GeneralCollectCountIncreaseEvent e)
    {
        if (e.triggerNode.SceneNode is { } view)
            view.PlayCollectFX = e.currentCollectCount;
    }
}
