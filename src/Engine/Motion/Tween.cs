namespace Engine;

/// <summary>What a tween can move: an object, or a component such as an image.</summary>
public interface ITweenTarget
{
    /// <summary>Counts how often the tweens of this target were stopped.</summary>
    internal int TweenStops { get; }

    /// <summary>The object whose end ends the tween; none when it is gone.</summary>
    internal SceneObject? TweenObject { get; }
}

/// <summary>
/// Something that runs over a time: a tween or a sequence. Made by <c>MoveTo</c>, <c>ScaleTo</c> and the like
/// (<see cref="TweenExtensions"/>), it starts by itself unless it is put into a sequence in the same call.
/// It never completes inside the call that starts it, not even with length 0.
/// </summary>
public abstract class Tween
{
    internal double StartedAt;
    internal bool InSequence, Begun;
    internal string? Name;
    internal Action? Starting, Completing, Ending;
    internal int Runs = 1;
    internal bool BackAndForth;
    internal float Pause;
    internal double? HeldSince;

    /// <summary>Completed, stopped, or its target is gone.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Length of one run in seconds, without its delay.</summary>
    public float Duration { get; internal set; }

    /// <summary>False also for one that ends in the next step, because it was stopped by target or its target is gone.</summary>
    internal bool IsRunning => !IsDone && !IsLost();

    internal float TotalDuration => Pause + (Runs < 0 ? float.PositiveInfinity : Duration * Runs);

    internal ITweenTarget? Target;
    private int stops, gone;
    private SceneObject? link;
    private int linkStops, linkGone, linkOff;

    internal void Link(SceneObject obj)
    {
        link = obj;
        (linkStops, linkGone, linkOff) = (obj.TweenStops, obj.TweenGone, obj.TweenOff);
    }

    /// <summary>Ends it where it stands; only <see cref="TweenExtensions.OnEnd"/> is called.</summary>
    public void Stop() => End(false);

    /// <summary>Stands still until <see cref="Resume"/>. Not for a member of a sequence.</summary>
    public void Hold() => HeldSince ??= Host.Current.Clock.Exact;

    public void Resume()
    {
        if (HeldSince is { } since)
            (StartedAt, HeldSince) = (StartedAt + Host.Current.Clock.Exact - since, null);
    }

    /// <summary>Jumps to the end and completes.</summary>
    public void Finish()
    {
        if (IsDone)
            return;
        Advance(TotalDuration is var total && float.IsFinite(total) ? total : Pause + Duration, finish: true);
    }

    /// <summary>Plays the same motion once more, from where its target stands now. It makes nothing new, so often repeated ones leave no garbage.</summary>
    public void Replay()
    {
        Stop();
        Rewind();
        Host.Current.Tweens.StartAgain(this);
    }

    /// <summary>As if it had never run.</summary>
    internal virtual void Rewind()
    {
        IsDone = Begun = false;
        HeldSince = null;
        if (Target != null)
            SetTarget(Target);
        if (link != null)
            Link(link);
    }

    internal void SetTarget(ITweenTarget target)
    {
        Target = target;
        stops = target.TweenStops;
        gone = target.TweenObject?.TweenGone ?? 0;
    }

    /// <summary>Moves to the time since its start; true when it has ended.</summary>
    internal bool Advance(double elapsed, bool finish = false)
    {
        if (IsDone)
            return true;
        if (IsLost())
        {
            End(false);
            return true;
        }
        if (elapsed < Pause || HeldSince != null && !finish)
            return false;
        if (!Begun)
        {
            Begun = true;
            Begin();
            Call(Starting);
            if (IsDone)
                return true;
        }
        var time = elapsed - Pause;
        if (finish || Duration <= 0 || Runs >= 0 && time >= (double)Duration * Runs)
        {
            Update(BackAndForth && Runs % 2 == 0 ? 0 : Duration);
            // A callback inside the update may have stopped it.
            if (!IsDone)
                End(true);
            return true;
        }
        var run = (int)Math.Floor(time / Duration);
        var within = (float)(time - (double)run * Duration);
        Update(BackAndForth && run % 2 == 1 ? Duration - within : within);
        return IsDone;
    }

    /// <summary>Reads the start values.</summary>
    protected abstract void Begin();

    /// <summary>Shows the state at that time of a run.</summary>
    protected abstract void Update(float time);

    protected virtual void Ended() { }

    protected void Call(Action? action)
    {
        if (action != null)
            Host.Current.Guard((object?)Target ?? link ?? (object)"tween", action);
    }

    private bool IsLost()
    {
        if (link != null && (link.Destroyed || link.TweenGone != linkGone || link.TweenOff != linkOff || link.TweenStops != linkStops))
            return true;
        if (Target == null)
            return false;
        var obj = Target.TweenObject;
        return obj == null || obj.TweenGone != gone || !InSequence && Target.TweenStops != stops;
    }

    private void End(bool complete)
    {
        if (IsDone)
            return;
        IsDone = true;
        Ended();
        if (complete)
            Call(Completing);
        Call(Ending);
    }
}

/// <summary>A tween of one value, with an ease or a curve.</summary>
public abstract class ValueTween : Tween
{
    private Ease ease;
    private Curve? curve;

    /// <summary>Without an ease it is linear.</summary>
    public ValueTween Ease(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>The value is start + way x curve, so the curve's last value decides where it stops. None is linear.</summary>
    public ValueTween Ease(Curve? curve)
    {
        this.curve = curve;
        return this;
    }

    /// <summary>Repeats it; a negative number is endless. Back and forth, an even number ends at the start value.</summary>
    public ValueTween Loops(int count, bool backAndForth = false)
    {
        (Runs, BackAndForth) = (count, backAndForth);
        return this;
    }

    protected sealed override void Update(float time)
    {
        var t = Duration <= 0 ? 1 : time / Duration;
        Show(curve?.At(t) ?? ease.At(t));
    }

    /// <summary>Shows the value at that part of the way.</summary>
    protected abstract void Show(float part);
}
