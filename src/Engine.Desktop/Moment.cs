namespace Engine.Desktop;

/// <summary>A point in the run of a game: a time, or so many seconds after an object of that name has come into view.</summary>
public sealed record Moment(float Time, string? Object = null)
{
    private float? due = Object == null ? Time : null;

    internal bool HasCome(Host host)
    {
        if (due == null && host.Scenes.FindObject(Object!) != null)
            due = host.Clock.Now + Time;
        return host.Clock.Now >= due;
    }
}
