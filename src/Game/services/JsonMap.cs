using System.Text;
using System.Text.Json;

/// <summary>JSON objects as the services send them, in plain values: texts, booleans, longs, doubles, lists and further maps.</summary>
public static class JsonMap
{
    /// <summary>None when the text is JSON but no object.</summary>
    /// <exception cref="JsonException">The text is no JSON.</exception>
    public static Dictionary<string, object?>? Read(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            return Plain(document.RootElement) as Dictionary<string, object?>;
        }
        catch (InvalidOperationException exception)
        {
            // An escape that stands for half a character is noticed only when its text is read.
            throw new JsonException(exception.Message, exception);
        }
    }

    /// <summary>None for whatever is no JSON object.</summary>
    public static Dictionary<string, object?>? TryRead(string text)
    {
        try
        {
            return Read(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The entries in their order, on one line.</summary>
    public static string Write<TKey>(IEnumerable<KeyValuePair<TKey, object?>> map) where TKey : notnull
    {
        var bytes = new MemoryStream();
        using (var writer = new Utf8JsonWriter(bytes))
            WriteValue(writer, map.ToDictionary(static entry => $"{entry.Key}", static entry => entry.Value));
        return Encoding.UTF8.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
    }

    private static object? Plain(JsonElement value)
    {
        switch (value.ValueKind)
        {
            case JsonValueKind.Object:
                var map = new Dictionary<string, object?>();
                foreach (var property in value.EnumerateObject())
                    map[property.Name] = Plain(property.Value);
                return map;
            case JsonValueKind.Array:
                return value.EnumerateArray().Select(Plain).ToList();
            case JsonValueKind.String:
                return value.GetString();
            case JsonValueKind.Number when value.TryGetInt64(out var whole):
                return whole;
            case JsonValueKind.Number when value.TryGetDouble(out var number) && double.IsFinite(number):
                return number;
            case JsonValueKind.True or JsonValueKind.False:
                return value.GetBoolean();
            default:
                return null;
        }
    }

    // By hand: the serializer would cost the start a twentieth of a second for looking at these few types.
    private static void WriteValue(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null:
                writer.WriteNullValue();
                break;
            case bool flag:
                writer.WriteBooleanValue(flag);
                break;
            case int whole:
                writer.WriteNumberValue(whole);
                break;
            case long whole:
                writer.WriteNumberValue(whole);
                break;
            case float number when float.IsFinite(number):
                writer.WriteNumberValue(number);
                break;
            case double number when double.IsFinite(number):
                writer.WriteNumberValue(number);
                break;
            case DateTime time:
                writer.WriteStringValue(time);
                break;
            case System.Collections.IDictionary map:
                writer.WriteStartObject();
                foreach (System.Collections.DictionaryEntry entry in map)
                {
                    writer.WritePropertyName($"{entry.Key}");
                    WriteValue(writer, entry.Value);
                }
                writer.WriteEndObject();
                break;
            case System.Collections.IEnumerable list and not string:
                writer.WriteStartArray();
                foreach (var item in list)
                    WriteValue(writer, item);
                writer.WriteEndArray();
                break;
            default:
                writer.WriteStringValue($"{value}");
                break;
        }
    }
}
