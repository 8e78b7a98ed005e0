namespace Engine;

/// <summary>
/// Cells of one size, row by row from the upper left. The number of columns or of rows is fixed; without either, a
/// row takes what the width holds.
/// </summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    public int? Columns { get; set; }
    public int? Rows { get; set; }

    /// <summary>A last row that is not full lies in the middle instead of at the left.</summary>
    public bool CentresLastRow { get; set; }

    protected override int Settings => HashCode.Combine(CellSize, Spacing, Columns, Rows, CentresLastRow);

    protected override Vector2 Measure()
    {
        var count = Count();
        var columns = ColumnsFor(count);
        return count == 0 ? Vector2.Zero : SizeOf(Math.Min(columns, count), (count + columns - 1) / columns);
    }

    protected override void Place(Vector2 corner, Vector2 size)
    {
        var count = Count();
        var (columns, at) = (ColumnsFor(count), 0);
        var inLastRow = count % columns;
        var indent = CentresLastRow && count > columns ? (columns - inLastRow) / 2f : 0;
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var child = Object.Child(i);
            if (!TakesPlace(child))
                continue;
            child.Size += CellSize - child.Rect.Size;
            var step = (CellSize + Spacing) * new Vector2(at % columns + (at >= count - inLastRow ? indent : 0), -(at / columns));
            Put(child, corner + step, CellSize);
            at++;
        }
    }

    private Vector2 SizeOf(int columns, int rows) => new Vector2(columns, rows) * (CellSize + Spacing) - Spacing;

    private int ColumnsFor(int count) => Math.Max(1,
        Columns ?? (Rows is { } rows ? (count + rows - 1) / Math.Max(1, rows)
            : (int)((Object.Rect.Width - Padding.Size.X + Spacing.X + 0.01f) / MathF.Max(1, CellSize.X + Spacing.X))));

    private int Count()
    {
        var count = 0;
        for (var i = 0; i < Object.ChildCount; i++)
            if (TakesPlace(Object.Child(i)))
                count++;
        return count;
    }
}
