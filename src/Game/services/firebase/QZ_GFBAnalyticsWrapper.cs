/*
 * Sends the game's events, user id and user properties to the Firebase event log. TrackEvent and
 * the SendEvent overloads first look an event up in the tables of special events: one found there
 * goes out under a standard name through AppOpen or LogStandard, and the others go out under the
 * name of their enum member. Event parameters are converted by Typed at the time of the call. The
 * SDK call itself is wrapped in an action and handed to FireAction, which lets it run only after
 * QZ_FirebaseInit has set App.
 */
using System.Globalization;
using Quarvel.Air.Analytics;

namespace Quarvel.Air.Firebase;

/// <summary>The back end on the event log. Four events go out under the SDK's standard names, with their standard parameters only.</summary>
public sealed class QZ_GFBAnalyticsWrapper() : AnalyticsBackEnd<QZ_GFBAnalyticsWrapper>(EAnalyticsSource.Firebase)
{
    public const string LogTag = "[Firebase.QZ_GFBAnalyticsWrapper]";

    public const string EventAppOpen = "app_open";
    public const string EventLevelUp = "level_up";
    public const string EventEarnVirtualCurrency = "earn_virtual_currency";
    public const string EventSpendVirtualCurrency = "spend_virtual_currency";

    public const string ParameterCharacter = "character";
    public const string ParameterLevel = "level";
    public const string ParameterItemName = "item_name";
    public const string ParameterVirtualCurrencyName = "virtual_currency_name";
    public const string ParameterValue = "value";

    /// <summary>
    /// The starting size of the parameter list in SendEvent, not a limit: the list grows past it.
    /// </summary>
    private const int fieldCapacity = 50;

    /// <summary>
    /// Leads from a standard parameter name to the field that holds its value. GetSpecialParameter
    /// indexes it directly, so a name given to LogStandard without an entry here throws
    /// KeyNotFoundException.
    /// </summary>
    private static readonly Dictionary<string, EField> fieldMap = new()
    {
        [ParameterCharacter] = EField.GFBCharacter,
        [ParameterLevel] = EField.GFBLevel,
        [ParameterItemName] = EField.GFBItemName,
        [ParameterVirtualCurrencyName] = EField.GFBVirtualCurrencyName,
        [ParameterValue] = EField.GFBValue,
    };

    private static readonly Dictionary<EEvent, Action> specialNoParamAnalytics = new() { [EEvent.GFBAppOpen] = AppOpen };
    private static readonly Dictionary<EEvent, Action<EField, object?>> specialSingleParamAnalytics = [];

    /// <summary>
    /// A further standard event with parameters needs an entry here, or it goes out under its enum
    /// name with all its fields.
    /// </summary>
    private static readonly Dictionary<EEvent, Action<Dictionary<EField, object?>>> specialMultiParamAnalytics = new()
    {
        [EEvent.GFBLevelUp] = LevelUp,
        [EEvent.GFBEarnVirtualCurrency] = EarnVirtualCurrency,
        [EEvent.GFBSpendVirtualCurrency] = SpendVirtualCurrency,
    };

    /// <summary>For queued actions, which run only when it is ready.</summary>
    private static IEventLog Sdk => QZ_FirebaseInit.App!;

    /// <summary>
    /// An action must read Sdk inside its own body, as App may still be null when the action is
    /// handed over.
    /// </summary>
    public static void FireAction(Action action) => QZ_AnalyticsHost.DoAnalytics(LogTag, static () => QZ_FirebaseInit.IsFirebaseReady, action);

    public static void AppOpen() => FireAction(static () => Sdk.LogEvent(EventAppOpen));

    /// <summary>
    /// With only GFBLevel = 12 in the dictionary, the event carries character as an empty text and
    /// level as the long 12.
    /// </summary>
    public static void LevelUp(Dictionary<EField, object?> parameters) => LogStandard(EventLevelUp, parameters, ParameterCharacter, ParameterLevel);

    public static void EarnVirtualCurrency(Dictionary<EField, object?> parameters) =>
        LogStandard(EventEarnVirtualCurrency, parameters, ParameterVirtualCurrencyName, ParameterValue);

    public static void SpendVirtualCurrency(Dictionary<EField, object?> parameters) =>
        LogStandard(EventSpendVirtualCurrency, parameters, ParameterItemName, ParameterVirtualCurrencyName, ParameterValue);

