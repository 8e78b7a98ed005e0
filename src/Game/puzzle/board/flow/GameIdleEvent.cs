using TamselFramework;

/// <summary>The board has come to rest and waits for the player.</summary>
public sealed record GameIdleEvent : MarloGameEvent;
