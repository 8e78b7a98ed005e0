using MarloFramework;
using StateUniqueId = QZ_NerraSceneFSM.StateUniqueId;

/// <summary>
/// The model of a level's scene: its boards, of which one is played, its targets, and the machine that paces a turn.
/// </summary>
public sealed partial class QZ_NerraSceneInstance : QZ_NerraScene, IPuzzleTargetHandlerOwner, IFSMHost
{
    private readonly QZ_NerraSceneIndicate _indicate = new();
    private QZ_GameNerraScene _SceneView = null!;
    private QZ_GameData _Data = new();
    private QZ_NerraBoard[] _Boards = [];
    private int _CurrentBoardIndex;
    private QZ_NerraSceneFSM? mFSM;

    /// <summary>Who began the turn that the machine has not taken up yet.</summary>
    public PlayerClickType PlayerClicked;

    public enum PlayerClickType { None = 0, Puzzle = 1, AutoFall = 2, count = 3 }

    public QZ_NerraPowerManager PuzzleItemMag { get; } = new();
    public QZ_NerraBoostManager PuzzleBoostMag { get; } = new();
    public QZ_PlaneEventManager PlaneEventMag { get; } = new();

    /// <summary>None before the level has started.</summary>
    public QZ_NerraSceneFSM? FSM => mFSM;

    public QZ_GameNerraScene SceneView => _SceneView;
    public QZ_NerraBoard[] Boards => _Boards;
    public QZ_NerraBoard CurrentBoard => _Boards[_CurrentBoardIndex];

    public QZ_NerraBoard[] InitLevel(QZ_GameNerraScene scene, QZ_GameData data)
    {
        CreateBoards(scene, data);
        InitScene();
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

    public void InitScene()
    {
        QZ_NerraGameMain.GameStatistics.OnInit();
        mFSM = new QZ_NerraSceneFSM(this);
        mFSM.Init();
    }

    public void ResetBoards()
    {
        foreach (var board in _Boards)
            board.ResetBoard();
        _Boards = [];
        _CurrentBoardIndex = 0;
    }

    public bool ResponseFor(QZ_NerraBlockInstance block) => false;

    // Frames and turns

    public void Update(float deltaTime)
    {
        QZ_NerraGameMain.GameStatistics.Reset();
        CurrentBoard.UpdateBlocks(deltaTime);
        QZ_NerraGameMain.GameStatistics.AllBlocksIdle &= !QZ_PlaneUtility.IsPlaneFlying;
        mFSM!.Update();
        if (CurrentBoard.NodeHolder.HasGoneTiles && IsSceneIdle() && IsNothingUnderWay())
            CurrentBoard.NodeHolder.FreeGoneTiles();
    }

    public void OnStartGame()
    {
        QZ_PlaneUtility.Reset();
        CurrentBoard.OnStartGame();
    }

    public void OnEndTurn()
    {
        CurrentBoard.OnEndTurn();
        QZ_PlaneUtility.ResetTargetedBlock();
        CountTurn();
    }

    public void UpdateNewTurn()
    {
        CurrentBoard.UpdateNewTurn();
        CountTurn();
    }

    /// <summary>A level that could not start has neither boards nor a machine.</summary>
    public void OnPuzzleEnd()
    {
        QZ_PopsicleGenerator.Clear();
        QZ_PlaneUtility.Reset();
        foreach (var board in _Boards)
            board.OnPuzzleEnd();
        mFSM?.CurrentState?.DoBeforeLeaving(this);
        mFSM = null;
    }

    public bool CheckExpanding() => CurrentBoard.CheckExpanding();

    public void UpdateExpanding() => CurrentBoard.UpdateExpanding();

    // State

    /// <summary>Nothing moves, and no water gun waits for its turn.</summary>
    public bool IsSceneIdle() => QZ_NerraGameMain.GameStatistics.AllBlocksIdle && !CurrentBoard.SGManager.HavePendingGun;

    public bool IsBusy() => mFSM != null && (_SceneView.IsMoving() || !IsSceneIdle() || mFSM.IsInState(StateUniqueId.Locked));

    public bool IsInIdle() => mFSM?.IsInState(StateUniqueId.Idle) ?? false;

    /// <summary>No input and no turn logic until it is unlocked.</summary>
    public void LockScene() => mFSM!.TransitionTo(StateUniqueId.Locked);

    public void UnLockScene() => mFSM!.TransitionTo(StateUniqueId.Idle);

    // Hints

    public void UpdateIndicates() => _indicate.UpdateIndicates(CurrentBoard);

    public void ResetIndicates() => _indicate.ResetIndicates();

    /// <summary>Reshuffles a resting board on which no move was found.</summary>
    public void CheckReplace()
    {
        if (!_indicate.HasPotentialSwitch() && IsSceneIdle())
            CurrentBoard.MakeLegalBoard();
    }

    /// <summary>No delay, routine of the level or motion is left that could come back to what has been on the board.</summary>
    private bool IsNothingUnderWay() =>
        !CurrentBoard.HasPendingChange && QZ_NerraGameMain.Instance.State != GameState.LastBonus
        && LogicTimer.Instance.PendingCount == 0 && DrumoCoroutine.Instance.RoutineCount == 0
        && MarloFramework.EngineTimer.PendingCount == 0 && Host.Current.Tweens.Count == 0;

    private static void CountTurn()
    {
        var statistics = QZ_NerraGameMain.GameStatistics;
        statistics.OnNewTurn();
        statistics.ResetGeneralCollectPopGroup();
        PuzzleAudioLogicHandler.Instance.CheckHighLevelKeep();
    }
}
