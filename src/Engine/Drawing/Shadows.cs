namespace Engine;

/// <summary>
/// Draws all graphics of one render layer a second time, shifted and multiplied by its own colour. The shadows lie at this
/// graphic's place in the drawing order, so they fall on everything behind it.
/// </summary>
public sealed class Shadows : Graphic
{
    public Shadows() => TakesPointer = false;

    public required string RenderLayer { get; init; }

    /// <summary>World z of the ground on which the shadows fall.</summary>
    public float BaseZ { get; set; }

    /// <summary>Points that a shadow shifts for each unit that its object stands above the ground.</summary>
    public Vector2 OffsetRate { get; set; }

    protected internal override void Draw(Painter painter) => painter.Cast(this);
}
