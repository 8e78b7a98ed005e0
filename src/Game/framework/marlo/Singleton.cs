namespace MarloFramework;

/// <summary>
/// A component on an object of its own that survives scene changes. <see cref="Instance"/> finds it or makes it. Once the
/// game has begun to quit, there is none.
/// </summary>
/// <remarks>
/// A derived <see cref="HandleCreated"/> calls this one first and returns if <see cref="IsDuplicate"/> is set.
/// </remarks>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly PerHost<bool> debug = new();
    private static readonly PerHost<T?> _instance = new();
    private static readonly PerHost<bool> applicationIsQuitting = new();
    private static readonly Lock _lock = new();

    /// <summary>Lets the messages of this base reach the log.</summary>
    public static bool sIsDebug
    {
        get => debug.Value;
        set => debug.Value = value;
    }

    public bool IsDuplicate { get; private set; }

#nullable disable
    /// <summary>None once the game has begun to quit.</summary>
    public static T Instance
    {
        get
        {
            if (applicationIsQuitting.Value)
            {
                Log($"Instance '{typeof(T).FullName}' already destroyed on application quit. Won't create again - returning null.");
                return null;
            }

            lock (_lock)
            {
                if (!_instance.Value.IsAlive())
                    _instance.Value = FindLoaded() ?? Make();
                Host.Current.Scenes.Keep(_instance.Value.Object);
                return _instance.Value;
            }
        }
    }

    public static T EditorInstance => Instance;
#nullable restore

    /// <summary>Whether there is one; never makes it.</summary>
    public static bool IsInstanceExist
    {
        get
        {
            if (!_instance.Value.IsAlive())
                _instance.Value = Host.Current.Scenes.Find<T>();
            return !applicationIsQuitting.Value && _instance.Value != null;
        }
    }

    /// <summary>Does nothing: the instance goes with its object.</summary>
    public static void ClearInstance() { }

    protected override void HandleCreated() =>
        IsDuplicate = PersistentSingleton.IsDuplicate(_instance, this, Log);

    protected override void HandleAppQuit() => applicationIsQuitting.Value = true;

    protected static void Log(string text)
    {
        if (sIsDebug)
            Host.Current.Log.Warning($"[Singleton] : {text}");
    }

    private static T? FindLoaded()
    {
        var found = Host.Current.Scenes.FindAll<T>();
        if (found.Count > 1)
        {
            Log("Something went really wrong  - there should never be more than 1 singleton! Reopenning the scene might fix it.");
            foreach (var one in found)
                Log($"They Are : {one.Name}");
        }
        if (found.Count > 0)
            Log($"Using instance already created: {found[0].Name}");

        return found.FirstOrDefault();
    }

    private static T Make()
    {
        var made = new T();
        Host.Current.Scenes.Add(new SceneObject($"(singleton) {typeof(T).FullName}") { Components = { made } });
        return made;
    }
}
