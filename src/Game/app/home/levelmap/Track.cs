/// <summary>The line of the level map's track: straight rows, joined by half circles to the right and to the left by turns.</summary>
public static class Track
{
    public const float Straight = 300, Radius = 230, RowHeight = 2 * Radius, RowLength = Straight + MathF.PI * Radius;

    /// <summary>Canvas orders, so that no page's rails cover what stands on its neighbour.</summary>
    public const int TrainOrder = 1, ButtonOrder = 2;

    /// <summary>1 for a row that runs to the right, -1 for one that runs to the left.</summary>
    public static int Heading(int row) => row % 2 == 0 ? 1 : -1;

    /// <summary>From the middle of a page's foot. A distance below 0 lies on the page before.</summary>
    public static Vector2 At(float distance)
    {
        var row = (int)MathF.Floor(distance / RowLength);
        var along = distance - row * RowLength;
        var (sin, cos) = MathF.SinCos(MathF.Max(0, along - Straight) / Radius);
        return new Vector2(Heading(row) * (MathF.Min(along, Straight) - Straight / 2 + Radius * sin), row * RowHeight + Radius * (1 - cos));
    }
}
