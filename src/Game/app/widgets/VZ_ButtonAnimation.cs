/// <summary>Makes a button give way under the finger. A press stops all tweens of its object, also those that are linked to it.</summary>
public sealed class VZ_ButtonAnimation : Component, IPointerDown, IPointerUp, IPointerClick
{
    public const float PressToScale = 0.85f;
    public const float ScaleDurationPress = 0.15f;
    public const float ScaleDurationUnPress = 0.25f;

    private Vector3 scaleOriginal = Vector3.One;

    /// <summary>The button it belongs to, also when that sits on another object.</summary>
    public Button? MyButton { get; set; }
    public bool ifPlayAnimation { get; set; } = true;

    public void HandlePointerDown(PointerEvent e) => ScaleTo(scaleOriginal * PressToScale, ScaleDurationPress);

    public void HandlePointerUp(PointerEvent e) => ScaleTo(scaleOriginal, ScaleDurationUnPress);

    public void HandlePointerClick(PointerEvent e)
    {
        if (MyButton != null && Get<Button>() == null)
            MyButton.Press();
    }

    protected override void HandleStarted() => scaleOriginal = Object.Scale;

    private void ScaleTo(Vector3 scale, float seconds)
    {
        if (!ifPlayAnimation || MyButton is not { Interactable: true })
            return;
        Host.Current.Tweens.Stop(Object);
        Object.ScaleTo(scale, seconds).Ease(Ease.InOutCubic);
    }
}
