/*
 * Fills the booth's items from the prize data and the player's fragments, and hands out prizes on
 * request. A claim goes to LotteryPrizes, its rewards go out as an event, and only when the result
 * view closes does a refresh event bring the items up to date.
 */
using TamselFramework;

/// <summary>The booth: how far the player is from each prize, and the claim of those that are complete.</summary>
public sealed partial class LotteryPrizeView : Component
{
    /// <summary>By the id of the prize; entries may be empty.</summary>
    public required LotteryPrizeItem?[] prizeItems { get; init; }

    public void UpdatePrizeItems()
    {
        for (var id = 0; id < prizeItems.Length; id++)
        {
            // Ids without an item or without data are skipped, so the array may have gaps.
            if (prizeItems[id] is not { } item || LotteryItemDataManager.Instance.GetDataById(id) is not { } prize)
                continue;
            item.SetItemName(prize.itemName);
            item.itemID = prize.fragId;
            if (LotteryPrizes.IsComplete(prize))
                item.SetAsClaimable(() => Claim(prize));
            else
                item.ShowItemCount(LotteryPrizes.Held(prize), prize.fragCount);
        }
    }

    /// <summary>
    /// Runs on creation, so the items are filled before the first refresh event.
    /// </summary>
    protected override void HandleCreated() => UpdatePrizeItems();

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<LotteryRefreshItemEvent>(OnRefreshItem);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<LotteryRefreshItemEvent>(OnRefreshItem);

    private static void Claim(LotteryItemData prize)
    {
        // Null or empty rewards raise nothing, so no empty result view opens.
        if (LotteryPrizes.Claim(prize) is { Count: > 0 } rewards)
            MarloEventManager.Instance.Raise(new LotteryDisplayRewardsEvent(rewards, OnResultClosed));
    }

    private static void OnResultClosed() => MarloEventManager.Instance.Raise(new LotteryRefreshItemEvent());

    private void OnRefreshItem(LotteryRefreshItemEvent e) => UpdatePrizeItems();
}
