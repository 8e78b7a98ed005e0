/// <summary>One drag of the finger.</summary>
public sealed class InputEvent
{
    /// <summary>
    /// Held per host and not in a plain static, so that hosts do not share one focus.
    /// </summary>
    private static readonly PerHost<Component?> focusMono = new();

    public Vector3 DragBegin, DragLast, DragEnded;
    public float DragStamp;
    public bool Moved;
    public MovingAxis MainAxis;

    public enum MovingAxis { None, Horizental, Verticle }

    /// <summary>The component that the drag belongs to.</summary>
    public static Component? FocusMono
    {
        get => focusMono.Value;
        set => focusMono.Value = value;
    }

    /// <summary>
    /// Clears the drag alone. FocusMono stays as it is, and whoever holds it has to release it.
    /// </summary>
    public void Reset()
    {
        DragBegin = DragLast = DragEnded = Vector3.Zero;
        (DragStamp, Moved, MainAxis) = (0, false, MovingAxis.None);
    }
}
