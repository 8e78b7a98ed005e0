/*
 * Splits lines into words and converts words to numbers, flags and enum values. What can't be
 * converted ends in a FormatException with a message for the reader of the file; LevelParser
 * catches it, reports it with its line and goes on.
 */
using System.Globalization;

namespace Headless;

/// <summary>The small pieces of which the lines of a level file consist.</summary>
public static class Words
{
    public static (string Head, string Tail) First(string text)
    {
        // Without a space the whole text is the head and the tail is empty, so "board" gives
        // ("board", ""). Leading spaces aren't trimmed here and would make the head empty.
        var end = text.IndexOf(' ');
        return end < 0 ? (text, "") : (text[..end], text[end..].Trim());
    }

    /// <summary>The parts before and after a colon.</summary>
    public static (string Head, string Tail) AtColon(string text)
    {
        var colon = text.IndexOf(':');
        if (colon < 0)
            throw new FormatException("A colon is missing.");
        return (text[..colon].Trim(), text[(colon + 1)..].Trim());
    }

    public static string[] Split(string text, char separator = ' ') =>
        text.Split(separator, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// A number too large for an int is refused like any other wrong word.
    /// </summary>
    public static int Whole(string word) =>
        int.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{word}' is no whole number.");

    public static float Number(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"'{word}' is no number.");

    public static bool Yes(string word) => word switch
    {
        "yes" => true,
        "no" => false,
        _ => throw new FormatException($"'{word}' is neither yes nor no."),
    };

    public static T Name<T>(string word) where T : struct, Enum => (T)Name(typeof(T), word);

    /// <summary>
    /// Enum.TryParse also accepts numbers, even those without a member, so words that begin with a
    /// digit or a minus are turned away. It fails on an empty word first, which keeps word[0] from
    /// being reached.
    /// </summary>
    public static object Name(Type type, string word) =>
        Enum.TryParse(type, word, out var value) && !char.IsAsciiDigit(word[0]) && word[0] != '-'
            ? value
            : throw new FormatException($"There is no {Noun(type)} '{word}'.");

    private static string Noun(Type type) => type.Name switch
    {
        nameof(NodeType) => "kind of node",
        nameof(NodeValue) => "colour",
        nameof(PopableElementType) => "layer",
        nameof(QZ_GameTargetType) => "target",
        _ => type.Name,
    };
}
