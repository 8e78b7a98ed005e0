using System.Text.Json.Nodes;

/// <summary>What the attribution service has answered. A reply that is no JSON, or a field of the wrong kind, says nothing.</summary>
public sealed class AttributionReply(string text)
{
    private readonly JsonNode? reply = JsonReading.Parse(text);

    public bool IsAccepted => reply.At("status").Long() == 1;

    public bool AsksForConsent => Data("is_gdpr_dialog") is JsonValue value && value.TryGetValue(out bool asks) && asks;

    /// <summary>Of an impression, in US dollars.</summary>
    public float? Worth => Data("worth") is JsonValue value && value.TryGetValue(out float worth) && float.IsFinite(worth) ? worth : null;

    /// <summary>A remote setting. It comes as text, and is 0 when that is no whole number.</summary>
    public int? Setting(string key) => Data(key) is { } value ? JsonReading.ParseInt(value.ToString()) ?? 0 : null;

    private JsonNode? Data(string key) => reply.At("data").At(key);
}
