namespace MarloFramework;

/// <summary>The free objects of one class. The one that has been free for longest is lent first.</summary>
public sealed class SingleTypeObjectPool
{
    private readonly Queue<object> _cachedObjects = new();
    private readonly HashSet<object> free = new(ReferenceEqualityComparer.Instance);

    public T Alloc<T>() where T : class, new()
    {
        var instance = _cachedObjects.TryDequeue(out var cached) ? (T)cached : new T();
        free.Remove(instance);
        (instance as IObjectPoolCallbackHandler)?.OnSpawn();
        return instance;
    }

    public void Recycle(object instance)
    {
        if (free.Contains(instance))
            return;

        (instance as IObjectPoolCallbackHandler)?.OnDespawn();
        free.Add(instance);
        _cachedObjects.Enqueue(instance);
    }

    public void Clear()
    {
        _cachedObjects.Clear();
        free.Clear();
    }
}
