using Quarvel.LevelData;

/// <summary>The model of a level's scene: its boards, of which one is played, and its targets.</summary>
public sealed class QZ_NerraSceneInstance : QZ_NerraScene, IPuzzleTargetHandlerOwner
{
    private QZ_GameNerraScene _SceneView = null!;
    private QZ_GameData _Data = new();
    private QZ_NerraBoard[] _Boards = [];
    private int _CurrentBoardIndex;
    private QZ_NerraTargetHandler _target = new();

    public QZ_GameNerraScene SceneView => _SceneView;
    public QZ_NerraBoard[] Boards => _Boards;
    public QZ_NerraBoard CurrentBoard => _Boards[_CurrentBoardIndex];

    public QZ_NerraBoard[] InitLevel(QZ_GameNerraScene scene, QZ_GameData data)
    {
        CreateBoards(scene, data);
        InitTargets();
        return _Boards;
    }

    public void CreateBoards(QZ_GameNerraScene scene, QZ_GameData data)
    {
        _SceneView = scene;
        _Data = data;
        _CurrentBoardIndex = 0;
        _Boards = [.. data.Boards.Select(_ => new QZ_NerraBoard())];
        for (var i = 0; i < _Boards.Length; i++)
            _Boards[i].Init(this, data.Boards[i], data.UseCommonControl, data.BoostLimit, i == 0);
    }

    public void ResetBoards()
    {
        foreach (var board in _Boards)
            board.ResetBoard();
        _Boards = [];
        _CurrentBoardIndex = 0;
    }

    public bool ResponseFor(QZ_NerraBlockInstance block) => false;

    public void Update(float deltaTime)
    {
        QZ_NerraGameMain.GameStatistics.Reset();
        CurrentBoard.UpdateBlocks(deltaTime);
    }

    public void OnStartGame() => CurrentBoard.OnStartGame();

    public void OnPuzzleEnd()
    {
        foreach (var board in _Boards)
            board.OnPuzzleEnd();
    }

    public bool IsSceneIdle() => QZ_NerraGameMain.GameStatistics.AllBlocksIdle;

    // Targets

    public void InitTargets()
    {
        _target = new QZ_NerraTargetHandler();
        _target.Init(_Data.Targets, this);
        foreach (var board in _Boards)
            _target.AddSubTargetHandler(board.TargetHandler);
    }

    /// <summary>A node begins to leave the board.</summary>
    public void PreNodeDropOut(QZ_NerraNodeInstance node)
    {
        var type = QZ_TargetToNodeTypeConfiguration.GetTargetType(node);
        _target.AddPendingTargetCount(type, node);
        CurrentBoard.DropOut(type);
    }

    /// <summary>It has arrived at its target, or is gone.</summary>
    public void OnNodeDropOut(QZ_NerraNodeInstance node)
    {
        var type = QZ_TargetToNodeTypeConfiguration.GetTargetType(node);
        var old = GetTargetCount(type);
        _target.PushPendingTargetCount(type, node);
        NotifyTargetCountChange(type, old);
    }

    /// <summary>So many more are wanted.</summary>
    public void NotifyTargetAdded(QZ_GameTargetType type, int count)
    {
        var old = GetTargetCount(type);
        _target.AddTargetCount(type, -count);
        NotifyTargetCountChange(type, old);
    }

    public List<LevelTarget> GetTargets() => _target.GetTargets();

    public int GetTargetIndex(QZ_GameTargetType type) => _target.GetTargetIndex(type);

    public int GetTargetCount(QZ_GameTargetType type) => _target.GetTargetCounter(type);

    private void NotifyTargetCountChange(QZ_GameTargetType type, int oldCount)
    {
        if (type == QZ_GameTargetType.DropOut || GetTargetIndex(type) is not (>= 0 and var index))
            return;
        var count = GetTargetCount(type);
        _SceneView.NotifyTargetCountChange(index, count, oldCount != count);
    }
}
