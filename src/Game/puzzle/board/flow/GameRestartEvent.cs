using TamselFramework;

/// <summary>Bought moves are there; play goes on.</summary>
public sealed record GameRestartEvent : MarloGameEvent;
