/// <summary>Says how far along its page's track a button stands.</summary>
public sealed class TrackStop(float distance) : Component
{
    public float Distance { get; } = distance;
}
