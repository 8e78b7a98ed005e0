/*
 * Writes through the host's log; the longer Assert overloads end in the shorter ones, which test
 * the condition again.
 */
using System.Globalization;

namespace TamselFramework;

/// <summary>The logger of the older code. Only errors, failed assertions and conditional warnings reach the log.</summary>
public static class GameDebug
{
    public static void Log(object? log) { }

    public static void Log(string title, string category, object? value) { }

    public static void LogWarning(object? log) { }

    public static void LogError(object? log) => Host.Current.Log.Error($"{log}");

    public static void Assert(bool cond)
    {
        if (!cond)
            Host.Current.Log.Error(Environment.StackTrace);
    }

    /// <summary>
    /// A failure writes two errors, first the text and then the stack trace.
    /// </summary>
    public static void Assert(bool cond, string log)
    {
        if (!cond)
            LogError(log);
        Assert(cond);
    }

    /// <summary>
    /// Formats only on failure, so a passing assertion never touches the format or its arguments.
    /// </summary>
    public static void Assert(bool cond, string format, params object?[] args)
    {
        if (!cond)
            Assert(cond, string.Format(CultureInfo.InvariantCulture, format, args));
    }

    public static void Warning(bool cond, object? log)
    {
        if (!cond)
            Host.Current.Log.Warning($"{log}");
    }
}
