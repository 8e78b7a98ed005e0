namespace Engine;

/// <summary>
/// Moves its content by drags, flicks and the wheel, with a soft pull at the ends. It settles only what the player
/// has moved: while code moves the content, it does not interfere. Put a mask beside it to cut off the rest.
/// </summary>
public class ScrollView : Component, IDragBegin, IDrag, IDragEnd, IPointerWheel
{
    private const float Stretch = 0.55f, Pull = 14, CatchSpeed = 150;
    private const float FlickSlowing = 2, WheelSlowing = 10, WheelStep = 160;

    private Vector2 grip, start, velocity;
    private float slowing;
    private Vector3 placed;
    private bool dragging, settling;

    public required SceneObject Content { get; init; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    public Vector2 ViewSize => Object.Rect.Size;
    public Vector2 ContentSize => Bounds().Size;

    /// <summary>From 0, 0 at the content's lower left to 1, 1 at its upper right.</summary>
    public Vector2 Position
    {
        get
        {
            var (view, content) = (Object.Rect, Bounds());
            return new Vector2(
                Part(view.Min.X - content.Min.X, content.Width - view.Width, 0),
                Part(view.Min.Y - content.Min.Y, content.Height - view.Height, 1));

            static float Part(float at, float length, float other) => length <= 0 ? other : at / length;
        }
        set
        {
            Halt();
            var (view, content) = (Object.Rect, Bounds());
            var spare = Vector2.Max(Vector2.Zero, content.Size - view.Size);
            Shift(view.Min - value * spare - content.Min);
            Shift(Gap());
        }
    }

    /// <summary>Ends any motion of its own.</summary>
    public void Halt()
    {
        dragging = settling = false;
        velocity = default;
    }

    /// <summary>Ends a glide under the finger; true when there was one, which the touch then was meant for.</summary>
    internal bool Catch()
    {
        var glides = velocity.Length() > CatchSpeed;
        velocity = default;
        return glides;
    }

    public virtual void HandleDragBegin(PointerEvent e)
    {
        Halt();
        dragging = true;
        grip = Object.FromScreen(e.Position);
        start = At;
    }

    public virtual void HandleDrag(PointerEvent e)
    {
        if (!dragging)
            return;
        var before = At;
        Shift(start + Object.FromScreen(e.Position) - grip - before);
        var gap = Gap();
        // The further out, the less it follows the finger.
        Shift(new Vector2(Soft(gap.X, ViewSize.X), Soft(gap.Y, ViewSize.Y)));
        var speed = (At - before) / MathF.Max(Time.Delta, 0.001f);
        velocity = Vector2.Lerp(velocity, speed, MathF.Min(1, 12 * Time.Delta));

        static float Soft(float gap, float size) => gap - MathF.Sign(gap) * (1 - 1 / (MathF.Abs(gap) * Stretch / MathF.Max(1, size) + 1)) * size;
    }

    public virtual void HandleDragEnd(PointerEvent e)
    {
        if (dragging)
            Settle(FlickSlowing);
    }

    public virtual void HandlePointerWheel(PointerEvent e, float steps)
    {
        if (dragging)
            return;
        velocity += (Vertical ? -Vector2.UnitY : Vector2.UnitX) * steps * WheelStep * WheelSlowing;
        Settle(WheelSlowing);
    }

    protected internal override void HandleDisabled()
    {
        if (dragging || settling)
            Shift(Gap());
        Halt();
    }

    protected internal override void HandleLateFrame()
    {
        if (!settling)
            return;
        if (Content.Position != placed)
        {
            Halt();
            return;
        }
        var gap = Gap();
        var brake = gap == Vector2.Zero ? slowing : Pull;
        var kept = MathF.Exp(-brake * Time.Delta);
        Shift(velocity * (1 - kept) / brake + gap * (1 - MathF.Exp(-Pull * Time.Delta)));
        velocity *= kept;
        if (velocity.Length() < 20 && Gap().Length() < 0.5f)
        {
            Shift(Gap());
            Halt();
        }
        placed = Content.Position;
    }

    /// <summary>Leaves the rest to the speed it has and to the pull at the ends.</summary>
    private void Settle(float slowing)
    {
        this.slowing = slowing;
        (dragging, settling) = (false, true);
        placed = Content.Position;
    }

    private Vector2 At => new(Content.Position.X, Content.Position.Y);

    private void Shift(Vector2 by) => Content.Position += new Vector3(Horizontal ? by.X : 0, Vertical ? by.Y : 0, 0);

    /// <summary>The way back for content that has left an empty strip in the view.</summary>
    private Vector2 Gap()
    {
        var (view, content) = (Object.Rect, Bounds());
        return new Vector2(
            !Horizontal ? 0 : content.Min.X > view.Min.X || content.Width <= view.Width ? view.Min.X - content.Min.X : MathF.Max(0, view.Max.X - content.Max.X),
            !Vertical ? 0
            : content.Max.Y < view.Max.Y || content.Height <= view.Height ? view.Max.Y - content.Max.Y
            : MathF.Min(0, view.Min.Y - content.Min.Y));
    }

    /// <summary>The content's rectangle in units of the view.</summary>
    private Rect Bounds()
    {
        var rect = Content.Rect;
        var scale = new Vector2(Content.Scale.X, Content.Scale.Y);
        return new Rect(At + rect.Min * scale, rect.Size * scale);
    }
}
