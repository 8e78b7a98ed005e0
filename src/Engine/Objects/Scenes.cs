using System.Reflection;

namespace Engine;

/// <summary>One loaded scene: its roots live and end with it.</summary>
public sealed class Scene(string name)
{
    internal readonly List<SceneObject> roots = [];

    public string Name { get; } = name;
    public IReadOnlyList<SceneObject> Roots => roots;
}

/// <summary>A load or an unload under way. Its flag is never set in the frame of the call.</summary>
public sealed class SceneLoad
{
    public bool IsDone { get; internal set; }
}

/// <summary>
/// The loaded scenes and the life of everything in them. A load asked for inside a handler begins after the frame.
/// </summary>
public sealed class Scenes
{
    private readonly Host host;
    private readonly List<(string Name, Func<IEnumerable<SceneObject>> Build)> known = [];
    private readonly List<Scene> loaded = [];
    private readonly Scene kept = new("Kept");
    private readonly List<(Action Apply, SceneLoad Load)> loads = [];
    private readonly List<Component> starting = [];
    private readonly List<Component> startingNow = [];
    private readonly List<SceneObject> dying = [];
    private readonly Phase frame = new();
    private readonly Phase lateFrame = new();
    private readonly Phase animated = new();

    internal Scenes(Host host) => this.host = host;

    /// <summary>The scene that new root objects join.</summary>
    public Scene Active => loaded.Count > 0 ? loaded[0] : kept;

    /// <summary>All loaded scenes, the objects that survive scene changes last.</summary>
    public IEnumerable<Scene> Loaded => loaded.Append(kept);

    /// <summary>Makes a scene known; the first one has index 0.</summary>
    public void Register(string name, Func<IEnumerable<SceneObject>> build)
    {
        if (Has(name))
            throw new ArgumentException($"The scene {name} is registered twice.");
        known.Add((name, build));
    }

    /// <summary>All known scenes.</summary>
    public IEnumerable<string> Names => known.Select(scene => scene.Name);

    /// <summary>Builds the objects of a scene without loading it; none of their handlers run.</summary>
    public IEnumerable<SceneObject> Build(string name) => Find(name)();

    public bool Has(string name) => known.Exists(scene => scene.Name == name);

    /// <summary>Replaces all loaded scenes at the start of the next frame.</summary>
    /// <param name="before">Runs right before that.</param>
    public SceneLoad Load(string name, Action? before = null)
    {
        var build = Find(name);
        return Queue(() =>
        {
            before?.Invoke();
            foreach (var scene in loaded.ToArray())
                Close(scene);
            Open(name, build);
        });
    }

    public SceneLoad Load(int index) => Load(known[index].Name);

    /// <summary>Adds a scene and leaves everything else running.</summary>
    public SceneLoad LoadOnTop(string name)
    {
        var build = Find(name);
        return Queue(() => Open(name, build));
    }

    /// <summary>The code that asks runs on while the scene's objects still live.</summary>
    public SceneLoad Unload(string name) => Queue(() =>
    {
        if (loaded.Find(scene => scene.Name == name) is { } scene)
            Close(scene);
    });

    /// <summary>Lets an object, with its children, survive all scene changes.</summary>
    public void Keep(SceneObject obj)
    {
        if (obj.Scene == kept)
            return;
        if (obj.Parent != null)
            obj.SetParent(null);
        obj.Scene?.roots.Remove(obj);
        kept.roots.Add(obj);
        obj.Join(kept);
        Drawing.TreeChanged();
    }

    /// <summary>Puts a detached tree into the active scene and wakes it.</summary>
    public SceneObject Add(SceneObject obj)
    {
        obj.SetParent(null, keepWorld: false);
        return obj;
    }

    /// <summary>The first active component of that class, kept objects included, even before it has started.</summary>
    public T? Find<T>() where T : class
    {
        for (var i = 0; i <= loaded.Count; i++)
            foreach (var root in (i < loaded.Count ? loaded[i] : kept).roots)
                if (root.GetInChildren<T>() is { } found)
                    return found;
        return null;
    }

    public List<T> FindAll<T>(bool inactiveToo = false) where T : class =>
        [.. Loaded.SelectMany(scene => scene.roots).SelectMany(root => root.GetAllInChildren<T>(inactiveToo))];

    /// <summary>The first active object of that name; a clone answers to the name of its template too.</summary>
    public SceneObject? FindObject(string name)
    {
        foreach (var scene in Loaded)
            foreach (var root in scene.roots)
                if (Search(root) is { } found)
                    return found;
        return null;

        SceneObject? Search(SceneObject obj)
        {
            if (!obj.Active)
                return null;
            if (obj.IsNamed(name))
                return obj;
            foreach (var child in obj.children)
                if (Search(child) is { } found)
                    return found;
            return null;
        }
    }

