/// <summary>Draws the two lines beside a heading, from the ends of the text to the ends of the object.</summary>
public sealed class HeadingLines : Graphic
{
    private const float Thick = 6, Gap = 24, Knob = 16;

    private static readonly Color line = "#E4BF8C";

    private readonly Sprite? dot = Kit.Art("disc");

    public required SceneObject Text { get; init; }

    protected override void Draw(Painter painter)
    {
        var rect = Object.Rect;
        var half = Text.Rect.Width / 2 + Gap;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (near, far) = (side * half, side * rect.Width / 2);
            painter.Picture(Sprite.Plain, new Rect(new(MathF.Min(near, far), -Thick / 2), new(MathF.Abs(far - near), Thick)), line);
            if (dot != null)
                painter.Picture(dot, new Rect(new(near - Knob / 2, -Knob / 2), new(Knob, Knob)), Kit.Orange);
        }
    }
}
