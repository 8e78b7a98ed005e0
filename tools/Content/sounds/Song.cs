namespace Content.Sounds;

/// <summary>
/// Music in phrases of a few bars. Each phrase has a line of "chords" and one for each track that
/// plays; a line shorter than the phrase starts again. The words of a bar share it evenly.
/// </summary>
public sealed record Song
{
    /// <summary>Beats in a minute.</summary>
    public required double Tempo { get; init; }

    /// <summary>Beats in a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>Share of a beat by which notes between two beats come late.</summary>
    public double Swing { get; init; }
    public bool Loop { get; init; }

    /// <summary>The names of the phrases in the order they are played.</summary>
    public required string Form { get; init; }
    public required Dictionary<string, Track> Tracks { get; init; }
    public required Dictionary<string, Dictionary<string, string>> Phrases { get; init; }

    public double Seconds => RecipeText.Words(Form).Sum(name => RecipeText.Bars(Phrase(name)["chords"]).Length) * Beats * 60 / Tempo;

    public IEnumerable<Played> Play()
    {
        var random = new Random(1);
        var bar = 0;
        foreach (var name in RecipeText.Words(Form))
        {
            var phrase = Phrase(name);
            var chords = RecipeText.Bars(phrase["chords"]);
            double[] dynamics = [.. RecipeText.Words(phrase.GetValueOrDefault("dynamics", "1")).Select(RecipeText.Number)];
            foreach (var (key, line) in phrase)
            {
                if (key is "like" or "chords" or "dynamics" || line.Length == 0)
                    continue;
                if (!Tracks.TryGetValue(key, out var track))
                    throw new FormatException($"no track '{key}'");
                foreach (var (mark, from, to) in Timed(line, chords.Length))
                {
                    var chord = ChordAt(chords, from);
                    double start = Time(bar * Beats + from), length = Time(bar * Beats + to) - start;
                    var force = mark.Force * Accent(from) * Between(dynamics, from / (chords.Length * Beats));
                    foreach (var pitch in track.Pitches(mark.Names, Chord.Parse(chord)))
                    {
                        var late = 0.008 * random.NextDouble(); // fingers are never quite together
                        yield return new Played(track, bar + (int)from / Beats, chord, new Note(start + late, length, pitch, force));
                    }
                }
            }
            bar += chords.Length;
        }
    }

    /// <summary>A phrase that is "like" another takes over the lines that it doesn't have.</summary>
    private Dictionary<string, string> Phrase(string name)
    {
        if (!Phrases.TryGetValue(name, out var phrase))
            throw new FormatException($"no phrase '{name}'");
        if (!phrase.TryGetValue("like", out var model))
            return phrase;
        var merged = new Dictionary<string, string>(Phrase(model));
        foreach (var (key, line) in phrase)
            merged[key] = line;
        return merged;
    }

    private IEnumerable<(Mark Mark, double From, double To)> Timed(string line, int bars)
    {
        var pattern = RecipeText.Bars(line);
        var words = new List<string>();
        var beats = new List<double>();
        for (var bar = 0; bar < bars; bar++)
        {
            var inBar = RecipeText.Words(pattern[bar % pattern.Length]);
            if (inBar.Length == 0 || (Beats % inBar.Length != 0 && inBar.Length % Beats != 0))
                throw new FormatException($"{inBar.Length} words don't share a bar of {Beats} beats: '{pattern[bar % pattern.Length]}'");
            words.AddRange(inBar);
            beats.AddRange(inBar.Select((_, i) => Beats * bar + (double)(Beats * i) / inBar.Length));
        }
        beats.Add(Beats * bars);
        return Mark.Read([.. words]).Select(mark => (mark, beats[mark.From], beats[mark.To]));
    }

    private string ChordAt(string[] chords, double beat)
    {
        var inBar = RecipeText.Words(chords[(int)beat / Beats]);
        return inBar[(int)(beat % Beats * inBar.Length / Beats)];
    }

    private double Time(double beat)
    {
        double whole = Math.Floor(beat), part = beat - whole;
        var swung = part < 0.5 ? part * (1 + 2 * Swing) : 1 - (1 - part) * (1 - 2 * Swing);
        return (whole + swung) * 60 / Tempo;
    }

    private double Accent(double beat) => beat % Beats == 0 ? 1 : beat % 1 == 0 ? 0.9 : 0.8;

    private static double Between(double[] values, double share)
    {
        var place = share * (values.Length - 1);
        var index = (int)place;
        return values[index] + (values[Math.Min(index + 1, values.Length - 1)] - values[index]) * (place - index);
    }
}
