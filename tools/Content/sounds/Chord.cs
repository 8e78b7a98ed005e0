/*
 * Turns a chord name into pitch classes from 0 to 11, plus a bass that is the root unless a slash
 * names another.
 */
namespace Content.Sounds;

/// <summary>A chord by its usual name: "D", "Em7", "A7sus4", "G/B".</summary>
public sealed record Chord(int[] Tones, int Bass)
{
    /// <summary>
    /// Order matters, since Tone picks by position: degree 7 takes the fourth tone, which is the 2
    /// in "add9", and wraps round to the root in a triad.
    /// </summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["add9"] = [0, 4, 7, 2],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
    };

    public static Chord Parse(string name)
    {
        var halves = name.Split('/');
        var letters = halves[0].Length > 1 && halves[0][1] is '#' or 'b' ? 2 : 1;
        var root = Pitch.Class(halves[0][..letters]);
        if (!Kinds.TryGetValue(halves[0][letters..], out var kind))
            throw new FormatException($"'{name}' is no chord");
        // With a root of 7, the kind "7" gives 7, 11, 2 and 5.
        return new Chord([.. kind.Select(tone => (root + tone) % 12)], halves.Length > 1 ? Pitch.Class(halves[1]) : root);
    }

    /// <summary>Counts as musicians do: 1 the root, 3, 5 and 7 the tones above it.</summary>
    public int Tone(char degree) => degree == '0' ? Bass : Tones[(degree - '1') / 2 % Tones.Length];
}
