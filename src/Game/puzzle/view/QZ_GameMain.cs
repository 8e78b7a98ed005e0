/// <summary>The controller of the puzzle scene; one lives while that scene is loaded.</summary>
public class QZ_GameMain : Component
{
    private static readonly PerHost<QZ_GameMain?> instance = new();

    /// <summary>Every level starts with 99 moves.</summary>
    public bool Force99Move;

    /// <summary>The colour weights follow the moves already spent, once these are more than the second value.</summary>
    public bool DynamicDropRate;
    public int DynamicRateAfterStep;

    public static QZ_GameMain? Instance => instance.Value;

    /// <summary>Whether a target is still open and has an icon, and where in the world that stands.</summary>
    public static bool GetTargetPosition(QZ_GameTargetType type, out Vector3 position)
    {
        position = default;
        return false;
    }

    /// <summary>Takes a view or an effect from its pool; none when the pool has none to give.</summary>
    public SceneObject? LoadObject(string name, Vector3 position = default) => PoolManager.Spawn(name, position);

    /// <summary>Returns it to its pool.</summary>
    public static void UnloadObject(SceneObject? obj) => PoolManager.Despawn(obj);

    protected override void HandleCreated() => instance.Value = this;

    protected override void HandleDestroyed() => instance.Value = null;

    /// <summary>What limits a level.</summary>
    public enum LimitType { None = -1, Move, Timer, Count }
}
