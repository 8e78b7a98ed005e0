/// <summary>
/// Binds a slider to a range and keeps its position in Value, which a refresh resets from the given
/// function.
/// </summary>
public sealed class CheatSlider(float min, float max, Func<float> value) : CheatObject(EType.Slider)
{
    /// <summary>
    /// The cast to float picks the primary constructor; with ints this one would call itself.
    /// </summary>
    public CheatSlider(int min, int max, Func<float> value) : this((float)min, max, value) => isFloor = true;

    /// <summary>Stops at whole numbers only.</summary>
    public bool isFloor { get; }

    /// <summary>Where the knob was last put.</summary>
    public float Value { get; private set; }

    protected override void InitControl(SceneObject control)
    {
        var slider = control.GetInChildren<Slider>(inactiveToo: true)!;
        (slider.Min, slider.Max, slider.Whole) = (min, max, isFloor);
        slider.Value = Value = value();
        slider.Changed = moved => Value = moved;
    }
}
