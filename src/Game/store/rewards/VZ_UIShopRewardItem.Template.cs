public sealed partial class VZ_UIShopRewardItem
{
    public static VZ_UIShopRewardItem Template()
    {
        const float scale = 0.84f;
        var look = RewardItem.InSlot(VZ_UserItem.diamondId);
        // RewardItem.InSlot must put the icon first among the children of its slot. The coin it
        // shows here is only a start: Setup replaces sprite and text.
        var icon = look.Object.Child(0);
        (look.Object.Scale, icon.Scale) = (new Vector3(scale), new Vector3(1.15f));
        // Its size is multiplied by the scale as well, because scaling a child does not change the
        // size of its parent.
        var slot = new SceneObject("Reward")
        {
            Size = look.Object.Size * scale,
            Components =
            {
                new Animator
                {
                    States = { new Clip("rest", 0), new Clip(Hit, 0.3f).Scale(look.Name, (0, 0.6f), (0.16f, 1.1f), (0.3f, 1)) },
                    Transitions = { new Transition(null, Hit) { When = Hit } },
                },
            },
            Children = { look.Object },
        };
        // Setup indexes images by GiftType, so RewardKinds.ItemIds must list its ids in the order
        // of that enum.
        return slot.Add(new VZ_UIShopRewardItem
        {
            icon = icon.Image,
            itemCount = look.countTxt,
            images = [.. RewardKinds.ItemIds.Select(static id => Kit.Art(RewardKinds.SpriteName(id)))],
        });
    }
}
