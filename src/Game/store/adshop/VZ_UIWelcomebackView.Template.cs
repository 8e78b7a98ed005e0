public sealed partial class VZ_UIWelcomebackView
{
    public static SceneObject Template()
    {
        const float top = 800;
        // Setup matches counts to these slots by position alone, and treats the position as a
        // GiftType, so the order of the first four ItemIds must stay in step with the list it is
        // given.
        List<RewardItem> slots = [.. RewardKinds.ItemIds.Take(4).Select(RewardItem.InSlot)];
        var row = new SceneObject("Rewards")
        {
            Scale = new Vector3(0.88f),
            Components = { new RowLayout { Spacing = 16 } },
            Children = { slots.Select(static (slot, i) => slot.Object.PoppingIn(i)) },
        };
        // Both lists come from the same slots in the same order, because Setup uses one index for
        // the two.
        var view = new VZ_UIWelcomebackView
        {
            rewards = slots.ConvertAll(static slot => slot.Object),
            numbers = slots.ConvertAll(static slot => slot.countTxt),
        };
        return PopupFrame.Around(view, StoreKit.Popup(top, 540, PopupFrame.Title(LanguageEnum.UI_Title_WelcomeBack), null,
                row.On(540, top + 220),
                Kit.WideButton(Kit.ButtonColor.Orange, LanguageEnum.UI_Button_Continue, view.Close, 500, 120).On(540, top + 414))
            .WithTop(StoreKit.Shine(1000).On(540, top - 160), Kit.Decor("host-fox-happy", 0.8f).Swings(1.5f, 3).On(540, top - 170)));
    }
}
