/// <summary>The controller of a scene.</summary>
public abstract class VZ_SceneBase : Component
{
    public ESceneType SceneType { get; init; }

    /// <summary>The controller that woke last, none before the first.</summary>
    public static VZ_SceneBase? GetCurrentScene() => null;
}
