/*
 * Records what the game tells its profile tracker. Each method passes its own name and arguments
 * to Keep, inherited from BackEndStandIn, which was given the log and the tracker's name. Track
 * hands on missing properties as null, and no method returns anything to its caller.
 */
using Quarvel.Air.Sensors;

namespace StandIns;

public sealed class ProfileTrackerStandIn(AnalyticsLog log) : BackEndStandIn(log, "ProfileTracker"), IProfileTracker
{
    /// <summary>The address is left out: it may hold a token.</summary>
    public void Init(string serverUrl, bool writesLog, AutoTrackType autoTrackType) => Keep(nameof(Init), writesLog, autoTrackType);

    public void Identify(string distinctId) => Keep(nameof(Identify), distinctId);

    public void Login(string loginId) => Keep(nameof(Login), loginId);

    public void ProfileSet(IReadOnlyDictionary<string, object> properties) => Keep(nameof(ProfileSet), properties);

    public void ProfileSetOnce(IReadOnlyDictionary<string, object> properties) => Keep(nameof(ProfileSetOnce), properties);

    public void Track(string eventName, IReadOnlyDictionary<string, object>? properties = null) => Keep(nameof(Track), eventName, properties);
}
