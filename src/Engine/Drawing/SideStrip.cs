namespace Engine;

/// <summary>
/// What a window that is wider than the screen shows beside it: a sprite as high as the screen, repeated outwards from both edges. In a taller
/// window the sprite's first and last row go on above and below. It has its place in the order of drawing like any graphic, so a later
/// strip covers it, and a plain colour over the whole screen dims it too.
/// </summary>
public sealed class SideStrip : Graphic
{
    public SideStrip() => TakesPointer = false;

    public required Sprite? Sprite { get; init; }

    /// <summary>Of one copy, in points.</summary>
    public required float Width { get; init; }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite != null)
            painter.RepeatBeside(Sprite, Width, Color);
    }
}
