namespace Engine;

/// <summary>Plays clips on the children of its object. The first one starts whenever the object is shown, unless <see cref="PlaysOnShow"/> is off.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    private readonly ClipStage stage;

    public ClipPlayer() => stage = new ClipStage(this);

    public ClipList Clips { get; } = [];

    /// <summary>What the clips' events call, by name.</summary>
    public Dictionary<string, Action> Events => stage.Events;

    /// <summary>Whether the first clip starts when the object is shown.</summary>
    public bool PlaysOnShow { get; set; } = true;

    public bool IsPlaying => stage.IsPlaying;

    /// <summary>The first clip.</summary>
    public void Play()
    {
        if (Clips.First is { } clip)
            stage.Play(clip, clip.Loop);
    }

    public void Play(string name)
    {
        if (Clips.Get(name, this) is { } clip)
            stage.Play(clip, clip.Loop);
    }

    /// <summary>Keeps the pose.</summary>
    public void Stop() => stage.Stop();

    /// <summary>Back to the template's pose.</summary>
    public void Rewind() => stage.Clear();

    public float Length(string name) => Clips.Length(name);

    protected internal override void HandleEnabled()
    {
        if (PlaysOnShow)
            Play();
    }

    protected internal override void HandleDisabled() => Rewind();

    void IAnimated.Animate(float delta) => stage.Advance(delta);
}