    /// <summary>
    /// Only an absent field falls back to the empty text. A field that is present with null reaches
    /// GenParameter as null and is sent as "Unknown Parameter".
    /// </summary>
    public static EventParameter GetSpecialParameter(string name, Dictionary<EField, object?> parameters) =>
        GenParameter(name, parameters.GetValueOrDefault(fieldMap[name], ""));

    /// <summary>Whole numbers, booleans and times become longs, fractions doubles, members of enums their names.</summary>
    public static EventParameter GenParameter(string k, object? v)
    {
        // Typed gives true as the int 1, which is widened here to the long 1.
        if (Typed(v) is { } value)
            return new EventParameter(k, value is int small ? (long)small : value);
        Host.Current.Log.Error($"[{LogTag}] Wrong parameter for Event: {k}/Param: {k}<{v}>-{v?.GetType()}");
        // The event keeps its other parameters and still goes out; a decimal, for example, which
        // Typed does not list, arrives as this text.
        return new EventParameter(k, "Unknown Parameter");
    }

    /// <summary>The call for an event with one parameter; for a value of an unknown kind it does nothing.</summary>
    public static Action GenSingleParameterAction(string eventName, string k, object? v)
    {
        // The value is converted now and not when the action runs, so the error below is logged at
        // the call, even while the SDK is not ready.
        if (Typed(v) is { } value)
            return () => Sdk.LogEvent(eventName, new EventParameter(k, value));
        Host.Current.Log.Error($"{LogTag} Wrong parameter for Event: {eventName}/Param: {k}<{v}>-{v?.GetType()}");
        // An empty action instead of null lets TrackEvent pass the result to FireAction without a
        // check.
        return static () => { };
    }

    public override void TrackEvent(EEvent eventKey, EField paramName, object? paramValue, object? specialParam)
    {
        if (!IsEventSupported(eventKey))
            return;
        if (specialSingleParamAnalytics.TryGetValue(eventKey, out var special))
            special(paramName, paramValue);
        else
            FireAction(GenSingleParameterAction(eventKey.ToString(), paramName.ToString(), paramValue));
    }

    protected override void SendUserId(string userId) => FireAction(() => Sdk.SetUserId(userId));

    /// <summary>
    /// Queues one action for each pair that ByName yields. The loop variables are new in each
    /// round, so an action that runs later still has its own name and text.
    /// </summary>
    protected override void SendProperties(Dictionary<EProperty, object?> properties)
    {
        foreach (var (name, text) in ByName(properties, properties.Count, TextOf))
            FireAction(() => Sdk.SetUserProperty(name, text));
    }

    protected override void SendEvent(EEvent eventKey)
    {
        // GFBAppOpen goes out as "app_open" here, not under its enum name.
        if (specialNoParamAnalytics.TryGetValue(eventKey, out var special))
            special();
        else
            FireAction(() => Sdk.LogEvent(eventKey.ToString()));
    }

    protected override void SendEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        // The order of the cases matters: an event known only without parameters, such as
        // GFBAppOpen, drops those it was given and takes the path of the other overload.
        if (specialMultiParamAnalytics.TryGetValue(eventKey, out var special))
            special(parameters);
        else if (specialNoParamAnalytics.ContainsKey(eventKey))
            SendEvent(eventKey);
        else
        {
            var typed = new List<EventParameter>(fieldCapacity);
            foreach (var (field, value) in parameters)
                typed.Add(GenParameter(field.ToString(), value));
            // The list was filled before queueing, so a change the caller makes to its dictionary
            // afterwards does not reach the event.
            FireAction(() => Sdk.LogEvent(eventKey.ToString(), typed));
        }
    }

    /// <summary>
    /// Sends exactly the listed names, in their order; other fields in the dictionary are left out.
    /// </summary>
    private static void LogStandard(string eventName, Dictionary<EField, object?> parameters, params string[] names)
    {
        var typed = Array.ConvertAll(names, name => GetSpecialParameter(name, parameters));
        FireAction(() => Sdk.LogEvent(eventName, typed));
    }

    /// <summary>The value in a kind that the SDK takes, or none.</summary>
    private static object? Typed(object? value) => value switch
    {
        int or short or ushort or bool => Convert.ToInt32(value, CultureInfo.InvariantCulture),
        uint number => number <= int.MaxValue ? (object)(int)number : (long)number,
        long or double or string => value,
        ulong number => (long)number,
        float number => (double)number,
        DateTime time => Utility.QZ_TimeUtility.GetTimestampL(DateTime.SpecifyKind(time, DateTimeKind.Utc)),
        Enum member => member.ToString(),
        _ => null,
    };
}
