using System.Text.Json.Nodes;
using TamselFramework;

namespace StandIns;

/// <summary>
/// The wire of the commands: a path for each request of the schema. It shares the codec with the game, and none of the command
/// classes, because a peer that shares them proves nothing.
/// </summary>
internal sealed class CommandPaths(StateFile<GameServerState> state)
{
    private const string RequestEnding = "_request";
    private const int Success = 3, Error = 4;

    private static readonly string SchemaText = Embedded.Text("protos.json");
    private static readonly ProtobufCodec Codec = new(SchemaText);

    /// <summary>By message: each field that is the command's own, and the name under which a user's value of it is kept.</summary>
    private static readonly Dictionary<string, (string Name, string Kept)[]> OwnFields = JsonReading.ParseObject(SchemaText)!.ToDictionary(
        static message => message.Key,
        static message => message.Value!.AsObject()
            .Where(static field => field.Key is not ("HTTPUUID" or "UDID" or "CmdId" or "Code"))
            .Select(static field => (field.Key, field.Value![1].Text()!.EndsWith(']') ? field.Key + "[]" : field.Key))
            .ToArray());

    public void Map(ServerStandIn server)
    {
        foreach (var message in OwnFields.Keys.Where(static message => message.EndsWith(RequestEnding, StringComparison.Ordinal)))
        {
            var id = message[..^RequestEnding.Length];
            // A purchase brings the key of the service account along.
            server.Map("/" + id, request => Answer(id, request), isSecret: id == "purchaseitem");
        }
    }

    private HttpResponseMessage Answer(string id, ServerRequest sent)
    {
        var (requestKey, respondKey) = (id + RequestEnding, OwnFields.ContainsKey(id + "_respond") ? id + "_respond" : "normalcmd_respond");
        if (sent.Headers.GetValueOrDefault("Marlovane-Proto") != requestKey || Codec.Decode(requestKey, sent.Body) is not { } request)
            throw new FormatException($"It is no {requestKey}.");

        // A field that request and reply both have is echoed, with an error too.
        var echo = new JsonObject { ["HTTPUUID"] = request.NeedText("HTTPUUID"), ["CmdId"] = id, ["Code"] = Error };
        foreach (var (name, _) in OwnFields[respondKey])
            if (request[name] is { } value)
                echo[name] = value.DeepClone();

        var reply = echo.DeepClone().AsObject();
        reply["Code"] = Success;
        var isDone = new ServerCommand(state.Value, id, request, reply).Run(OwnFields[requestKey], OwnFields[respondKey]);
        if (isDone && (id == "fetchudid" || !id.StartsWith("fetch", StringComparison.Ordinal)))
            state.Save();
        // A value that was uploaded in 64 bits may not fit into the 32 of its fetch.
        var bytes = (isDone ? Codec.Encode(respondKey, reply) : null) ?? Codec.Encode(respondKey, echo)!;
        return ServerReply.Text(Convert.ToBase64String(bytes));
    }
}
