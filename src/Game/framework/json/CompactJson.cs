using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>
/// JSON text as the servers expect it: no white space, and only what is no printable ASCII is escaped, in lower case.
/// The cloud save's digest is taken over this very text, and neither encoder of the library writes it.
/// </summary>
public static class CompactJson
{
    public static string Write(JsonNode? node) => new StringBuilder().AppendNode(node).ToString();

    public static JsonArray ToJsonArray<T>(this IEnumerable<T> values) => [.. values.Select(static value => JsonValue.Create(value))];

    private static StringBuilder AppendNode(this StringBuilder text, JsonNode? node)
    {
        switch (node)
        {
            case JsonObject members:
                text.Append('{');
                for (var i = 0; i < members.Count; i++)
                    text.Append(i > 0 ? "," : "").AppendText(members.GetAt(i).Key).Append(':').AppendNode(members[i]);
                return text.Append('}');
            case JsonArray elements:
                text.Append('[');
                for (var i = 0; i < elements.Count; i++)
                    text.Append(i > 0 ? "," : "").AppendNode(elements[i]);
                return text.Append(']');
            default:
                return node?.GetValueKind() == JsonValueKind.String ? text.AppendText(node.GetValue<string>()) : text.Append(node?.ToJsonString() ?? "null");
        }
    }

    private static StringBuilder AppendText(this StringBuilder text, string value)
    {
        text.Append('"');
        foreach (var letter in value)
        {
            if ("\"\\\b\f\n\r\t".IndexOf(letter) is var escape and >= 0)
                text.Append('\\').Append("\"\\bfnrt"[escape]);
            else if (letter is < ' ' or > '~')
                text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}");
            else
                text.Append(letter);
        }
        return text.Append('"');
    }
}
