/// <summary>Shows what a bubble, a series of spins or an exchange has paid.</summary>
public sealed partial class LotteryResultView : LotteryPopup
{
    // Among several rewards, only so many fragments of a prize or more are lit.
    private const int LitFrom = 10;
    private const float FirstPop = 0.15f, PopsApart = 0.1f, PopTime = 0.35f;

    private Action? onComplete;

    /// <summary>The first is for one reward, the second for two, and so on.</summary>
    public required LotteryBonusPositionControl[] prizeListPositionControls { get; init; }

    public required IReadOnlyList<BonusTemplate> bonusItems { get; init; }
    public IReadOnlyList<BonusTemplate> ikItems { get; init; } = [];

    /// <param name="completeAction">Runs when the popup has left.</param>
    /// <param name="isIK">Takes the templates from <see cref="ikItems"/>.</param>
    public void InitView(LotteryRewards rewards, Action? completeAction, bool isIK)
    {
        LotterySound.Play(SFXName.Lottery_Reward);
        onComplete = completeAction;
        var layout = prizeListPositionControls[rewards.Count - 1];
        layout.Object.Active = true;
        foreach (var (index, (item, count)) in rewards.Index())
        {
            var template = (isIK ? ikItems : bonusItems).First(known => known.itemId == item);
            var bonus = layout.positions[index].Occupy<LotteryBonusItem>(template.Build);
            bonus.InitView(count, showLight: rewards.Count == 1 || (count >= LitFrom && IsFragmentOfPrize(item)));
            PopIn(bonus.Object, FirstPop + index * PopsApart);
        }
    }

    public override void PostClose()
    {
        onComplete?.Invoke();
        base.PostClose();
    }

    private static bool IsFragmentOfPrize(int item) => LotteryItemDataManager.Instance.GetDataList().Exists(prize => prize.fragId == item);

    private static void PopIn(SceneObject bonus, float delay)
    {
        var scale = bonus.Scale;
        bonus.Scale = Vector3.Zero;
        bonus.ScaleTo(scale, PopTime).Ease(Ease.OutBack).Delay(delay);
    }

    /// <summary>Builds the <see cref="LotteryBonusItem"/> of one item.</summary>
    public sealed record BonusTemplate(int itemId, Func<SceneObject> Build);
}
