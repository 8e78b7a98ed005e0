/// <summary>The controller of the puzzle scene; one lives while that scene is loaded.</summary>
public class QZ_GameMain : Component
{
    private static readonly PerHost<QZ_GameMain?> instance = new();

    public static QZ_GameMain? Instance => instance.Value;

    /// <summary>Takes a view or an effect from its pool; none when the pool has none to give.</summary>
    public SceneObject? LoadObject(string name, Vector3 position = default) => PoolManager.Spawn(name, position);

    /// <summary>Returns it to its pool.</summary>
    public static void UnloadObject(SceneObject? obj) => PoolManager.Despawn(obj);

    protected override void HandleCreated() => instance.Value = this;

    protected override void HandleDestroyed() => instance.Value = null;
}
