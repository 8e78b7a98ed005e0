namespace Engine;

/// <summary>
/// What a canvas would be scaled to on screens of another shape. The window always shows the reference screen whole,
/// so these values are kept and change nothing.
/// </summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceSize { get; set; } = new(1080, 1920);

    /// <summary>From 0, match the width, to 1, match the height.</summary>
    public float Match { get; set; }
}
