/// <summary>One reward in the result view.</summary>
public sealed partial class LotteryBonusItem : Component
{
    public required int itemId { get; init; }
    public required Text txtCount { get; init; }
    public required Animator lightAnimator { get; init; }

    public void InitView(int count, bool showLight)
    {
        txtCount.Value = $"x {count}";
        // Enabling it starts the "shine" clip, which shows the light; otherwise the light stays
        // inactive, as it was built.
        lightAnimator.Enabled = showLight;
    }
}
