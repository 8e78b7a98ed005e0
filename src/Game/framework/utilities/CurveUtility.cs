/// <summary>Points along curves, for things that fly.</summary>
public static class CurveUtility
{
    public static float GetDistance(float x1, float y1, float x2, float y2) =>
        Vector2.Distance(new Vector2(x1, y1), new Vector2(x2, y2));

    /// <summary>
    /// Even steps along the Bezier curve of all control points, both ends included. They go into
    /// <paramref name="resultPoints"/> when that is long enough, else into a new array.
    /// </summary>
    public static Vector3[] GetBezierPoints(
        IReadOnlyList<Vector3> controlPoints, int pointCount = 100, Vector3[]? resultPoints = null)
    {
        var result = ArrayFor(pointCount, resultPoints);
        for (var i = 0; i < pointCount; i++)
            result[i] = BezierPoint(controlPoints, PartOfWay(i, pointCount));
        return result;
    }

    /// <summary>
    /// Points along a line of points. The curve, which rises from 0 to 1, tells how much of the whole length each of them
    /// has covered. The array is chosen as in <see cref="GetBezierPoints"/>.
    /// </summary>
    public static Vector3[] GetPointsInCurve(
        IReadOnlyList<Vector3> points, Curve distanceCurve, int segmentsCount, Vector3[]? resultPoints = null)
    {
        var result = ArrayFor(segmentsCount, resultPoints);
        var length = 0f;
        for (var i = 1; i < points.Count; i++)
            length += Step(points, i);

        var (at, walked) = (0, 0f);
        for (var j = 0; j < segmentsCount; j++)
        {
            var target = length * distanceCurve.At(PartOfWay(j, segmentsCount));
            while (walked < target && at < points.Count - 1)
                walked += Step(points, ++at);

            var step = at == 0 ? 0 : Step(points, at);
            result[j] = step == 0
                ? points[at]
                : Vector3.Lerp(points[at], points[at - 1], Math.Clamp((walked - target) / step, 0, 1));
        }

        return result;
    }

    /// <summary>Flies the object in an arc; <paramref name="angle"/> is that of the start, in degrees.</summary>
    public static void DoParabolaMove(
        SceneObject trans, Vector3 src, Vector3 dst, float angle, float time, TamselFramework.Callback? cb = null)
    {
        var way = new Vector2(dst.X - src.X, dst.Y - src.Y);
        var heading = MathF.Atan2(way.Y, way.X);
        var launch = angle == 90 ? MathF.PI / 4 : float.DegreesToRadians(angle);
        var reach = way.Length() / 2 / MathF.Cos(launch);
        var top = src + new Vector3(reach * MathF.Cos(launch + heading), reach * MathF.Sin(launch + heading), 0);

        trans.PathTo(GetBezierPoints([src, top, dst], 10), time).Ease(Ease.InOutSine).OnComplete(() => cb?.Invoke());
    }

    private static Vector3[] ArrayFor(int count, Vector3[]? given) => given?.Length >= count ? given : new Vector3[count];

    private static float PartOfWay(int index, int count) => count > 1 ? index / (count - 1f) : 0;

    private static float Step(IReadOnlyList<Vector3> points, int to) =>
        GetDistance(points[to - 1].X, points[to - 1].Y, points[to].X, points[to].Y);

    private static Vector3 BezierPoint(IReadOnlyList<Vector3> controlPoints, float t)
    {
        var degree = controlPoints.Count - 1;
        var point = Vector3.Zero;
        var choices = 1f;
        for (var j = 0; j <= degree; j++)
        {
            point += controlPoints[j] * (choices * MathF.Pow(t, j) * MathF.Pow(1 - t, degree - j));
            choices = choices * (degree - j) / (j + 1);
        }

        return point;
    }
}
