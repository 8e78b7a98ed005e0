using TamselFramework;

/// <summary>How views report back to the game main.</summary>
public sealed record QZ_NerraGameMainEvent(GameEventType EventType) : MarloGameEvent
{
    public static QZ_NerraGameMainEvent CreateEvent(GameEventType eventType) => new(eventType);
}
