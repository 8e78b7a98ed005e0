namespace TamselFramework;

/// <summary>A component that survives scene changes. <see cref="Instance"/> makes it when there is none.</summary>
/// <remarks>
/// Its constructor takes over the instance, so a scene that brings a new one along replaces the old one, and merely
/// building a template that holds one does so too. A derived <see cref="HandleCreated"/> calls this one first and returns
/// if <see cref="IsDuplicate"/> is set.
/// </remarks>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    private static readonly PerHost<T?> _instance = new();

    protected Singleton() => _instance.Value = (T)this;

    public bool IsDuplicate { get; private set; }

    public static T Instance
    {
        get
        {
            if (_instance.Value.IsAlive())
                return _instance.Value;

            var holder = GameInstance.gameInstance;
            if (holder.Get<T>() is { } present)
            {
                Host.Current.Log.Info($"[Singleton] Using instance already created: {holder.Name}");
                return _instance.Value = present;
            }

            var made = holder.Add(new T());
            _instance.Value = made;
            made.Init();
            return made;
        }
    }

    /// <summary>Runs only for components made by <see cref="Instance"/>, after <see cref="HandleCreated"/>.</summary>
    public virtual void Init() { }

    protected override void HandleCreated() =>
        IsDuplicate = PersistentSingleton.IsDuplicate(_instance, this, static text => Host.Current.Log.Info(text));
}
