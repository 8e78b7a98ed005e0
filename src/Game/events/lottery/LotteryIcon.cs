/*
 * Decides whether the lottery's button shows on the map and whether the dot on it does. Refresh
 * settles both when the component starts and at each later call; in between,
 * LotteryIconTipRefreshEvent updates the dot alone, and only while the component is enabled. The
 * button shows when enough levels are cleared and neither review mode nor IsPlayerInYinNi holds.
 */
using Quarvel.Air.Analytics;
using TamselFramework;
using static VZ_GameValueManager;
using static VZ_UserStatus;

/// <summary>The way into the lottery on the map. Its dot shows until the first visit since the start, and while a prize waits.</summary>
public sealed partial class LotteryIcon : Component
{
    private const int FirstOpenFlags = 3;

    public required SceneObject tip { get; init; }
    public required SceneObject iconRoot { get; init; }

    public void Refresh()
    {
        RefreshTip();
        var status = VZ_UserStatusManager.Instance;
        iconRoot.Active = status.GetClearedLevel() >= VZ_GameValueManager.Instance.GetIntValue(ValueID.LotteryOpenIcon)
            && !QZ_AnalyticsUtility.UseReviewMode
            && !status.IsPlayerInYinNi();
        // The first refresh that shows the button sets this flag to 1, so later refreshes leave
        // LotteryViewOpenFlag as it is by then.
        if (iconRoot.Active && status.GetStatus(StatusType.LotteryViewFirstOpenFlag) == 0)
        {
            status.SetStatus(StatusType.LotteryViewFirstOpenFlag, 1);
            status.SetStatus(StatusType.LotteryViewOpenFlag, FirstOpenFlags);
        }
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<LotteryIconTipRefreshEvent>(OnTipRefresh);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<LotteryIconTipRefreshEvent>(OnTipRefresh);

    protected override void HandleStarted() => Refresh();

    private void OnTipRefresh(LotteryIconTipRefreshEvent e) => RefreshTip();

    private void RefreshTip() => tip.Active = LotteryView.LotteryTipDisplay || LotteryPrizes.AnyComplete;
}
