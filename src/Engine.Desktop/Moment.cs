namespace Engine.Desktop;

/// <summary>A point in the run of a game: a time, or so many seconds after an object of that name has come into view.</summary>
/// <param name="After">The moment of another tap or screenshot. Time and object count only from when that was made.</param>
public sealed record Moment(float Time, string? Object = null, Moment? After = null)
{
    private float? due = Object == null && After == null ? Time : null;
    private bool isPast;

    internal bool HasCome(Host host)
    {
        if (due == null && After?.isPast != false && (Object == null || host.Scenes.FindObject(Object) != null))
            due = host.Clock.Now + Time;
        return host.Clock.Now >= due;
    }

    /// <summary>What was due has been done.</summary>
    internal void Pass() => isPast = true;
}
