/*
 * Hands each call to Keep, which adds it to Calls and the analytics log; nothing is answered, so
 * Manner and Delay play no part.
 */
using Quarvel.Air.Firebase;

namespace StandIns;

public sealed class CrashReportsStandIn(AnalyticsLog log) : BackEndStandIn(log, "CrashReports"), ICrashReports
{
    public void SetUserId(string userId) => Keep(nameof(SetUserId), userId);

    public void SetCustomKey(string key, string value) => Keep(nameof(SetCustomKey), key, value);

    public void Log(string message) => Keep(nameof(Log), message);

    public void LogException(Exception exception) => Keep(nameof(LogException), exception.Message);
}
