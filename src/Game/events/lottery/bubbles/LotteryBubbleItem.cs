/// <summary>One bubble.</summary>
public sealed partial class LotteryBubbleItem : Component
{
    private const float SwellsApart = 0.08f, SwellTime = 0.45f;

    // Bubbles of neighbouring positions bob at this difference in speed, so that they are never in step.
    private const float SpeedsApart = 0.08f;

    public Action? bubbleAction { get; set; }

    public required Animator bobbing { get; init; }

    /// <summary>Swells up in its place, and bobs there.</summary>
    public void Float(int position)
    {
        bobbing.Speed = 1 + (position * 2 % LotteryBubbles.Positions) * SpeedsApart;
        Object.Scale = Vector3.Zero;
        Object.ScaleTo(1, SwellTime).Ease(Ease.OutBack).Delay(position * SwellsApart);
    }

    public void OnBubbleClicked()
    {
        LotterySound.Play(SFXName.Bubble_Prize);
        bubbleAction?.Invoke();
    }
}
