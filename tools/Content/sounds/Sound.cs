namespace Content.Sounds;

/// <summary>Samples for the left and the right ear; in a mono sound both are the same.</summary>
public sealed class Sound(float[] left, float[] right)
{
    public const int Rate = 44100;

    /// <summary>The ear takes about this long to judge how loud a sound is.</summary>
    public const double Ear = 0.2;

    public Sound(double seconds) : this(new float[(int)(seconds * Rate)], new float[(int)(seconds * Rate)]) { }

    public float[] Left { get; } = left;
    public float[] Right { get; } = right;
    public bool IsMono => Left == Right;
    public double Seconds => (double)Left.Length / Rate;

    public void Add(float[] samples, double start, double level, double pan)
    {
        if (level == 0)
            return;
        var angle = (Math.Clamp(pan, -1, 1) + 1) * Math.PI / 4;
        float toLeft = (float)(level * Math.Cos(angle)), toRight = (float)(level * Math.Sin(angle));
        var at = (int)(start * Rate);
        for (var i = 0; i < samples.Length; i++)
        {
            Left[at + i] += toLeft * samples[i];
            Right[at + i] += toRight * samples[i];
        }
    }

    /// <summary>Cuts to a length that repeats without a seam: what rings on beyond the end sounds at the start.</summary>
    public Sound Loop(double seconds)
    {
        var length = (int)Math.Round(seconds * Rate);
        return Each(samples =>
        {
            var loop = samples[..length];
            for (var i = length; i < samples.Length; i++)
                loop[i % length] += samples[i];
            return loop;
        });
    }

    /// <summary>Cuts off the silence at the end, softly.</summary>
    public Sound Trim()
    {
        var silence = Left.Concat(Right).Max(Math.Abs) / 1000;
        var length = 1 + Math.Max(Array.FindLastIndex(Left, s => Math.Abs(s) > silence), Array.FindLastIndex(Right, s => Math.Abs(s) > silence));
        var fade = Math.Min(length, Rate / 50);
        return Each(samples => [.. samples[..length].Select((sample, i) => sample * Math.Min(1, (length - i) / (float)fade))]);
    }

    public Sound ToMono()
    {
        float[] both = [.. Left.Zip(Right, (left, right) => (left + right) / 2)];
        return new Sound(both, both);
    }

    /// <summary>Brings the loudest stretch as long as the window to a loudness in LUFS, and rounds off peaks.</summary>
    public Sound AtLoudness(double loudness, double window)
    {
        var gain = (float)Math.Pow(10, (loudness - Loudness(window)) / 20);
        return Each(samples => [.. samples.Select(sample => Soften(gain * sample))]);
    }

    /// <summary>The loudest stretch as long as the window, in LUFS: what the ear hears less of counts less.</summary>
    public double Loudness(double window)
    {
        var energy = new double[Left.Length + 1];
        foreach (var samples in (float[][])[Left, Right])
        {
            Filter head = new(), rumble = new();
            head.Tune(1682, 0.7072);
            rumble.Tune(38, 0.5);
            for (var i = 0; i < samples.Length; i++)
            {
                var (low, band, high) = head.Split(samples[i]);
                var heard = rumble.Next(low + 1.2587 * band + 1.5849 * high, Pass.High);
                energy[i + 1] += heard * heard;
            }
        }
        for (var i = 1; i < energy.Length; i++)
            energy[i] += energy[i - 1];
        var length = (int)(window * Rate);
        var loudest = Enumerable.Range(0, energy.Length).Max(i => energy[i] - energy[Math.Max(0, i - length)]);
        return 10 * Math.Log10(loudest / length) - 0.691;
    }

    private Sound Each(Func<float[], float[]> change)
    {
        var left = change(Left);
        return new Sound(left, IsMono ? left : change(Right));
    }

    private static float Soften(float sample)
    {
        const float Knee = 0.6f, Room = 0.35f;
        var over = Math.Abs(sample) - Knee;
        return over <= 0 ? sample : Math.Sign(sample) * (Knee + Room * MathF.Tanh(over / Room));
    }
}
