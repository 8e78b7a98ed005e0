/*
 * Checks and shortens what goes into a crash report, then passes it straight to the host's SDK.
 * Where the host has none, accepted calls do nothing. Refused ids, keys and messages are logged as
 * errors in the game's own log, while an empty log line or a null exception is dropped silently.
 */
namespace Quarvel.Air.Firebase;

/// <summary>Hands crash reports to their SDK at once, cut to the sizes that it takes. Empty values are refused.</summary>
public static class QZ_CrashlyticsHelper
{
    public const string LogTag = "[QZ_CrashlyticsHelper]";
    /// <summary>
    /// Both limits count UTF-16 characters, not bytes.
    /// </summary>
    public const int MaxValueSize = 1000;
    public const int MaxLogSize = 16000;

    private static ICrashReports? Sdk => Host.Current.Outside<ICrashReports>();

    public static void SetUserId(string? userId)
    {
        if (string.IsNullOrEmpty(userId))
            Refuse("UserId Should NOT be null or empty!");
        else
            Sdk?.SetUserId(userId);
    }

    public static void SetCustomKey(ECrCustomKey key, string? value)
    {
        if (string.IsNullOrEmpty(value))
            Refuse($"Value for `{key}` should NOT be null or empty!");
        else
            Sdk?.SetCustomKey(key.ToString(), Cut(value, MaxValueSize));
    }

    public static void Log(string? msg)
    {
        if (!string.IsNullOrEmpty(msg))
            Sdk?.Log(Cut(msg, MaxLogSize));
    }

    public static void LogException(Exception? e)
    {
        if (e != null)
            Sdk?.LogException(e);
    }

    public static void LogException(string? msg, string? stackTrace)
    {
        if (string.IsNullOrEmpty(msg))
            Refuse("Message should NOT be null or empty!");
        else if (string.IsNullOrEmpty(stackTrace))
            Refuse("StackTrace should NOT be null or empty!");
        else
        {
            // Goes first, because a logged line travels with the next report, which is the
            // exception below. That exception is never thrown, so it carries no stack trace of its
            // own.
            Log(stackTrace);
            LogException(new Exception(msg));
        }
    }

    /// <summary>
    /// Keeps the beginning: with a limit of 1000, a text of 1000 stays whole and one of 1001 loses
    /// its last character.
    /// </summary>
    private static string Cut(string text, int length) => text.Length > length ? text[..length] : text;

    private static void Refuse(string why) => Host.Current.Log.Error($"{LogTag} {why}");
}
