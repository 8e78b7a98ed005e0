namespace Content.Sounds;

public static class Pitch
{
    /// <summary>D4, the home note of the game.</summary>
    public const int Middle = 62;

    /// <summary>"F#5" as a number of semitones; A4 is 69.</summary>
    public static int Parse(string name) => name.Length > 1 && char.IsDigit(name[^1])
        ? 12 * (name[^1] - '0' + 1) + Class(name[..^1])
        : throw new FormatException($"'{name}' is no note");

    /// <summary>"F#" as semitones above C.</summary>
    public static int Class(string name)
    {
        var natural = "C D EF G A B".IndexOf(name[0]);
        return natural >= 0 && name[0] != ' '
            ? natural + name.Count(sign => sign == '#') - name.Count(sign => sign == 'b')
            : throw new FormatException($"'{name}' is no note");
    }

    public static double Ratio(double semitones) => Math.Pow(2, semitones / 12);

    public static double Frequency(double pitch) => 440 * Ratio(pitch - 69);
}
