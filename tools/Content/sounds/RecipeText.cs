/*
 * Reads the JSON of recipes and palette, and splits the lines of text inside them.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Content.Sounds;

internal static class RecipeText
{
    /// <summary>
    /// Strict refuses numbers in quotes, which the web defaults accept; Disallow makes a misspelt
    /// key fail instead of being ignored.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        Converters = { new JsonStringEnumConverter() },
        NumberHandling = JsonNumberHandling.Strict,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public static T Parse<T>(string json) => JsonSerializer.Deserialize<T>(json, Options)!;

    public static string[] Words(string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Empty bars are kept: "a||b" counts as three.
    /// </summary>
    public static string[] Bars(string line) => line.Split('|');

    public static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);
}
