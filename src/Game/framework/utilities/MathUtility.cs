public static class MathUtility
{
    public const float FLOAT_DEVIATION = 0.001f;

    public static int Add(int t1, int t2) => t1 + t2;

    public static float Add(float t1, float t2) => t1 + t2;

    public static int Subtract(int t1, int t2) => t1 - t2;

    public static float Subtract(float t1, float t2) => t1 - t2;

    public static int Multiply(int t1, int t2) => t1 * t2;

    public static float Multiply(float t1, float t2) => t1 * t2;

    /// <summary>
    /// Wraps values from <paramref name="start"/> on into the range of that length. Values below it stay below it.
    /// </summary>
    public static int Repeat(int value, int start, int length) => start + (value - start) % length;

    public static int Sign(float value) => value > float.Epsilon ? 1 : value < -float.Epsilon ? -1 : 0;

    /// <summary>The area below the curve between two times, by the trapezoid rule.</summary>
    public static float Integrate(Curve curve, float low, float high, int steps)
    {
        var width = (high - low) / steps;
        var sum = (curve.At(low) + curve.At(high)) / 2;
        for (var i = 1; i < steps; i++)
            sum += curve.At(low + i * width);
        return width * sum;
    }

    /// <summary>The area below the curve from 0 to its last key.</summary>
    public static float GetArea(Curve curve)
    {
        var end = curve.Last.Time;
        return end > 0 ? Integrate(curve, 0, end, (int)MathF.Ceiling(end) * 60) : 0;
    }
}
