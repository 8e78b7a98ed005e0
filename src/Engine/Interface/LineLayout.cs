namespace Engine;

/// <summary>One after the other, with a space between that may be negative.</summary>
public abstract class LineLayout : LayoutGroup
{
    private readonly Vector2 along, across;

    private protected LineLayout(Vector2 along) => (this.along, across) = (along, Vector2.One - along);

    public float Spacing { get; set; }

    /// <summary>Shares out its whole length evenly and lays each child in the middle of its share.</summary>
    public bool Spreads { get; set; }

    protected override int Settings => HashCode.Combine(Spacing, Spreads);

    protected override Vector2 Measure()
    {
        var (sum, widest, count) = (Vector2.Zero, Vector2.Zero, 0);
        for (var i = 0; i < Object.ChildCount; i++)
            if (TakesPlace(Object.Child(i)))
            {
                var size = SizeOf(Object.Child(i));
                sum += size;
                widest = Vector2.Max(widest, size);
                count++;
            }
        return along * (Spreads ? Object.Rect.Size - Padding.Size : sum + new Vector2(Spacing * Math.Max(0, count - 1))) + across * widest;
    }

    protected override void Place(Vector2 corner, Vector2 size)
    {
        var share = Spreads ? (size + new Vector2(Spacing)) / Math.Max(1, Object.Children.Count(TakesPlace)) - new Vector2(Spacing) : default;
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var child = Object.Child(i);
            if (!TakesPlace(child))
                continue;
            var own = SizeOf(child);
            var room = Spreads ? share : own;
            var spare = across * (size - own) * new Vector2(Align.X, 1 - Align.Y) + along * (room - own) / 2;
            Put(child, corner + new Vector2(spare.X, -spare.Y), own);
            var step = along * (room + new Vector2(Spacing));
            corner += new Vector2(step.X, -step.Y);
        }
    }
}

/// <summary>Children side by side, the first one at the left.</summary>
public sealed class RowLayout() : LineLayout(Vector2.UnitX);

/// <summary>Children one below the other, the first one at the top.</summary>
public sealed class ColumnLayout() : LineLayout(Vector2.UnitY);
