using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Sends what the mixer makes to the sound device. Without one everything still answers, only silently.</summary>
public sealed unsafe class DesktopAudio(AssetSource assets) : AudioOutput, IDisposable
{
    private readonly Mixer mixer = new();
    private readonly Dictionary<string, Task<short[]>> sounds = [];
    private Callback? callback;
    private AudioStream stream;
    private Task<bool>? device;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Callback(float* buffer, uint frames);

    /// <summary>Silent, and nothing moves on; for a minimised window.</summary>
    public bool Paused
    {
        set => mixer.Paused = value;
    }

    public override void Play(AudioSource source)
    {
        if (source.Clip != null)
            Start(source, source.Clip, main: true);
        else
            mixer.Stop(source);
    }

    public override void Stop(AudioSource source) => mixer.Stop(source);

    public override void PlayOneShot(AudioSource source, AudioClip clip) => Start(source, clip, main: false);

    public void Dispose()
    {
        if (device is not { Result: true })
            return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>The samples of a packed sound, as the mixer wants them; none when it can't be read.</summary>
    internal static short[] Decode(AssetSource assets, string path)
    {
        if (assets.Bytes(path) is not { } bytes)
            return [];
        var wave = Raylib.LoadWaveFromMemory(Path.GetExtension(path), bytes);
        if (!Raylib.IsWaveValid(wave))
            return [];
        Raylib.WaveFormat(ref wave, Mixer.Rate, 16, Mixer.Channels);
        var samples = new Span<short>(wave.Data, (int)wave.SampleCount * Mixer.Channels).ToArray();
        Raylib.UnloadWave(wave);
        return samples;
    }

    private void Start(AudioSource source, AudioClip clip, bool main)
    {
        // Drivers take a moment to answer, too long for one frame.
        var log = Host.Current.Log;
        device ??= Task.Run(() => Open(log));
        if (device is { IsCompleted: true, Result: false })
            return;
        if (!sounds.TryGetValue(clip.Path, out var sound))
            sounds[clip.Path] = sound = Task.Run(() => Decode(assets, clip.Path));
        mixer.Start(source, sound, main);
    }

    private bool Open(Log log)
    {
        HushDrivers();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            log.Warning("There is no sound device: the game stays silent.");
            return false;
        }
        stream = Raylib.LoadAudioStream(Mixer.Rate, 32, Mixer.Channels);
        callback = (buffer, frames) => mixer.Mix(new Span<float>(buffer, (int)frames * Mixer.Channels));
        Raylib.SetAudioStreamCallback(stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(callback));
        Raylib.PlayAudioStream(stream);
        return true;
    }

    /// <summary>On Linux the sound library writes dozens of lines about a missing card; ours says enough.</summary>
    private static void HushDrivers()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged<delegate* unmanaged<byte*, int, byte*, int, byte*, void>, int>)set)(&Ignore);

        [UnmanagedCallersOnly]
        static void Ignore(byte* file, int line, byte* function, int error, byte* format)
        { }
    }
}
