namespace TamselFramework;

/// <summary>Makes commands by their id.</summary>
public class ProtocolFactoryBase
{
    private readonly Dictionary<string, ProtocolMessage> m_Message = [];

    public IReadOnlyCollection<string> Ids => m_Message.Keys;

    public void RegisterMessage(ProtocolMessage prototype) => m_Message[prototype.Id] = prototype;

    /// <summary>A new command of the prototype's class; none for an id without a prototype.</summary>
    public ProtocolMessage? CreateProtocolMessage(string id) =>
        m_Message.TryGetValue(id, out var prototype) ? (ProtocolMessage?)Activator.CreateInstance(prototype.GetType()) : null;
}
