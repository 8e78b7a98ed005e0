namespace Content.Sounds;

/// <summary>A row of notes on one instrument: either one of the palette or voices of its own.</summary>
public sealed record Layer
{
    public string? Instrument { get; init; }
    public Voice[]? Voices { get; init; }
    public string Notes { get; init; } = "D4";
    public double At { get; init; }

    /// <summary>Time from note to note.</summary>
    public Contour Step { get; init; } = 0.1;
    public int Repeat { get; init; } = 1;

    /// <summary>Semitones that each repeat lies above the last.</summary>
    public double Climb { get; init; }

    /// <summary>Share of a step by which notes come too early or too late.</summary>
    public double Loose { get; init; }

    /// <summary>Semitones by which notes miss their pitch.</summary>
    public double Stray { get; init; }

    /// <summary>How loud notes start, over the time of the layer.</summary>
    public Contour Fade { get; init; } = 1;
    public double Level { get; init; } = 1;
    public double Pan { get; init; }

    public IEnumerable<Note> Play()
    {
        var random = new Random(Notes.Length + Repeat);
        var row = RecipeText.Words(Notes);
        string[] words = [.. Enumerable.Repeat(row, Repeat).SelectMany(words => words)];
        var times = new double[words.Length + 1];
        for (var i = 0; i < words.Length; i++)
            times[i + 1] = times[i] + Step.At(times[i]);

        foreach (var mark in Mark.Read(words))
        {
            double start = times[mark.From], length = times[mark.To] - start;
            var late = Loose * length * (random.NextDouble() - 0.5);
            foreach (var name in mark.Names.Split('+'))
            {
                var pitch = Pitch.Parse(name) + Climb * (mark.From / row.Length) + Stray * (2 * random.NextDouble() - 1);
                yield return new Note(Math.Max(0, At + start + late), length, pitch, mark.Force * Fade.At(start));
            }
        }
    }
}
