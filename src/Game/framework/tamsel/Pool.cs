/*
 * Sends spawns and despawns to the one TaggedPool, held per host, that Init picks by the
 * template's tag. Until Init has stored a pool, spawning returns null and despawning does nothing.
 */
namespace TamselFramework;

/// <summary>The older code's door to one single pool.</summary>
public static class Pool
{
    private static readonly PerHost<TaggedPool?> pool = new();

    public static bool mInited => pool.Value != null;

    public static void Init(PoolTemplate template)
    {
        // Once a pool is stored, a later Init changes nothing, even with another tag.
        if (mInited)
            return;

        PoolManager.Init(template);
        pool.Value = PoolManager.GetPoolWithTag(template.tag);
    }

    public static bool LoadedFinished(PoolTemplate template) => mInited;

    /// <summary>
    /// The clone gets the pool's own object as its parent.
    /// </summary>
    public static SceneObject? Spawn(string name, Vector3 pos = default, Vector3 rot = default) =>
        pool.Value?.Spawn(name, pos, rot, pool.Value.Object);

    /// <summary>The clone hangs below nothing.</summary>
    public static SceneObject? SpawnOutside(string name, Vector3 pos = default, Vector3 rot = default) =>
        pool.Value?.Spawn(name, pos, rot, null);

    /// <summary>Ignores what is not of this pool.</summary>
    public static void Despawn(SceneObject obj)
    {
        if (pool.Value is { } one && one.TemplateIsInPool(obj))
            one.Despawn(obj);
    }

    public static void DespwanAll() => pool.Value?.DespawnAllTemplates();
}
