/*
 * Raised while the game main is destroyed, before its timers go.
 */
using TamselFramework;

public sealed record GameStopEvent : MarloGameEvent;
