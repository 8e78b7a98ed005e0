using Quarvel.Air.Analytics;

namespace Quarvel.Air.Firebase;

/// <summary>Reports what went wrong without ending the game, and who it happened to.</summary>
public static class QZ_CrashlyticsUtility
{
    public const string LuaExceptionSeparator = "stack traceback:";

    public static void SetDeviceId()
    {
        QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.DeviceId, QZ_AnalyticsData.DeviceId);
        QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.DistinctId, QZ_AnalyticsData.DeviceId);
    }

    public static void SetUDID(string udid)
    {
        QZ_CrashlyticsHelper.SetUserId(udid);
        QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.UDID, udid);
    }

    public static void SetGameMode() => QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.GameMode, "Release");

    public static void SetCurrentLevel() => QZ_CrashlyticsHelper.SetCustomKey(ECrCustomKey.CurrentLevel, $"{QZ_AnalyticsData.Level}");

    /// <summary>Also writes to the log, where a developer looks first.</summary>
    public static void LogException(string msg, string stackTrace)
    {
        Host.Current.Log.Error($"{msg}: {stackTrace}");
        QZ_CrashlyticsHelper.LogException(msg, stackTrace);
    }

    /// <summary>Reports the error of a script: a message, the separator and a stack, up to the first empty line.</summary>
    public static void LogLuaException(string luaErrString)
    {
        var lines = luaErrString.ReplaceLineEndings("\n").Split('\n').TakeWhile(static line => line != "").ToList();
        var separator = lines.IndexOf(LuaExceptionSeparator);
        if (separator <= 0 || separator == lines.Count - 1)
            return;
        QZ_CrashlyticsHelper.LogException(
            "[LuaException!!!] " + string.Concat(lines[..separator].Select(static line => line + "\n")),
            string.Concat(lines[(separator + 1)..].Select(static line => $". . .|| {line}\n")));
    }
}
