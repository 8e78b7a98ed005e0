using System.Collections;

namespace Engine;

/// <summary>
/// A node of the tree: a name, an active flag, a place (see the transform half of this class), children in order,
/// and components. Templates build it with initialisers:
/// <code>new SceneObject("Tile") { Size = new(112, 112), Components = { new Image { Sprite = tile } }, Children = { badge } }</code>
/// It comes to life when it is attached to something that lives in a scene.
/// </summary>
public sealed partial class SceneObject : ITweenTarget
{
    private static int lastId;

    internal readonly List<SceneObject> children = [];
    internal readonly List<Component> components = [];
    private bool active = true;

    public SceneObject(string name = "Object")
    {
        Name = name;
        Id = Interlocked.Increment(ref lastId);
        Children = new ChildList(this);
        Components = new ComponentList(this);
    }

    public string Name { get; set; }

    /// <summary>Unique and fixed while the process lives.</summary>
    public int Id { get; }

    /// <summary>Says which <see cref="Shadows"/> take its graphics. Children have their own; it does not change the drawing order.</summary>
    public string RenderLayer { get; set; } = "UI";

    public SceneObject? Parent { get; private set; }

    /// <summary>The scene it lives in; none for a detached tree.</summary>
    public Scene? Scene { get; private set; }

    public ChildList Children { get; }

    public ComponentList Components { get; }

    public int ChildCount => children.Count;

