/// <summary>Spins its object about the upright axis.</summary>
public sealed class Rotate : Component
{
    private const float DegreesInSecond = 100;

    /// <summary>
    /// Kept here and written back whole each frame, so a rotation set from elsewhere after the
    /// start is overwritten.
    /// </summary>
    private Vector3 angle;

    protected override void HandleStarted() => angle = Object.WorldRotation;

    protected override void HandleFrame()
    {
        angle.Y += DegreesInSecond * Time.Delta;
        Object.WorldRotation = angle;
    }
}
