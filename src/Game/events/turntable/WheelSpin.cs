using Quarvel.Air.Analytics;

/// <summary>A spin is counted, drawn and paid before the wheel has moved, so ending the program loses nothing.</summary>
public static class WheelSpin
{
    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_GameTurnTableManager Table => VZ_GameTurnTableManager.Instance;

    /// <summary>The spins after the first levels have fixed prizes, the next one is sure cash, and all later ones are drawn.</summary>
    public static VZ_GameDataTurnTable? DrawAdSpin()
    {
        Status.SetTotalAdSpinCount(Status.GetTotalAdSpinCount() + 1);
        QZ_AnalyticsUtility.AfNewUserTurnable(Status.GetTotalAdSpinCount());
        VZ_GameDataTurnTable? row = null;
        if (Table.IsFixRewardLimited(Status.GetClearedLevel(), ref row))
            return row;
        Status.SetAdSpinCount(Status.GetAdSpinCount() + 1);
        return Status.GetAdSpinCount() == 1 ? Table.FindNextReward(SpinMode.Ads, SpinFilter.Normal) : Table.findReward(SpinMode.Ads, SpinFilter.Normal);
    }

    /// <summary>The first one wins the largest cash prize.</summary>
    public static VZ_GameDataTurnTable? DrawFreeSpin()
    {
        Status.SetSpinCount(Status.GetSpinCount() + 1);
        return Status.GetSpinCount() == 1 ? Table.FindFirstReward(SpinMode.Normal, SpinFilter.Normal) : Table.findReward(SpinMode.Normal, SpinFilter.Normal);
    }

    public static void Pay(VZ_GameDataTurnTable row) => VZ_UserItemManager.Instance.AddItem(row.Reward, row.Number, DollarSource.SpinGame, "SpinReward");

    /// <summary>After an ad spin has been paid.</summary>
    public static void ReportAdSpin()
    {
        QZ_AnalyticsUtility.SpinReward(Table._SpinResult, Status.GetTotalAdSpinCount());
        Status.SetTurnableAdsLevel(Status.GetClearedLevel());
    }
}
