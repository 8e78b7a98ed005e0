public sealed partial class RewardItem
{
    /// <summary>The icon in a slot of 212 by 220, with the count on its lower edge.</summary>
    public static RewardItem InSlot(int itemId) => Around(Kit.Decor("slot"), itemId, Icon(itemId, 1.15f).At(0, 20), Kit.Label("", 48, 164).At(0, -58), InSlot);

    /// <summary>The icon alone, with the count below it.</summary>
    public static RewardItem Bare(int itemId) =>
        Around(new SceneObject { Size = new(200, 240) }, itemId, Icon(itemId, 1.5f).At(0, 30), Kit.Label("", 56, 200).At(0, -86), Bare);

    /// <summary>The sprite of an item, 112 points at scale 1. Cash looks like that of the player's region.</summary>
    public static SceneObject Icon(int itemId, float scale = 1)
    {
        if (itemId != VZ_UserItem.dollarId)
            return Kit.Decor(RewardKinds.SpriteName(itemId), scale);
        return Kit.Decor(VZ_UserDollarManager.Instance.IsInIDA ? "Collect_Dollar_big_ID" : "Collect_Dollar_big", scale / 2);
    }

    private static RewardItem Around(SceneObject ground, int itemId, SceneObject icon, SceneObject count, Func<int, RewardItem> build)
    {
        ground.Name = "RewardItem";
        ground.Children.Add([icon, count]);
        return ground.Add(new RewardItem { itemType = itemId, countTxt = count.Text, Build = build });
    }
}
