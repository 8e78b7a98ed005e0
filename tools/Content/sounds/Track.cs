namespace Content.Sounds;

public sealed record Track
{
    public required string Instrument { get; init; }
    public double Level { get; init; } = 1;
    public double Pan { get; init; }

    /// <summary>Notes that are given as tones of the chord lie in the octave above this one.</summary>
    public string Low { get; init; } = "D4";

    /// <summary>Reads "D5", "D5+A5", the chord's tones "135" (0 is its bass), or "x" for drums.</summary>
    public IEnumerable<int> Pitches(string names, Chord chord)
    {
        var low = Pitch.Parse(Low);
        if (names == "x")
            return [low];
        return char.IsDigit(names[0])
            ? names.Select(degree => low + (chord.Tone(degree) - low % 12 + 12) % 12)
            : names.Split('+').Select(Pitch.Parse);
    }
}
