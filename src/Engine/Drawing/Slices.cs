/*
 * Cuts a sprite at its borders into up to nine cells, holds each cell's edges both in sprite
 * points and in rectangle points, and paints every cell that is not empty as its own quad.
 */
namespace Engine;

/// <summary>A picture in nine parts: the corners keep their size, the sides stretch along, the middle both ways.</summary>
internal static class Slices
{
    public static void Draw(Painter painter, Sprite sprite, Rect rect, float size, Color color)
    {
        var border = sprite.Border;
        if (border == Vector4.Zero)
        {
            painter.Picture(sprite, rect, color);
            return;
        }
        // In a rectangle smaller than its borders they shrink together.
        var squeeze = Math.Min(size, Math.Min(rect.Width / Math.Max(border.X + border.Z, 1e-3f), rect.Height / Math.Max(border.Y + border.W, 1e-3f)));
        Span<float> fromX = [0, border.X, sprite.Size.X - border.Z, sprite.Size.X];
        Span<float> fromY = [0, border.Y, sprite.Size.Y - border.W, sprite.Size.Y];
        // With side borders of 20 and 20, a width of 30 and a squeeze of 0.75, the edges are 0,
        // 15, 15 and 30, so the middle column vanishes.
        Span<float> toX = [0, border.X * squeeze, rect.Width - border.Z * squeeze, rect.Width];
        Span<float> toY = [0, border.Y * squeeze, rect.Height - border.W * squeeze, rect.Height];
        // Cells are cut down to the drawn part of the sprite, so one that lies wholly in the empty
        // rim is skipped.
        var (first, last) = (sprite.Offset, sprite.Offset + sprite.Drawn);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var from = Vector2.Max(new Vector2(fromX[column], fromY[row]), first);
                var to = Vector2.Min(new Vector2(fromX[column + 1], fromY[row + 1]), last);
                if (from.X >= to.X || from.Y >= to.Y)
                    continue;
                var min = new Vector2(Map(from.X, fromX, toX, column), Map(from.Y, fromY, toY, row));
                var max = new Vector2(Map(to.X, fromX, toX, column), Map(to.Y, fromY, toY, row));
                if (max.X > min.X && max.Y > min.Y)
                    Filling.Quad(painter, sprite, new Rect(rect.Min + min, max - min), from, to, color);
            }

        // The divisor is not zero here: a column or row without extent in the sprite has already
        // been skipped.
        static float Map(float value, ReadOnlySpan<float> from, ReadOnlySpan<float> to, int part) =>
            to[part] + (value - from[part]) * (to[part + 1] - to[part]) / (from[part + 1] - from[part]);
    }
}
