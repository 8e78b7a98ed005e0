/// <summary>Shows what the player has been given, on one shelf or two. It grants nothing.</summary>
public sealed partial class VZ_UIRewardView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_RewardView";

    private const int MostInOneLine = 4;

    public required RewardItems rewardItems { get; init; }
    public required SceneObject line1 { get; init; }
    public required SceneObject line2 { get; init; }
    public required Text claimTxt { get; init; }

    /// <summary>The item of a <see cref="GiftType"/>; -1 for a kind that has none.</summary>
    public static int Type2ItemID(int kind) => kind >= 0 && kind < RewardKinds.ItemIds.Count ? RewardKinds.ItemIds[kind] : -1;

    /// <summary>Unlimited lives count in minutes here.</summary>
    /// <param name="claimText">The caption of the button; without one it keeps its own.</param>
    public void Setup(RewardList reward, string? claimText = null)
    {
        var valid = reward.list.FindAll(each => each.Valid);
        Setup(valid.ConvertAll(each => Type2ItemID((int)each.type)), valid.ConvertAll(each => each.value), claimText);
    }

    /// <inheritdoc cref="Setup(RewardList, string?)"/>
    public void Setup(List<int> itemList, List<int> countList, string? claimText = null)
    {
        rewardItems.FillLines(itemList, countList, line1, line2, MostInOneLine);
        Arrange();

        if (string.IsNullOrEmpty(claimText))
            return;
        claimTxt.Get<TextLocalization>()!.Enabled = false;
        claimTxt.Value = claimText;
    }
}
