/*
 * Runs a quad through the four sides of the clip rectangle in turn, each pass taking the corners
 * that the last one left. Fan then writes the resulting polygon back over the caller's span as
 * quads. That span needs room for MostQuads times four vertices, though only the first four are
 * read.
 */
namespace Engine;

/// <summary>Cuts quads at the border of a mask before they are drawn, so that a scrolling list needs no draw call of its own.</summary>
internal static class Clipping
{
    /// <summary>A quad cut on four sides has up to eight corners, which make three quads.</summary>
    public const int MostQuads = 3;

    private const int MostCorners = 8;

    /// <summary>Cuts the quad in the first four corners; returns how many corners are left, in whole quads.</summary>
    public static int Cut(Span<Vertex> corners, Rect clip)
    {
        var (a, b, c, d) = (corners[0].Position, corners[1].Position, corners[2].Position, corners[3].Position);
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (min.X >= clip.Min.X && min.Y >= clip.Min.Y && max.X <= clip.Max.X && max.Y <= clip.Max.Y)
            return 4;
        // Touching the border from outside counts as gone, so no quad without area is passed on.
        if (max.X <= clip.Min.X || max.Y <= clip.Min.Y || min.X >= clip.Max.X || min.Y >= clip.Max.Y)
            return 0;
        Span<Vertex> from = stackalloc Vertex[MostCorners + 1], to = stackalloc Vertex[MostCorners + 1];
        corners[..4].CopyTo(from);
        var count = 4;
        for (var side = 0; side < 4 && count > 0; side++)
        {
            // The two buffers swap after each side, so the newest shape is in from when the loop
            // ends.
            count = Cut(from[..count], to, side, clip);
            var free = from;
            from = to;
            to = free;
        }
        return count < 3 ? 0 : Fan(from[..count], corners);
    }

    private static int Cut(ReadOnlySpan<Vertex> from, Span<Vertex> to, int side, Rect clip)
    {
        var kept = 0;
        var last = from[^1];
        var lastInside = Inside(last, side, clip);
        foreach (ref readonly var corner in from)
        {
            var inside = Inside(corner, side, clip);
            // The signs differ here, so the divisor can't be zero. Distances of -1 and 3 give -1 /
            // -4, a cut a quarter of the way along the edge.
            if (inside >= 0 != lastInside >= 0)
                to[kept++] = Between(last, corner, lastInside / (lastInside - inside));
            if (inside >= 0)
                to[kept++] = corner;
            (last, lastInside) = (corner, inside);
        }
        return kept;
    }

    private static float Inside(in Vertex corner, int side, Rect clip) => side switch
    {
        0 => corner.Position.X - clip.Min.X,
        1 => clip.Max.X - corner.Position.X,
        2 => corner.Position.Y - clip.Min.Y,
        _ => clip.Max.Y - corner.Position.Y,
    };

    private static Vertex Between(in Vertex a, in Vertex b, float part) => a with
    {
        Position = Vector2.Lerp(a.Position, b.Position, part),
        Uv = Vector2.Lerp(a.Uv, b.Uv, part),
        Color = a.Color == b.Color ? a.Color : Blend(a.Color, b.Color, part),
    };

    private static uint Blend(uint a, uint b, float part)
    {
        var result = 0u;
        // Each byte is blended by itself, so no channel carries into its neighbour; the cast drops
        // fractions.
        for (var shift = 0; shift < 32; shift += 8)
            result |= (uint)float.Lerp(a >> shift & 255, b >> shift & 255, part) << shift;
        return result;
    }

    private static int Fan(ReadOnlySpan<Vertex> shape, Span<Vertex> quads)
    {
        var count = 0;
        for (var i = 1; i < shape.Length - 1; i += 2)
        {
            quads[count++] = shape[0];
            quads[count++] = shape[i];
            quads[count++] = shape[i + 1];
            // With an even number of corners the last quad is full; with an odd number its last
            // corner is doubled. Five corners give 0 1 2 3 and 0 3 4 4, so 8 is returned.
            quads[count++] = shape[Math.Min(i + 2, shape.Length - 1)];
        }
        return count;
    }
}
