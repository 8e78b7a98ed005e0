/// <summary>One line of the odds page.</summary>
public sealed class LotterySpinTipItem : Component
{
    public required Text txtCount { get; init; }
    public required Text txtProb { get; init; }
}
