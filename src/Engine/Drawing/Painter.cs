using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Turns all that is visible into corners of quads, four for each, in points of the reference screen. Whoever has a
/// window uploads them. Each graphic paints in units of its own object.
/// </summary>
public sealed class Painter(Host host)
{
    private const float Solid = -1;

    /// <summary>How far a strip reaches under the screen, whose own background is soft at its very edge.</summary>
    private const float StripOverlap = 2;

    private Vertex[] vertices = new Vertex[4096];
    private int count;
    private Vector2 origin, right, up;
    private Rect clip;
    private Vector4 tint;

    /// <summary>What the last <see cref="Paint"/> made.</summary>
    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, count);

    /// <summary>Points of the screen for one unit of the object that paints.</summary>
    public float Scale { get; private set; }

    /// <summary>How many points the window shows beyond each edge of the screen. Only a <see cref="SideStrip"/> and dims reach there.</summary>
    public Vector2 Margin { get; set; }

    public void Paint()
    {
        count = 0;
        var items = host.DrawOrder.BackToFront();
        for (var i = 0; i < items.Length; i++)
        {
            ref readonly var item = ref items[i];
            tint = item.Tint.Vector;
            if (tint.W <= 0 || item.Graphic.Alpha <= 0)
                continue;
            clip = item.Clip == null ? new Rect(Vector2.Zero, host.Screen.Size) : OnScreen(item.Clip.Visible);
            if (clip.Width <= 0 || clip.Height <= 0)
                continue;
            Enter(item.Graphic.Object);
            try
            {
                item.Graphic.Draw(this);
                if (Margin != default && item is { Clip: null, Graphic: Image { Sprite.IsPlain: true } plain } && CoversScreen(plain.Area))
                    FillBeside(plain.Color);
            }
            catch (Exception exception)
            {
                // Switched off, it costs one line in the log and not one a frame.
                item.Graphic.Enabled = false;
                host.Log.Exception(exception, item.Graphic);
            }
        }
    }

    internal void Cast(Shadows shadows)
    {
        var shade = tint * shadows.Color.Vector;
        foreach (ref readonly var item in host.DrawOrder.BackToFront())
        {
            if (item.Graphic.Object.RenderLayer != shadows.RenderLayer || item.Graphic is Shadows)
                continue;
            tint = item.Tint.Vector * shade;
            Enter(item.Graphic.Object);
            origin += shadows.OffsetRate * (shadows.BaseZ - item.Graphic.Object.Matrix.Translation.Z);
            item.Graphic.Draw(this);
        }
    }

    /// <summary>Whether any of a rectangle can be seen. Worth asking before many quads, in lists above all.</summary>
    public bool Shows(Rect rect)
    {
        var half = rect.Size / 2;
        var middle = Place(rect.Center);
        var reach = Vector2.Abs(right) * half.X + Vector2.Abs(up) * half.Y;
        return middle.X + reach.X > clip.Min.X && middle.X - reach.X < clip.Max.X
            && middle.Y + reach.Y > clip.Min.Y && middle.Y - reach.Y < clip.Max.Y;
    }

    /// <summary>A sprite stretched over a rectangle.</summary>
    public void Picture(Sprite sprite, Rect rect, Color color)
    {
        if (sprite.IsPlain)
        {
            Quad(sprite, rect, default, default, color);
            return;
        }
        var scale = rect.Size / sprite.Size;
        Quad(sprite, new Rect(rect.Min + sprite.Offset * scale, sprite.Drawn * scale), sprite.UvMin, sprite.UvMax, color);
    }

    /// <summary>A sprite at its place with its own turn, for what has no object of its own.</summary>
    public void Picture(Sprite sprite, Vector2 middle, Vector2 size, float degrees, Color color)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var scale = size / sprite.Size;
        var min = sprite.IsPlain ? -size / 2 : sprite.Offset * scale - size / 2;
        var drawn = sprite.IsPlain ? size : sprite.Drawn * scale;
        var x = new Vector2(cos, sin) * drawn.X;
        var y = new Vector2(-sin, cos) * drawn.Y;
        var corner = middle + new Vector2(cos, sin) * min.X + new Vector2(-sin, cos) * min.Y;
        Quad(sprite, corner, corner + y, corner + x + y, corner + x, sprite.UvMin, sprite.UvMax, color);
    }

    /// <summary>The part of a sprite between two points of its page, over a rectangle.</summary>
    public void Quad(Sprite sprite, Rect rect, Vector2 uvMin, Vector2 uvMax, Color color)
    {
        var (a, c) = (rect.Min, rect.Max);
        Quad(sprite, a, new Vector2(a.X, c.Y), c, new Vector2(c.X, a.Y), uvMin, uvMax, color);
    }

    /// <summary>Any four corners: lower left, upper left, upper right, lower right.</summary>
    public void Quad(Sprite sprite, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 uvMin, Vector2 uvMax, Color color) =>
        Quad(sprite, a, b, c, d, new Vector2(uvMin.X, uvMax.Y), uvMin, new Vector2(uvMax.X, uvMin.Y), uvMax, color, color);

    /// <summary>The same with a place on the page for each corner, and a colour for each end.</summary>
    public void Quad(Sprite sprite, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 uvA, Vector2 uvB, Vector2 uvC, Vector2 uvD, Color left, Color right)
    {
        var (first, last) = (Pack(left), Pack(right));
        var like = new Vertex { Page = sprite.Page, Range = sprite.IsPlain ? Solid : 0 };
        var corners = Take();
        corners[0] = like with { Position = Place(a), Uv = uvA, Color = first };
        corners[1] = like with { Position = Place(b), Uv = uvB, Color = first };
        corners[2] = like with { Position = Place(c), Uv = uvC, Color = last };
        corners[3] = like with { Position = Place(d), Uv = uvD, Color = last };
        Keep();
    }

    /// <summary>
    /// A glyph, or its outline when it is widened, with the pen at a point. All lengths but the pen are parts of the
    /// font size.
    /// </summary>
    internal void Glyph(Font font, in Glyph glyph, Vector2 pen, float size, float widen, float softness, Color color)
    {
        if (glyph.Size == Vector2.Zero)
            return;
        var (min, max) = (pen + glyph.Offset * size, pen + (glyph.Offset + glyph.Size) * size);
        var like = new Vertex
        {
            Page = font.Page,
            Range = font.Range * size * Scale,
            Edge = font.Edge - widen / font.Range,
            Softness = softness / font.Range,
            Color = Pack(color),
        };
        var corners = Take();
        corners[0] = like with { Position = Place(min), Uv = new Vector2(glyph.UvMin.X, glyph.UvMax.Y) };
        corners[1] = like with { Position = Place(new Vector2(min.X, max.Y)), Uv = glyph.UvMin };
        corners[2] = like with { Position = Place(max), Uv = new Vector2(glyph.UvMax.X, glyph.UvMin.Y) };
        corners[3] = like with { Position = Place(new Vector2(max.X, min.Y)), Uv = glyph.UvMax };
        Keep();
    }

    /// <summary>Copies of a sprite from both sides of the screen outwards. Above and below, its first and last row go on.</summary>
    internal void RepeatBeside(Sprite sprite, float width, Color color)
    {
        if (Margin == default)
            return;
        EnterWindow();
        // The outermost texels are left out: they blend with the sprite's empty rim on the page, which would show as seams.
        var texel = (sprite.UvMax - sprite.UvMin) / sprite.Drawn;
        var (uvMin, uvMax, size) = (sprite.UvMin + texel, sprite.UvMax - texel, host.Screen.Size with { X = width });
        for (var x = -StripOverlap; Margin.X > 0 && x < Margin.X; x += width)
        {
            Quad(sprite, new Rect(new(-x - width, 0), size), uvMin, uvMax, color);
            Quad(sprite, new Rect(new(host.Screen.Width + x, 0), size), uvMin, uvMax, color);
        }
        var band = new Vector2(width, Margin.Y + StripOverlap);
        for (var x = 0f; Margin.Y > 0 && x < host.Screen.Width; x += width)
        {
            Quad(sprite, new Rect(new(x, host.Screen.Height - StripOverlap), band), uvMin, uvMax with { Y = uvMin.Y }, color);
            Quad(sprite, new Rect(new(x, -Margin.Y), band), uvMin with { Y = uvMax.Y }, uvMax, color);
        }
    }

    /// <summary>A plain colour on both sides of the screen, or above and below it.</summary>
    private void FillBeside(Color color)
    {
        EnterWindow();
        var screen = host.Screen.Size;
        var size = Margin.X > 0 ? screen with { X = Margin.X } : screen with { Y = Margin.Y };
        Picture(Sprite.Plain, new Rect(-Margin, size), color);
        Picture(Sprite.Plain, new Rect(screen + Margin - size, size), color);
    }

    private bool CoversScreen(Rect rect)
    {
        const float tolerance = 1;
        var (min, max) = (Place(rect.Min), Place(rect.Max));
        return Math.Max(min.X, min.Y) < tolerance && max.X > host.Screen.Width - tolerance && max.Y > host.Screen.Height - tolerance;
    }

    /// <summary>From here on the graphic paints in points of the screen, and may reach beyond its edges.</summary>
    private void EnterWindow()
    {
        (origin, right, up) = (Vector2.Zero, Vector2.UnitX, Vector2.UnitY);
        clip = new Rect(-Margin, host.Screen.Size + 2 * Margin);
    }

    /// <summary>The part of a rectangle of the world that lies on the screen. A wide window would show the rest.</summary>
    private Rect OnScreen(Rect world)
    {
        var corner = host.Screen.ToScreen(new Vector3(world.Min, 0));
        var min = Vector2.Clamp(corner, Vector2.Zero, host.Screen.Size);
        return new(min, Vector2.Clamp(corner + world.Size * Screen.PointsPerUnit, Vector2.Zero, host.Screen.Size) - min);
    }

    private void Enter(SceneObject obj)
    {
        ref readonly var matrix = ref obj.Matrix;
        origin = host.Screen.ToScreen(matrix.Translation);
        right = new Vector2(matrix.M11, matrix.M12) * Screen.PointsPerUnit;
        up = new Vector2(matrix.M21, matrix.M22) * Screen.PointsPerUnit;
        Scale = MathF.Sqrt(MathF.Abs(right.X * up.Y - right.Y * up.X));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector2 Place(Vector2 point) => origin + right * point.X + up * point.Y;

    private uint Pack(Color color)
    {
        var c = Vector4.Clamp(color.Vector * tint, Vector4.Zero, Vector4.One);
        c = new Vector4(c.X * c.W, c.Y * c.W, c.Z * c.W, c.W) * 255 + new Vector4(0.5f);
        return (uint)c.X | (uint)c.Y << 8 | (uint)c.Z << 16 | (uint)c.W << 24;
    }

    /// <summary>Room for one quad; <see cref="Keep"/> takes it into the frame.</summary>
    private Span<Vertex> Take()
    {
        if (count + 4 * Clipping.MostQuads > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        return vertices.AsSpan(count, 4);
    }

    private void Keep() => count += Clipping.Cut(vertices.AsSpan(count, 4 * Clipping.MostQuads), clip);
}
