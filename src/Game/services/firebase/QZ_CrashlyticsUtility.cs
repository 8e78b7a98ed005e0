namespace Quarvel.Air.Firebase;

/// <summary>Reports what went wrong without ending the game.</summary>
public static class QZ_CrashlyticsUtility
{
    public static void LogException(string msg, string stackTrace) => Host.Current.Log.Error($"{msg}: {stackTrace}");
}
