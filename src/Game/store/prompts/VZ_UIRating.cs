/*
 * Sends the player to the rating page or to the feedback form, and closes when either is done.
 * GotoRate notes the rating and leaves the game; the return arrives through HandleAppPaused.
 * Feedback opens over this popup, which stays until FeedbackCloseEvent.
 */
using TamselFramework;

/// <summary>Asks for a rating, or for feedback in its place. It only notes the reward: the level or the map pays it.</summary>
public sealed partial class VZ_UIRating : StorePopup
{
    public const string Panel = "XQ_RatingView";

    private const int RewardCoins = 1000;

    /// <summary>
    /// bRated marks that the player left to rate; bShowReward holds whether the gift is switched
    /// on, as read in HandleStarted.
    /// </summary>
    private bool bRated, bShowReward;

    /// <summary>The badge that promises the coins.</summary>
    public required SceneObject Reward { get; init; }
    public required Skeleton Character { get; init; }

    public static void GotoFeedback() => VZ_UIManager.Instance.ShowPanel(VZ_UIFeedback.Panel);

    public void GotoRate()
    {
        var status = VZ_UserStatusManager.Instance;
        status.SetRatingTime(1);
        ToggleButtonActive(false);
        // Set before the page opens, because the return to the game closes the popup only if it
        // finds this flag.
        bRated = true;
        // Coins are noted just when the badge promised them.
        if (bShowReward)
            status.SetRatingReward(RewardCoins);
        OutsidePage.Open(VZ_GameConstantConfig.Rating_ANDROID);
    }

    public void UserClose() => Close();

    public override void Close()
    {
        base.Close();
        // Cleared so that a later return to the game doesn't close the popup again.
        bRated = false;
    }

    protected override void HandleStarted()
    {
        // One value drives both the badge and the payment, so they agree.
        Reward.Active = bShowReward = VZ_GameValueManager.Instance.GetValue(VZ_GameValueManager.ValueID.RatingGift).Value > 0;
        Character.SetSkin($"{TranslateManager.Instance.CurrentLanguage}");
    }

    protected override void HandleEnabled() => MarloEventManager.Instance.AddListener<FeedbackCloseEvent>(OnFeedbackSent);

    protected override void HandleDisabled() => MarloEventManager.Instance.RemoveListener<FeedbackCloseEvent>(OnFeedbackSent);

    protected override void HandleAppPaused(bool paused)
    {
        if (!paused && bRated)
            Close();
    }

    private void OnFeedbackSent(FeedbackCloseEvent e) => Close();
}
