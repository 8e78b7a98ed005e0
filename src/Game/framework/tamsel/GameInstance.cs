namespace TamselFramework;

/// <summary>The one object that carries all components made by <see cref="Singleton{T}.Instance"/>.</summary>
public static class GameInstance
{
    private static readonly PerHost<SceneObject?> holder = new();

    public static SceneObject gameInstance
    {
        get
        {
            if (holder.Value.IsAlive())
                return holder.Value;

            var made = new SceneObject("GameInstance");
            Host.Current.Scenes.Keep(made);
            return holder.Value = made;
        }
    }
}
