/// <summary>Geometry in the plane of the screen.</summary>
public static class VZ_MathUtility
{
    /// <summary>Compares the relative difference of two numbers, or the absolute one when either is 0.</summary>
    public static bool NearlyEqual(float a, float b, float epsilon = MathUtility.FLOAT_DEVIATION)
    {
        if (a == b)
            return true;

        var difference = Math.Abs(a - b);
        if (a != 0 && b != 0 && difference >= float.Epsilon)
            difference /= Math.Abs(a) + Math.Abs(b);
        return difference < epsilon;
    }

    /// <summary>Where the endless lines A and B cross; parallel ones do not.</summary>
    public static Vector3 GetIntersectionPoint(Vector3 A1, Vector3 A2, Vector3 B1, Vector3 B2, out bool found)
    {
        var (a, b) = (A2 - A1, B2 - B1);
        var denominator = a.Y * b.X - a.X * b.Y;
        found = denominator != 0;
        if (!found)
            return Vector3.Zero;

        var t = (a.Y * (A1.X - B1.X) - a.X * (A1.Y - B1.Y)) / denominator;
        return new Vector3(B1.X + b.X * t, B1.Y + b.Y * t, A1.Z);
    }

    /// <summary>Where the lines from a point outside a circle touch it.</summary>
    public static void GetTangentPoints(
        Vector3 sphereCenter, float sphereRadius, Vector3 outerPoint, out Vector3 tangentPoint1, out Vector3 tangentPoint2)
    {
        var way = outerPoint - sphereCenter;
        var angle = MathF.Acos(sphereRadius / way.Length());
        tangentPoint1 = sphereCenter + Turned(angle);
        tangentPoint2 = sphereCenter + Turned(-angle);

        Vector3 Turned(float by) =>
            Vector3.Normalize(Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, by))) * sphereRadius;
    }
}
