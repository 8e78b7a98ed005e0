namespace Engine;

/// <summary>
/// A motion that a template carries, with an id to start it by and a handler at its start and at its end. Of those on a
/// popup's body, the first is the way in and the second the way out; both may be without a motion of their own.
/// </summary>
public sealed class TweenAnimation : Component
{
    private Tween? running;

    public string Id { get; init; } = "";

    /// <summary>Starts the motion on the object given; it must give one tween or a sequence.</summary>
    public Func<SceneObject, Tween>? Motion { get; init; }

    /// <summary>Runs whenever the object is shown.</summary>
    public bool PlaysOnShow { get; init; }

    public Action? OnStart { get; set; }
    public Action? OnComplete { get; set; }

    /// <summary>Restarts all on that object with the id.</summary>
    public static void Restart(SceneObject obj, string id)
    {
        foreach (var component in obj.Components)
            if (component is TweenAnimation animation && animation.Id == id)
                animation.Play();
    }

    /// <summary>Plays it from the beginning.</summary>
    public void Play()
    {
        running?.Stop();
        running = Motion?.Invoke(Object);
        running?.OnStart(() => OnStart?.Invoke()).OnComplete(() => OnComplete?.Invoke());
    }

    protected internal override void HandleEnabled()
    {
        if (PlaysOnShow)
            Play();
    }
}
