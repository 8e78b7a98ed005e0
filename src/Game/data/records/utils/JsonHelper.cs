/*
 * Turns objects into JSON text and back with two shared option sets, of which VeskarPlayerPref
 * uses the compact one for its vectors, colors and arrays.
 */
using System.Text.Json;

namespace VeskarUtils;

/// <summary>Objects as JSON text, by their public fields and properties.</summary>
public static class JsonHelper
{
    private static readonly JsonSerializerOptions compact = new() { IncludeFields = true };
    /// <summary>
    /// Copies compact, so it must stay below it: static fields are set in the order of the text.
    /// </summary>
    private static readonly JsonSerializerOptions indented = new(compact) { WriteIndented = true, IndentSize = 4 };

    public static string Serialize(object? value, bool pretty = false) => JsonSerializer.Serialize(value, pretty ? indented : compact);

    /// <summary>
    /// The text "null" gives null for a reference type, and malformed text throws a JsonException.
    /// </summary>
    public static T? Deserialize<T>(string value) => JsonSerializer.Deserialize<T>(value, compact);
}
