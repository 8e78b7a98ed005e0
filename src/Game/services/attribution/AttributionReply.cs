using System.Globalization;

/// <summary>What the attribution service has answered. A reply that is no JSON, or a field of the wrong kind, says nothing.</summary>
public sealed class AttributionReply(string text)
{
    private readonly Dictionary<string, object?>? fields = JsonMap.TryRead(text);

    public bool IsAccepted => Number(fields?.GetValueOrDefault("status")) == 1;

    public bool AsksForConsent => Data("is_gdpr_dialog") is true;

    /// <summary>Of an impression, in US dollars.</summary>
    public float? Worth => Number(Data("worth"));

    /// <summary>A remote setting. It comes as text, and is 0 when that is no whole number.</summary>
    public int? Setting(string key) => Data(key) switch
    {
        null => null,
        var value => int.TryParse($"{value}", CultureInfo.InvariantCulture, out var number) ? number : 0,
    };

    private object? Data(string key) => (fields?.GetValueOrDefault("data") as Dictionary<string, object?>)?.GetValueOrDefault(key);

    private static float? Number(object? value) => value switch
    {
        long whole => whole,
        double number when float.IsFinite((float)number) => (float)number,
        _ => null,
    };
}
