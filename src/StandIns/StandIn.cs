namespace StandIns;

/// <summary>Answers in place of a service. An answer never comes inside the call, and always on the main thread.</summary>
public abstract class StandIn : IOutside
{
    private const int KeptCalls = 1000;

    private readonly List<Call> calls = [];
    private readonly List<(double Due, Action Answer)> answers = [];

    public Manner Manner { get; set; }

    /// <summary>Engine seconds until an answer; 0 is the next frame.</summary>
    public float Delay { get; set; }

    /// <summary>The last thousand, the oldest first.</summary>
    public IReadOnlyList<Call> Calls => calls;

    public virtual void Step()
    {
        // What an answer asks in turn is answered in a later frame.
        for (int i = 0, left = answers.Count; left > 0; left--)
        {
            var (due, answer) = answers[i];
            if (due > Host.Current.Clock.Exact)
            {
                i++;
                continue;
            }
            answers.RemoveAt(i);
            answer();
        }
    }

    /// <summary>Adds to <see cref="Calls"/>.</summary>
    protected void Note(string name, params object?[] arguments)
    {
        if (calls.Count == KeptCalls)
            calls.RemoveAt(0);
        calls.Add(new Call(name, arguments));
    }

    /// <summary>Answers after <see cref="Delay"/>; never, while the stand-in is silent.</summary>
    protected void Later(Action answer)
    {
        if (Manner != Manner.Silent)
            answers.Add((Host.Current.Clock.Exact + Delay, answer));
    }

    /// <summary>The same for a service that has no way to tell of a failure.</summary>
    protected void LaterUnlessFailing(Action answer)
    {
        if (Manner != Manner.Fails)
            Later(answer);
    }
}
