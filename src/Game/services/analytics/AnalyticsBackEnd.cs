using System.Globalization;

namespace Quarvel.Air.Analytics;

/// <summary>
/// What all back ends share: each call asks the filter first, and only what passes reaches a <c>Send</c>. That converts the
/// values at once and queues the call of the SDK, so the caller may change its map afterwards.
/// </summary>
public abstract class AnalyticsBackEnd<T>(EAnalyticsSource source) : SimpleSingleton<T>, IAnalytics where T : AnalyticsBackEnd<T>, new()
{
    public IAnalytics IMe => this;

    public bool IsSupported() => QZ_Configuration.Instance.IsSupported(source);

    public bool IsUserIdSupported() => QZ_Configuration.Instance.IsUserIdSupported(source);

    public bool IsEventSupported(EEvent eventKey) => QZ_Configuration.Instance.IsEventSupported(eventKey, source);

    public bool IsPropertySupported(EProperty property) => QZ_Configuration.Instance.IsPropertySupported(property, source);

    public void SetUserId(string userId)
    {
        if (IsUserIdSupported())
            SendUserId(userId);
    }

    public void UpdateUserProfile(EProperty propertyName, object? propertyValue) => UpdateUserProfiles(new() { [propertyName] = propertyValue });

    public void UpdateUserProfiles(Dictionary<EProperty, object?> properties)
    {
        var taken = properties.Where(property => IsPropertySupported(property.Key)).ToDictionary();
        if (taken.Count > 0)
            SendProperties(taken);
    }

    public void TrackEvent(EEvent eventKey)
    {
        if (IsEventSupported(eventKey))
            SendEvent(eventKey);
    }

    public void TrackEvent(EEvent eventKey, EField paramName, object? paramValue) => TrackEvent(eventKey, paramName, paramValue, null);

    public virtual void TrackEvent(EEvent eventKey, EField paramName, object? paramValue, object? specialParam) =>
        TrackEvent(eventKey, new Dictionary<EField, object?> { [paramName] = paramValue }, specialParam);

    public void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters) => TrackEvent(eventKey, parameters, null);

    public void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        if (IsEventSupported(eventKey))
            SendEvent(eventKey, parameters, specialParam);
    }

    protected abstract void SendUserId(string userId);

    /// <param name="properties">Those that the filter takes, at least one.</param>
    protected abstract void SendProperties(Dictionary<EProperty, object?> properties);

    protected abstract void SendEvent(EEvent eventKey);

    protected abstract void SendEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam);

    /// <summary>An absent value is the empty text.</summary>
    protected static string TextOf(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    /// <summary>The entries in their order, under the names of their keys.</summary>
    protected static Dictionary<string, TValue> ByName<TKey, TValue>(
        IEnumerable<KeyValuePair<TKey, object?>> entries, int capacity, Func<object?, TValue> convert) where TKey : struct, Enum
    {
        var named = new Dictionary<string, TValue>(capacity);
        foreach (var (key, value) in entries)
            named[key.ToString()] = convert(value);
        return named;
    }
}
