using TamselFramework;

/// <summary>An item went off in the bonus at the end of a level.</summary>
public sealed record LastBonusItemPopEvent : MarloGameEvent
{
    public NodeType type { get; set; } = NodeType.None;
}
