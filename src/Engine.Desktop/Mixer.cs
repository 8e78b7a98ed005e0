namespace Engine.Desktop;

/// <summary>
/// Adds all sounds up into one stream: one-shots overlap freely, a loop starts anew within one sample, and the volume
/// of a source holds at once.
/// </summary>
internal sealed class Mixer
{
    public const int Rate = 44100, Channels = 2;

    private readonly object gate = new();
    private readonly List<Voice> voices = [];

    /// <summary>Silent, and nothing moves on; for a minimised window.</summary>
    public volatile bool Paused;

    /// <param name="main">The source's own clip, which loops and pauses with it; else a one-shot.</param>
    public void Start(AudioSource source, Task<short[]> sound, bool main)
    {
        lock (gate)
        {
            if (main)
                voices.RemoveAll(voice => voice.IsMain && voice.Source == source);
            voices.Add(new Voice(source, sound, main));
        }
    }

    public void Stop(AudioSource source)
    {
        lock (gate)
            voices.RemoveAll(voice => voice.Source == source);
    }

    /// <summary>Fills the next stretch of the stream. Runs on the thread of the sound device.</summary>
    public void Mix(Span<float> mixed)
    {
        mixed.Clear();
        if (Paused)
            return;
        lock (gate)
            for (var i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].AddTo(mixed))
                    voices.RemoveAt(i);
        foreach (ref var value in mixed)
            value = Soften(value);
    }

    /// <summary>Rounds off peaks, which would crackle where they are cut at full scale.</summary>
    private static float Soften(float value)
    {
        const float Knee = 0.7f, Room = 1 - Knee;
        var over = Math.Abs(value) - Knee;
        return over <= 0 ? value : MathF.CopySign(Knee + Room * MathF.Tanh(over / Room), value);
    }

    private sealed class Voice(AudioSource source, Task<short[]> sound, bool main)
    {
        private const float Loudest = short.MaxValue;

        // The volume glides, since a jump is heard as a click.
        private const float Glide = 1 / (0.01f * Rate);

        private int at;
        private float volume = source.Volume;

        public AudioSource Source { get; } = source;
        public bool IsMain { get; } = main;

        /// <summary>False when it has ended.</summary>
        public bool AddTo(Span<float> mixed)
        {
            if (!sound.IsCompleted || IsMain && Source.IsPaused)
                return true;
            if (!sound.IsCompletedSuccessfully)
                return false;
            var samples = sound.Result;
            for (var i = 0; i < mixed.Length; i += Channels)
            {
                if (at >= samples.Length)
                {
                    if (!IsMain || !Source.Loop || samples.Length == 0)
                        return false;
                    at = 0;
                }
                volume += Math.Clamp(Source.Volume - volume, -Glide, Glide);
                for (var channel = 0; channel < Channels; channel++)
                    mixed[i + channel] += samples[at++] * volume / Loudest;
            }
            return true;
        }
    }
}
