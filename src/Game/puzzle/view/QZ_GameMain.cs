using Quarvel.Air.Analytics;
using TamselFramework;

/// <summary>
/// The controller of the puzzle scene; one lives while that scene is loaded. It steps the level once a frame, lends views
/// and effects, and leads from the end of one level to the next.
/// </summary>
public partial class QZ_GameMain : VZ_SceneWithCommonPopups
{
    public const string DROPPING_CONFIGURATION = "Puzzle/PuzzleConfiguration/DroppingConfiguration";
    public const string ELIMINATE_CONFIGURATION = "Puzzle/PuzzleConfiguration/EliminateConfiguration";
    public const string PLANETARGET_CONFIGURATION = "Puzzle/PuzzleConfiguration/PlaneTargetConfiguration";
    public const string POWER_CONFIGURATION = "Puzzle/PuzzleConfiguration/PowerConfiguration";
    public const string SWITCH_CONFIGURATION = "Puzzle/PuzzleConfiguration/SwitchConfiguration";
    public const string DYNAMICDROP_CONFIGURATION = "Puzzle/PuzzleConfiguration/DynamicDropConfiguration";

    private static readonly string[] configurations =
    [
        DROPPING_CONFIGURATION, ELIMINATE_CONFIGURATION, PLANETARGET_CONFIGURATION, POWER_CONFIGURATION, SWITCH_CONFIGURATION, DYNAMICDROP_CONFIGURATION,
    ];

    private static readonly PerHost<QZ_GameMain?> instance = new();
    private static readonly PerHost<int> leftMoves = new();
    private static readonly PerHost<int> plusFiveCount = new();

    private readonly Dictionary<string, SceneObject> mEffRoots = [];
    private readonly Dictionary<QZ_GameTargetType, Vector3> _cachedTargetPosition = [];
    private bool isLeaving;

    /// <summary>The puzzle is the first scene of this run, so no curtain hides it.</summary>
    private bool isFirstTime;

    /// <summary>What such a puzzle makes in place of the home scene.</summary>
    public List<Func<SceneObject>> firstVisitTemplates = [];

    public QZ_GameNerraScene _gamePuzzleScene = null!;

    /// <summary>Above the board. Its second child holds the layers of the effects.</summary>
    public SceneObject TopLayer = null!;

    /// <summary>For what casts a shadow on the board.</summary>
    public SceneObject ShadowLayer = null!;

    /// <summary>The way of tiles and items that merge.</summary>
    public Curve MergingItem = Curve.Straight;
    public float MergingItemDuration = 0.4f;

    /// <summary>A won level does not lead over the turntable.</summary>
    public bool bSkipTurnable;

    /// <summary>Every level starts with 99 moves.</summary>
    public bool Force99Move;

    /// <summary>The colour weights follow the moves already spent, once these are more than the second value.</summary>
    public bool DynamicDropRate;
    public int DynamicRateAfterStep;

    /// <summary>Set until the level has been torn down.</summary>
    public bool IsRunning { get; set; }

    public QZ_NerraSwitchNodeManager SwitchNodeManager => field ??= _gamePuzzleScene.Get<QZ_NerraSwitchNodeManager>()!;

    /// <summary>The moves that were left when the bonus began.</summary>
    public static int LeftMoves { get => leftMoves.Value; set => leftMoves.Value = value; }

    /// <summary>The offers of extra moves that were taken in this level.</summary>
    public static int nPlusFiveCount { get => plusFiveCount.Value; private set => plusFiveCount.Value = value; }

    /// <summary>The powers used in this level.</summary>
    public int nPowerUseCount { get; private set; }

    public float fTotalCoinCost { get; private set; }

    /// <summary>None outside the puzzle.</summary>
    public static QZ_GameMain? Instance => instance.Value;

    public static QZ_GameNerraScene? QZ_GameNerraScene => Instance?._gamePuzzleScene;

    // Views and effects

    /// <summary>Takes a view or an effect from its pool; none when the pool has none to give.</summary>
    public SceneObject? LoadObject(string name, Vector3 position = default) => PoolManager.Spawn(name, position);

    /// <summary>Returns it to its pool.</summary>
    public static void UnloadObject(SceneObject? obj) => PoolManager.Despawn(obj);

    /// <summary>The layer of an effect, made when it is first asked for.</summary>
    public SceneObject GetPopEffLayer(string name)
    {
        if (!mEffRoots.TryGetValue(name, out var layer))
        {
            mEffRoots[name] = layer = new SceneObject(name);
            layer.SetParent(TopLayer.Child(1), keepWorld: false);
        }
        return layer;
    }

    public static Vector2 GetBlockSize() => QZ_GameNerraBoard.BLOCK_SIZE;

    // Target icons

    /// <summary>Notes where the icons of the open targets stand.</summary>
    public void FetchTargetPosition()
    {
        var scene = QZ_NerraGameMain.QZ_NerraScene;
        var icons = QZ_LevelInspectorManager.Instance?.LevelTargetsPos ?? [];
        foreach (var target in scene.GetTargets())
            if (target.Type != QZ_GameTargetType.DropOut && scene.GetTargetIndex(target.Type) is var index && index < icons.Count)
                _cachedTargetPosition[target.Type] = icons[index].WorldPosition;
    }

    /// <summary>Whether a target is still open and has an icon, and where in the world that stands; otherwise the zero point.</summary>
    public static bool GetTargetPosition(QZ_GameTargetType type, out Vector3 position)
    {
        position = default;
        return type != QZ_GameTargetType.DropOut
            && QZ_NerraGameMain.IsGamePlaying && QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(type) > 0
            && Instance is { } main && main._cachedTargetPosition.TryGetValue(type, out position);
    }

