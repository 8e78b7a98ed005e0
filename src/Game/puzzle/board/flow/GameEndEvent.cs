/*
 * Tells listeners whether the level was won, through two shared instances.
 */
using TamselFramework;

public sealed record GameEndEvent(bool IsWin) : MarloGameEvent
{
    public static readonly GameEndEvent WinEvent = new(true);
    public static readonly GameEndEvent FailEvent = new(false);
}