    /// <summary>Walks <see cref="Loaded"/> without garbage; none beyond its end.</summary>
    internal Scene? LoadedAt(int index) => index < loaded.Count ? loaded[index] : index == loaded.Count ? kept : null;

    internal void ApplyLoads()
    {
        var count = loads.Count;
        for (var i = 0; i < count; i++)
        {
            host.Guard("scene change", loads[i].Apply);
            loads[i].Load.IsDone = true;
        }
        loads.RemoveRange(0, count);
    }

    internal void QueueStart(Component component) => starting.Add(component);

    internal void QueueDestroy(SceneObject obj) => dying.Add(obj);

    /// <summary>Takes a component into the steps of the frame that it overrides.</summary>
    internal void Join(Component component)
    {
        var steps = Steps.Of(component.GetType());
        if (steps.Frame)
            frame.Add(component);
        if (steps.LateFrame)
            lateFrame.Add(component);
        if (component is IAnimated)
            animated.Add(component);
    }

    internal void Start()
    {
        // What is hidden now is queued again when it is shown, and starts in the frame after that.
        foreach (var component in starting)
            if (component.IsActiveAndEnabled)
                startingNow.Add(component);
        starting.Clear();
        foreach (var component in startingNow)
        {
            if (component.Started || component.Destroyed || !component.IsActiveAndEnabled)
                continue;
            component.Started = true;
            host.Guard(component, static c => c.HandleStarted());
        }
        startingNow.Clear();
    }

    internal void Frame() => frame.Run(host, static c => c.HandleFrame());

    internal void Animate() => animated.Run(host, static c => ((IAnimated)c).Animate(Time.Delta), startedOnly: false);

    internal void LateFrame() => lateFrame.Run(host, static c => c.HandleLateFrame());

    internal void DestroyQueued()
    {
        for (var i = 0; i < dying.Count; i++)
            dying[i].DestroyNow();
        dying.Clear();
    }

    internal void Tell(Action<Component> handler)
    {
        foreach (var component in FindAll<Component>(inactiveToo: true))
            if (component is { Created: true, Destroyed: false })
                host.Guard(component, handler);
    }

    internal void DestroyAll()
    {
        foreach (var scene in loaded.ToArray())
            Close(scene);
        Clear(kept);
    }

    private Func<IEnumerable<SceneObject>> Find(string name) =>
        known.Find(scene => scene.Name == name).Build ?? throw new KeyNotFoundException($"There is no scene {name}.");

    private SceneLoad Queue(Action apply)
    {
        var load = new SceneLoad();
        loads.Add((apply, load));
        return load;
    }

    private void Open(string name, Func<IEnumerable<SceneObject>> build)
    {
        var scene = new Scene(name);
        loaded.Add(scene);
        // All roots hang in the scene before the first of them wakes.
        var holder = new SceneObject(name) { Active = false };
        foreach (var root in build())
            holder.Children.Add(root);
        var roots = holder.children.ToArray();
        holder.children.Clear();
        scene.roots.AddRange(roots);
        SceneObject.WakeTogether(roots, scene);
        Drawing.TreeChanged();
    }

    private void Close(Scene scene)
    {
        Clear(scene);
        loaded.Remove(scene);
    }

    private static void Clear(Scene scene)
    {
        SceneObject.SleepTogether([.. scene.roots]);
        while (scene.roots.Count > 0)
            scene.roots[0].DestroyNow();
    }

    /// <summary>Which steps of the frame a class of components takes part in.</summary>
    private sealed record Steps(bool Frame, bool LateFrame)
    {
        private static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, Steps> all = new();

        public static Steps Of(Type type) => all.GetOrAdd(type, static type => new Steps(
            Overrides(type, nameof(Component.HandleFrame)), Overrides(type, nameof(Component.HandleLateFrame))));

        private static bool Overrides(Type type, string method) =>
            type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!.DeclaringType != typeof(Component);
    }

    /// <summary>The components of one step, in the order of their creation.</summary>
    private sealed class Phase
    {
        private readonly List<Component> members = [];

        public void Add(Component component) => members.Add(component);

        public void Run(Host host, Action<Component> handler, bool startedOnly = true)
        {
            var count = members.Count;
            var kept = 0;
            for (var i = 0; i < count; i++)
            {
                var component = members[i];
                if (component.Destroyed)
                    continue;
                members[kept++] = component;
                if (component.IsActiveAndEnabled && (component.Started || !startedOnly))
                    host.Guard(component, handler);
            }
            if (kept < count)
                members.RemoveRange(kept, count - kept);
        }
    }
}
