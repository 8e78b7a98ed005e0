namespace Engine;

/// <summary>Parts of a picture: from one side, or round like a clock.</summary>
internal static class Filling
{
    public static void Draw(Painter painter, Sprite sprite, Rect rect, FillWay way, float amount, Color color)
    {
        if (amount <= 0)
            return;
        if (way == FillWay.Round)
        {
            Round(painter, sprite, rect, amount, color);
            return;
        }
        var (min, max) = way switch
        {
            FillWay.Right => (Vector2.Zero, new Vector2(amount, 1)),
            FillWay.Left => (new Vector2(1 - amount, 0), Vector2.One),
            FillWay.Up => (Vector2.Zero, new Vector2(1, amount)),
            _ => (new Vector2(0, 1 - amount), Vector2.One),
        };
        Part(painter, sprite, rect, min, max, color);
    }

    /// <summary>A window on the sprite laid side by side without end; offset and scale count in sizes of the sprite.</summary>
    public static void Repeated(Painter painter, Sprite sprite, Rect rect, Vector2 offset, Vector2 scale, Color color)
    {
        var size = rect.Size / scale;
        for (var y = MathF.Floor(offset.Y); y < offset.Y + scale.Y; y++)
            for (var x = MathF.Floor(offset.X); x < offset.X + scale.X; x++)
            {
                var start = offset - new Vector2(x, y);
                Part(painter, sprite, new Rect(rect.Min - start * size, size), start, start + scale, color);
            }
    }

    /// <summary>What lies between two points of the whole picture, from 0 to 1, left where it is.</summary>
    public static void Part(Painter painter, Sprite sprite, Rect rect, Vector2 min, Vector2 max, Color color)
    {
        var from = Vector2.Max(min * sprite.Size, sprite.Offset);
        var to = Vector2.Min(max * sprite.Size, sprite.Offset + sprite.Drawn);
        if (from.X >= to.X || from.Y >= to.Y)
            return;
        var scale = rect.Size / sprite.Size;
        Quad(painter, sprite, new Rect(rect.Min + from * scale, (to - from) * scale), from, to, color);
    }

    /// <summary>The part of a picture between two points within its size, over a rectangle.</summary>
    public static void Quad(Painter painter, Sprite sprite, Rect rect, Vector2 from, Vector2 to, Color color) =>
        painter.Quad(sprite, rect, Uv(sprite, new Vector2(from.X, to.Y)), Uv(sprite, new Vector2(to.X, from.Y)), color);

    /// <summary>Clockwise from the top, in eighths of the turn between the corners and the middles of the sides.</summary>
    private static void Round(Painter painter, Sprite sprite, Rect rect, float amount, Color color)
    {
        var scale = rect.Size / sprite.Size;
        var middle = sprite.Offset + sprite.Drawn / 2;
        var half = sprite.Drawn / 2;
        var end = amount * 8;
        for (var part = 0; part < end; part++)
        {
            var (a, b) = (middle + half * Rim(part), middle + half * Rim(Math.Min(part + 1, end)));
            painter.Quad(sprite, rect.Min + middle * scale, rect.Min + a * scale, rect.Min + b * scale, rect.Min + middle * scale,
                Uv(sprite, middle), Uv(sprite, a), Uv(sprite, b), Uv(sprite, middle), color, color);
        }

        // The point of the square from -1 to 1 that a hand meets after so many eighths.
        static Vector2 Rim(float eighths)
        {
            var (sin, cos) = MathF.SinCos(eighths * MathF.PI / 4);
            return new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        }
    }

    private static Vector2 Uv(Sprite sprite, Vector2 within)
    {
        var part = (within - sprite.Offset) / sprite.Drawn;
        return sprite.UvMin + (sprite.UvMax - sprite.UvMin) * new Vector2(part.X, 1 - part.Y);
    }
}
