/// <summary>Smooth noise in space, from -1 to 1 and 0 at whole numbers. Each generator has a pattern of its own.</summary>
public sealed class PerlinNoise
{
    private const int Size = 256;

    private readonly int[] order = new int[2 * Size];

    public PerlinNoise()
    {
        for (var i = 0; i < Size; i++)
            order[i] = i;
        for (var i = Size - 1; i > 0; i--)
        {
            var other = Host.Current.Random.Range(0, i + 1);
            (order[i], order[other]) = (order[other], order[i]);
        }
        Array.Copy(order, 0, order, Size, Size);
    }

    public float At(Vector3 point)
    {
        var corner = new Vector3(MathF.Floor(point.X), MathF.Floor(point.Y), MathF.Floor(point.Z));
        var (x, y, z) = ((int)corner.X & Size - 1, (int)corner.Y & Size - 1, (int)corner.Z & Size - 1);
        var p = point - corner;
        var (u, v, w) = (Fade(p.X), Fade(p.Y), Fade(p.Z));
        return float.Lerp(Plane(0), Plane(1), w);

        float Plane(int dz) => float.Lerp(Edge(0, dz), Edge(1, dz), v);

        float Edge(int dy, int dz) => float.Lerp(Slope(0, dy, dz), Slope(1, dy, dz), u);

        float Slope(int dx, int dy, int dz) =>
            Gradient(order[order[order[x + dx] + y + dy] + z + dz], p - new Vector3(dx, dy, dz));
    }

    private static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    /// <summary>The way along one of the twelve directions to the edges of a cube.</summary>
    private static float Gradient(int hash, Vector3 way)
    {
        var h = hash & 15;
        var u = h < 8 ? way.X : way.Y;
        var v = h < 4 ? way.Y : h is 12 or 14 ? way.X : way.Z;
        return ((h & 1) == 0 ? u : -u) + ((h & 2) == 0 ? v : -v);
    }
}
