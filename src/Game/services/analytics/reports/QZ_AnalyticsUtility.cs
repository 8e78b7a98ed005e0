using Quarvel.Air.Firebase;
using static Quarvel.Air.Analytics.EField;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

namespace Quarvel.Air.Analytics;

/// <summary>
/// Reports what the player does. No call waits or fails, and none knows which back end takes it. The slots of an event and
/// their order are what those who read the reports rely on.
/// </summary>
public static partial class QZ_AnalyticsUtility
{
    public const string LogTag = "QZ_AnalyticsUtility";

    public static bool UseReviewMode => QZ_AnalyticsData.UseReviewMode;

    private static DateTime Now => Utility.QZ_TimeUtility.UtcNow;

    private static Log Log => Host.Current.Log;

    public static void OpenApp()
    {
        TrackMoment(EEvent.OpenApp);
        TrackMoment(EEvent.GFBAppOpen);
    }

    public static void Duration(float duration) => Track(EEvent.Duration, (str0, PlayerId), (int01, WholeSeconds(duration)), (dt00, Now));

    public static void UserStatus()
    {
        Track(EEvent.UserStatus, (str0, PlayerId), (int03, Diamond), (int6, Cash), (int02, Level), (dt00, Now));
        QZ_CrashlyticsUtility.SetCurrentLevel();
    }

    public static void ClickIcon(EInteractionIcon iconType) => Track(EEvent.ClickIcon, (str0, PlayerId), (int01, (int)iconType), (int02, Level), (dt00, Now));

    /// <summary>The answer on the consent screen. It names nobody.</summary>
    public static void GDPR(bool IsAgree)
    {
        Track(EEvent.GDPR, (int01, Bit(IsAgree)));
        Log.Info($"{LogTag} GDPR :  {IsAgree}");
    }

    /// <summary>The player is back on the day after the first.</summary>
    public static void AfRetention() => Track(EEvent.user_retention, (game_id, PlayerId));

    public static void AfTest()
    {
        Log.Info("[AnalyticsUtility] AfTest Success");
        Track(EEvent.AfTest, (game_id, PlayerId));
    }

    /// <param name="time">Minutes played.</param>
    public static void AfNewUserPlayTime(int time) => TrackMilestone($"Play_{time}min", nameof(AfNewUserPlayTime), time);

    private static void Track(EEvent eventKey, params ReadOnlySpan<(EField Key, object? Value)> fields)
    {
        var parameters = new Dictionary<EField, object?>(fields.Length + 1);
        foreach (var (key, value) in fields)
            parameters.Add(key, value);
        QZ_AnalyticsHelper.TrackEvent(eventKey, parameters);
    }

    private static void TrackMoment(EEvent eventKey) => QZ_AnalyticsHelper.TrackEvent(eventKey, dt00, Now);

    /// <summary>An event without fields for the install tracker; the number is part of its name.</summary>
    private static void TrackMilestone(string name, string loggedAs, int number)
    {
        QZ_AnalyticsHelper.TrackAFEvent(name, []);
        Log.Info($"{LogTag} {loggedAs} : {number}");
    }

    private static int Bit(bool flag) => flag ? 1 : 0;

    private static int WholeSeconds(float seconds) => (int)MathF.Floor(seconds);

    private static string Or(string? text, string ifEmpty) => string.IsNullOrEmpty(text) ? ifEmpty : text;
}
