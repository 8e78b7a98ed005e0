namespace Engine.Desktop;

/// <summary>
/// A picture of the window that a run is to save: at a time, or so many seconds after an object of that name has come
/// into view.
/// </summary>
public sealed record Shot(string File, float Time, string? Object = null)
{
    private float? due;

    internal bool IsDue(Host host)
    {
        if (Object == null)
            due = Time;
        else if (due == null && (host.Scenes.FindObject(Object) ?? host.Scenes.FindObject($"{Object}(Clone)")) != null)
            due = host.Clock.Now + Time;
        return host.Clock.Now >= due;
    }
}
