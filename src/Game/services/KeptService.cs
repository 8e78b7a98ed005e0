/// <summary>A component that starts a service and lives as long as the game. A second one destroys its own object and starts nothing.</summary>
public abstract class KeptService<T> : Component where T : KeptService<T>
{
    private static readonly PerHost<T?> living = new();

    /// <summary>None until <see cref="ServiceObjects"/> has made it.</summary>
    public static T? inst => living.Value.IsAlive() ? living.Value : null;

    protected sealed override void HandleCreated()
    {
        if (inst != null)
        {
            Object.Destroy();
            return;
        }
        living.Value = (T)this;
        Host.Current.Scenes.Keep(Object);
        StartService();
    }

    /// <summary>Runs once in a game, when the first component of the class is created.</summary>
    protected virtual void StartService() { }
}
