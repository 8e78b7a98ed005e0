namespace Engine;

/// <summary>
/// A figure of several pictures that plays clips one after another, with skins, and a colour, layer and order of its
/// own for all its parts.
/// </summary>
public sealed class Skeleton : Component, IAnimated, IColored
{
    private readonly ClipStage stage;
    private readonly Queue<(string Clip, bool Loop, Action? Done)> queue = new();
    private Action? done;

    // The frame in which a clip was asked for that is missing. It counts as one without length.
    private int? missedIn;
    private (string Name, bool Loop)? last;

    public Skeleton() => stage = new ClipStage(this);

    public ClipList Clips { get; } = [];

    /// <summary>What the clips' events call, by name.</summary>
    public Dictionary<string, Action> Events => stage.Events;

    /// <summary>Pictures by skin and part: <c>Skins = { ["blue"] = new() { ["Body"] = sprite } }</c>.</summary>
    public Dictionary<string, Dictionary<string, Sprite?>> Skins { get; } = [];

    /// <summary>The clip that starts when the object is shown.</summary>
    public string? FirstClip { get; set; }

    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public SortingLayer? Layer { get; set => Drawing.Reorder(ref field, value); }
    public int? Order { get; set => Drawing.Reorder(ref field, value); }

    /// <summary>In the interface it fades with its canvas group, like an image; on the board views copy the alpha by hand.</summary>
    public bool FadesWithGroup { get; set; }

    public string Skin { get; private set; } = "default";

    public bool IsPlaying => stage.IsPlaying;

    /// <summary>The clip that runs, or ran last.</summary>
    public string Current => stage.Clip?.Name ?? "";

    /// <summary>
    /// Plays from the start, also when the same clip already runs, and forgets what was queued.
    /// <paramref name="whenDone"/> is for this one play and may start the next.
    /// </summary>
    public void Play(string name, bool loop = false, Action? whenDone = null)
    {
        queue.Clear();
        Start(name, loop, whenDone);
    }

    /// <summary>Plays behind what runs now.</summary>
    public void Queue(string name, bool loop = false, Action? whenDone = null)
    {
        if (stage.IsPlaying)
            queue.Enqueue((name, loop, whenDone));
        else
            Start(name, loop, whenDone);
    }

    /// <summary>Stops, forgets what was queued, and goes back to the template's pose.</summary>
    public void Clear()
    {
        queue.Clear();
        (done, last, missedIn) = (null, null, null);
        stage.Clear();
    }

    public float Length(string name) => Clips.Length(name);

    /// <summary>Puts on a skin and starts the running clip again.</summary>
    public void SetSkin(string name)
    {
        Skin = name;
        if (!Skins.TryGetValue(name, out var parts))
            return;
        foreach (var (part, sprite) in parts)
            foreach (var image in Object.GetAllInChildren<Image>(inactiveToo: true))
                if (image.Name == part)
                    image.Sprite = sprite;
        if (stage is { IsPlaying: true, Clip: { } clip })
            stage.Play(clip, stage.Loop);
    }

    protected internal override void HandleEnabled()
    {
        if (last is { } playing)
            Start(playing.Name, playing.Loop, done);
        else if (FirstClip != null)
            Start(FirstClip, Clips.Get(FirstClip, this)?.Loop ?? false, null);
    }

    void IAnimated.Animate(float delta)
    {
        if (stage.Advance(delta))
            last = null;
        else if (missedIn == null)
            return;
        if (missedIn == Time.Frame)
            return;
        var whenDone = done;
        (done, missedIn) = (null, null);
        if (whenDone != null)
            Host.Current.Guard(this, whenDone);
        if (!stage.IsPlaying && queue.TryDequeue(out var next))
            Start(next.Clip, next.Loop, next.Done);
    }

    private void Start(string name, bool loop, Action? whenDone)
    {
        done = whenDone;
        missedIn = null;
        if (Clips.Get(name, this) is not { } clip)
        {
            missedIn = Time.Frame;
            return;
        }
        last = (name, loop);
        stage.Play(clip, loop);
    }
}
