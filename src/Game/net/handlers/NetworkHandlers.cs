using TamselFramework;

/// <summary>
/// Puts the handlers to work. The game's own flows send no command and register nothing, so their replies would be dropped:
/// whoever sends commands calls <see cref="RegisterAll"/> after the host's start.
/// </summary>
public static class NetworkHandlers
{
    /// <summary>Every command of the game, and every handler; some commands have none.</summary>
    public static void RegisterAll()
    {
        var factory = NetworkManager.Instance.HandlerFactory;
        foreach (var cmd in OneOfEach<PlayerCmd>())
            factory.ProtocolFactory.RegisterMessage(cmd);
        foreach (var handler in OneOfEach<INetworkHandlerBase>())
            factory.RegisterHandler(handler);
    }

    private static IEnumerable<T> OneOfEach<T>() => typeof(NetworkHandlers).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
