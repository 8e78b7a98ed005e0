namespace Engine;

/// <summary>Covers everything but a circle in the middle of its object. With radius 0 it covers all.</summary>
public sealed class RoundHole : Graphic
{
    private const int Parts = 64;
    private const float Beyond = 4000, SoftEdge = 2;

    public float Radius { get; set; }

    protected internal override void Draw(Painter painter)
    {
        var soft = MathF.Min(Radius, SoftEdge);
        for (var i = 0; i < Parts; i++)
        {
            var (a, b) = (Way(i), Way(i + 1));
            Ring(Radius - soft, Radius, Color.WithAlpha(0));
            Ring(Radius, Beyond, Color);

            void Ring(float inner, float outer, Color edge) =>
                painter.Quad(Sprite.Plain, a * inner, b * inner, b * outer, a * outer, default, default, default, default, edge, Color);
        }

        static Vector2 Way(int part)
        {
            var (sin, cos) = MathF.SinCos(part * MathF.Tau / Parts);
            return new Vector2(cos, sin);
        }
    }
}
