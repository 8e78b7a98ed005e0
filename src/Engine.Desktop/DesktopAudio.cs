using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Mixes all sounds itself into one stream: one-shots overlap freely, a loop starts anew within one sample, and the
/// volume of a source holds at once. Without a device everything still answers, only silently.
/// </summary>
public sealed unsafe class DesktopAudio(AssetSource assets) : AudioOutput, IDisposable
{
    private const int Rate = 44100, Channels = 2;

    private readonly object gate = new();
    private readonly List<Voice> voices = [];
    private readonly Dictionary<string, Task<short[]>> sounds = [];
    private Callback? callback;
    private AudioStream stream;
    private State state;

    private enum State { Unopened, Open, Missing }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Callback(void* buffer, uint frames);

    /// <summary>Silent, and nothing moves on; for a minimised window.</summary>
    public bool Paused { get; set; }

    public override void Play(AudioSource source)
    {
        lock (gate)
            voices.RemoveAll(voice => voice.IsMain && voice.Source == source);
        if (source.Clip != null)
            Start(source, source.Clip, main: true);
    }

    public override void Stop(AudioSource source)
    {
        lock (gate)
            voices.RemoveAll(voice => voice.Source == source);
    }

    public override void PlayOneShot(AudioSource source, AudioClip clip) => Start(source, clip, main: false);

    public void Dispose()
    {
        if (state != State.Open)
            return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    private void Start(AudioSource source, AudioClip clip, bool main)
    {
        if (!Open())
            return;
        if (!sounds.TryGetValue(clip.Path, out var sound))
            sounds[clip.Path] = sound = Task.Run(() => Load(clip.Path));
        lock (gate)
            voices.Add(new Voice(source, sound, main));
    }

    private bool Open()
    {
        if (state != State.Unopened)
            return state == State.Open;
        state = State.Missing;
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Host.Current.Log.Warning("There is no sound device: the game stays silent.");
            return false;
        }
        state = State.Open;
        stream = Raylib.LoadAudioStream(Rate, 32, Channels);
        callback = Mix;
        Raylib.SetAudioStreamCallback(stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(callback));
        Raylib.PlayAudioStream(stream);
        return true;
    }

    private short[] Load(string path)
    {
        if (assets.Bytes(path) is not { } bytes)
            return [];
        var wave = Raylib.LoadWaveFromMemory(Path.GetExtension(path), bytes);
        if (!Raylib.IsWaveValid(wave))
            return [];
        Raylib.WaveFormat(ref wave, Rate, 16, Channels);
        var samples = new Span<short>(wave.Data, (int)wave.SampleCount * Channels).ToArray();
        Raylib.UnloadWave(wave);
        return samples;
    }

    /// <summary>Runs on the thread of the sound device.</summary>
    private void Mix(void* buffer, uint frames)
    {
        var mixed = new Span<float>(buffer, (int)frames * Channels);
        mixed.Clear();
        if (Paused)
            return;
        lock (gate)
            for (var i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].AddTo(mixed))
                    voices.RemoveAt(i);
    }

    private sealed class Voice(AudioSource source, Task<short[]> sound, bool main)
    {
        private const float Loudest = short.MaxValue;

        // The volume glides, since a jump is heard as a click.
        private const float Glide = 1 / (0.01f * Rate);

        private int at;
        private float volume = source.Volume;

        public AudioSource Source { get; } = source;

        /// <summary>The source's own clip, not a one-shot.</summary>
        public bool IsMain { get; } = main;

        /// <summary>False when it has ended.</summary>
        public bool AddTo(Span<float> mixed)
        {
            if (!sound.IsCompleted || IsMain && Source.IsPaused)
                return true;
            var samples = sound.Result;
            var loops = IsMain && Source.Loop;
            for (var i = 0; i < mixed.Length; i += Channels)
            {
                if (at >= samples.Length)
                {
                    if (!loops || samples.Length == 0)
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
