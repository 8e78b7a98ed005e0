namespace Engine;

/// <summary>
/// Tweens, pauses and callbacks on one time line. What a long frame jumps over still runs, in order of time. A member
/// whose target is gone counts as finished; the others go on, and the sequence completes at its planned time.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<(float At, Tween? Tween, Action? Call)> members = [];
    private readonly List<(float At, Tween Tween)> running = [];
    private int next;
    private bool sorted = true;
    private float last;

    /// <summary>Starts behind everything that is in the sequence so far.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    public Sequence Append(Action call) => Insert(Duration, call);

    public Sequence AppendPause(float seconds)
    {
        last = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Starts together with the one that was appended last.</summary>
    public Sequence Join(Tween tween)
    {
        var at = last;
        Insert(at, tween);
        last = at;
        return this;
    }

    public Sequence Insert(float at, Tween tween)
    {
        tween.InSequence = true;
        Host.Current.Tweens.Release(tween);
        Place(at, tween, null);
        Duration = MathF.Max(Duration, at + tween.TotalDuration);
        return this;
    }

    public Sequence Insert(float at, Action call)
    {
        Place(at, null, call);
        Duration = MathF.Max(Duration, at);
        return this;
    }

    internal override void Rewind()
    {
        base.Rewind();
        next = 0;
        foreach (var (_, tween, _) in members)
            tween?.Rewind();
    }

    protected override void Begin() { }

    protected override void Update(float time)
    {
        if (!sorted)
        {
            // Stable, so that members of one time keep the order in which they were put in.
            var order = members.OrderBy(static member => member.At).ToList();
            members.Clear();
            members.AddRange(order);
            sorted = true;
        }
        while (!IsDone)
        {
            var end = Earliest();
            var endsAt = end < 0 ? float.PositiveInfinity : running[end].At + running[end].Tween.TotalDuration;
            var startsAt = next < members.Count ? members[next].At : float.PositiveInfinity;
            if (MathF.Min(endsAt, startsAt) > time)
                break;
            if (endsAt <= startsAt)
            {
                var (at, tween) = running[end];
                running.RemoveAt(end);
                tween.Advance(endsAt - at, finish: true);
            }
            else
            {
                var (at, tween, call) = members[next++];
                if (tween == null)
                    Call(call);
                else
                {
                    tween.Advance(0);
                    if (!tween.IsDone)
                        running.Add((at, tween));
                }
            }
        }
        for (var i = 0; i < running.Count && !IsDone; i++)
            running[i].Tween.Advance(time - running[i].At);
        running.RemoveAll(static member => member.Tween.IsDone);
    }

    protected override void Ended()
    {
        // What was cut off ends without completing.
        foreach (var (_, tween) in running)
            tween.Stop();
        for (; next < members.Count; next++)
            members[next].Tween?.Stop();
        running.Clear();
    }

    private void Place(float at, Tween? tween, Action? call)
    {
        sorted &= members.Count == 0 || members[^1].At <= at;
        members.Add((at, tween, call));
        last = at;
    }

    /// <summary>The running member that ends first; of several the oldest.</summary>
    private int Earliest()
    {
        var best = -1;
        for (var i = 0; i < running.Count; i++)
            if (best < 0 || running[i].At + running[i].Tween.TotalDuration < running[best].At + running[best].Tween.TotalDuration)
                best = i;
        return best;
    }
}
