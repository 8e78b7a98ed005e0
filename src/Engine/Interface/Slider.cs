namespace Engine;

/// <summary>A value that is set by dragging a knob along the object's rectangle, from left to right.</summary>
public sealed class Slider : Control, IPointerDown, IDrag
{
    private float value;

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>Stops at whole numbers only.</summary>
    public bool Whole { get; set; }

    /// <summary>Lies at the value; a child of this object.</summary>
    public SceneObject? Knob { get; init; }

    /// <summary>Filled up to the value.</summary>
    public Image? Bar { get; init; }

    /// <summary>Setting it from code tells nobody.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(Whole ? MathF.Round(value) : value, Min, Math.Max(Min, Max));
            Show();
        }
    }

    /// <summary>Called when the player has changed it.</summary>
    public Action<float>? Changed { get; set; }

    protected internal override void HandleCreated() => Value = value;

    void IPointerDown.HandlePointerDown(PointerEvent e) => Follow(e);

    void IDrag.HandleDrag(PointerEvent e) => Follow(e);

    private void Follow(PointerEvent e)
    {
        if (!CanUse)
            return;
        var (before, rect) = (value, Object.Rect);
        Value = Min + (Max - Min) * (Object.FromScreen(e.Position).X - rect.Min.X) / MathF.Max(1, rect.Width);
        if (value != before)
            Changed?.Invoke(value);
    }

    private void Show()
    {
        var part = Max > Min ? (value - Min) / (Max - Min) : 0;
        if (Bar != null)
            Bar.FillAmount = part;
        if (Knob != null && Object != null)
            Knob.Position = Knob.Position with { X = Object.Rect.Min.X + part * Object.Rect.Width };
    }
}
