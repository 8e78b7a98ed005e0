/*
 * Maps the id of a command to the handler of its replies. RegisterHandler also registers the
 * handler's prototype with the protocol factory, so one call makes both known.
 */
namespace TamselFramework;

/// <summary>Finds the handler of a command.</summary>
public class HandlerFactoryBase(ProtocolFactoryBase m_ProtocolFactory)
{
    private readonly Dictionary<string, INetworkHandlerBase> m_Handlers = [];

    public IReadOnlyDictionary<string, INetworkHandlerBase> Handlers => m_Handlers;

    public ProtocolFactoryBase ProtocolFactory => m_ProtocolFactory;

    public void RegisterHandler(INetworkHandlerBase handler)
    {
        var prototype = handler.GetProtocolMessage();
        ProtocolFactory.RegisterMessage(prototype);
        // A second handler for the same id replaces the first without an error.
        m_Handlers[prototype.Id] = handler;
    }

    public INetworkHandlerBase? GetHandler(ProtocolMessage cmd)
    {
        // An unknown id is logged and gives null, which the caller has to expect.
        if (!m_Handlers.TryGetValue(cmd.Id, out var handler))
            GameDebug.LogError($"Handler not found,please check the Handler is Register,Id = {cmd.Id}");
        return handler;
    }
}
