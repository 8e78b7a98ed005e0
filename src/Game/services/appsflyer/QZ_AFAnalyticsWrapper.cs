/*
 * Turns events into names with text values and hands them to the install tracker. SendEvent picks
 * the way: an event in specialMultiParamAnalytics goes to its own handler, and any other is sent
 * under its enum name by TrackAFEvent. Each call to the SDK goes through FireAction, which ties it
 * to IsAFInited, the flag QZ_AppsFlyerInit sets once the tracker has started.
 */
using Quarvel.Air.Analytics;

namespace Quarvel.Air.AppsFlyerSDK;

/// <summary>The back end on the install tracker. It sends every value as text and takes no properties.</summary>
public sealed class QZ_AFAnalyticsWrapper() : AnalyticsBackEnd<QZ_AFAnalyticsWrapper>(EAnalyticsSource.AppsFlyer)
{
    public const string LogTag = "[AppsFlyer.QZ_AFAnalyticsWrapper]";

    private const int fieldCapacity = 50;

    /// <summary>
    /// Leads from the tracker's name for a value to the field that holds it. GetSpecialFieldValue
    /// looks names up by indexer, so a name without a row throws; each entry of purchaseFields
    /// needs one.
    /// </summary>
    private static readonly Dictionary<string, EField> fieldMap = new()
    {
        ["af_content_id"] = EField.AFContentId,
        ["af_content_type"] = EField.AFContentType,
        ["af_revenue"] = EField.AFRevenue,
        ["af_currency"] = EField.AFCurrency,
        ["network_id"] = EField.AFNetwork,
        ["ad_source"] = EField.AFAdSource,
        ["type"] = EField.AFAdType,
        ["PriceToString"] = EField.AFPrice,
    };

    private static readonly string[] purchaseFields = ["af_content_id", "af_content_type", "af_revenue", "af_currency"];

    /// <summary>
    /// An event listed here skips TrackAFEvent, so its handler must send everything the tracker is
    /// to get.
    /// </summary>
    private static readonly Dictionary<EEvent, Action<Dictionary<EField, object?>>> specialMultiParamAnalytics = new() { [EEvent.af_purchase] = Purchase };

    public static bool IsAFInited => QZ_AppsFlyerInit.IsAFInited;

    /// <summary>For queued actions, which run only when it is ready.</summary>
    private static IInstallTracker Sdk => Host.Current.Outside<IInstallTracker>()!;

    /// <summary>
    /// The condition is passed as a function, so the flag can be read when the action is due and
    /// not only at this call.
    /// </summary>
    public static void FireAction(Action action) => QZ_AnalyticsHost.DoAnalytics(LogTag, static () => IsAFInited, action);

    /// <summary>The tracker's standard purchase, with its four fields and nothing else.</summary>
    public static void Purchase(Dictionary<EField, object?> parameters)
    {
        // The texts are made now, outside the action, so the queued send does not depend on later
        // changes to the parameters.
        var values = purchaseFields.ToDictionary(static name => name, name => GetSpecialFieldValue(name, parameters));
        Host.Current.Log.Info("AFAnalyticsWrapper send Purchase");
        FireAction(() => Sdk.SendEvent("af_purchase", values));
    }

    public static string GetSpecialFieldValue(string name, Dictionary<EField, object?> parameters) => TextOf(parameters.GetValueOrDefault(fieldMap[name]));

    /// <summary>An event of any name, which the filter does not know.</summary>
    public void TrackAFEvent(string eventKey, Dictionary<EField, object?> parameters)
    {
        var values = ByName(parameters, fieldCapacity, TextOf);
        FireAction(() => Sdk.SendEvent(eventKey, values));
    }

    protected override void SendUserId(string userId) => FireAction(() => Sdk.SetCustomerUserId(userId));

    protected override void SendProperties(Dictionary<EProperty, object?> properties) { }

    /// <summary>
    /// Goes through the full overload, so an event without fields is also checked for a special
    /// handler.
    /// </summary>
    protected override void SendEvent(EEvent eventKey) => SendEvent(eventKey, [], null);

    protected override void SendEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        // af_purchase goes to Purchase and leaves with four values; video_ads_play_success is sent
        // under that very name with its game_id.
        if (specialMultiParamAnalytics.TryGetValue(eventKey, out var special))
            special(parameters);
        else
            TrackAFEvent(eventKey.ToString(), parameters);
    }
}
