using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

/// <summary>JSON objects as the SDKs hand them over, in maps of plain values: texts, booleans, longs, doubles, lists and further maps.</summary>
public static class JsonMap
{
    private static readonly JsonSerializerOptions writing = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>None for whatever is no JSON object.</summary>
    public static Dictionary<string, object?>? Read(string text) => Plain(JsonReading.Parse(text)) as Dictionary<string, object?>;

    /// <summary>The entries in their order, on one line.</summary>
    public static string Write<TKey>(Dictionary<TKey, object?> map) where TKey : notnull => JsonSerializer.Serialize(map, writing);

    private static object? Plain(JsonNode? node) => node switch
    {
        JsonObject members => members.ToDictionary(static member => member.Key, static member => Plain(member.Value)),
        JsonArray elements => elements.Select(Plain).ToList(),
        JsonValue value when value.TryGetValue(out bool flag) => flag,
        JsonValue value when value.TryGetValue(out long whole) => whole,
        JsonValue value when value.TryGetValue(out double number) => number,
        _ => node.Text(),
    };
}
