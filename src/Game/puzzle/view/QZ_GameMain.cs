/// <summary>
/// The controller of the puzzle scene; one lives while that scene is loaded. It steps the level once a frame and lends
/// views and effects.
/// </summary>
public class QZ_GameMain : Component
{
    private static readonly PerHost<QZ_GameMain?> instance = new();

    private readonly Dictionary<string, SceneObject> mEffRoots = [];

    public QZ_GameNerraScene _gamePuzzleScene = null!;

    /// <summary>Above the board. Its second child holds the layers of the effects.</summary>
    public SceneObject TopLayer = null!;

    /// <summary>For what casts a shadow on the board.</summary>
    public SceneObject ShadowLayer = null!;

    public IReadOnlyList<PoolTemplate> Pools = [];

    /// <summary>Every level starts with 99 moves.</summary>
    public bool Force99Move;

    /// <summary>The colour weights follow the moves already spent, once these are more than the second value.</summary>
    public bool DynamicDropRate;
    public int DynamicRateAfterStep;

    /// <summary>The level is stepped while this is set.</summary>
    public bool IsRunning { get; set; }

    public static QZ_GameMain? Instance => instance.Value;

    public static QZ_GameNerraScene? QZ_GameNerraScene => Instance?._gamePuzzleScene;

    /// <summary>Whether a target is still open and has an icon, and where in the world that stands.</summary>
    public static bool GetTargetPosition(QZ_GameTargetType type, out Vector3 position)
    {
        position = default;
        return false;
    }

    /// <summary>The icon to which a node flies that leaves the board. Items fly to none.</summary>
    public static bool GetTargetPosition(QZ_NerraNodeInstance node, out Vector3 position) =>
        GetTargetPosition(QZ_TargetToNodeTypeConfiguration.GetTargetType(node), out position) && !node.IsItemNode();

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

    protected override void HandleCreated()
    {
        instance.Value = this;
        IsRunning = true;
        foreach (var pool in Pools)
            PoolManager.Init(pool);
        foreach (var path in PuzzleConfigurations.Paths)
            Host.Current.Templates.Instantiate(path);
    }

    protected override void HandleStarted()
    {
        if (QZ_NerraGameMain.Instance.InitLevel())
            StartGame();
    }

    protected void StartGame()
    {
        _gamePuzzleScene.Bind(QZ_NerraGameMain.QZ_NerraScene);
        QZ_NerraGameMain.Instance.StartGame(_gamePuzzleScene);
    }

    protected override void HandleFrame()
    {
        if (IsRunning)
            QZ_NerraGameMain.Instance.Update(Time.Delta);
    }

    protected override void HandleDestroyed()
    {
        if (QZ_NerraGameMain.HasInstance)
            QZ_NerraGameMain.Instance.Destroy();
        IsRunning = false;
        instance.Value = null;
    }

    /// <summary>What limits a level.</summary>
    public enum LimitType { None = -1, Move, Timer, Count }
}
