/*
 * Gives a fixed number of coins for a video. WatchAd turns the outcome into an event on the bus,
 * and the listeners, added while the popup is enabled, answer it: a finished video grants the
 * coins and closes the popup, a skipped one only closes it.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>Coins for a video. It does not ask whether one is ready: the map shows its button only then.</summary>
public sealed partial class VZ_UIFreeCoinView : StorePopup
{
    public const string Panel = "XQ_FreeCoinView";

    private const EPlacement Placement = EPlacement.FreeCoins;
    private const int Coins = 200;

    public required Text FreeGet { get; init; }

    private static MarloEventManager Bus => MarloEventManager.Instance;

    public void WatchAd() => WatchVideo(Placement, static isRewarded =>
    {
        if (isRewarded)
            Bus.Raise(new FreeCoinEvent());
        else
            Bus.Raise(new FreeCoinSkipEvent());
    });

    protected override void HandleEnabled()
    {
        Bus.AddListener<FreeCoinEvent>(OnFreeCoin);
        Bus.AddListener<FreeCoinSkipEvent>(OnSkip);
        // The label reads the same constant that OnFreeCoin grants, so the offer and the gift
        // cannot differ.
        FreeGet.Value = $"{Coins}";
        QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    protected override void HandleDisabled()
    {
        Bus.RemoveListener<FreeCoinEvent>(OnFreeCoin);
        Bus.RemoveListener<FreeCoinSkipEvent>(OnSkip);
    }

    private void OnFreeCoin(FreeCoinEvent e)
    {
        VZ_UserItemManager.Instance.AddItem(VZ_UserItem.diamondId, Coins);
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.earnDiamondSoundName);
        // Raised after the coins were added, so that listeners which read the count find the new
        // one.
        Bus.Raise(new ResourceUpdateEvent());
        Close();
    }

    private void OnSkip(FreeCoinSkipEvent e) => Close();
}
