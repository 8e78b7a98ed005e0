using TamselFramework;

/// <summary>The scene begins to slide to another board or area.</summary>
public sealed record BoardMovingEvent : MarloGameEvent;
