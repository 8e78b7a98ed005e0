/*
 * Turns values into text and passes them on. Plain lines, warnings and errors with a context go
 * straight to the host's log, while other errors, assertions and conditional warnings go through
 * TamselFramework.GameDebug. The Wrap methods add a colour tag first and then take the same paths.
 */
namespace MarloFramework;

/// <summary>The logger that carries the house format of log lines.</summary>
public static class GameDebug
{
    public static void Log(object? log) => Host.Current.Log.Info($"{log}");

    /// <summary>
    /// The values "ann", "Shop", "Buy" and 5 give "##ann## [Shop.Buy] 5".
    /// </summary>
    public static void Log(string author, string module, string func, object? value) =>
        Log($"##{author}## [{module}.{func}] {value}");

    public static void LogInEditor(object? log) => Log(log);

    public static void LogWithTrace(object? log) => Log($"{log}\n{Environment.StackTrace}");

    public static void LogWarning(object? log) => Host.Current.Log.Warning($"{log}");

    public static void LogError(object? log) => TamselFramework.GameDebug.LogError(log);

    public static void LogErrorInEditor(object? log) => LogError(log);

    public static void LogErrorWithContext(object? log, SceneObject context) => Host.Current.Log.Error($"{log}", context);

    /// <summary>Writes nothing: there is no dialog to show it in.</summary>
    public static void LogErrorWithDialog(object? log) { }

    public static void Assert(bool cond) => TamselFramework.GameDebug.Assert(cond);

    public static void Assert(bool cond, string log) => TamselFramework.GameDebug.Assert(cond, log);

    /// <summary>
    /// A call with just a condition and a text binds to the overload without params, so this one
    /// serves calls that pass format arguments.
    /// </summary>
    public static void Assert(bool cond, string format, params object?[] args) =>
        TamselFramework.GameDebug.Assert(cond, format, args);

    /// <summary>Writes nothing: there is no dialog to show it in.</summary>
    public static void AssertWithDialog(bool cond, object? log, bool needTrace = false) { }

    public static void Warning(bool cond, object? log) => TamselFramework.GameDebug.Warning(cond, log);

    public static void LogWrap(object? msg) => Log(WrapBuildLog(msg, "#00EEFFFF"));

    public static void LogWarningWrap(object? msg) => LogWarning(WrapBuildLog(msg, "#EEEE00FF"));

    public static void LogErrorWrap(object? msg) => LogError(WrapBuildLog(msg, "#03E00FFF"));

    /// <summary>
    /// The message "low" with "#00EEFFFF" gives "&lt;color=#00EEFFFF&gt;FYI!!! low&lt;/color&gt;".
    /// </summary>
    public static string WrapBuildLog(object? msg, string color) => $"<color={color}>FYI!!! {msg}</color>";
}
