using StatusType = VZ_UserStatus.StatusType;

/// <summary>The rules of the gifts along the levels: each is taken once, in the order of the levels.</summary>
public sealed class LevelGiftManager : TamselFramework.Singleton<LevelGiftManager>
{
    /// <summary>The level of the gift that was taken last; 0 before the first.</summary>
    public int LatestClaimedLevel
    {
        get => (int)Status.GetStatus(StatusType.LatestClaimedLevelGift);
        private set => Status.SetStatus(StatusType.LatestClaimedLevelGift, value);
    }

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>The next gift, none after the last, and whether its level has been cleared.</summary>
    public (LevelGiftData? Gift, bool Reachable) GetNearestUnclaimedBonus()
    {
        var gift = LevelGiftDataManager.Instance.GetDataCeilingNearLevel(LatestClaimedLevel + 1);
        return (gift, gift != null && Status.GetClearedLevel() >= gift.Level);
    }

    /// <summary>Whether the map shows the icon.</summary>
    public bool IsOpen()
    {
        var settings = VZ_GameKeyValueManager.Instance;
        return settings.BoolValue("LevelGiftOpen")
            && Status.GetClearedLevel() >= settings.IntValue("LevelGiftOpenLevel")
            && GetNearestUnclaimedBonus().Gift != null;
    }

    /// <summary>Does nothing for a level that is not cleared, has no gift or was passed. Its cash is not capped.</summary>
    /// <param name="isADMode">A video was on offer.</param>
    public void ClaimLevelGift(int level, bool isDouble, bool isADMode)
    {
        if (Status.GetClearedLevel() < level || LatestClaimedLevel >= level || LevelGiftDataManager.Instance.GetDataByLevel(level) is not { } gift)
            return;
        var trigger = $"LevelGift{level}{(isDouble ? "Double" : isADMode ? "AD" : "")}";
        foreach (var (id, count) in gift.RewardIDList.Zip(gift.RewardCountList))
            VZ_UserItemManager.Instance.AddItem(id, isDouble ? 2 * count : count, trigger);
        LatestClaimedLevel = level;
    }
}
