using Quarvel.Air.Analytics;

public sealed class VZ_GameLevelPrizeManager : SimpleSingleton<VZ_GameLevelPrizeManager>
{
    public const string SchemaItem = "LevelPrize";

    private const string Trigger = "LevelPrize";

    public Table<GDELevelPrizeData, VZ_GameDataLevelPrize> ItemDir { get; } = new(SchemaItem);

    public VZ_GameDataLevelPrize? GetItem(int i) => ItemDir.FindOrLog(i, "error LevelPrize nill , key = {0} ");

    public int GetCount() => ItemDir.Count;

    /// <summary>Grants the prize of a level that was just won. Item 0 with count 0 means that there is none.</summary>
    public void AddReward(int clearedLevel, out int itemID, out int itemCount)
    {
        ConstructReward(clearedLevel, out itemID, out itemCount);
        Host.Current.Log.Warning($"[LevelPass] Current Reward ItemID {itemID}, ItemCount {itemCount}");
        if (itemID == VZ_UserItem.dollarId)
        {
            VZ_UserStatusManager.LevelPassDollar += itemCount;
            VZ_UserStatusManager.Instance.SetStatus(VZ_UserStatus.StatusType.LastLevelPassDollarPrize, itemCount);
            VZ_UserItemManager.Instance.AddItem(itemID, itemCount, DollarSource.LevelPass, Trigger);
        }
        else if (itemID != 0 || itemCount != 0)
        {
            VZ_UserStatusManager.LevelPassDiamond += itemCount;
            VZ_UserStatusManager.Instance.SetStatus(VZ_UserStatus.StatusType.LastLevelPassDollarPrize, 0);
            VZ_UserItemManager.Instance.AddItem(itemID, itemCount, Trigger);
        }
    }

    /// <summary>Chooses the prize: the last row serves all levels beyond the table, and coins replace cash that is capped.</summary>
    public void ConstructReward(int clearedLevel, out int itemId, out int itemCount)
    {
        itemId = itemCount = 0;
        if (GetItem(Math.Min(clearedLevel, ItemDir.Count) - 1) is not { } row)
            return;

        var coinsOnly = QZ_AnalyticsUtility.UseReviewMode || IsLimited(row);
        itemId = coinsOnly ? VZ_UserItem.diamondId : row.rewardID;
        itemCount = coinsOnly ? row.defaultCount : row.rewardCount;
    }

    /// <summary>Works out what a cash row pays now.</summary>
    /// <returns>Whether the balance or the cash cap leaves nothing to pay.</returns>
    public bool IsLimited(VZ_GameDataLevelPrize row)
    {
        if (row.rewardID != VZ_UserItem.dollarId)
            return false;

        var cash = VZ_UserItemManager.Instance.GetCount(VZ_UserItem.dollarId);
        if (cash >= row.rewardLimit)
            return true;

        row.rewardCount = Math.Min(row.dollarMax, row.rewardLimit - cash);
        return row.rewardCount == 0 || VZ_UserDollarManager.Instance.IsLimited(row.rewardCount, DollarLimit.LevelPass);
    }
}
