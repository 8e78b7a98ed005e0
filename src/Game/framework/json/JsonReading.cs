using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>Reads JSON that comes from outside. Nothing here throws: what is missing or of another kind is none.</summary>
public static class JsonReading
{
    private const int UsualDepth = 64;

    /// <param name="maxDepth">A text with more nested brackets than this is none.</param>
    public static JsonNode? Parse(string text, int maxDepth = UsualDepth)
    {
        try
        {
            // The library unpacks on first access, and finds a repeated key or half a surrogate pair only then.
            var node = JsonNode.Parse(text, documentOptions: new() { MaxDepth = maxDepth });
            Unpack(node);
            return node;
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }

    public static JsonObject? ParseObject(string text, int maxDepth = UsualDepth) => Parse(text, maxDepth) as JsonObject;

    public static JsonNode? At(this JsonNode? node, string key) => (node as JsonObject)?[key];

    public static string? Text(this JsonNode? node) => node?.GetValueKind() == JsonValueKind.String ? node.GetValue<string>() : null;

    /// <summary>A whole number exactly, which a double would not do for ticks; any other is cut towards zero.</summary>
    public static long? Long(this JsonNode? node) =>
        node?.GetValueKind() == JsonValueKind.Number
        && decimal.TryParse(node.ToJsonString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        && number is >= long.MinValue and <= long.MaxValue
            ? (long)number
            : null;

    /// <inheritdoc cref="Long"/>
    public static int? Int(this JsonNode? node) => node.Long() is >= int.MinValue and <= int.MaxValue and var number ? (int)number : null;

    /// <summary>None unless it is a list of nothing but 32-bit numbers.</summary>
    public static List<int>? Ints(this JsonNode? node) =>
        node is JsonArray list && list.All(static element => element.Int() != null) ? [.. list.Select(static element => element.Int()!.Value)] : null;

    /// <summary>A number that travels as decimal text.</summary>
    public static int? ParseInt(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static void Unpack(JsonNode? node)
    {
        if (node is JsonObject members)
            foreach (var (_, member) in members)
                Unpack(member);
        else if (node is JsonArray elements)
            foreach (var element in elements)
                Unpack(element);
        else
            node.Text();
    }
}
