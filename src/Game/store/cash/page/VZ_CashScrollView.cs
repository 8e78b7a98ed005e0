/// <summary>A list on a page of the map. The first way that a drag goes decides: up or down scrolls, sideways turns the page.</summary>
public sealed class VZ_CashScrollView : ScrollView
{
    private Vector2 start;
    private Mode mode;

    public enum Mode { None, Horizontal, Vertical }

    /// <summary>Points that a drag must have moved for its way to count.</summary>
    public float Sensitivity { get; init; } = 5;

    private static VZ_UIGameMainScene? Strip => VZ_UIGameMainScene.Instance;

    public override void HandleDragBegin(PointerEvent e)
    {
        base.HandleDragBegin(e);
        Strip?.OnBeginDrag(e);
        (start, mode) = (e.Position, Mode.None);
    }

    public override void HandleDrag(PointerEvent e)
    {
        if (mode == Mode.None)
        {
            var way = Vector2.Abs(e.Position - start);
            mode = way.Y > Sensitivity ? Mode.Vertical : way.X > Sensitivity ? Mode.Horizontal : Mode.None;
        }
        if (mode == Mode.Vertical)
            base.HandleDrag(e);
        else if (mode == Mode.Horizontal)
            Strip?.OnDrag(e);
    }

    public override void HandleDragEnd(PointerEvent e)
    {
        // Also after a turn of the page: the list has begun a drag too, and takes no wheel until that has ended.
        base.HandleDragEnd(e);
        if (mode == Mode.Horizontal)
            Strip?.OnEndDrag(e);
    }
}
