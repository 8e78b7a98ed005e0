/*
 * Gives the player one item, normally for a rewarded video. Open loads the panel, fills it through
 * UpdateInformation and shows it, unless the caller asked for the video to start at once. The
 * video and the coin purchase both end in TryPurchase, which adds the item, tells the listeners
 * and uploads the user data. A shown view reports its item once more from PostClose.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>One boost or power for one video.</summary>
public sealed partial class VZ_UIBattleItemView : VZ_UIMoveAnimationView
{
    public const string Panel = "XQ_BattleItemPurchaseView";

    private const EPlacement Placement = EPlacement.AddBoosters;
    private const string Trigger = "BuyItem";
    private const float AfterVideo = 0.3f;

    /// <summary>
    /// The position of an id here is also its index in sprites, so the two orders must change
    /// together.
    /// </summary>
    private static readonly List<int> _itemIds = [.. VZ_UserItem.BoostIds, .. VZ_UserItem.PowerIds];

    private int itemId, itemPrice;
    private bool autoWatch;

    public required Image itemImage { get; init; }

    /// <summary>The three boosts, then the three powers.</summary>
    public required List<Sprite?> sprites { get; init; }
    public required Text info { get; init; }
    public required Text itemPriceText { get; init; }
    public required Text itemCount { get; init; }
    public required Image FreeIamgeLan { get; init; }
    public required SceneObject watchButton { get; init; }

    /// <summary>Buys for coins. It is always hidden.</summary>
    public required SceneObject reviewButton { get; init; }
    public required string buySoundName { get; init; }

    /// <summary>What a scene does when it hears the event.</summary>
    public static void Open(BattleItemViewShowEvent e)
    {
        var view = VZ_UIManager.Instance.LoadPanel<VZ_UIBattleItemView>(Panel);
        // Filling comes before showing, so the old content is not seen. With autoFunc this call
        // may already start the video or destroy the view.
        view?.UpdateInformation(e.itemId, e.autoFunc);
        if (!e.autoFunc)
            view?.Show();
    }

    /// <param name="autoWatch">The video starts at once, and the view is never shown.</param>
    public void UpdateInformation(int itemId, bool autoWatch)
    {
        (this.itemId, this.autoWatch) = (itemId, autoWatch);
        var row = VZ_GameItemManager.Instance.GetItem(itemId);
        TranslateManager.Instance.InitTextComponent(info, row?.Desc);
        itemPrice = row?.Value ?? 0;
        itemPriceText.Value = $"{itemPrice}";
        // An unknown id gives index -1, for which ElementAtOrDefault returns null, and the present
        // picture stays.
        itemImage.Sprite = sprites.ElementAtOrDefault(_itemIds.IndexOf(itemId)) ?? itemImage.Sprite;
        itemImage.SetNativeSize();
        itemCount.Value = "1";
        (watchButton.Active, reviewButton.Active) = (true, false);

        if (!autoWatch)
            return;
        if (QZ_MonetizationUtility.IsReadyForPlacement(Placement))
            WatchVideo();
        else
            Close();
    }

    public override void Show()
    {
        base.Show();
        TranslateManager.Instance.TranslateSprite(FreeIamgeLan, $"{LanguageSprite.free}", setNativeSize: false);
    }

    public override void Close()
    {
        // Open does not show a view that starts its video by itself, so it is destroyed directly
        // instead of going through base.Close.
        if (autoWatch)
            Object.Destroy();
        else
            base.Close();
    }

    public override void PostClose()
    {
        base.PostClose();
        MarloEventManager.Instance.Raise(new BattleItemViewCloseEvent(itemId));
    }

    public void ClickBuyButton()
    {
        // Asked again at the press, because a video that was ready when the view opened may not be
        // ready now.
        if (QZ_MonetizationUtility.IsReadyForPlacement(Placement))
        {
            WatchVideo();
            return;
        }
        Message.Show(new TextId("UI_Message_InternetError"));
        Close();
    }

    public void PurchaseItem()
    {
        // The coins must go first: the item is given only if they could be taken. Otherwise the
        // view stays open.
        if (!VZ_UserItemManager.Instance.TryRemoveItem(VZ_UserItem.diamondId, itemPrice, Trigger))
        {
            Message.Show(new TextId("UI_Message_CoinNotEnough"));
            return;
        }
        TryPurchase();
        Close();
    }

    private void WatchVideo()
    {
        QZ_MonetizationUtility.ClickRewardedVideoEntry(Placement, true);
        // Keeps a second press from starting another video while this one runs.
        ToggleButtonActive(false);
        // A watched video pays, also when the view is gone by then.
        RewardedVideo.Show(Placement, isRewarded =>
        {
            if (!isRewarded)
                CloseIfAlive();
            else
                EngineTimer.Instance.StartTimer(AfterVideo, () =>
                {
                    // Paying comes before closing, so listeners hear of the purchase before they
                    // hear that the view has closed.
                    TryPurchase();
                    CloseIfAlive();
                });
        });
    }

    private void CloseIfAlive()
    {
        // The view may have been destroyed while the video or the timer ran.
        if (this.IsAlive())
            Close();
    }

    private void TryPurchase()
    {
        VZ_GameSoundManager.Instance?.PlaySFX(buySoundName);
        // The item must be added before the events are raised, because listeners read the new
        // count. VZ_UIStartLevelView refreshes its slots on the first event, and on the last it
        // picks the boost only if the count is at least 1.
        VZ_UserItemManager.Instance.AddItem(itemId, 1, Trigger);
        var bus = MarloEventManager.Instance;
        bus.Raise(new ResourceUpdateEvent());
        bus.Raise(new UpdateBattleItemEvent(itemId));
        bus.Raise(new BattleItemViewBuySuccess(itemId));
        VZ_NetworkHost.Instance.UploadAllUserData(false);
    }
}
