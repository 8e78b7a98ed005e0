/*
 * Passes the user's id, profile properties and events on to the profile tracker. The Send
 * overrides turn their values into plain ones at once and wrap the SDK call in an action.
 * FireAction hands that action to QZ_AnalyticsHost together with the test IsSensorInit, which
 * QZ_SensorsInit makes true after it has started the SDK.
 */
using System.Globalization;
using Quarvel.Air.Analytics;

namespace Quarvel.Air.Sensors;

/// <summary>The back end on the profile tracker. Times go out as text, all other values as they are.</summary>
public sealed class QZ_SensorsAnalyticsWrapper() : AnalyticsBackEnd<QZ_SensorsAnalyticsWrapper>(EAnalyticsSource.Sensors)
{
    public const string LogTag = "[Sensors.QZ_SensorsAnalyticsWrapper]";

    private const int fieldCapacity = 10;
    private const string dateTimeFormat = "yyyy-MM-dd HH:mm:ss.fff";

    private static readonly EProperty[] setOnceProperties = [EProperty.FirstLoginD];

    public static bool IsSensorInit => QZ_SensorsInit.IsSensorsInited;

    /// <summary>For queued actions, which run only when it is ready.</summary>
    private static IProfileTracker Sdk => Host.Current.Outside<IProfileTracker>()!;

    public static void FireAction(Action action) => QZ_AnalyticsHost.DoAnalytics(LogTag, static () => IsSensorInit, action);

    protected override void SendUserId(string userId) => FireAction(() => Sdk.Login(userId));

    protected override void SendProperties(Dictionary<EProperty, object?> properties)
    {
        // Splits the properties by whether a first value must be kept. With FirstLoginD and two
        // others, byOnce[true] holds one and byOnce[false] two; a lookup gives an empty sequence
        // for a key it lacks, so both reads below work.
        var byOnce = properties.ToLookup(static property => setOnceProperties.Contains(property.Key));
        if (ByName(byOnce[false], properties.Count, Plain) is { Count: > 0 } set)
            FireAction(() => Sdk.ProfileSet(set));
        if (ByName(byOnce[true], setOnceProperties.Length, Plain) is { Count: > 0 } setOnce)
            FireAction(() => Sdk.ProfileSetOnce(setOnce));
    }

    protected override void SendEvent(EEvent eventKey) => FireAction(() => Sdk.Track(eventKey.ToString()));

    protected override void SendEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        // Built here and not inside the action, so a queued event carries the values of the moment
        // it was sent.
        var values = ByName(parameters, fieldCapacity, Plain);
        FireAction(() => Sdk.Track(eventKey.ToString(), values));
    }

    /// <summary>
    /// Null becomes an empty text. The invariant culture keeps the digits and separators the same
    /// on each device, so half past nine in the morning ends in "09:30:00.000".
    /// </summary>
    private static object Plain(object? value) => value is DateTime time ? time.ToString(dateTimeFormat, CultureInfo.InvariantCulture) : value ?? "";
}
