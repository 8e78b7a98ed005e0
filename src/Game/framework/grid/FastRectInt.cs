/// <summary>An area of cells. The maxima lie outside it.</summary>
public sealed class FastRectInt
{
    public int xMin, xMax, yMin, yMax, width, height;

    /// <summary>Each border is added up in float and then cut to a whole number.</summary>
    public FastRectInt(Rect rect)
    {
        (xMin, xMax) = ((int)rect.Min.X, (int)rect.Max.X);
        (yMin, yMax) = ((int)rect.Min.Y, (int)rect.Max.Y);
        Validate();
    }

    /// <summary>Puts the borders in order and measures anew.</summary>
    public void Validate()
    {
        if (xMax < xMin)
            Swap(ref xMin, ref xMax);
        if (yMax < yMin)
            Swap(ref yMin, ref yMax);
        width = xMax - xMin;
        height = yMax - yMin;
    }

    public static void Swap(ref int a, ref int b) => (a, b) = (b, a);

    public bool Contains(int x, int y) => x >= xMin && x < xMax && y >= yMin && y < yMax;

    public Vector2 Center() => new Vector2(xMin + xMax, yMin + yMax) * 0.5f;
}
