namespace Engine;

/// <summary>All running tweens.</summary>
public sealed class Tweens
{
    private readonly Host host;
    private readonly List<Tween> running = [];

    internal Tweens(Host host) => this.host = host;

    public int Count => running.Count(tween => tween.IsRunning);

    /// <summary>Whether one plays that is neither held nor endless.</summary>
    public bool AnyWillEnd => running.Exists(static tween => tween is { IsRunning: true, HeldSince: null } && float.IsFinite(tween.TotalDuration));

    /// <summary>An empty sequence; fill it in the same call.</summary>
    public Sequence Sequence() => Start(new Sequence());

    /// <summary>Stops all of that id, or jumps to their end; returns how many there were.</summary>
    public int Stop(string id, bool finish = false)
    {
        var count = 0;
        for (var i = 0; i < running.Count; i++)
            if (running[i] is var tween && tween.Name == id && tween.IsRunning)
            {
                count++;
                if (finish)
                    tween.Finish();
                else
                    tween.Stop();
            }
        return count;
    }

    public bool IsAlive(string id) => running.Exists(tween => tween.Name == id && tween.IsRunning);

    /// <summary>
    /// Stops the tweens that were started by themselves on that object, and the sequences linked to it. Members of
    /// other sequences go on.
    /// </summary>
    public void Stop(SceneObject target) => target.TweenStops++;

    /// <summary>The same for tweens on an image or another component.</summary>
    public void Stop(Component target) => target.TweenStops++;

    public void StopAll()
    {
        for (var i = 0; i < running.Count; i++)
            running[i].Stop();
    }

    internal T Start<T>(T tween) where T : Tween
    {
        tween.StartedAt = host.Clock.Exact;
        running.Add(tween);
        return tween;
    }

    internal void StartAgain(Tween tween)
    {
        tween.StartedAt = host.Clock.Exact;
        if (!running.Contains(tween))
            running.Add(tween);
    }

    /// <summary>A tween that joins a sequence no longer runs by itself.</summary>
    internal void Release(Tween tween)
    {
        // It was started a moment ago, so it stands near the end.
        var at = running.LastIndexOf(tween);
        if (at >= 0)
            running.RemoveAt(at);
    }

    internal void Step()
    {
        var now = host.Clock.Exact;
        var count = running.Count;
        for (var i = 0; i < count && i < running.Count; i++)
        {
            var tween = running[i];
            tween.Advance(now - tween.StartedAt);
        }
        running.RemoveAll(static tween => tween.IsDone);
    }
}
