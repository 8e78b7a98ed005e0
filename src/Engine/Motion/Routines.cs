using System.Collections;

namespace Engine;

/// <summary>What a routine may yield besides null (next frame) and another routine.</summary>
public abstract class Wait
{
    /// <summary>After all updates, routines and tweens of this frame.</summary>
    public static Wait EndOfFrame { get; } = new End();

    /// <summary>Engine time; at least until the next frame, also with 0 seconds.</summary>
    public static Wait Seconds(float seconds) => new Pause(seconds);

    internal sealed class End : Wait;

    internal sealed class Pause(float seconds) : Wait
    {
        public readonly float Length = seconds;
    }
}

/// <summary>A running routine. Yield it inside another one to wait for its end.</summary>
public sealed class Routine
{
    internal readonly Component Owner;
    internal readonly IEnumerator Steps;
    internal double Due;
    internal Routine? Inner;
    internal bool AtEndOfFrame, Running;
    internal int BegunIn;

    internal Routine(Component owner, IEnumerator steps) => (Owner, Steps) = (owner, steps);

    public bool IsDone { get; internal set; }

    /// <summary>Ends it for good, without running its rest; a step that is under way runs to its end.</summary>
    public void Stop() => IsDone = true;
}

/// <summary>Steps all routines, once a frame.</summary>
public sealed class Routines
{
    private readonly Host host;
    private readonly List<Routine> all = [];

    internal Routines(Host host) => this.host = host;

    /// <summary>How many are under way.</summary>
    public int Count => all.Count(routine => !routine.IsDone);

    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.Destroyed || owner.Object is not { ActiveInTree: true })
        {
            host.Log.Error($"A routine can't start on {owner.GetType().Name}: its object is not active.", owner);
            routine.IsDone = true;
            return routine;
        }
        Advance(routine);
        if (!routine.IsDone)
            all.Add(routine);
        return routine;
    }

    public void StopAll(Component owner)
    {
        for (var i = 0; i < all.Count; i++)
            if (all[i].Owner == owner)
                all[i].IsDone = true;
        for (var i = 0; i < advancing.Count; i++)
            if (advancing[i].Owner == owner)
                advancing[i].IsDone = true;
    }

    // Routines that are inside one of their steps right now; those in their first step stand in no other list.
    private readonly List<Routine> advancing = [];

    internal void Step()
    {
        var count = all.Count;
        for (var i = 0; i < count; i++)
            Resume(all[i]);
        ResumeOuter(count);
        all.RemoveAll(static routine => routine.IsDone);
    }

    internal void EndOfFrame()
    {
        var count = all.Count;
        for (var i = 0; i < count; i++)
            if (all[i] is { IsDone: false, AtEndOfFrame: true } routine)
                Advance(routine);
        ResumeOuter(count);
    }

    /// <summary>One that waits for another goes on in the frame in which that one ends, whichever was started first.</summary>
    private void ResumeOuter(int count)
    {
        for (var again = true; again;)
        {
            again = false;
            for (var i = 0; i < count; i++)
                if (all[i] is { IsDone: false, Inner.IsDone: true } waiting && waiting.BegunIn != host.Clock.Frame)
                {
                    Resume(waiting);
                    again = true;
                }
        }
    }

    private void Resume(Routine routine)
    {
        if (routine.IsDone || routine.AtEndOfFrame || routine.BegunIn == host.Clock.Frame)
            return;
        if (routine.Inner is { IsDone: false } || host.Clock.Exact < routine.Due)
            return;
        Advance(routine);
    }

    /// <summary>Runs one step and notes what it waits for.</summary>
    private void Advance(Routine routine)
    {
        if (routine.Running)
            return;
        routine.Running = true;
        advancing.Add(routine);
        routine.Inner = null;
        routine.AtEndOfFrame = false;
        routine.Due = 0;
        try
        {
            if (!routine.Steps.MoveNext())
                routine.IsDone = true;
        }
        catch (Exception exception)
        {
            routine.IsDone = true;
            host.Log.Exception(exception, routine.Owner);
        }
        routine.Running = false;
        advancing.Remove(routine);
        routine.BegunIn = host.Clock.Frame;
        if (routine.IsDone)
            return;
        switch (routine.Steps.Current)
        {
            case Wait.End:
                routine.AtEndOfFrame = true;
                break;
            case Wait.Pause pause:
                routine.Due = host.Clock.Exact + pause.Length;
                break;
            case Routine inner:
                routine.Inner = inner;
                break;
        }
    }
}
