/// <summary>Wedges of light that turn slowly about their object and reach beyond the screen, sharp at any size.</summary>
public sealed class SunRays : Graphic
{
    private const int Count = 20;
    private const float Length = 1400, TurnTime = 240;

    public SunRays() => TakesPointer = false;

    protected override void Draw(Painter painter)
    {
        var turned = Time.Now / TurnTime % 1;
        for (var i = 0; i < Count; i++)
        {
            var (from, to) = (Tip(i), Tip(i + 0.5f));

            // What points down lies behind the meadow.
            if (from.Y > -Length / 3)
                painter.Quad(Sprite.Plain, Vector2.Zero, from, to, Vector2.Zero, default, default, Color);
        }

        Vector2 Tip(float ray)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (ray / Count - turned));
            return new Vector2(cos, sin) * Length;
        }
    }
}
