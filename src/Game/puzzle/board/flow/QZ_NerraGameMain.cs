using MarloFramework;

/// <summary>Runs one level: its clock, its scene, and the timers and routines on that clock.</summary>
public sealed class QZ_NerraGameMain : SimpleSingleton<QZ_NerraGameMain>
{
    private static readonly PerHost<bool> _isGamePlaying = new();

    private readonly QZ_NerraGameStatistics _gameStatistics = new();
    private readonly QZ_NerraSceneInstance _SceneInstance = new();
    private GameState _state = GameState.None;

    public QZ_NerraGameLevel Level { get; private set; } = new();

    /// <summary>At least one move has been spent.</summary>
    public bool HasCostMove { get; set; }

    public GameState State => _state;

    public static bool IsGamePlaying => _isGamePlaying.Value;

    /// <summary>Outside a level an empty one, whose counts are lost.</summary>
    public static QZ_NerraGameStatistics GameStatistics => IsGamePlaying ? Instance._gameStatistics : new QZ_NerraGameStatistics();

    public static QZ_NerraSceneInstance QZ_NerraScene => Instance._SceneInstance;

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
        _gameStatistics.GameMainInfo.StartSeed = seed;
    }

    /// <summary>Loads the level to play. False when it has no asset and can't be started.</summary>
    public bool InitLevel()
    {
        Level = new QZ_NerraGameLevel();
        Level.InitCurrentLevel();
        if (Level.LevelRawData is { Seed: > 0 and var seed })
            SeedGenerators((uint)seed);
        return Level.Data != null;
    }

    public void StartGame(QZ_GameNerraScene sceneView)
    {
        _SceneInstance.ResetBoards();
        sceneView.InitScene(_SceneInstance.InitLevel(sceneView, Level.Data!));
        _SceneInstance.OnStartGame();
        TransitionTo(GameState.Running);
    }

    /// <summary>Once a frame. Timers and routines run in every state; the scene stands still while nothing is played.</summary>
    public void Update(float deltaTime)
    {
        QZ_NerraTimer.Instance.Update(deltaTime);
        if (CanUpdateScene())
            _SceneInstance.Update(deltaTime);
        LogicTimer.Instance.Update(QZ_NerraTimer.deltaTime, QZ_NerraTimer.time);
        DrumoCoroutine.Instance.Update(QZ_NerraTimer.time);
    }

    public bool CanUpdateScene() => _state is not (GameState.None or GameState.GameOver);

    public void TransitionTo(GameState state) => _state = state;

    public void EndGame()
    {
        if (_state == GameState.Running)
            TransitionTo(GameState.Ending);
    }

    public override void Destroy()
    {
        _isGamePlaying.Value = false;
        _SceneInstance.OnPuzzleEnd();
        QZ_NerraTimer.Instance.Destroy();
        LogicTimer.Instance.Destroy();
        DrumoCoroutine.Instance.Destroy();
        base.Destroy();
    }

    private static void SeedGenerators(uint seed)
    {
        QZ_NodeFactory.InitState(seed, seed);
        DrumoRandom.InitState(seed, seed);
    }
}
