namespace Engine;

/// <summary>Cuts off whatever its children show outside its rectangle; there they take no pointer either.</summary>
public sealed class ClipArea : Component
{
    internal ClipArea? Outer;

    /// <summary>What is visible, in world units: its own rectangle within those around it. It is never turned.</summary>
    public Rect Visible
    {
        get
        {
            var rect = Object.Rect;
            var a = Object.ToWorld(new Vector3(rect.Min, 0));
            var b = Object.ToWorld(new Vector3(rect.Max, 0));
            var min = new Vector2(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));
            var max = new Vector2(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
            if (Outer?.Visible is { } outer)
                (min, max) = (Vector2.Max(min, outer.Min), Vector2.Min(max, outer.Max));
            return new Rect(min, Vector2.Max(Vector2.Zero, max - min));
        }
    }
}
