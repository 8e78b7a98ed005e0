using System.Text.Json.Nodes;

namespace StandIns;

/// <summary>Paths that take a JSON object and answer with one. What a request lacks makes it a bad request.</summary>
internal static class JsonPaths
{
    /// <summary>Parts of a request are kept in the state file, which can't be written with more than 64 nested brackets.</summary>
    private const int MaxDepth = 32;

    /// <param name="answer">Gives the reply's fields beside "error", which is 0 unless it says otherwise; none when there are no others.</param>
    public static void MapJson(this ServerStandIn server, string path, Func<JsonObject, JsonObject?> answer) => server.Map(path, request =>
    {
        var reply = answer(JsonReading.ParseObject(request.Text, MaxDepth) ?? throw new FormatException("The body is no JSON object.")) ?? [];
        reply.TryAdd("error", 0);
        return ServerReply.Json(reply);
    });

    public static string NeedText(this JsonNode? node, string key) => node.At(key).Text() ?? throw Missing(key);

    public static int NeedInt(this JsonNode? node, string key) => node.At(key).Int() ?? throw Missing(key);

    public static JsonObject NeedObject(this JsonNode? node, string key) => node.At(key) as JsonObject ?? throw Missing(key);

    /// <summary>The texts of a list; a list that is missing is empty.</summary>
    public static IEnumerable<string> Texts(this JsonNode? node, string key) => (node.At(key) as JsonArray ?? []).Select(JsonReading.Text).OfType<string>();

    private static FormatException Missing(string key) => new($"{key} is missing.");
}
