/// <summary>Keeps the books of lost levels.</summary>
public static class LevelFailures
{
    public static void CountFailure()
    {
        var status = VZ_UserStatusManager.Instance;
        CountRetry();
        if (VZ_UserItemManager.Instance.GetCount(VZ_UserItem.staminaId) <= 0)
            status.SetOutOfLifeTime(status.GetOutOfLifeTime() + 1);
    }

    /// <summary>A level that was given up for another try, which never counts as running out of lives.</summary>
    public static void CountRetry()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetTotalFailTime(status.GetTotalFailTime() + 1);
        status.IncreaseFailTime();
    }
}
