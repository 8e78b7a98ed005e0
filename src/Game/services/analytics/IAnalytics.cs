namespace Quarvel.Air.Analytics;

/// <summary>One back end. Values are numbers, booleans, texts, times in UTC and members of enums.</summary>
public interface IAnalytics
{
    bool IsSupported();

    bool IsUserIdSupported();

    bool IsEventSupported(EEvent eventKey);

    bool IsPropertySupported(EProperty property);

    void SetUserId(string userId);

    void UpdateUserProfile(EProperty propertyName, object? propertyValue);

    void UpdateUserProfiles(Dictionary<EProperty, object?> properties);

    void TrackEvent(EEvent eventKey);

    void TrackEvent(EEvent eventKey, EField paramName, object? paramValue);

    void TrackEvent(EEvent eventKey, EField paramName, object? paramValue, object? specialParam);

    void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters);

    /// <param name="specialParam">A value to sum up, for the back end that can.</param>
    void TrackEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam);
}