    /// <summary>Its own flag; whether it shows depends on its parents too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            Refresh();
        }
    }

    /// <summary>Active itself, with all its parents, in a scene.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>Waits for its destruction at the end of the frame, or is gone.</summary>
    public bool IsDying { get; private set; }

    internal bool Destroyed { get; private set; }

    /// <summary>Set for what sorting needs to know: anything that reorders or shows things.</summary>
    public string Path => Parent == null ? Name : Parent.Path + "/" + Name;

    /// <summary>Place among its brothers; later ones are drawn on top.</summary>
    public int SiblingIndex
    {
        get => (Parent?.children ?? Scene?.roots)?.IndexOf(this) ?? 0;
        set
        {
            var list = Parent?.children ?? Scene?.roots;
            if (list == null)
                return;
            list.Remove(this);
            list.Insert(Math.Clamp(value, 0, list.Count), this);
            Drawing.TreeChanged();
        }
    }

    public void SetAsFirst() => SiblingIndex = 0;

    public void SetAsLast() => SiblingIndex = int.MaxValue;

    /// <summary>
    /// Moves it below another parent, as the last child; without one it becomes a root of its scene. The same parent
    /// again changes no order. A detached tree comes to life here when the parent lives.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (Destroyed || parent is { Destroyed: true } || parent == Parent && Scene != null)
            return;
        if (parent != null && (parent == this || parent.IsBelow(this)))
            throw new InvalidOperationException($"{Path} can't be moved below itself.");
        var world = keepWorld && Scene != null ? TakeWorldPlace() : default(WorldPlace?);
        var scene = parent != null ? parent.Scene : Scene ?? Host.Current.Scenes.Active;
        (Parent?.children ?? Scene?.roots)?.Remove(this);
        Parent = parent;
        (parent?.children ?? scene?.roots)?.Add(this);
        SetScene(scene);
        MarkMoved();
        if (world is { } place)
            PutWorldPlace(place);
        Drawing.TreeChanged();
        Refresh();
    }

    public bool IsBelow(SceneObject other)
    {
        for (var at = Parent; at != null; at = at.Parent)
            if (at == other)
                return true;
        return false;
    }

    public SceneObject Child(int index) => children[index];

    /// <summary>A child by name or by "/" path, inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at.children.Find(child => child.Name == name);
            if (at == null)
                return null;
        }
        return at;
    }

    /// <summary>Adds a component to a living object; it is created and enabled inside the call if the object is active.</summary>
    public T Add<T>(T component) where T : Component
    {
        Components.Add(component);
        return component;
    }

    /// <summary>The first component of that class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>Depth first, this object included.</summary>
    public T? GetInChildren<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !active)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetInChildren<T>(inactiveToo) is { } found)
                return found;
        return null;
    }

    /// <summary>All of them, depth first, this object included.</summary>
    public List<T> GetAllInChildren<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Collect(this, found, inactiveToo);
        return found;

        static void Collect(SceneObject obj, List<T> found, bool inactiveToo)
        {
            if (!inactiveToo && !obj.active)
                return;
            foreach (var component in obj.components)
                if (component is T match)
                    found.Add(match);
            foreach (var child in obj.children)
                Collect(child, found, inactiveToo);
        }
    }

    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Takes effect at the end of the frame; until then the object is alive and counts as a child.</summary>
    public void Destroy()
    {
        if (IsDying)
            return;
        IsDying = true;
        if (Scene == null)
            DestroyNow();
        else
            Host.Current.Scenes.QueueDestroy(this);
    }

    /// <summary>Destroys at once: the parent has one child less in the next line.</summary>
    public void DestroyNow()
    {
        if (Destroyed)
            return;
        IsDying = true;
        if (ActiveInTree)
        {
            active = false;
            Refresh();
        }
        (Parent?.children ?? Scene?.roots)?.Remove(this);
        TearDown();
        Drawing.TreeChanged();
    }

    /// <summary>Ends all tweens on it and below, as if it had been destroyed. For a clone that returns to its pool.</summary>
    public void AbandonTweens()
    {
        TweenGone++;
        foreach (var child in children)
            child.AbandonTweens();
    }

    /// <summary>Whether this is its name, or that of the template from which it was cloned.</summary>
    public bool IsNamed(ReadOnlySpan<char> name) => Name.AsSpan().StartsWith(name) && Name.AsSpan(name.Length) is "" or "(Clone)";

    public override string ToString() => Path;

    internal int TweenStops, TweenGone, TweenOff;

    int ITweenTarget.TweenStops => TweenStops;
    SceneObject? ITweenTarget.TweenObject => Destroyed ? null : this;

    /// <summary>Moves a root to another scene.</summary>
    internal void Join(Scene scene)
    {
        SetScene(scene);
        Refresh();
    }

    /// <summary>Wakes the roots of a new scene as one tree: all are created before the first is enabled.</summary>
    internal static void WakeTogether(SceneObject[] roots, Scene scene)
    {
        foreach (var root in roots)
        {
            root.Parent = null;
            root.SetScene(scene);
            root.MarkMoved();
        }
        SwitchTogether(roots, shows: true);
    }

    /// <summary>Disables everything below these roots before the first of them is torn down.</summary>
    internal static void SleepTogether(SceneObject[] roots)
    {
        foreach (var root in roots)
            root.active = false;
        SwitchTogether(roots, shows: false);
    }

    internal void ComponentSwitched(Component component)
    {
        Drawing.TreeChanged();
        if (component.IsActiveAndEnabled)
        {
            Create(component);
            Enable(component);
        }
        else
            Disable(component);
    }

    internal void Attach(Component component)
    {
        if (component.Object != null)
            throw new InvalidOperationException($"{component.GetType().Name} already sits on {component.Object.Path}.");
        component.Object = this;
        components.Add(component);
        Drawing.TreeChanged();
        if (ActiveInTree)
        {
            Create(component);
            Enable(component);
        }
    }

    internal void Detach(Component component)
    {
        if (component.Destroyed)
            return;
        Disable(component);
        Host.Current.Routines.StopAll(component);
        components.Remove(component);
        Destroy(component);
        Drawing.TreeChanged();
    }

    private void SetScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in children)
            child.SetScene(scene);
    }

    /// <summary>
    /// Brings the active state of this tree up to date. All that wake are created first, parents before children,
    /// and then enabled.
    /// </summary>
    private void Refresh()
    {
        var shows = active && !Destroyed && Scene != null && (Parent == null || Parent.ActiveInTree);
        if (shows == ActiveInTree)
            return;
        SwitchTogether([this], shows);
    }

    private static void SwitchTogether(ReadOnlySpan<SceneObject> roots, bool shows)
    {
        Drawing.TreeChanged();
        var changed = Scratch.Take();
        foreach (var root in roots)
            if (root.ActiveInTree != shows && (root.active || !shows))
                root.Switch(shows, changed);
        if (shows)
        {
            for (var i = 0; i < changed.Count; i++)
                Create(changed[i]);
            for (var i = 0; i < changed.Count; i++)
                Enable(changed[i]);
        }
        else
        {
            for (var i = 0; i < changed.Count; i++)
                Disable(changed[i]);
            for (var i = 0; i < changed.Count; i++)
                if (!changed[i].Object.ActiveInTree)
                    Host.Current.Routines.StopAll(changed[i]);
        }
        Scratch.Return(changed);
    }

    private void Switch(bool shows, List<Component> changed)
    {
        ActiveInTree = shows;
        if (!shows)
            TweenOff++;
        changed.AddRange(components);
        for (var i = 0; i < children.Count; i++)
            if (children[i].active && children[i].ActiveInTree != shows)
                children[i].Switch(shows, changed);
    }

    private static void Create(Component component)
    {
        if (component.Created || component.Destroyed || !component.Object.ActiveInTree)
            return;
        component.Created = true;
        var host = Host.Current;
        host.Guard(component, static c => c.HandleCreated());
        host.Scenes.Join(component);
    }

    private static void Enable(Component component)
    {
        if (component.On || component.Destroyed || !component.IsActiveAndEnabled)
            return;
        component.On = true;
        var host = Host.Current;
        host.Guard(component, static c => c.HandleEnabled());
        if (!component.Started)
            host.Scenes.QueueStart(component);
    }

    private static void Disable(Component component)
    {
        if (!component.On || component.IsActiveAndEnabled)
            return;
        component.On = false;
        Host.Current.Guard(component, static c => c.HandleDisabled());
    }

    private static void Destroy(Component component)
    {
        if (component.Destroyed)
            return;
        if (component.Created)
            Host.Current.Guard(component, static c => c.HandleDestroyed());
        component.Destroyed = true;
    }

    private void TearDown()
    {
        IsDying = true;
        TweenGone++;
        for (var i = 0; i < components.Count; i++)
            Destroy(components[i]);
        for (var i = 0; i < children.Count; i++)
            children[i].TearDown();
        Destroyed = true;
    }

    /// <summary>The children in order. A template adds them with a collection initialiser.</summary>
    public sealed class ChildList(SceneObject owner) : IEnumerable<SceneObject>
    {
        public int Count => owner.children.Count;
        public SceneObject this[int index] => owner.children[index];

        /// <summary>Adds a child that keeps its local place.</summary>
        public void Add(SceneObject child) => child.SetParent(owner, keepWorld: false);

        public void Add(IEnumerable<SceneObject> several)
        {
            foreach (var child in several)
                Add(child);
        }

        public List<SceneObject>.Enumerator GetEnumerator() => owner.children.GetEnumerator();
        IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    /// <summary>The components in order. A template adds them with a collection initialiser.</summary>
    public sealed class ComponentList(SceneObject owner) : IEnumerable<Component>
    {
        public int Count => owner.components.Count;
        public Component this[int index] => owner.components[index];

        public void Add(Component component) => owner.Attach(component);

        /// <summary>Takes one component away, with its last handlers.</summary>
        public void Remove(Component component) => owner.Detach(component);

        public List<Component>.Enumerator GetEnumerator() => owner.components.GetEnumerator();
        IEnumerator<Component> IEnumerable<Component>.GetEnumerator() => GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }

    /// <summary>Lists for walks that may nest; kept, so that waking a pooled clone makes no garbage.</summary>
    private static class Scratch
    {
        [ThreadStatic] private static Stack<List<Component>>? free;

        public static List<Component> Take() => (free ??= new()).TryPop(out var list) ? list : [];

        public static void Return(List<Component> list)
        {
            list.Clear();
            free!.Push(list);
        }
    }
}
