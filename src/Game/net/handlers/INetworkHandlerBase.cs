using System.Text.Json.Nodes;

namespace TamselFramework;

/// <summary>Acts on the replies to one command, and on its time-outs.</summary>
public interface INetworkHandlerBase
{
    void Execute(JsonObject reply);

    ProtocolMessage GetProtocolMessage();
}
