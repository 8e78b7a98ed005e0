using Quarvel.Air.Analytics;

namespace Quarvel.Air.Facebook;

/// <summary>The back end on the social network's app events. The game does not register it; a build that wants it does.</summary>
public sealed class QZ_FBAnalyticsWrapper() : AnalyticsBackEnd<QZ_FBAnalyticsWrapper>(EAnalyticsSource.Facebook)
{
    public const string LogTag = "[Facebook.QZ_FBAnalyticsWrapper]";

    private const int fieldCapacity = 50;
    private const int propertyCapacity = 50;

    public static bool IsFacebookInited => Host.Current.Outside<IAppEvents>() is { IsInitialized: true };

    /// <summary>For queued actions, which run only when it is ready.</summary>
    private static IAppEvents Sdk => Host.Current.Outside<IAppEvents>()!;

    public static void FireAction(Action action) => QZ_AnalyticsHost.DoAnalytics(LogTag, static () => IsFacebookInited, action);

    protected override void SendUserId(string userId) => FireAction(() => Sdk.SetUserId(userId));

    protected override void SendProperties(Dictionary<EProperty, object?> properties)
    {
        var texts = ByName(properties, propertyCapacity, TextOf);
        FireAction(() => Sdk.UpdateUserProperties(texts));
    }

    protected override void SendEvent(EEvent eventKey) => FireAction(() => Sdk.LogAppEvent(eventKey.ToString()));

    protected override void SendEvent(EEvent eventKey, Dictionary<EField, object?> parameters, object? specialParam)
    {
        var values = ByName(parameters, fieldCapacity, static value => value ?? "");
        FireAction(() => Sdk.LogAppEvent(eventKey.ToString(), specialParam as float?, values));
    }
}
