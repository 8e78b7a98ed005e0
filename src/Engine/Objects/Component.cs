using System.Collections;

namespace Engine;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. Fields are set before <see cref="HandleCreated"/>; the
/// constructor can't use its object yet.
/// </summary>
public abstract class Component : ITweenTarget
{
    private bool enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public string Name => Object.Name;

    /// <summary>Its own switch, apart from the object's active flag.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Object != null)
                Object.ComponentSwitched(this);
        }
    }

    public bool IsActiveAndEnabled => enabled && Object is { ActiveInTree: true };

    internal bool Created, Started, On, Destroyed;

    internal int TweenStops;

    /// <summary>Once, when the object first becomes active in the tree, inside the call that made it so.</summary>
    protected internal virtual void HandleCreated() { }

    /// <summary>Each time the component becomes active; always paired with <see cref="HandleDisabled"/>.</summary>
    protected internal virtual void HandleEnabled() { }

    /// <summary>Once, at the start of the first frame in which the component is active.</summary>
    protected internal virtual void HandleStarted() { }

    protected internal virtual void HandleFrame() { }

    protected internal virtual void HandleLateFrame() { }

    protected internal virtual void HandleDisabled() { }

    protected internal virtual void HandleDestroyed() { }

    protected internal virtual void HandleAppPaused(bool paused) { }

    /// <summary>The game ends. The objects of the loaded scenes hear of it first, then those that are kept through scene changes.</summary>
    protected internal virtual void HandleAppQuit() { }

    /// <summary>
    /// Runs the routine up to its first wait and then on from frame to frame. It may yield null (next frame), a
    /// <see cref="Wait"/>, or another <see cref="Routine"/>; anything else counts as next frame. It ends for good when
    /// the object is deactivated or destroyed.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps) => Host.Current.Routines.Start(this, steps);

    /// <summary>Stops one; an ended one, or none, is ignored.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Host.Current.Routines.StopAll(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    int ITweenTarget.TweenStops => TweenStops;
    SceneObject? ITweenTarget.TweenObject => Destroyed ? null : Object;
}
