/*
 * Flattens a glyph path into straight segments once, in the constructor, and then answers distance
 * queries from that list alone. The constructor's local functions share the pen position `last`,
 * so segments must be added in path order. GlyphSheet builds a shape for each glyph with a box and
 * asks for the distance at its pixel centres, in the same units as the path.
 */
using System.Numerics;
using SkiaSharp;

namespace Content;

/// <summary>The outline of one character as short straight lines, which give the exact distance of any point to its edge.</summary>
public sealed class GlyphShape
{
    private const int StepsPerCurve = 6;

    private readonly List<(Vector2 From, Vector2 To)> lines = [];

    /// <param name="path">In pixels, y pointing down.</param>
    public GlyphShape(SKPath path)
    {
        // An edge buried inside another part would give false short distances and upset the
        // crossing count in Distance.
        using var whole = path.Simplify(); // parts of a glyph may overlap
        using var iterator = whole.CreateRawIterator();
        var points = new SKPoint[4];
        Vector2 start = default, last = default;
        for (var verb = iterator.Next(points); verb != SKPathVerb.Done; verb = iterator.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    start = last = Point(0);
                    break;
                case SKPathVerb.Line:
                    LineTo(Point(1));
                    break;
                // With degree 2 the third point is ignored and the end is read from the fourth, so
                // the control point just fills the gap.
                case SKPathVerb.Quad or SKPathVerb.Conic:
                    Curve(Point(0), Point(1), Point(1), Point(2), 2);
                    break;
                case SKPathVerb.Cubic:
                    Curve(Point(0), Point(1), Point(2), Point(3), 3);
                    break;
                case SKPathVerb.Close:
                    LineTo(start);
                    break;
            }
        }

        Vector2 Point(int i) => new(points[i].X, points[i].Y);

        void LineTo(Vector2 to)
        {
            // A segment of zero length would make Distance divide zero by zero and turn its result
            // into NaN.
            if (to != last)
                lines.Add((last, to));
            last = to;
        }

        void Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, int degree)
        {
            // Starts at 1 because the pen already stands at a; the last step has t = 1 and lands
            // on d.
            for (var i = 1; i <= StepsPerCurve; i++)
            {
                float t = (float)i / StepsPerCurve, s = 1 - t;
                LineTo(degree == 2
                    ? s * s * a + 2 * s * t * b + t * t * d
                    : s * s * s * a + 3 * s * s * t * b + 3 * s * t * t * c + t * t * t * d);
            }
        }
    }

    /// <summary>Distance to the edge, positive inside the glyph.</summary>
    public float Distance(Vector2 point)
    {
        var nearest = float.MaxValue;
        var inside = false;
        foreach (var (from, to) in lines)
        {
            var (along, way) = (to - from, point - from);
            // Clamping keeps the nearest spot on the segment: from (0,0) to (10,0), point (12,3)
            // gives 120 / 100, cut to 1, so the offset is (2,3).
            var foot = way - along * Math.Clamp(Vector2.Dot(way, along) / along.LengthSquared(), 0, 1);
            nearest = Math.Min(nearest, foot.LengthSquared());
            // Counts the edges to the right of the point; an odd count means inside. The one-sided
            // comparison counts a shared corner once and skips level edges, so along.Y is not zero
            // here.
            if (from.Y > point.Y != to.Y > point.Y && point.X < from.X + along.X * way.Y / along.Y)
                inside = !inside;
        }
        return inside ? MathF.Sqrt(nearest) : -MathF.Sqrt(nearest);
    }
}
