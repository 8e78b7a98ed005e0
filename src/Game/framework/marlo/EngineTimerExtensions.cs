namespace MarloFramework;

public static class EngineTimerExtensions
{
    /// <summary>A timer tied to this component. Without a delay it calls back inside this call, unless told otherwise.</summary>
    public static int AttachTimer(
        this Component host, float seconds, TamselFramework.Callback action, bool executeNowWithZeroDelay = true) =>
        EngineTimer.StartTimer(host, seconds, action, executeNowWithZeroDelay);
}
