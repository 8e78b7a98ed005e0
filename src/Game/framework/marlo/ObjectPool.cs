/*
 * Routes each object to the SingleTypeObjectPool of its exact class, which is made on first use by
 * either Alloc or Recycle.
 */
namespace MarloFramework;

/// <summary>Keeps plain objects for reuse, by their class.</summary>
public sealed class ObjectPool : SimpleSingleton<ObjectPool>
{
    private readonly Dictionary<Type, SingleTypeObjectPool> _cachedObjects = [];

    public T Alloc<T>() where T : class, new() => PoolOf(typeof(T)).Alloc<T>();

    /// <summary>
    /// The runtime type counts, not the caller's variable type, so the object returns to the pool
    /// that Alloc reads.
    /// </summary>
    public void Recycle(object instance) => PoolOf(instance.GetType()).Recycle(instance);

    public void Clear() => _cachedObjects.Clear();

    private SingleTypeObjectPool PoolOf(Type type)
    {
        if (!_cachedObjects.TryGetValue(type, out var pool))
            _cachedObjects.Add(type, pool = new SingleTypeObjectPool());
        return pool;
    }
}
