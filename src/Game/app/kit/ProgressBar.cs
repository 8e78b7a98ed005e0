/// <summary>Shows a part of a whole.</summary>
public sealed class ProgressBar : Component
{
    // The rounded ends need this much room.
    private const float Shortest = 48;
    private const float Margin = 7;

    private float value;

    public required SceneObject Fill { get; init; }

    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            if (Object != null)
                Show();
        }
    }

    protected override void HandleCreated() => Show();

    private void Show()
    {
        Fill.Active = value > 0;
        Fill.Size = new(MathF.Max(Shortest, (Object.Rect.Width - 2 * Margin) * value), Fill.Size.Y);
    }
}
