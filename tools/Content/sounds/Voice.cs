namespace Content.Sounds;

/// <summary>One oscillator with its envelope and filter. An instrument is a few of them on the same note.</summary>
public sealed record Voice
{
    private const int Block = 16; // samples between two looks at the curves

    public Wave Wave { get; init; }
    public double Level { get; init; } = 1;

    /// <summary>Times the frequency of the note, for overtones.</summary>
    public double Ratio { get; init; } = 1;
    public double Cents { get; init; }

    /// <summary>Semitones away from the note, over time.</summary>
    public Contour Bend { get; init; } = 0;
    public double Vibrato { get; init; }

    /// <summary>How strongly a second sine, at FmRatio times the frequency, bends the first.</summary>
    public Contour Fm { get; init; } = 0;
    public double FmRatio { get; init; } = 1;

    public double Attack { get; init; } = 0.002;

    /// <summary>Time to fall by 60 decibels, or to the level that is sustained while the note is held.</summary>
    public double Decay { get; init; } = 0.3;
    public double Sustain { get; init; }

    /// <summary>Time to fall by 60 decibels once the note ends. Without it a struck note rings on.</summary>
    public double? Release { get; init; }

    /// <summary>Share by which a note rings shorter than one an octave below it.</summary>
    public double Taper { get; init; }

    /// <summary>Loudness over the time of the note, on top of the envelope.</summary>
    public Contour Swell { get; init; } = 1;

    public Pass Pass { get; init; }

    /// <summary>Hertz. For noise, which has no pitch of its own, this is the cutoff at D4 and follows the note.</summary>
    public Contour Cutoff { get; init; } = 1000;
    public double Resonance { get; init; } = 0.7;
    public double Pan { get; init; }
    public double Chorus { get; init; }

    public double Seconds(Note note) =>
        Math.Min(Sustain > 0 ? double.PositiveInfinity : Attack + DecayOf(note) * 1.2, note.Length + Damping * 1.2);

    public float[] Sing(Note note, Random random)
    {
        var samples = new float[(int)(Seconds(note) * Sound.Rate)];
        var frequency = Ratio * Pitch.Frequency(note.Pitch + Cents / 100);
        var pluck = Wave == Wave.Pluck ? new PluckedString(frequency, random) : null;
        Filter first = new(), second = new();
        var brightness = Wave == Wave.Noise ? Pitch.Ratio(note.Pitch - Pitch.Middle) : 1;
        double phase = 0, modulator = 0, step = 0, fm = 0, loud = 0, louder = 0;

        for (var i = 0; i < samples.Length; i++)
        {
            if (i % Block == 0)
            {
                var time = (double)i / Sound.Rate;
                step = frequency * Pitch.Ratio(Bend.At(time) + Vibrato * Math.Sin(35 * time)) / Sound.Rate;
                fm = Fm.At(time);
                louder = (Loudness(note, time + (double)Block / Sound.Rate) - loud) / Block;
                if (Pass != Pass.All)
                {
                    first.Tune(Cutoff.At(time) * brightness, Resonance);
                    second.Tune(Cutoff.At(time) * brightness, Resonance);
                }
            }
            var sample = Wave switch
            {
                Wave.Sine => Math.Sin(Math.Tau * phase + fm * Math.Sin(Math.Tau * modulator)),
                Wave.Triangle => 1 - 4 * Math.Abs((phase + 0.25) % 1 - 0.5),
                Wave.Saw => Saw(phase, step),
                Wave.Pulse => Saw(phase, step) - Saw((phase + 0.4) % 1, step),
                Wave.Noise => 2 * random.NextDouble() - 1,
                _ => pluck!.Next(),
            };
            samples[i] = (float)(second.Next(first.Next(sample, Pass), Pass) * loud);
            loud += louder;
            phase = (phase + step) % 1;
            modulator = (modulator + step * FmRatio) % 1;
        }
        return samples;
    }

    private double Damping => Release ?? (Sustain > 0 ? 0.1 : double.PositiveInfinity);

    private double DecayOf(Note note) => Decay * Math.Pow(1 - Taper, (note.Pitch - Pitch.Middle) / 12);

    private double Loudness(Note note, double time)
    {
        var rise = time < Attack ? 0.5 - 0.5 * Math.Cos(Math.PI * time / Attack) : 1;
        var ring = Sustain + (1 - Sustain) * Fallen(time - Attack, DecayOf(note));
        return Level * note.Force * rise * ring * Fallen(time - note.Length, Damping) * Swell.At(time);
    }

    private static double Fallen(double time, double seconds) => time <= 0 ? 1 : Math.Pow(0.001, time / seconds);

    /// <summary>A saw whose jump is rounded off, so that it doesn't alias.</summary>
    private static double Saw(double phase, double step)
    {
        var saw = 2 * phase - 1;
        if (phase < step)
            return saw + Math.Pow(1 - phase / step, 2);
        return phase > 1 - step ? saw - Math.Pow(1 - (1 - phase) / step, 2) : saw;
    }
}
