namespace TamselFramework;

/// <summary>
/// The bus over which components announce what others may want to know. A raise calls the handlers inside the call, in
/// the order in which they were added, and finds them by the class named at the raise, not by that of the object.
/// </summary>
/// <remarks>
/// Handlers are method groups: object and method together tell which one to remove. Whoever adds one removes it again,
/// since the bus outlives every view.
/// </remarks>
public sealed class MarloEventManager : SimpleSingleton<MarloEventManager>
{
    public delegate void EventDelegate<in T>(T gameEvent) where T : MarloGameEvent;

    private delegate void EventDelegate(MarloGameEvent gameEvent);

    // A chain is never changed, only replaced: a raise walks the one it found, whatever its handlers add or remove.
    private readonly Dictionary<Type, EventDelegate[]> delegates = [];
    private readonly Dictionary<(Type, Delegate), EventDelegate> delegateLookup = [];

    /// <summary>How many handlers are registered, over all classes.</summary>
    public int ListenerCount => delegateLookup.Count;

    /// <param name="handler">Ignored when it already listens to this class.</param>
    /// <param name="ignoreExist">Drops the handlers that this class had so far.</param>
    public void AddListener<T>(EventDelegate<T> handler, bool ignoreExist = false) where T : MarloGameEvent
    {
        EventDelegate adapter = gameEvent => handler((T)gameEvent);
        if (!delegateLookup.TryAdd((typeof(T), handler), adapter))
            return;

        delegates[typeof(T)] = !ignoreExist && delegates.TryGetValue(typeof(T), out var chain)
            ? [.. chain, adapter]
            : [adapter];
    }

    public void RemoveListener<T>(EventDelegate<T> handler) where T : MarloGameEvent
    {
        if (!delegateLookup.Remove((typeof(T), handler), out var adapter) || !delegates.TryGetValue(typeof(T), out var chain))
            return;

        var rest = Array.FindAll(chain, other => other != adapter);
        if (rest.Length == 0)
            delegates.Remove(typeof(T));
        else
            delegates[typeof(T)] = rest;
    }

    public void Raise<T>(T gameEvent) where T : MarloGameEvent => Raise(typeof(T), gameEvent);

    /// <summary>Calls the handlers of the object's own class.</summary>
    public void Raise(MarloGameEvent gameEvent) => Raise(gameEvent.GetType(), gameEvent);

    public void Clear()
    {
        delegates.Clear();
        delegateLookup.Clear();
    }

    /// <summary>Composes a listing of the bus for the debugger; nothing is written.</summary>
    public string PrintLog() => string.Join('\n',
    [
        "---TamselFramework.MarloEventManager.PrintLog-------Start-------",
        .. delegates.Keys.Select(type => type.FullName),
        "---TamselFramework.MarloEventManager.PrintLog---delegateLookup--",
        .. delegateLookup.Keys.Select(key => key.Item2.ToString()),
        "---TamselFramework.MarloEventManager.PrintLog-------End---------",
    ]);

    private void Raise(Type type, MarloGameEvent gameEvent)
    {
        if (!delegates.TryGetValue(type, out var chain))
            return;

        foreach (var handler in chain)
            handler(gameEvent);
    }
}
