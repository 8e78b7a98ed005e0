using MarloFramework;
using Quarvel.UI;
using TamselFramework;

/// <summary>Runs one level from its loading to its end: its state, its clock, its scene, and the timers and routines on that clock.</summary>
public sealed partial class QZ_NerraGameMain : SimpleSingleton<QZ_NerraGameMain>
{
    private static readonly PerHost<bool> _isGamePlaying = new();

    private readonly QZ_NerraGameStatistics _gameStatistics = new();
    private readonly QZ_NerraSceneInstance _SceneInstance = new();
    private GameState _state = GameState.None;
    private QZ_GameMain _view = null!;
    private bool _isGameStartOver;
    private bool _isForceEndGame;

    /// <summary>Seconds played.</summary>
    public float AutoPlayCounter { get; private set; }

    public QZ_NerraGameLevel Level { get; private set; } = new();

    /// <summary>1 when a boost was used in this level.</summary>
    public int UsedBoost { get; set; }

    public bool HasUsedBoost => UsedBoost != 0;

    /// <summary>At least one move has been spent.</summary>
    public bool HasCostMove { get; set; }

    public GameState State => _state;

#nullable disable
    /// <summary>
    /// None between two levels, and reading it makes none: whatever may run late asks <see cref="IsGamePlaying"/> first.
    /// </summary>
    public static new QZ_NerraGameMain Instance => HasInstance ? SimpleSingleton<QZ_NerraGameMain>.Instance : null;

    /// <summary>None between two levels.</summary>
    public static QZ_NerraSceneInstance QZ_NerraScene => Instance?._SceneInstance;
#nullable restore

    public static bool IsGamePlaying => _isGamePlaying.Value;

    /// <summary>Outside a level an empty one, whose counts are lost.</summary>
    public static QZ_NerraGameStatistics GameStatistics => IsGamePlaying ? Instance._gameStatistics : new QZ_NerraGameStatistics();

    /// <summary>Whether the player may touch the board and its buttons.</summary>
    public static bool CanPlayerClick =>
        IsGamePlaying && Instance is { _state: GameState.Running } main && main.Level.LeftStep > 0 && !main._SceneInstance.IsBusy();

    /// <summary>Makes the game of a new level. Only the scene's controller calls it, when the scene starts.</summary>
    public static QZ_NerraGameMain Create() => SimpleSingleton<QZ_NerraGameMain>.Instance;

    // Runs inside the constructor: the static reads answer nothing yet.
    public override void Init()
    {
        _isGamePlaying.Value = true;

        // Something that died late may have left one behind, with timers of the last level.
        if (QZ_NerraTimer.HasInstance)
            QZ_NerraTimer.Instance.Destroy();
        if (LogicTimer.HasInstance)
            LogicTimer.Instance.Destroy();
        if (DrumoCoroutine.HasInstance)
            DrumoCoroutine.Instance.Destroy();

        var seed = (uint)(StartOptions.Current.Seed ?? Host.Current.DeviceClock.Now.Millisecond);
        SeedGenerators(seed);
        PuzzleAudioLogicHandler.Instance.Reset();
        _gameStatistics.GameMainInfo.StartSeed = seed;
        MarloEventManager.Instance.AddListener<QZ_NerraGameMainEvent>(OnGameEvent);
        _view = QZ_GameMain.Instance!;
    }

    /// <summary>Loads the level to play and takes the lives that it costs. False, and nothing taken, when it has no asset.</summary>
    public bool InitLevel()
    {
        Level = new QZ_NerraGameLevel();
        Level.InitCurrentLevel();
        if (Level.Data == null)
            return false;

        if (Level.LevelRawData is { Seed: > 0 and var seed })
            SeedGenerators((uint)seed);
        if (!VZ_UserStatusManager.Instance.HaveUnlimitedStamina())
            VZ_UserItemManager.Instance.TryRemoveItem(
                VZ_UserItem.staminaId, VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.StaminaCostPerLevel).Value, "GameStartCost");
        MarloEventManager.Instance.Raise(new QZ_NerraHUD.OnLevelCreatedEvent());
        return true;
    }

    public void StartGame(QZ_GameNerraScene sceneView)
    {
        _SceneInstance.ResetBoards();
        sceneView.InitScene(_SceneInstance.InitLevel(sceneView, Level.Data!));
        _SceneInstance.OnStartGame();
        MarloEventManager.Instance.Raise(GameStartEvent.Event);
        TransitionTo(GameState.Starting);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.LevelStart);
    }

    /// <summary>Once a frame. Timers and routines run in every state; the scene stands still while nothing is played.</summary>
    public void Update(float deltaTime)
    {
        QZ_NerraTimer.Instance.Update(deltaTime);
        if (CanUpdateScene())
            _SceneInstance.Update(deltaTime);
        LogicTimer.Instance.Update(QZ_NerraTimer.deltaTime, QZ_NerraTimer.time);
        DrumoCoroutine.Instance.Update(QZ_NerraTimer.time);

        if (_state == GameState.Running)
            AutoPlayCounter += Time.Delta;
        else if (_state == GameState.Starting && _isGameStartOver && !_SceneInstance.SceneView.IsNavigating())
            TransitionTo(GameState.Prepare);
    }

    public bool CanUpdateScene() => _state is not (GameState.None or GameState.GameOver);

    public bool IsGameEnd() => _state is GameState.Ending or GameState.LastBonus or GameState.GameOver;

    /// <summary>Spends moves, or adds them when the number is negative.</summary>
    public void AddMoveStep(int step)
    {
        const int warnsAt = 6;
        if (step == 1 && Level.LeftStep == warnsAt)
            VZ_GameSoundManager.Instance?.PlaySFX("Step5_Tip");
        Level.AddLimitCounter(QZ_GameMain.LimitType.Move, step, false);
        _gameStatistics.RecordLatestStepTime();
    }

    /// <summary>Whether so many moves have been spent.</summary>
    public bool CheckMoveStep(int limit) => limit == Level.CostStep;

    public void SetMoveStep(int step) => Level.SetLimitCounter(step);

    public override void Destroy()
    {
        _isGamePlaying.Value = false;
        if (!_view.IsRunning)
            return;
        MarloEventManager.Instance.RemoveListener<QZ_NerraGameMainEvent>(OnGameEvent);
        UnregisterInterstitialEventCallbacks();
        QZ_LastBonusHelper.Close();
        _SceneInstance.OnPuzzleEnd();
        MarloEventManager.Instance.Raise(new GameStopEvent());
        QZ_NerraTimer.Instance.Destroy();
        LogicTimer.Instance.Destroy();
        DrumoCoroutine.Instance.Destroy();
        _view.IsRunning = false;
        base.Destroy();
    }

    private static void SeedGenerators(uint seed)
    {
        QZ_NodeFactory.InitState(seed, seed);
        DrumoRandom.InitState(seed, seed);
    }
}
