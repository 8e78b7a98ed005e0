/// <summary>One prize of a lottery, with a button that asks the scene to describe it. Nothing in the game shows one.</summary>
public sealed class VZ_UIRewardItem : Component
{
    /// <summary>
    /// The first two are compared with the type of the looked-up item, PackageId with the item id
    /// itself.
    /// </summary>
    private const int ItemType = 5, CharacterType = 6, PackageId = -1;

    /// <summary>
    /// Kept by UpdateInformation for ShowDesc; null means there is nothing to describe.
    /// </summary>
    private VZ_GameDataLottory? lottoryReward;

    public required SceneObject CharImage { get; init; }
    public required SceneObject ItemImage { get; init; }
    public required SceneObject DiamondImage { get; init; }
    public required SceneObject PackageImage { get; init; }
    public Text? RewardNumber { get; init; }
    public required Button DescButton { get; init; }

    public bool bInPreview { get; private set; }

    public static SceneObject Template()
    {
        // The press handler captures this variable, which is assigned right after the cell is
        // made.
        VZ_UIRewardItem? item = null;
        var (cell, number) = (Kit.Press(Kit.Picture("slot"), () => item!.ShowDesc()), Kit.Label("", 46, 150).At(0, -54));
        item = cell.Add(new VZ_UIRewardItem
        {
            CharImage = FoxPuppet.Head(0.34f).At(0, 22), ItemImage = Kit.Decor("power-hammer").At(0, 22),
            DiamondImage = Kit.Decor("icon-coin").At(0, 22), PackageImage = Kit.Decor("icon-gift").At(0, 22),
            RewardNumber = number.Get<Text>(), DescButton = cell.Get<Button>()!,
        });
        cell.Children.Add([item.CharImage, item.ItemImage, item.DiamondImage, item.PackageImage, number]);
        return cell;
    }

    /// <param name="index">Its place in a preview; negative outside one, where it can't be pressed.</param>
    public void UpdateInformation(int itemId, int count, int index, VZ_GameDataLottory? reward)
    {
        // Index 0 is the first place in a preview and turns the button on; -1 turns it off.
        DescButton.Enabled = bInPreview = index >= 0;
        lottoryReward = reward;
        RewardNumber?.Value = $"{count}";
        // A negative id is not looked up. For -1 the type stays null, which equals neither number,
        // so the package picture alone is shown.
        var type = itemId >= 0 ? VZ_GameItemManager.Instance.GetItem(itemId)?.Type : null;
        ItemImage.Active = (int?)type == ItemType;
        CharImage.Active = (int?)type == CharacterType;
        DiamondImage.Active = itemId == VZ_UserItem.diamondId;
        PackageImage.Active = itemId == PackageId;
    }

    /// <summary>
    /// Does not look at bInPreview itself; outside a preview the disabled button holds presses
    /// back. Without a reward or a current scene nothing happens.
    /// </summary>
    public void ShowDesc()
    {
        if (lottoryReward != null)
            VZ_SceneBase.GetCurrentSceneWithCommonPopups()?.ShowLottoryReward(lottoryReward);
    }
}
