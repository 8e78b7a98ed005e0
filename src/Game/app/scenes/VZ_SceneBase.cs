/// <summary>The controller of a scene; every scene has one.</summary>
public abstract class VZ_SceneBase : VZ_BehaviourEx
{
    public const int DefaultSortingOrder = 1100;

    private static readonly PerHost<VZ_SceneBase?> currentScene = new();

    private readonly List<Canvas> overrideCanvasPool = [];
    private readonly Dictionary<SceneObject, HighlightObjectCache> highlightObjectDict = [];

    public ESceneType SceneType { get; init; }
    public SceneObject? fadeLayer { get; init; }
    public SceneObject? highlightLayer { get; init; }

    /// <summary>Pools that the controller builds during its start.</summary>
    public List<PoolTemplate> Pools { get; init; } = [];

    protected SceneObject? FadeLayer => fadeLayer;

    /// <summary>
    /// The controller that woke last, none before the first. During a scene change it may be gone: ask whether it is alive.
    /// </summary>
    public static VZ_SceneBase? CurrentScene => currentScene.Value;

    public static VZ_SceneBase? GetCurrentScene() => CurrentScene;

    public static VZ_SceneWithCommonPopups? CurrentSceneWithCommonPopups => CurrentScene as VZ_SceneWithCommonPopups;

    public static VZ_SceneWithCommonPopups? GetCurrentSceneWithCommonPopups() => CurrentSceneWithCommonPopups;

    /// <summary>The layer above the scene's interface, for what flies or is held up.</summary>
    public SceneObject? GetHighlightLayer() => highlightLayer;

    /// <summary>Lifts an object above the rest, by a canvas of its own or by moving it into the highlight layer.</summary>
    public void HighlightObject(SceneObject obj, bool useCanvasOverride = false, int priorityBias = 0, bool applyToParticles = false)
    {
        if (useCanvasOverride)
        {
            AddComponentOverride(obj, DefaultSortingOrder + priorityBias);
            return;
        }
        if (obj.Parent == highlightLayer)
            return;

        var canvas = obj.Get<Canvas>();
        highlightObjectDict[obj] = new HighlightObjectCache(
            obj.Parent, obj.SiblingIndex, obj.Position.Z, canvas?.Layer, canvas?.Order, applyToParticles);
        if (canvas != null)
            (canvas.Layer, canvas.Order) = (null, null);
        obj.SetParent(highlightLayer);
        obj.Position = obj.Position with { Z = 0 };
        if (applyToParticles)
            SortParticles(obj, SortingLayer.PopUpMenu, 2000);
    }

    public void RemoveAllHighlight()
    {
        foreach (var canvas in overrideCanvasPool)
            (canvas.Layer, canvas.Order) = (null, null);
        overrideCanvasPool.Clear();

        foreach (var (obj, before) in highlightObjectDict)
        {
            if (!obj.IsAlive() || obj.Parent != highlightLayer)
                continue;
            obj.SetParent(before.transform);
            obj.SiblingIndex = before.index;
            obj.Position = obj.Position with { Z = before.zOrder };
            if (obj.Get<Canvas>() is { } canvas)
                (canvas.Layer, canvas.Order) = (before.layer, before.order);
            if (before.includingParticle)
                SortParticles(obj, SortingLayer.Top, 0);
        }
        highlightObjectDict.Clear();
    }

    public bool IsHighlight(SceneObject obj) => highlightObjectDict.ContainsKey(obj);

    /// <summary>Asked for by the resource menu, which needs nothing lifted.</summary>
    public void HiliteObject(SceneObject obj, bool useCanvasOverride = false, int priorityBias = 0, bool applyToParticles = false) { }

    protected override void HandleCreated() => currentScene.Value = this;

    private void AddComponentOverride(SceneObject obj, int sortingOrder)
    {
        var canvas = obj.Get<Canvas>() ?? obj.Add(new Canvas());
        overrideCanvasPool.Add(canvas);
        (canvas.Layer, canvas.Order) = (SortingLayer.PopUpMenu, sortingOrder);
    }

    private static void SortParticles(SceneObject obj, SortingLayer layer, int order)
    {
        foreach (var particles in obj.GetAllInChildren<Particles>(inactiveToo: true))
            (particles.Layer, particles.Order) = (layer, order);
    }

    /// <summary>Where a highlighted object came from.</summary>
    private sealed record HighlightObjectCache(
        SceneObject? transform, int index, float zOrder, SortingLayer? layer, int? order, bool includingParticle);
}
