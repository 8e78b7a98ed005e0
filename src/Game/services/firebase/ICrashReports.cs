namespace Quarvel.Air.Firebase;

/// <summary>The SDK that collects what went wrong. It takes calls at any time.</summary>
public interface ICrashReports
{
    void SetUserId(string userId);

    void SetCustomKey(string key, string value);

    /// <summary>A line that goes out with the next report.</summary>
    void Log(string message);

    void LogException(Exception exception);
}
