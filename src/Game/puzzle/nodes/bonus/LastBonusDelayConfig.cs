/// <summary>When the bonus fires the items of one kind.</summary>
/// <param name="StartDelay">Seconds; a negative number waits for a resting board.</param>
/// <param name="PopItemDelay">Seconds from one item to the next.</param>
public sealed record LastBonusDelayConfig(NodeType Type, float StartDelay, float PopItemDelay);
