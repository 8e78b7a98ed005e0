namespace Engine;

/// <summary>Covers everything but a circle in the middle of its object. With radius 0 it covers all.</summary>
public sealed class RoundHole : Graphic
{
    private const int Parts = 64;
    private const float SoftEdge = 2;

    public float Radius { get; set; }

    /// <summary>Where it ends; a small reach makes a ring of it.</summary>
    public float Reach { get; set; } = 4000;

    /// <summary>Stretched over the object's rectangle, which must fill the screen. It stands still while the hole changes.</summary>
    public Sprite? Sprite { get; init; }

    protected internal override void Draw(Painter painter)
    {
        var (sprite, rect, soft) = (Sprite ?? Sprite.Plain, Object.Rect, MathF.Min(Radius, SoftEdge));
        for (var i = 0; i < Parts; i++)
        {
            var (from, to) = (Way(i), Way(i + 1));
            Ring(Radius - soft, Radius, Color.WithAlpha(0));
            Ring(Radius, Reach, Color);

            void Ring(float inner, float outer, Color edge)
            {
                var (a, b, c, d) = (from * inner, to * inner, to * outer, from * outer);
                painter.Quad(sprite, a, b, c, d, Uv(a), Uv(b), Uv(c), Uv(d), edge, Color);
            }
        }

        // The outermost texels are left out: they blend with the sprite's empty rim on the page.
        Vector2 Uv(Vector2 point) => Sprite == null ? default
            : (sprite.UvMin + sprite.UvMax) / 2 + (point - rect.Center) / rect.Size * (sprite.UvMax - sprite.UvMin) * new Vector2(0.99f, -0.96f);

        static Vector2 Way(int part)
        {
            var (sin, cos) = MathF.SinCos(part * MathF.Tau / Parts);
            return new Vector2(cos, sin);
        }
    }
}
