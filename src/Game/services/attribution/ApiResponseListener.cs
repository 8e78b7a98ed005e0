/*
 * Sorts the SDK's answers by method name and hands each to its own handler.
 * QZ_OrvikAttributeManager.InitOrvikAttribution registers the listener before it starts the SDK.
 * The handlers call back into that manager, so a failed login or setting request goes through a
 * timer to a new call, whose answer arrives here again. The listener keeps no state of its own:
 * what it needs of the last ad it reads from the manager.
 */
using TamselFramework;

/// <summary>Hears what the service has answered its SDK. A login and the remote setting are tried until they succeed, an impression once.</summary>
public sealed class ApiResponseListener : IApiResponseListener
{
    /// <summary>
    /// In seconds. The manager's crLogin waits as long between two posted logins.
    /// </summary>
    public const float RESEND_DELAY = 20;

    private static Log Log => Host.Current.Log;

    public void onApiResponse(string methodName, bool success, string data)
    {
        switch (methodName)
        {
            case "reportLogin":
                OnLogin(success, data);
                break;
            case "reportImpression":
                OnImpression(success, data);
                break;
            case "getConfiguration":
                OnConfiguration(success, data);
                break;
        }
    }

    private static void OnLogin(bool success, string data)
    {
        Log.Info($"OrvikAttribution reportLogin {success} data is {data}");
        if (!success)
            EngineTimer.Instance.StartTimer(RESEND_DELAY, QZ_OrvikAttributeManager.ReportLogin);
    }

    private static void OnImpression(bool success, string data)
    {
        var (now, impression) = (UnbiasedTime.Instance.Now, QZ_OrvikAttributeManager.ImpressionData);
        Log.Info($"OrvikAttribution {now}  reportImpression {success} {data}");
        // A worth of 0 still passes and is reported; only a missing, non-numeric or infinite one
        // stops here.
        if (!success || new AttributionReply(data).Worth is not { } worth)
            return;
        Log.Info($"ads value is {worth}");
        Log.Warning(
            $"{QZ_OrvikAttributeManager.LogTag} {now}  ImpressionSuccessEvent  {impression?.instanceId} - {impression?.adNetwork} -"
            + $"{QZ_OrvikAttributeManager.ImpressionType} - {worth}");
        QZ_OrvikAttributeManager.ReportWorth(worth);
    }

    private static void OnConfiguration(bool success, string data)
    {
        Log.Info($"OrvikAttribution getConfiguration {success} {data}");
        // A successful reply that lacks the setting is not asked for again and leaves OrvikCompete
        // as it was, 1 at the start.
        if (!success)
            EngineTimer.Instance.StartTimer(RESEND_DELAY, static () => QZ_OrvikAttributeManager.GetConfig(QZ_OrvikAttributeManager.CompeteKey));
        else if (new AttributionReply(data).Setting(QZ_OrvikAttributeManager.CompeteKey) is { } compete && QZ_OrvikAttributeManager.Instance is { } manager)
        {
            manager.OrvikCompete = compete;
            Log.Info($"OrvikAttribute OrvikCompete is {compete}");
        }
    }
}
