/*
 * Passes one call on to each registered back end in turn, and leaves the filtering of events to
 * them. The list of back ends is the only state: it fills itself on the first read if nothing was
 * registered by then. Calls with parameters first get the channel entry and then go round the
 * list.
 */
using Quarvel.Air.AppsFlyerSDK;
using Quarvel.Air.Firebase;
using Quarvel.Air.Sensors;

namespace Quarvel.Air.Analytics;

/// <summary>Hands each report to all back ends. Every event with parameters gets the channel, which is written into the caller's map.</summary>
public static class QZ_AnalyticsHelper
{
    private static readonly PerHost<List<IAnalytics>> registered = new(static () => new(4));

    /// <summary>A back end that was registered before the first report keeps the three usual ones out.</summary>
    public static IReadOnlyList<IAnalytics> AnalyticsList
    {
        get
        {
            // Any read fills an empty list, so a back end registered after the first report joins
            // the usual three instead of replacing them.
            if (registered.Value.Count == 0)
                registered.Value.AddRange(QZ_GFBAnalyticsWrapper.Instance, QZ_AFAnalyticsWrapper.Instance, QZ_SensorsAnalyticsWrapper.Instance);
            return registered.Value;
        }
    }

    /// <summary>
    /// Adds to the stored list without reading AnalyticsList, which would bring in the usual three
    /// first. It must not run from inside a report, because changing the list breaks the loop over
    /// it.
    /// </summary>
    public static void RegisterAnalytics(IAnalytics analytics) => registered.Value.Add(analytics);

    public static void SetUserId(string userId)
    {
        foreach (var backEnd in AnalyticsList)
            backEnd.SetUserId(userId);
    }

    public static void UpdateUserProfile(EProperty propertyName, object? propertyValue)
    {
        // Asking first spares back ends that would drop the property from building a map of one
        // entry.
        foreach (var backEnd in AnalyticsList)
            if (backEnd.IsPropertySupported(propertyName))
                backEnd.UpdateUserProfile(propertyName, propertyValue);
    }

    public static void UpdateUserProfiles(Dictionary<EProperty, object?> properties)
    {
        foreach (var backEnd in AnalyticsList)
            backEnd.UpdateUserProfiles(properties);
    }

    public static void TrackEvent(EEvent eventKey)
    {
        foreach (var backEnd in AnalyticsList)
            backEnd.TrackEvent(eventKey);
    }

    /// <summary>
    /// The map is made here, so the channel entry never reaches the caller's own data.
    /// </summary>
    public static void TrackEvent(EEvent eventKey, EField paramName, object? paramValue) =>
        TrackEvent(eventKey, new Dictionary<EField, object?> { [paramName] = paramValue });

    public static void TrackEvent(EEvent eventKey, EField paramName, object? paramValue, object? specialParam) =>
        TrackEvent(eventKey, new Dictionary<EField, object?> { [paramName] = paramValue }, specialParam);

    public static void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters)
    {
        // Has to precede the loop, since back ends may convert the values as soon as they are
        // called.
        AddChannel(parameters);
        foreach (var backEnd in AnalyticsList)
            backEnd.TrackEvent(eventKey, parameters);
    }

    public static void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        AddChannel(parameters);
        foreach (var backEnd in AnalyticsList)
            backEnd.TrackEvent(eventKey, parameters, specialParam);
    }

    /// <summary>An event of any name for the install tracker alone. It passes neither the list nor the filter.</summary>
    public static void TrackAFEvent(string eventKey, Dictionary<EField, object?> parameters)
    {
        AddChannel(parameters);
        QZ_AFAnalyticsWrapper.Instance.TrackAFEvent(eventKey, parameters);
    }

    /// <summary>
    /// TryAdd keeps a channel that the caller has set. Otherwise a product called "My Game" gives
    /// "My_Game_gp".
    /// </summary>
    public static void AddChannel(Dictionary<EField, object?> parameters) => parameters.TryAdd(EField.channel, QZ_AnalyticsData.Channel);
}
