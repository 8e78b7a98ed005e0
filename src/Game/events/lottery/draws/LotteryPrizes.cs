using Quarvel.Air.Analytics;
using static VZ_UserItem;

/// <summary>The rules of the booth: fragments complete a prize, and the wildcard prize is exchanged for random boosters.</summary>
public static class LotteryPrizes
{
    /// <summary>The fragment of the wildcard prize: the golden stub.</summary>
    public const int Wildcard = frag5;

    private const string Trigger = "LotteryPrize";

    // How a claim ended, for analytics.
    private const int NotDelivered = 0, Exchanged = 2;

    /// <summary>What the exchange draws from.</summary>
    public static IReadOnlyList<int> gameItems { get; } = [.. PowerIds, .. BoostIds];

    public static bool AnyComplete => LotteryItemDataManager.Instance.GetDataList().Exists(IsComplete);

    public static int Held(LotteryItemData prize) => VZ_UserItemManager.Instance.GetCount(prize.fragId);

    public static bool IsComplete(LotteryItemData prize) => Held(prize) >= prize.fragCount;

    /// <summary>Exchanges as many wildcard prizes as the player can pay for. The claim of any other prize is only reported.</summary>
    /// <returns>What was granted; it may be nothing.</returns>
    public static LotteryRewards Claim(LotteryItemData prize)
    {
        Host.Current.Log.Info($"Claim: {prize.Id}/{prize.fragId}/{prize.fragCount}/{prize.itemName}");
        LotteryRewards rewards = [];
        if (prize.fragId != Wildcard)
        {
            QZ_AnalyticsUtility.LotteryPrizeReward(prize.Id, null, null, NotDelivered);
            return rewards;
        }

        var items = VZ_UserItemManager.Instance;
        var boosters = prize.fragCount > 0 ? Held(prize) / prize.fragCount : 0;
        if (boosters == 0 || !items.TryRemoveItem(Wildcard, boosters * prize.fragCount, Trigger))
            return rewards;
        for (var i = 0; i < boosters; i++)
            rewards.Collect(gameItems[Host.Current.Random.Range(0, gameItems.Count)], 1);
        foreach (var (item, count) in rewards)
            items.AddItem(item, count, Trigger);
        QZ_AnalyticsUtility.LotteryPrizeReward(prize.Id, rewards, Exchanged);
        return rewards;
    }
}
