/*
 * Raised by StartGame once the scene is built, before Starting is entered.
 */
using TamselFramework;

public sealed record GameStartEvent : MarloGameEvent
{
    public static readonly GameStartEvent Event = new();
}
