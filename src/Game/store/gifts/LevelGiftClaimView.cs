/*
 * Hands out the gift of a cleared level, as it is or doubled after a rewarded video. InitView has
 * to store the gift before HandleStarted runs, which lays out the rewards and chooses the buttons
 * from those fields. Either claim button, or an earned video, ends in Claim, which books the items
 * through LevelGiftManager and closes the popup; a video that was not earned closes it without a
 * claim. PostClose then reads isRewarded to decide whether to announce the reward.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>A gift that can be taken, doubled by a video where one is ready. Left unclaimed, it no longer opens by itself.</summary>
public sealed partial class LevelGiftClaimView : LevelGiftView
{
    public const string Panel = "XQ_LevelGiftClaimView";

    private const EPlacement Placement = EPlacement.LevelGift;
    private const float PlainClaimWaits = 1, PlainClaimFades = 1.2f;

    private int rewardLevel;
    private IReadOnlyList<int> rewardIDList = [], rewardCountList = [];
    private bool canDouble = true, isRewarded;

    /// <summary>The offer of a video, with the plain claim that fades in below it.</summary>
    public required SceneObject specialNode { get; init; }
    public required CanvasGroup specialClaimButton { get; init; }

    /// <summary>The plain claim alone.</summary>
    public required SceneObject normalNode { get; init; }

    public void InitView(int level, IReadOnlyList<int> IDList, IReadOnlyList<int> countList, bool doubleGift, Callback? onClose) =>
        (rewardLevel, rewardIDList, rewardCountList, canDouble, closeAction) = (level, IDList, countList, doubleGift, onClose);

    /// <param name="isADMode">Chosen although a video was on offer.</param>
    public void OnClaimButtonClicked(bool isADMode) => Claim(isDouble: false, isADMode);

    public void OnAdButtonClicked() => ShowVideo(Placement, OnVideoEnded, asksFirst: false);

    public override void PostClose()
    {
        // The base runs the close action first, so that action comes before the events below.
        base.PostClose();
        if (isRewarded)
        {
            // Both lists are copied, and the counts are already doubled if Claim doubled them.
            MarloEventManager.Instance.Raise(new ShowRewardAnimEvent([.. rewardIDList], [.. rewardCountList]));
            MarloEventManager.Instance.Raise(new OnLevelGiftClaimEvent());
        }
        VZ_UserStatusManager.Instance.SetStatus(VZ_UserStatus.StatusType.LevelGiftViewOpenFlag, isRewarded ? 0 : 1);
    }

    protected override void HandleStarted()
    {
        LayOut(rewardIDList, rewardCountList);
        // Readiness is asked once, here; the choice of buttons then stays as it is.
        specialNode.Active = canDouble && QZ_MonetizationUtility.IsReadyForPlacement(Placement);
        normalNode.Active = !specialNode.Active;
        if (!specialNode.Active)
            return;
        Lengthen(SecondButton);
        QZ_MonetizationUtility.ShowRewardedVideoEntry(Placement, true);
        // The plain claim starts to appear after 1 second and is fully visible after 2.2.
        EngineTimer.Start(this, PlainClaimWaits, () =>
        {
            specialClaimButton.Object.Active = true;
            specialClaimButton.FadeTo(1, PlainClaimFades);
        });
    }

    private void OnVideoEnded(bool isEarned)
    {
        if (isEarned)
            Claim(isDouble: true, isADMode: true);
        else
            MessageBoxView.ShowInfoView(new TextId("Notice_5").Translate(), Close);
    }

    private void Claim(bool isDouble, bool isADMode)
    {
        LevelGiftManager.Instance.ClaimLevelGift(rewardLevel, isDouble, isADMode);
        // The manager doubles its own counts from the gift's data; this new list serves the
        // animation, so 3 becomes 6 there without touching the list passed in.
        if (isDouble)
            rewardCountList = [.. rewardCountList.Select(static count => 2 * count)];
        // Must precede Close, since PostClose depends on it.
        isRewarded = true;
        KeepDim();
        Close();
    }
}