    /// <summary>The icon to which a node flies that leaves the board. Items fly to none.</summary>
    public static bool GetTargetPosition(QZ_NerraNodeInstance node, out Vector3 position) =>
        GetTargetPosition(QZ_TargetToNodeTypeConfiguration.GetTargetType(node), out position) && !node.IsItemNode();

    /// <summary>Told of each kind that a level may need. The pools grow on demand, so there is nothing to prepare.</summary>
    public void AddToUnImportantPool(NodeType nodeType) { }

    /// <inheritdoc cref="AddToUnImportantPool(NodeType)"/>
    public void AddToUnImportantPool(PopableElementType popableElementType) { }

    // Counts and music

    public void AddPowerUseCount() => nPowerUseCount++;

    public void AddCoinCount(float value) => fTotalCoinCost += value;

    public void AddPlusFiveCount() => nPlusFiveCount++;

    public void StartBGM() => VZ_GameSoundManager.Instance?.PlayBGM(VZ_GameSoundManager.Instance.puzzleBGM);

    public void StopBGM() => VZ_GameSoundManager.Instance?.StopBGM();

    // Life

    protected override void HandleCreated()
    {
        base.HandleCreated();
        instance.Value = this;
        IsRunning = true;
        QZ_NerraPopGroupColorManager.Instance.Reset();
        foreach (var pool in Pools)
            PoolManager.Init(pool);
        StartupObjects.Create();
        isFirstTime = VZ_UserStatusManager.bFirstTimeInLoading;
        VZ_UserStatusManager.bFirstTimeInLoading = false;
        if (isFirstTime)
            StartupObjects.Create(firstVisitTemplates);
        foreach (var path in configurations)
            Host.Current.Templates.Instantiate(path);
        QZ_NerraMemoryProtector.Instance.StartCheckLog();
    }

    protected override void HandleStarted()
    {
        QZ_NerraGameMain.Create();
        if (InitLevel())
            StartGame();
        else
            VZ_UIManager.Instance.ShowPanel(VZ_UIFinishAllLevelView.Panel);
    }

    /// <summary>Loads the level; false when there is none to play.</summary>
    protected virtual bool InitLevel() => QZ_NerraGameMain.Instance.InitLevel();

    protected override void HandleEnabled()
    {
        var bus = MarloEventManager.Instance;
        bus.AddListener<ShowMessageEvent>(OnShowMessage);
        bus.AddListener<ShowRewardEvent>(OnShowReward);
        bus.AddListener<ShowDiamondEvent>(OnShowDiamond);
        bus.AddListener<BattleItemViewShowEvent>(OnBattleItemViewShowEvent);
    }

    protected override void HandleDisabled()
    {
        var bus = MarloEventManager.Instance;
        bus.RemoveListener<ShowMessageEvent>(OnShowMessage);
        bus.RemoveListener<ShowRewardEvent>(OnShowReward);
        bus.RemoveListener<ShowDiamondEvent>(OnShowDiamond);
        bus.RemoveListener<BattleItemViewShowEvent>(OnBattleItemViewShowEvent);
    }

    protected override void HandleFrame()
    {
        if (IsRunning && !isLeaving && QZ_NerraGameMain.Instance is { } game)
            game.Update(Time.Delta);
    }

    protected override void HandleDestroyed()
    {
        MarloEventManager.Instance.Raise(QZ_NerraGameMainEvent.CreateEvent(GameEventType.GAME_DESTORY));
        QZ_NerraMemoryProtector.Instance.StopCheckLog();
        instance.Value = null;
    }

    /// <summary>The scene is about to be replaced: nothing moves any more.</summary>
    public void StopStepping()
    {
        isLeaving = true;
        _gamePuzzleScene.PanCanvsGroup.Object.Active = false;
    }

    private void StartGame()
    {
        var game = QZ_NerraGameMain.Instance;
        (nPlusFiveCount, nPowerUseCount, fTotalCoinCost) = (0, 0, 0);
        _gamePuzzleScene.Bind(QZ_NerraGameMain.QZ_NerraScene);
        var rush = QZ_LevelRushManager.Instance;
        rushLevel = rush.IsOpen && rush.GetLeftTime() > 0 ? rush.RushLevel : -1;
        game.StartGame(_gamePuzzleScene);
        if (rush.IsOpen)
            DecreaseRushLevel();
        QZ_NerraGameMain.GameStatistics.SetLevelEnterGold(0);
        QZ_NerraGameMain.GameStatistics.ResetBuyPlusFive();
        StartBGM();
        QZ_AnalyticsUtility.LevelStart(VZ_UserItemManager.Instance.GetCount(CoinId), QZ_AnalyticsData.ECoinType.Diamond);
    }

    // Popups that others ask for

    private void OnShowMessage(ShowMessageEvent e) => VZ_UICommonPopup.Load()?.ShowText(e.message);

    private void OnShowReward(ShowRewardEvent e) => ShowReward(e);

    private SceneObject? ShowReward(ShowRewardEvent e)
    {
        var popup = VZ_UICommonPopup.Load();
        popup?.ShowReward(e.ItemIds, e.ItemCounts);
        return popup?.Object;
    }

    private void OnShowDiamond(ShowDiamondEvent e) => VZ_UIManager.Instance.PopPanel(VZ_UIDiamondView.Panel);

    private void OnBattleItemViewShowEvent(BattleItemViewShowEvent e) => VZ_UIBattleItemView.Open(e);

    /// <summary>What limits a level.</summary>
    public enum LimitType { None = -1, Move, Timer, Count }
}
