/*
 * Hands out the goods of each store product after its receipt was confirmed. StoreProduct ties
 * each product to one of the public methods, and Conclude calls that grant while saves are held,
 * then marks the receipt as verified. Whatever has to be saved must therefore happen before the
 * first yield of a routine; the part after it only waits for a popup or message to go and then
 * raises an event. Items pass through Give, which also refreshes the displays and uploads the user
 * data.
 */
using System.Collections;
using TamselFramework;
using static GiftType;
using ETrigger = Quarvel.Air.Analytics.QZ_AnalyticsData.ETrigger;

/// <summary>What each kind of product gives. The routines grant and save everything in their first step, before any popup opens.</summary>
public sealed partial class VZ_UserSocialManager
{
    private const string BuyTrigger = nameof(ETrigger.BuyItem), WeeklyCardTrigger = nameof(ETrigger.WeeklyCard);
    private const int WeeklyCardCoins = 100, UnlimitedOneHours = 2;

    /// <summary>
    /// The position in this array decides which count of an offer belongs to which kind, so
    /// reordering it changes what the offers give. Counts of 500 and 60 in the first two places
    /// mean 500 coins and 60 minutes of unlimited lives.
    /// </summary>
    private static readonly GiftType[] shopItemKinds = [Coins, UnlimitedLive, Hammers, PreItem1, PreItem2, PreItem3, BattleItem2, BattleItem3];

    /// <summary>What the eight counts of an offer for new players stand for. Unlimited lives count minutes.</summary>
    public static IReadOnlyList<GiftType> ShopItemKinds => shopItemKinds;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static MarloEventManager Bus => MarloEventManager.Instance;

    public void ExecuteDiamondPurchase(VZ_GameDataDiamond row)
    {
        var product = row.diamondInformation;
        Give(new RewardList([Coins], [product.Diamond]), BuyTrigger);
        Bus.Raise(new DiamondPurchaseSucceedEvent(bUnlimited: false, product.Diamond));
    }

    /// <summary>
    /// StoreProduct lists this grant as not announcing its end, so Settle releases the start-up
    /// chain itself without waiting for the closing event below.
    /// </summary>
    public IEnumerator crExecuteShopItemPurchase(VZ_GameDataShopInfo row)
    {
        Status.AddNewPlayerGift(row.Id);
        VZ_NewPlayerGiftController.Instance.ResetCountDownTick();
        // Pairs kinds and counts by index. A row with fewer than eight counts yields zero for the
        // rest.
        var rewards = new RewardList(shopItemKinds, [.. shopItemKinds.Select((_, i) => row.ShopInfo.Reward.ElementAtOrDefault(i))]);
        Give(rewards, BuyTrigger, VZ_UserItem.hammerId, VZ_UserItem.battleItem2, VZ_UserItem.battleItem3);

        for (var view = ShowRewards(rewards); view.IsAlive() && view.Active;)
            yield return null;
        Bus.Raise(new OnCloseEvent(GameEventType.OnClose_BuyShopSuccessEnd));
    }

    public IEnumerator crExecutePackSale(VZ_GameDataPackSale sale)
    {
        Status.SetNoAdsPurchase(1);
        // Negative marks the current sale as bought, also after a second purchase.
        Status.SetLastPackSaleTick(-Math.Abs(Status.GetLastPackSaleTick()));
        Bus.Raise(new UpdatePackCellEvent());
        // The item counts minutes while the sale counts hours: 2 hours become 120. The events at
        // the end of this method keep the hours.
        var rewards = new RewardList([Coins, Hammers, UnlimitedLive], [sale.Coins, sale.Hammers, sale.UnlimitedHours * RewardKinds.MinutesOfHour]);
        Give(rewards, BuyTrigger, VZ_UserItem.hammerId);

        for (var view = ShowRewards(rewards); view.IsAlive() && view.Active;)
            yield return null;
        // One of the two events is raised in either case, because StoreProduct promises that this
        // grant announces its own end and Settle then raises none.
        if (sale.UnlimitedHours > 0)
            Bus.Raise(new ShowUnlimitedViewEvent(sale.UnlimitedHours));
        else
            Bus.Raise(new CloseUnlimitedViewEvent());
    }

    public IEnumerator crExecuteNoAds()
    {
        Status.SetNoAdsNonConsume(1);
        Status.SetNoAdsPurchase(1);
        SoundAndUpload();

        Message.Show(LanguageEnum.UI_Message_RemoveAd);
        // Holds the closing event back until the message is gone. The wait also ends when there is
        // no current scene, as null does not equal true.
        while (VZ_SceneBase.GetCurrentSceneWithCommonPopups()?.HaveMessage() == true)
            yield return null;
        Bus.Raise(new FinishNoAdsPurchaseEvent());
    }

    /// <summary>
    /// Has no popup and raises no event for the end of the purchase; Settle does that for a stored
    /// receipt.
    /// </summary>
    public void ExecuteWeeklyCardPurchase()
    {
        Status.SetWeeklyCardTick2(UnbiasedTime.Instance.Now.Ticks);
        Status.SetWeeklyCardStatus2(1);
        Status.SetNoAdsPurchase(1);
        Status.SetCardRenewStatus(1);
        Give(new RewardList([Coins], [WeeklyCardCoins]), WeeklyCardTrigger);
    }

    public void ExecuteUnlimitedOne(string itemId)
    {
        // The same two hours in two units: 120 minutes for the item, 2 for the popup's event.
        Give(new RewardList([UnlimitedLive], [UnlimitedOneHours * RewardKinds.MinutesOfHour]), BuyTrigger);
        Bus.Raise(new ShowUnlimitedViewEvent(UnlimitedOneHours));
    }

    /// <summary>
    /// Adds the valid rewards, turning each kind into an item id by its index in
    /// RewardKinds.ItemIds. The events follow only after the last item is added, so listeners find
    /// the final amounts, and the upload comes last for the same reason.
    /// </summary>
    private static void Give(RewardList rewards, string trigger, params ReadOnlySpan<int> powersToRefresh)
    {
        foreach (var reward in rewards.list.Where(static reward => reward.Valid))
            VZ_UserItemManager.Instance.AddItem(RewardKinds.ItemIds[(int)reward.type], reward.value, trigger);
        Bus.Raise(new ResourceUpdateEvent());
        foreach (var power in powersToRefresh)
            Bus.Raise(new UpdateBattleItemEvent(power));
        SoundAndUpload();
    }

    private static void SoundAndUpload()
    {
        // Without a sound manager only the sound is skipped; the upload still takes place.
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.earnDiamondSoundName);
        Upload();
    }

    private static void Upload() => VZ_NetworkHost.Instance.UploadAllUserData(false);

    /// <summary>
    /// Fills the panel before showing it. The result is null when the panel could not be loaded.
    /// </summary>
    private static SceneObject? ShowRewards(RewardList rewards)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UIRewardView>(VZ_UIRewardView.Panel);
        view?.Setup(rewards, null);
        view?.Show();
        return view?.Object;
    }
}
