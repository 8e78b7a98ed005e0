namespace Engine;

/// <summary>Where the one pointer is, in points of the reference screen, 0, 0 at its lower left.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Delta)
{
    public Vector3 World => Host.Current.Screen.ToWorld(Position);
}
