namespace StandIns;

/// <summary>A stand-in that is told things, and keeps them in the analytics log too.</summary>
/// <param name="name">Under which it stands in that log.</param>
public abstract class BackEndStandIn(AnalyticsLog log, string name) : StandIn
{
    /// <summary>Like <see cref="StandIn.Note"/>, for the calls that belong in the log.</summary>
    protected void Keep(string call, params object?[] arguments)
    {
        Note(call, arguments);
        log.Append(name, Calls[^1]);
    }
}
