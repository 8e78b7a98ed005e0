/// <summary>The odds of a wheel: its cash, then its coins, the largest first, and all other prizes together in the last line.</summary>
public sealed partial class VZ_UITurnableRatio : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_TurnableAdRatio";

    private bool isClosing;

    /// <summary>Hidden until they are set up.</summary>
    public required IReadOnlyList<VZ_UITurnableRatioItem> RatioItems { get; init; }

    public void SetUp(SpinMode mode)
    {
        if (VZ_GameTurnTableManager.Instance.GetTurnableData(mode) is not { } wheel)
            return;
        var money = wheel.GetDollarRewards().Reverse().Concat(wheel.GetCoinRewards().Reverse()).ToList();
        foreach (var (item, row) in RatioItems.Zip(money))
            item.SetUp(row, mode);

        var others = wheel.GetRewards().Except(money).ToList();
        if (others.Count > 0 && money.Count < RatioItems.Count)
            RatioItems[money.Count].SetUp(others[0], mode, showCount: false, others.Sum(static row => row.Probability));
    }

    /// <summary>The wheel closes it too when it quits, perhaps while it is leaving already.</summary>
    public override void Close()
    {
        if (isClosing)
            return;
        isClosing = true;
        base.Close();
    }
}
