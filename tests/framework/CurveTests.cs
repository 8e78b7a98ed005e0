/*
 * Checks the sampling of curves and the small geometry helpers with values that can be worked out
 * by hand. The cases lean towards the edges: a single point, a path without length, parallel lines
 * and values outside a range.
 */
namespace Tests.Framework;

public sealed class CurveTests
{
    private static readonly Vector3 A = new(1, 1, 0), B = new(5, 1, 2);

    [Fact]
    public void A_bezier_curve_is_sampled_from_end_to_end()
    {
        var given = new Vector3[4];
        // An array that is long enough is filled and returned, and its spare places are ignored.
        Assert.Same(given, CurveUtility.GetBezierPoints([A, B], 3, given));
        Assert.Equal([A, (A + B) / 2, B], given[..3]);
        // An array that is too short is replaced by a new one. Halfway, the weights are 1/4, 1/2
        // and 1/4, so x is 0.25 + 1.5 + 1.25 = 3.
        Assert.Equal(new Vector3(3, 2, 1), CurveUtility.GetBezierPoints([A, new Vector3(3, 3, 1), B], 3, new Vector3[1])[1]);
        Assert.Equal([A], CurveUtility.GetBezierPoints([A, B], 1));
    }

    [Fact]
    public void Points_are_spread_by_the_distance_covered()
    {
        var slowStart = new Curve { (0, 0), (0.5f, 0.25f), (1, 1) };
        // The path is 4 long and the curve stands at 0.25 halfway through, so the middle point
        // lies 1 along it.
        var points = CurveUtility.GetPointsInCurve([new(0), new(1, 0, 0), new(4, 0, 0)], slowStart, 3);
        Assert.Equal([new(0), new(1, 0, 0), new(4, 0, 0)], points);
    }

    [Fact]
    public void A_flight_to_where_it_starts_stays_there()
    {
        Assert.Equal([A, A, A], CurveUtility.GetPointsInCurve([A, A], Curve.Straight, 3));
        Assert.Equal([A], CurveUtility.GetPointsInCurve([A, B], Curve.Straight, 1));
        // The curve rises to 1.5, but the points stop at the end of the path.
        Assert.Equal([A, B, B], CurveUtility.GetPointsInCurve([A, B, B], new Curve { (0, 0), (0.5f, 1), (1, 1.5f) }, 3));
        Assert.Equal(0, MathUtility.GetArea(new Curve { (0, 5) }));
        Assert.Equal(3, MathUtility.GetArea(new Curve { (0, 2), (1.5f, 2) }), 0.0001f);
    }

    [Theory]
    [InlineData(7, 0, 2)]
    [InlineData(5, 0, 0)]
    [InlineData(-1, 0, -1)]
    [InlineData(12, 10, 12)]
    public void Repeat_wraps_only_upwards(int value, int start, int wrapped) =>
        Assert.Equal(wrapped, MathUtility.Repeat(value, start, 5));

    [Fact]
    public void Lines_cross_and_touch()
    {
        // The crossing lies beyond the end of the first pair of points, so they stand for endless
        // lines, not segments.
        Assert.Equal(new Vector3(2, 0, 0), VZ_MathUtility.GetIntersectionPoint(new(0), new(1, 0, 0), new(2, -1, 0), new(2, 1, 0), out var found));
        Assert.True(found);
        VZ_MathUtility.GetIntersectionPoint(new(0), new(1, 0, 0), new(0, 1, 0), new(1, 1, 0), out found);
        Assert.False(found);

        // From a distance of √2 the tangents touch the unit circle at 45 degrees above and below
        // the axis.
        VZ_MathUtility.GetTangentPoints(new(0), 1, new(MathF.Sqrt(2), 0, 0), out var above, out var below);
        Assert.Equal(0, Vector3.Distance(above, new(MathF.Sqrt(0.5f), MathF.Sqrt(0.5f), 0)), 0.0001f);
        Assert.Equal(0, Vector3.Distance(below, new(MathF.Sqrt(0.5f), -MathF.Sqrt(0.5f), 0)), 0.0001f);
    }

    [Theory]
    [InlineData(1000, 1000.5f, true)]
    [InlineData(0, 0.0005f, true)]
    [InlineData(0, 0.002f, false)]
    public void Large_numbers_are_nearly_equal_further_apart(float a, float b, bool equal) =>
        Assert.Equal(equal, VZ_MathUtility.NearlyEqual(a, b));
}
