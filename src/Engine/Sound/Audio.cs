namespace Engine;

/// <summary>A sound by name, with its length in seconds.</summary>
public sealed record AudioClip(string Name, float Length)
{
    /// <summary>Where <see cref="AssetSource.Bytes"/> finds the sound; the ending tells the format.</summary>
    public string Path { get; init; } = "";
}

/// <summary>
/// One source of sound. It keeps time by the frame, so it answers the same without a device. Its volume holds also
/// for one-shots that still sound.
/// </summary>
public sealed class AudioSource : Component
{
    private float volume = 1;

    public AudioClip? Clip { get; set; }
    public bool Loop { get; set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 1);
            Host.Current.Audio.Changed(this);
        }
    }

    /// <summary>False while paused.</summary>
    public bool IsPlaying => playing && !paused;

    public bool IsPaused => paused;

    /// <summary>Seconds into the clip.</summary>
    public float Position { get; private set; }

    private bool playing, paused;

    /// <summary>Starts the clip from its beginning.</summary>
    public void Play()
    {
        (playing, paused, Position) = (Clip != null, false, 0);
        Host.Current.Audio.Play(this);
    }

    public void PlayOneShot(AudioClip clip) => Host.Current.Audio.PlayOneShot(this, clip);

    public void Stop()
    {
        playing = paused = false;
        Host.Current.Audio.Stop(this);
    }

    /// <summary>Keeps the position.</summary>
    public void Pause()
    {
        paused = playing;
        Host.Current.Audio.Changed(this);
    }

    /// <summary>Goes on after a pause; a stopped source stays silent.</summary>
    public void Resume()
    {
        paused = false;
        Host.Current.Audio.Changed(this);
    }

    protected internal override void HandleCreated() => Host.Current.Audio.Sources.Add(this);

    protected internal override void HandleDestroyed()
    {
        Stop();
        Host.Current.Audio.Sources.Remove(this);
    }

    internal void Advance(float seconds)
    {
        if (!IsPlaying || Clip == null)
            return;
        Position += seconds;
        if (Position < Clip.Length)
            return;
        if (Loop && Clip.Length > 0)
            Position %= Clip.Length;
        else
            playing = false;
    }
}

/// <summary>Where sound goes. This one is silent.</summary>
public class AudioOutput
{
    public List<AudioSource> Sources { get; } = [];

    public virtual void Play(AudioSource source) { }
    public virtual void Stop(AudioSource source) { }
    public virtual void PlayOneShot(AudioSource source, AudioClip clip) { }

    /// <summary>Volume or pause of a source has changed.</summary>
    public virtual void Changed(AudioSource source) { }

    protected internal virtual void Step(float seconds)
    {
        for (var i = 0; i < Sources.Count; i++)
            Sources[i].Advance(seconds);
    }
}
