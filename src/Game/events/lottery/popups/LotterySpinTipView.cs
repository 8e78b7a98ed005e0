/// <summary>The odds of the ring's next series, a line for each slot.</summary>
public sealed partial class LotterySpinTipView : LotteryPopup
{
    public required LotterySpinTipItem[] spinTipItems { get; init; }

    protected override void HandleStarted()
    {
        for (var slot = 1; slot <= spinTipItems.Length; slot++)
        {
            // Slot numbers start at 1 and the array at 0.
            var line = spinTipItems[slot - 1];
            // The page shows the row's own percentage and doesn't work it out from the weights; a
            // slot without a row for this spin type throws here.
            var percent = LotterySpinWeightDataManager.Instance.GetData(LotteryRing.SpinType, slot)!.probability;
            line.txtCount.Value = $"x {LotteryRing.Slot(slot).count}";
            line.txtProb.Value = FormattableString.Invariant($"{percent:G7}%");
        }
    }
}
