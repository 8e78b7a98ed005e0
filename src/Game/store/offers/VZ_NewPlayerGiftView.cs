/*
 * Fills the welcome popup from the open gift row and starts its purchase. Open loads the panel and
 * calls Show, whose InitView writes the slots, discount, price and productId that OnPurchase later
 * uses. Buying doesn't close the popup directly: it closes when the event for the end of a
 * successful purchase arrives.
 */
using TamselFramework;

/// <summary>The timed offer for new players. When it has left it is only deactivated, and <see cref="Open"/> takes it again.</summary>
public sealed partial class VZ_NewPlayerGiftView : StorePopup
{
    public const string Panel = "XQ_NewPlayerGift";

    /// <summary>In the order of <see cref="VZ_UserSocialManager.ShopItemKinds"/>.</summary>
    public required List<SceneObject> rewardItems { get; init; }
    public required List<Text> rewardLabels { get; init; }
    public required Text OffCount { get; init; }
    public required Text priceLabel { get; init; }
    public string productId { get; private set; } = "";

    public static void Open()
    {
        // The pattern lets through a loaded view whose object is inactive; null or a view already
        // on screen is left alone.
        if (VZ_UIManager.Instance.LoadPanel<VZ_NewPlayerGiftView>(tryExist: true, Panel) is { Object.Active: false } view)
            view.Show();
    }

    public override void Show()
    {
        base.Show();
        InitView();
    }

    public void InitView()
    {
        // Without an open row or shop info, the texts and productId keep their previous values.
        if (VZ_NewPlayerGiftController.Instance.OpenGiftRow?.ShopInfo is not { } offer)
            return;
        for (var i = 0; i < rewardItems.Count; i++)
        {
            // A reward list shorter than the slots yields 0 here, which hides the slot: with two
            // rewards, slots from index 2 on disappear.
            var count = offer.Reward.ElementAtOrDefault(i);
            rewardItems[i].Active = count != 0;
            // Unlimited lives are counted in minutes, so they are shown as hours, other kinds as
            // the plain number.
            var isTime = VZ_UserSocialManager.ShopItemKinds[i] == GiftType.UnlimitedLive;
            rewardLabels[i].Value = isTime ? RewardItem.HoursText(count / RewardKinds.MinutesOfHour) : $"{count}";
        }
        OffCount.Value = $"{offer.Tag}\n{new TextId("UI_Offer_Off").Translate()}";
        priceLabel.Value = StoreProduct.PriceText((decimal)offer.Price);
        productId = offer.purchase_id;
    }

    public void OnPurchase() => StorePurchase.Begin(productId);

    public override void PostClose() => Object.Active = false;

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<OnCloseEvent>(OnRewardsSeen);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<OnCloseEvent>(OnRewardsSeen);

    private void OnRewardsSeen(OnCloseEvent e)
    {
        if (e.type == GameEventType.OnClose_BuyShopSuccessEnd)
            Close();
    }
}
