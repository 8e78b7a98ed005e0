namespace Gallery;

/// <summary>A demo scene for looking at a view: <c>./play --scene NAME</c>. Each is one file, and is found by reflection.</summary>
/// <param name="name">In lower case.</param>
/// <param name="help">One line for the list of scenes.</param>
public abstract class GalleryScene(string name, string help)
{
    /// <summary>The first that has a cleared level before it.</summary>
    private const int UsualLevel = 2;

    public static IReadOnlyList<GalleryScene> Known =>
    [
        .. typeof(GalleryScene).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(GalleryScene)) && !type.IsAbstract)
            .Select(static type => (GalleryScene)Activator.CreateInstance(type)!)
            .OrderBy(static scene => scene.Name, StringComparer.Ordinal),
    ];

    public string Name { get; } = name;

    public string Help { get; } = help;

    public static void RegisterAll(Host host)
    {
        foreach (var scene in Known)
            host.Scenes.Register(scene.Name, scene.Build);
    }

    /// <param name="view">A scene's name, or "scene/caption" for what one button of its column opens.</param>
    public static void Load(Host host, string view)
    {
        var names = view.Split('/', 2);
        ButtonColumn.Chosen = names.ElementAtOrDefault(1) ?? "";
        RegisterAll(host);
        host.Scenes.Load(names[0]);
    }

    /// <summary>Only builds objects. What must run belongs in a component, or in a <see cref="GalleryStage"/>.</summary>
    public abstract IEnumerable<SceneObject> Build();

    /// <summary>Starts the real game and leads into a level; <paramref name="kept"/> stays above it, whatever scene follows.</summary>
    protected static IEnumerable<SceneObject> OverLevel(SceneObject kept, string? namedLevel = null) => [kept.With(new StartsLevel(namedLevel))];

    private sealed class StartsLevel(string? namedLevel) : Component
    {
        protected override void HandleCreated()
        {
            Host.Current.Scenes.Keep(Object);
            var options = StartOptions.Current;
            StartOptions.Current = options with { Level = options.Level ?? UsualLevel, NamedLevel = namedLevel ?? options.NamedLevel };
            Host.Current.Scenes.Load(0);
        }
    }
}
