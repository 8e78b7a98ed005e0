namespace Engine;

/// <summary>
/// The reference screen: 1080 x 1920 points whatever the window's size. One board cell is 112 points and one world
/// unit; world (0, 0) is the middle of the screen, y points up.
/// </summary>
public sealed class Screen
{
    public const float PointsPerUnit = 112;

    public Vector2 Size { get; set; } = new(1080, 1920);
    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>From a point of the screen (0, 0 at its lower left) to the world.</summary>
    public Vector3 ToWorld(Vector2 point) => new((point - Size / 2) / PointsPerUnit, 0);

    public Vector2 ToScreen(Vector3 world) => new Vector2(world.X, world.Y) * PointsPerUnit + Size / 2;
}
