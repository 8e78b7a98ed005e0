using static QZ_NerraScene;

/// <summary>Lays each collected piece into the first picture that is not full yet, and takes a full one off the board.</summary>
public sealed class QZ_JigsawBoardManager
{
    /// <summary>The cells whose joints touch a cell of the picture.</summary>
    private static readonly PuzzleDir[] _dirList = [PuzzleDir.None, PuzzleDir.Up, PuzzleDir.Left, PuzzleDir.UpLeft];

    /// <summary>The cells of each picture that have no piece yet.</summary>
    private readonly Dictionary<int, List<QZ_NerraBlockInstance>> _blockDic = [];

    private readonly Dictionary<int, List<QZ_NerraBlockInstance>> _blockTotalDic = [];
    private readonly List<int> _blockKeyList = [];
    private int _pendingPopCount;

    /// <summary>A full picture has not left its cells yet.</summary>
    public bool HavePendingPop() => _pendingPopCount > 0;

    public void ClearAll()
    {
        _blockDic.Clear();
        _blockTotalDic.Clear();
        _blockKeyList.Clear();
    }

    public void AddState(QZ_BlockNerraState? state, QZ_NerraBlockInstance block)
    {
        if (state is not QZ_NerraStateJigsawBoard)
            return;
        var id = block.JigsawBoardID;
        if (!_blockDic.ContainsKey(id))
        {
            _blockDic[id] = [];
            _blockTotalDic[id] = [];
            _blockKeyList.Add(id);
        }
        _blockDic[id].Add(block);
        _blockTotalDic[id].Add(block);
    }

    public void SortIds() => _blockKeyList.Sort();

    /// <param name="position">Where the piece comes from.</param>
    /// <param name="bFinal">The area is being cleared: a picture that gets full then stays.</param>
    public void AddOnePiece(Vector3 position, NodeValue color, bool bFinal)
    {
        var id = _blockKeyList.Find(key => _blockDic[key].Count > 0);
        if (!_blockDic.TryGetValue(id, out var free) || free.Count == 0)
            return;
        var block = free[Host.Current.Random.Range(0, free.Count)];
        if (ViewOn(block) is not { } view)
            return;

        free.Remove(block);
        var isFull = free.Count == 0 && !bFinal;
        if (isFull)
            _pendingPopCount++;
        view.UpdateImage(position, color, () =>
        {
            if (isFull)
                Lift(id);
        });
    }

    /// <summary>Raises the picture off the board as one piece, and lets it grow and fade.</summary>
    private void Lift(int id)
    {
        var config = QZ_EliminateConfiguration.Instance;
        var cells = _blockTotalDic[id];
        var alpha = new CanvasGroup();
        var group = new SceneObject("JigsawGroup" + id) { Components = { alpha } };

        var views = new List<QZ_GameStateJigsawBoard>();
        var joints = new HashSet<QZ_NerraBlockInstance>();
        foreach (var cell in cells)
        {
            if (ViewOn(cell) is not { } view)
                continue;
            view.HighlightSortingOrder(alpha);
            views.Add(view);
            foreach (var dir in _dirList)
                if (cell.GetCoordNeighbour(dir) is { } joint)
                    joints.Add(joint);
        }
        if (views.Count == 0)
        {
            Pop(cells, group);
            return;
        }

        group.SetParent(views[0].Object.Parent, keepWorld: false);
        group.Position = views.Aggregate(Vector3.Zero, static (sum, view) => sum + view.Object.Position) / views.Count;
        foreach (var view in views)
            view.Object.SetParent(group);
        foreach (var joint in joints)
            foreach (var name in new[] { QZ_NerraStateJigsawBoard.PanName, QZ_NerraStateJigsawBoard.OutlineName })
                if (joint.ParentBoard.QZ_PanStateManager.GetGameState(joint, name, id) is QZ_GameNerraJigsawPan pan)
                {
                    pan.Object.SetParent(group);
                    pan.HighlightSortingOrder(alpha);
                }

        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.JigsawErase);
        alpha.FadeTo(0, config.JigsawBoardPopDelay);
        group.ScaleTo(config.JigsawBoardScale, config.JigsawBoardPopDelay).OnComplete(() => Pop(cells, group));
    }

    /// <summary>Other things may stand on the cells by now: only those that still hold the picture are popped.</summary>
    private void Pop(List<QZ_NerraBlockInstance> cells, SceneObject group)
    {
        foreach (var cell in cells)
        {
            if (cell.PuzzleStatuses.Find(PopableElementType.JigsawBoard) is not QZ_NerraStateJigsawBoard board)
                continue;
            if (cell.StayingNode is { } node)
                QZ_NerraPopGroupSelf.CreateAndPop(node, true, null, 0);
            else
            {
                cell.PuzzleStatuses.Remove(board);
                board.SceneState?.OnDead();
                board.OnKill();
            }
        }

        // The pops come with the next update of the timers, and hand the views back.
        LogicTimer.Instance.StartTimer(0, () => LogicTimer.Instance.StartTimer(0, () =>
        {
            _pendingPopCount--;
            group.Destroy();
        }));
    }

    private static QZ_GameStateJigsawBoard? ViewOn(QZ_NerraBlockInstance block) =>
        (block.PuzzleStatuses.Find(PopableElementType.JigsawBoard) as QZ_NerraState)?.SceneState as QZ_GameStateJigsawBoard;
}
