/*
 * Records events and user data through Keep, and answers only the check of dependencies.
 */
using Quarvel.Air.Firebase;

namespace StandIns;

public sealed class EventLogStandIn(AnalyticsLog log) : BackEndStandIn(log, "EventLog"), IEventLog
{
    public void CheckAndFixDependencies(Action<DependencyStatus> done)
    {
        Keep(nameof(CheckAndFixDependencies));
        // Manner is read again when the answer is due, so a change during the delay decides the
        // status.
        Later(() => done(Manner == Manner.Fails ? DependencyStatus.Unavailable : DependencyStatus.Available));
    }

    public void SetUserId(string userId) => Keep(nameof(SetUserId), userId);

    public void SetUserProperty(string name, string value) => Keep(nameof(SetUserProperty), name, value);

    /// <summary>
    /// Names must differ within one event, since ToDictionary throws on a duplicate.
    /// </summary>
    public void LogEvent(string name, params IReadOnlyList<EventParameter> parameters) =>
        Keep(nameof(LogEvent), name, parameters.ToDictionary(static parameter => parameter.Name, static parameter => parameter.Value));
}
