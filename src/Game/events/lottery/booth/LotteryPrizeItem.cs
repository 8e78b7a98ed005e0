/*
 * Shows one prize in one of three states and passes on the taps on it. The booth's view sets the
 * name and itemID, then calls ShowItemCount or SetAsClaimable; these and SetAsDealingState all go
 * through Show, which keeps nodes, claim button and animation in agreement. Change the state only
 * through them, since ClickIconButton reads it back from claimButton.Enabled.
 */
using Quarvel.Air.Analytics;
using static Quarvel.Air.Analytics.QZ_AnalyticsData;

/// <summary>One prize of the booth: being collected, ready to be claimed, or being handed over.</summary>
public sealed partial class LotteryPrizeItem : Component
{
    /// <summary>
    /// Replaced by each SetAsClaimable and kept when the state changes; a tap reaches it only while
    /// claimNode is active.
    /// </summary>
    private Action? claimAction;

    public required SceneObject icon { get; init; }
    public required Text itemName { get; init; }
    public required Text itemCount { get; init; }
    public required Text totalLimit { get; init; }

    // One of these three shows.
    public required SceneObject inventoryNode { get; init; }
    public required SceneObject claimNode { get; init; }
    public required SceneObject dealingNode { get; init; }

    public required Button claimButton { get; init; }
    public required Animator buttonAnimator { get; init; }

    /// <summary>The fragment that the prize is made of.</summary>
    public int itemID { get; set; }

    /// <param name="name">A text id, or the name itself.</param>
    public void SetItemName(string name) => itemName.Value = TranslateManager.Instance.Translate(name);

    public void ShowItemCount(int cnt, int limit)
    {
        (itemCount.Value, totalLimit.Value) = ($"{cnt}", $"{limit}");
        Show(inventoryNode);
    }

    public void SetAsClaimable(Action claim)
    {
        claimAction = claim;
        Show(claimNode);
    }

    public void SetAsDealingState() => Show(dealingNode);

    public void OnClaimButtonClicked() => claimAction?.Invoke();

    public void ClickIconButton()
    {
        // For the last two fragments the icon reported depends on the state as well: frag4 gives
        // LotteryIcon_6 while the prize can be claimed and LotteryIcon_4 otherwise. Any other id,
        // such as 0 before itemID is set, gives null and reports nothing.
        EInteractionIcon? clicked = itemID switch
        {
            VZ_UserItem.frag1 => EInteractionIcon.LotteryIcon_1,
            VZ_UserItem.frag2 => EInteractionIcon.LotteryIcon_2,
            VZ_UserItem.frag3 => EInteractionIcon.LotteryIcon_3,
            VZ_UserItem.frag4 => claimButton.Enabled ? EInteractionIcon.LotteryIcon_6 : EInteractionIcon.LotteryIcon_4,
            VZ_UserItem.frag5 => claimButton.Enabled ? EInteractionIcon.LotteryIcon_7 : EInteractionIcon.LotteryIcon_5,
            _ => null,
        };
        if (clicked is { } known)
            QZ_AnalyticsUtility.ClickIcon(known);
    }

    private void Show(SceneObject state)
    {
        inventoryNode.Active = state == inventoryNode;
        dealingNode.Active = state == dealingNode;
        claimNode.Active = claimButton.Enabled = state == claimNode;
        var motion = state == claimNode ? "get" : "idle";
        // Leaves a motion that already plays alone, so a refresh that changes only the count does
        // not make the lid jump back to its start.
        if (buttonAnimator.State != motion)
            buttonAnimator.Play(motion);
    }
}
