/// <summary>A component that its scene brings along. Of several, the first to be created is the instance.</summary>
public abstract class RuntimeSingleton<T> : Component where T : RuntimeSingleton<T>
{
    private static readonly PerHost<T?> _instance = new();

#nullable disable
    /// <summary>None when no scene has one: code that may outlive the scene asks <see cref="Alive.IsAlive(Component)"/>.</summary>
    public static T Instance
    {
        get
        {
            if (!_instance.Value.IsAlive())
                _instance.Value = Host.Current.Scenes.Find<T>();
            return _instance.Value;
        }
    }
#nullable restore

    protected override void HandleCreated()
    {
        if (!_instance.Value.IsAlive())
            _instance.Value = (T)this;
    }

    protected override void HandleDestroyed() => _instance.Value = null;
}
