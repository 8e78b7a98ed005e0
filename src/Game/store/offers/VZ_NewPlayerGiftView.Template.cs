public sealed partial class VZ_NewPlayerGiftView
{
    /// <summary>
    /// Builds the popup with empty texts; InitView fills them through the properties set here, so
    /// each label must be handed to the view.
    /// </summary>
    public static SceneObject Template()
    {
        // One slot is made per entry of ShopItemKinds, in that order, because InitView pairs slot
        // i with kind i and with reward i.
        List<RewardItem> slots = [.. VZ_UserSocialManager.ShopItemKinds.Select(static kind => RewardItem.InSlot(RewardKinds.ItemIds[(int)kind]))];
        var grid = new SceneObject("Rewards")
        {
            Scale = new Vector3(0.88f),
            Components = { new GridLayout { CellSize = new(212, 220), Spacing = new(15, 36), Columns = 4, CentresLastRow = true } },
            Children = { slots.Select(static (slot, i) => slot.Object.PoppingIn(i)) },
        };
        // Slots start hidden, and InitView activates those whose count isn't 0. If no offer is
        // open, none of them appears.
        slots.ForEach(static slot => slot.Object.Active = false);

        SceneObject discount = Kit.Label("", 54, 160), price = Kit.Label("", 66, 460);
        var view = new VZ_NewPlayerGiftView
        {
            rewardItems = slots.ConvertAll(static slot => slot.Object),
            rewardLabels = slots.ConvertAll(static slot => slot.countTxt),
            OffCount = discount.Text,
            priceLabel = price.Text,
        };
        // The frame takes the view's own Close and OnPurchase as callbacks, which is why the view
        // is created before it.
        return PopupFrame.Around(view, StoreKit.Popup(620, 1000, PopupFrame.Title(new TextId("UI_Title_WelcomeGift")), view.Close,
                Kit.Board("card", 840, 500).On(540, 1012), grid.On(540, 1012),
                Kit.WideButton(Kit.ButtonColor.Green, price, view.OnPurchase, 600, 148).On(540, 1370),
                StoreKit.Notice(new TextId("StandIn_Store"), 840).On(540, 1510))
            .WithTop(
                StoreKit.Shine(1300).On(540, 400), StoreKit.Balloons(1.1f).On(230, 620), Kit.Decor("shop-pack-2", 1.4f).On(540, 364),
                StoreKit.Sparkles((186, 50), (-190, 130)).On(540, 364), StoreKit.Burst(1.1f, discount).On(870, 370)));
    }
}
