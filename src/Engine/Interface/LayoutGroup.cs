namespace Engine;

/// <summary>
/// Places its children. It moves them only when something about them or itself has changed, so that they can be
/// animated in between.
/// </summary>
public abstract class LayoutGroup : LayoutPart, ISized
{
    private int applied;

    public Margins Padding { get; set; }

    /// <summary>Where the children lie as a whole, from 0, 0 at the lower left to 1, 1 at the upper right.</summary>
    public Vector2 Align { get; set; } = new(0.5f);

    /// <summary>What the children need, padding included.</summary>
    public Vector2 ContentSize => Measure() + Padding.Size;

    /// <summary>The room that the children need.</summary>
    protected abstract Vector2 Measure();

    /// <summary>Places the children from the upper left corner of their common room.</summary>
    protected abstract void Place(Vector2 corner, Vector2 size);

    /// <summary>All of its own that the places depend on.</summary>
    protected abstract int Settings { get; }

    internal sealed override void Apply(bool always)
    {
        var state = State();
        if (state == applied && !always)
            return;
        applied = state;
        var rect = Object.Rect;
        var size = Measure();
        var free = rect.Size - Padding.Size - size;
        Place(new Vector2(rect.Min.X + Padding.Left + free.X * Align.X, rect.Max.Y - Padding.Top - free.Y * (1 - Align.Y)), size);
    }

    private protected static Vector2 SizeOf(SceneObject child) => child.Get<Image>()?.Area.Size ?? child.Rect.Size;

    /// <summary>Puts the child's upper left corner there.</summary>
    private protected static void Put(SceneObject child, Vector2 corner, Vector2 size) =>
        child.Position = new Vector3(corner.X + child.Pivot.X * size.X, corner.Y - (1 - child.Pivot.Y) * size.Y, child.Position.Z);

    private int State()
    {
        var state = new HashCode();
        state.Add(Settings);
        state.Add(Padding);
        state.Add(Align);
        state.Add(Object.Rect);
        for (var i = 0; i < Object.ChildCount; i++)
            if (Object.Child(i) is var child && TakesPlace(child))
            {
                state.Add(child.Id);
                state.Add(child.Pivot);
                state.Add(SizeOf(child));
            }
        return state.ToHashCode();
    }
}
