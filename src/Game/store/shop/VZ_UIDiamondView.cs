/*
 * Fills a popup with a cell for each coin product and pack, and closes it once a purchase is over.
 * HandleCreated builds the cells through RefreshGrid and then makes room for the packs above the
 * coins. While the popup is enabled it listens on the event bus: a coin purchase starts
 * CloseWithMessage, which announces the reward and waits until the scene has no message left, and
 * two other events close the popup at once. The cells begin a purchase themselves, so its result
 * reaches this class only as an event.
 */
using System.Collections;
using TamselFramework;

/// <summary>The coin shop: four packs, and six amounts of coins below them. It closes when a purchase has been shown.</summary>
public sealed partial class VZ_UIDiamondView : StorePopup
{
    public const string Panel = "XQ_DiamondView";

    private const int PackCount = 4;
    /// <summary>
    /// Four packs of 440 each, the height of a row in VZ_UIPackCell.Template.
    /// </summary>
    private const float PacksHeight = 1760;
    private const float AdPause = 2;

    /// <summary>
    /// In height, 1760 for the packs and 2 * 466 + 24 = 956 for two rows of coins make 2716, which
    /// leaves 54 over.
    /// </summary>
    private static readonly Vector2 contentSize = new(982, 2770);

    public enum ViewType { Diamond, Gold }

    public ViewType currentType { get; init; }
    public required SceneObject grid { get; init; }
    public required Func<VZ_UIDiamondCell> cellTemplate { get; init; }
    public required SceneObject packGrid { get; init; }
    public required Func<VZ_UIPackCell> packTemplate { get; init; }
    public required SceneObject content { get; init; }

    // Places that the layout keeps for coins by video, for the product without ads and for restoring purchases. All stay hidden.
    public required SceneObject adGroup { get; init; }
    public required Text adCount { get; init; }
    public required VZ_UIDiamondCell NoAdsCell { get; init; }
    public required SceneObject restoreGroup { get; init; }

    private static MarloEventManager Bus => MarloEventManager.Instance;

    public static bool CanWatchAd() => false;

    public static void DiamondViewPostClose() => Bus.Raise(new DiamondViewPostCloseEvent());

    public static void GoldViewPostClose() => Bus.Raise(new GoldViewPostCloseEvent());

    /// <summary>
    /// Adds cells and clears none, so it must run just once; a second call would double them.
    /// </summary>
    public void RefreshGrid()
    {
        for (var id = 0; id < VZ_GameDiamondManager.DiamondProductCount; id++)
        {
            var cell = cellTemplate();
            grid.Children.Add(cell.Object);
            cell.UpdateInformation(id, this);
            buttons!.Add(cell.Get<Button>());
        }
        for (var number = 0; number < PackCount; number++)
        {
            var cell = packTemplate();
            packGrid.Children.Add(cell.Object);
            // Without a sale the cell takes the row of its number from the pack table, and without
            // the pin it ignores UpdatePackCellEvent.
            cell.Setup(number, showPin: false, packSale: null);
            buttons!.Add(cell.Get<Button>());
        }
        NoAdsCell.SetNoAdsCell();
    }

    public override void CommonPopupShow(bool bNoFade = false, Callback? onClosed = null) => base.CommonPopupShow(bNoFade);

    public override void PostShow()
    {
        base.PostShow();
        UpdateAdGroup();
        if (packGrid.Child(0) is { Active: true } first)
            first.Get<VZ_UIPackCell>()!.ShowEffect(true);
    }

    public void UpdateAdGroup() => adGroup.Active = CanWatchAd();

    /// <summary>The button of the hidden group. It counts the tap and shows no video.</summary>
    public void WatchAd()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetAdCoinShopTime(status.GetAdCoinShopTime() + 1);
        status.SetAdCoinShopTick(UnbiasedTime.Instance.Now.Ticks);
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonSoundName);
        ToggleButtonActive(false);
        // IsOpen is read when the two seconds are over, so a shop closed meanwhile keeps its
        // buttons off.
        EngineTimer.Start(this, AdPause, () => ToggleButtonActive(IsOpen));
    }

    public IEnumerator CloseWithMessage(int coins)
    {
        ToggleButtonActive(false);
        // Must come before the loop, which would otherwise find no message and close the shop at
        // once.
        Bus.Raise(new ShowRewardEvent(VZ_UserItem.diamondId, coins));
        // Looks once per frame; without a current scene the test is false, and the shop closes.
        while (VZ_SceneBase.GetCurrentSceneWithCommonPopups()?.HaveMessage() == true)
            yield return null;
        CommonPopupClose();
    }

    protected override void HandleCreated()
    {
        RefreshGrid();
        NoAdsCell.Object.Active = adGroup.Active = false;
        var layout = grid.Get<GridLayout>()!;
        layout.Padding = layout.Padding with { Top = PacksHeight };
        content.Size = contentSize;
    }

    protected override void HandleStarted() => restoreGroup.Active = false;

    protected override void HandleEnabled()
    {
        Bus.AddListener<DiamondPurchaseSucceedEvent>(OnPurchaseSucceed);
        Bus.AddListener<PurchaseBrenvikPackEvent>(OnBrandedPack);
        Bus.AddListener<AdCoinShopFinishEvent>(OnAdFinish);
        Bus.AddListener<CloseUnlimitedViewEvent>(OnPurchaseShown);
        Bus.AddListener<FinishNoAdsPurchaseEvent>(OnPurchaseShown);
    }

    /// <summary>
    /// Must mirror HandleEnabled: a listener left behind would let a disabled shop still react.
    /// </summary>
    protected override void HandleDisabled()
    {
        Bus.RemoveListener<DiamondPurchaseSucceedEvent>(OnPurchaseSucceed);
        Bus.RemoveListener<PurchaseBrenvikPackEvent>(OnBrandedPack);
        Bus.RemoveListener<AdCoinShopFinishEvent>(OnAdFinish);
        Bus.RemoveListener<CloseUnlimitedViewEvent>(OnPurchaseShown);
        Bus.RemoveListener<FinishNoAdsPurchaseEvent>(OnPurchaseShown);
    }

    private void OnPurchaseSucceed(DiamondPurchaseSucceedEvent e) => StartRoutine(CloseWithMessage(e.purchasePrice));

    /// <summary>The shop stays open after such a pack.</summary>
    private void OnBrandedPack(PurchaseBrenvikPackEvent e) { }

    private void OnAdFinish(AdCoinShopFinishEvent e) => UpdateAdGroup();

    /// <summary>
    /// Takes the base type of the events so that it can serve two kinds of them.
    /// </summary>
    private void OnPurchaseShown(MarloGameEvent e) => CommonPopupClose();
}
