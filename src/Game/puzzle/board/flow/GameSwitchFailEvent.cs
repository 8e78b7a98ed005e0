using TamselFramework;

/// <summary>A swap found nothing to pop.</summary>
public sealed record GameSwitchFailEvent : MarloGameEvent
{
    public static readonly GameSwitchFailEvent Event = new();
}
