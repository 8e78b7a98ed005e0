/*
 * Gives a booster in the middle of a level in return for a video. Setup chooses the booster, and
 * WatchAd plays the video and raises an event on the bus for its outcome. The listeners, present
 * only while the popup is enabled, note the result and close it. PostClose then drops the booster
 * on the board and tells the caller.
 */
using Quarvel.Air.Analytics;
using Quarvel.Air.Monetization;
using TamselFramework;
using BoostItemType = QZ_NerraBoostManager.BoostItemType;

/// <summary>A booster for a video, in the middle of a level. It lands on the board when the popup has left.</summary>
public sealed partial class VZ_UIFreeBoosterView : StorePopup
{
    public const string Panel = "XQ_FreeBoosterView";

    private const EPlacement Placement = EPlacement.PackageReward;

    /// <summary>
    /// BOOSTERS, boostTypes and BoosterSprites share one index, so a change of order in one must be
    /// made in the others too.
    /// </summary>
    private static readonly int[] BOOSTERS = [.. VZ_UserItem.BoostIds];
    private static readonly BoostItemType[] boostTypes = [BoostItemType.HORV, BoostItemType.Area, BoostItemType.All];

    private int boosterIndex, selectBoosterId;
    private bool willGiveBooster;
    private Callback<bool>? onGiveBoostAction;

    public required Image BoosterImage { get; init; }
    public required List<Sprite?> BoosterSprites { get; init; }
    public required Text BoosterCount { get; init; }

    private static MarloEventManager Bus => MarloEventManager.Instance;

    /// <param name="boosterIndex">0 is the rocket, 1 the bomb, 2 the colour ball.</param>
    /// <param name="onGiveBoost">Told whether the booster was given, when the popup has left.</param>
    public void Setup(int boosterIndex, Callback<bool>? onGiveBoost)
    {
        (this.boosterIndex, onGiveBoostAction, willGiveBooster) = (boosterIndex, onGiveBoost, false);
        // The index must lie within BOOSTERS, or this throws before the popup is filled.
        selectBoosterId = BOOSTERS[boosterIndex];
        BoosterImage.Sprite = BoosterSprites[boosterIndex];
        BoosterCount.Value = "1";
        QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
    }

    public void WatchAd()
    {
        var status = VZ_UserStatusManager.Instance;
        // Stores the level being played, which is the one after the last cleared: with 12 cleared
        // it stores 13. This happens before the video, so a skipped video counts as well.
        status.SetLastBonusLevel(status.GetClearedLevel() + 1);
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonSoundName);
        WatchVideo(Placement, static isRewarded =>
        {
            if (isRewarded)
                Bus.Raise(new FreeBoosterEvent());
            else
                Bus.Raise(new FreeBoosterSkipEvent());
        });
    }

    public override void PostClose()
    {
        base.PostClose();
        // The drop waits until the popup has left. The caller is told afterwards, and also hears
        // false when the popup was closed without a reward.
        if (willGiveBooster)
        {
            VZ_GameLevelManager.Instance.SetGoLevelItem(selectBoosterId);
            QZ_NerraBoostManager.DropOnBoard(boostTypes[boosterIndex]);
        }
        onGiveBoostAction?.Invoke(willGiveBooster);
    }

    /// <summary>
    /// Each listener added here is removed in HandleDisabled, so a hidden popup does not react to
    /// these events.
    /// </summary>
    protected override void HandleEnabled()
    {
        Bus.AddListener<FreeBoosterEvent>(OnFreeBooster);
        Bus.AddListener<FreeBoosterSkipEvent>(OnSkip);
    }

    protected override void HandleDisabled()
    {
        Bus.RemoveListener<FreeBoosterEvent>(OnFreeBooster);
        Bus.RemoveListener<FreeBoosterSkipEvent>(OnSkip);
    }

    private void OnFreeBooster(FreeBoosterEvent e)
    {
        // Set before Close, because PostClose decides by this flag whether to drop the booster.
        willGiveBooster = true;
        Close();
        QZ_AnalyticsUtility.AdRewardedVideo(Placement);
    }

    private void OnSkip(FreeBoosterSkipEvent e) => Close();
}
