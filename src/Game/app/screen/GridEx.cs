/// <summary>Makes a grid as large as what its children cover, whenever that has changed.</summary>
public class GridEx : Component
{
    private Vector4? mLastBorder;
    private int mLogicChildCount;

    public bool AutoSize { get; set; } = true;

    protected GridLayout mGrid { get; private set; } = null!;

    /// <summary>Leaves out the children after this many; 0 counts all.</summary>
    public void SetLogicChildCount(int count) => mLogicChildCount = count;

    /// <summary>Keeps the children where they are on the screen if the grid grows away from the side where they begin.</summary>
    public virtual void UpdateSizeDelta()
    {
        var grown = Resize();
        if (grown == Vector2.Zero)
            return;
        var way = new Vector3(mGrid.Rows != null && mGrid.Align.X == 1 ? grown.X : 0, mGrid.Columns != null && mGrid.Align.Y == 0 ? -grown.Y : 0, 0);
        foreach (var child in Object.Children)
            if (child.Active)
                child.Position += way;
    }

    protected override void HandleStarted() => mGrid = Get<GridLayout>()!;

    protected override void HandleFrame() => CheckBorderChange();

    /// <summary>Sets the side that the number of rows or columns leaves open; gives what was added.</summary>
    protected Vector2 Resize()
    {
        if (!AutoSize || mGrid.Rows == null && mGrid.Columns == null)
            return Vector2.Zero;
        var before = Object.Size;
        var border = mLastBorder ?? default;
        var needed = new Vector2(border.Y - border.X, border.W - border.Z) + mGrid.Padding.Size + mGrid.CellSize;
        Object.Size = mGrid.Rows != null ? before with { X = needed.X } : before with { Y = needed.Y };
        return Object.Size - before;
    }

    private void CheckBorderChange()
    {
        var count = mLogicChildCount > 0 && mLogicChildCount <= Object.ChildCount ? mLogicChildCount : Object.ChildCount;
        var (min, max, any) = (new Vector2(float.MaxValue), new Vector2(float.MinValue), false);
        for (var i = 0; i < count; i++)
            if (Object.Child(i) is { Active: true } child)
            {
                var at = new Vector2(child.Position.X, child.Position.Y);
                (min, max, any) = (Vector2.Min(min, at), Vector2.Max(max, at), true);
            }
        var border = any ? new Vector4(min.X, max.X, min.Y, max.Y) : Vector4.Zero;
        if (border == mLastBorder)
            return;
        mLastBorder = border;
        UpdateSizeDelta();
    }
}

/// <summary>The same for a grid that is filled from the top: it never moves its children.</summary>
public sealed class GridExUpToDown : GridEx
{
    public override void UpdateSizeDelta() => Resize();
}
