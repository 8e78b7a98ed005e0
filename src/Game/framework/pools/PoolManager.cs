/// <summary>Finds the pool of an object by its template name. Pools live as long as the game.</summary>
public static class PoolManager
{
    private static readonly PerHost<Dictionary<string, TaggedPool>> dictionaryOfPool = new(() => []);
    private static readonly PerHost<Dictionary<string, string>> dictionaryOfObjectBelonging = new(() => []);

    /// <summary>How many clones are lent, over all pools.</summary>
    public static int SpawnedCount => dictionaryOfPool.Value.Values.Sum(pool => pool.SpawnedCount);

    /// <summary>Builds the pool, unless one of that tag is there.</summary>
    public static void Init(PoolTemplate template)
    {
        if (HavePoolWithTag(template.tag))
            return;

        var pool = new TaggedPool(template);
        Host.Current.Scenes.Keep(new SceneObject(template.tag) { Components = { pool } });
        dictionaryOfPool.Value.Add(template.tag, pool);
        pool.InitPool();
    }

    public static bool HavePoolWithTag(string tag) => dictionaryOfPool.Value.ContainsKey(tag);

    public static TaggedPool? GetPoolWithTag(string tag) => dictionaryOfPool.Value.GetValueOrDefault(tag);

    /// <summary>The first pool to name a template keeps it.</summary>
    public static void SetObjectBelonging(string objectName, string poolTag) =>
        dictionaryOfObjectBelonging.Value.TryAdd(objectName, poolTag);

    /// <summary>The tag of the pool that holds the template, or none.</summary>
    public static string? GetObjectBelonging(string objectName) => FindTag(objectName);

    /// <summary>The name of the template that the object is a clone of.</summary>
    public static string? GetTemplateName(SceneObject? trans) => trans == null ? null : CutCloneNumber(trans.Name).ToString();

    /// <summary>Lends a clone, or gives none, with a line in the log.</summary>
    public static SceneObject? Spawn(string path, Vector3 pos = default, Vector3 rot = default)
    {
        if (GetObjectBelonging(path) is not { } tag)
        {
            Host.Current.Log.Error($"No pool holds {path}.");
            return null;
        }

        if (GetPoolWithTag(tag) is { } pool)
            return pool.Spawn(path, pos, rot, pool.Object);

        Host.Current.Log.Error($"The pool {tag} is not loaded yet.");
        return null;
    }

    /// <summary>Takes a clone back; false when no pool holds its template.</summary>
    public static bool Despawn(SceneObject? transform)
    {
        var name = transform == null ? default : CutCloneNumber(transform.Name);
        if (name.IsEmpty)
        {
            Host.Current.Log.Warning("An object without a template name can't be despawned.");
            return false;
        }

        if (FindTag(name) is not { } tag)
            return false;

        if (GetPoolWithTag(tag) is not { } pool)
        {
            Host.Current.Log.Warning($"The pool {tag} is not loaded yet.");
            return false;
        }

        if (!pool.TemplateIsInPool(transform!))
            return false;

        pool.Despawn(transform);
        return true;
    }

    public static void DespawnAll()
    {
        foreach (var pool in dictionaryOfPool.Value.Values)
            pool.DespawnAllTemplates();
    }

    internal static ReadOnlySpan<char> CutCloneNumber(string name)
    {
        var end = name.IndexOf(" (", StringComparison.Ordinal);
        return end < 0 ? name : name.AsSpan(0, end);
    }

    private static string? FindTag(ReadOnlySpan<char> name)
    {
        if (dictionaryOfObjectBelonging.Value.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var tag))
            return tag;

        Host.Current.Log.Warning($"No pool holds {name}.");
        return null;
    }
}
