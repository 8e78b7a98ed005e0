/*
 * Offers the gift and turns a watched video into a paper plane. OnLastStepMoveGiftShowEvent brings
 * the gift out of a cell and makes its button tappable after the landing; a tap runs
 * OnBonusPackageClick, which shows the video and raises FreeBoosterEvent or FreeBoosterSkipEvent
 * by its outcome. The handlers of those two put the gift away, the first after trying to send a
 * plane to a block. Only the events connect the video to the board.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

namespace Quarvel.UI;

/// <summary>The gift of a long level: for a video a paper plane clears a part of the board.</summary>
public sealed partial class QZ_NerraHUD
{
    private const EPlacement GiftPlacement = EPlacement.PackageReward;

    private RewardedVideo? giftVideo;

    public required Skeleton LastFiveBonusAnim { get; init; }
    public required Button LastFiveBonusButton { get; init; }

    public static bool CanWatchAd() => QZ_MonetizationUtility.IsReadyForPlacement(GiftPlacement);

    public void OnBonusPackageClick()
    {
        if (!QZ_NerraGameMain.CanPlayerClick || QZ_MonetizationUtility.IsLastVideoUndecided)
            return;
        QZ_MonetizationUtility.ClickRewardedVideoEntry(GiftPlacement, true);
        var status = VZ_UserStatusManager.Instance;
        // Written before the video starts, so the level after the last cleared one is marked
        // however the video ends.
        status.SetLastBonusLevel(status.GetClearedLevel() + 1);
        VZ_GameSoundManager.Instance?.PlaySFX(VZ_GameSoundManager.Instance.defaultButtonSoundName);
        // The callback is static and holds no display; it answers through events, whose listeners
        // are gone once the display is destroyed. The handle is kept for HandleDestroyed.
        giftVideo = RewardedVideo.Show(GiftPlacement, static isRewarded =>
        {
            if (isRewarded)
                MarloEventManager.Instance.Raise(new FreeBoosterEvent());
            else
                MarloEventManager.Instance.Raise(new FreeBoosterSkipEvent());
        });
    }

    /// <summary>Jumps out of the tapped cell and flies to its place.</summary>
    private void OnLastStepMoveGiftShowEvent(OnLastStepMoveGiftShow e)
    {
        const float flight = 0.5f;
        if (!CanWatchAd() || QZ_NerraGameMain.Instance.State != GameState.Running)
            return;
        var gift = LastFiveBonusAnim.Object;
        var group = gift.Get<CanvasGroup>()!;
        // Until it has landed, taps go to the board below it. One on the gift would stop its flight.
        LastFiveBonusButton.Enabled = group.TakesPointer = false;
        // Moved before it is shown, so it does not flash up at its resting place.
        gift.WorldPosition = e.PuzzleNodePosition;
        gift.Active = true;
        LastFiveBonusAnim.Play("in2", whenDone: () =>
        {
            var home = gift.Parent!.WorldPosition;
            // The path bends one unit above the midpoint: from (0, 2) to a home at (4, 0) it
            // passes (2, 2).
            var above = ((gift.WorldPosition + home) / 2 + Vector3.UnitY) with { Z = 0 };
            gift.PathTo([above, home], flight).OnComplete(() =>
            {
                LastFiveBonusAnim.Play("tip_small3", loop: true);
                LastFiveBonusButton.Enabled = group.TakesPointer = true;
            });
        });
    }

    private void OnFreeBoosterEvent(FreeBoosterEvent e)
    {
        if (!QZ_NerraGameMain.IsGamePlaying)
            return;
        var scene = QZ_NerraGameMain.QZ_NerraScene;
        // The pattern wants exactly one target. With none, or without a plane, nothing flies, but
        // the gift still goes away below.
        if (QZ_PlaneUtility.GetTargetBlock(scene.CurrentBoard, null, 1) is [var target]
            && QZ_GamePlane.CreatePlane(LastFiveBonusAnim.Object.WorldPosition) is { } plane)
        {
            plane.Setup(0, 1);
            // Entered before the flight and taken out on arrival; a flight that ended without the
            // callback would leave the block listed.
            QZ_PlaneUtility.AddTargetingBlock(target);
            plane.MarkTargetHint(target);
            plane.StartFly(target, () =>
            {
                plane.PlayPopEffect();
                QZ_PlaneUtility.RemoveTargetingBlock(target);
                QZ_NerraPopGroupFactory.CreatPuzzlePopGroup(QZ_NerraPatternGroup.Pattern.Area, target)!.Pop();
                QZ_GameNerraNodeItemArea.ShowPopEffect(target);
            });
        }
        scene.ResetIndicates();
        LastFiveBonusAnim.Object.Active = false;
    }

    private void OnFreeBoosterSkipEvent(FreeBoosterSkipEvent e) => LastFiveBonusAnim.Object.Active = false;

    /// <summary>
    /// The track names Box and Glow must equal the names of the children. In tip_small3 each track
    /// ends on its first value, so the loop does not jump.
    /// </summary>
    private static SceneObject Gift(Action click)
    {
        const float enter = 0.7f, tip = 1.6f;
        var box = Kit.Picture("icon-gift", 1.1f);
        box.Name = "Box";
        var badge = Kit.Decor("icon-video", 0.6f).At(44, -40);
        box.Children.Add(badge);
        var glow = Kit.Picture("glow", 0.9f);
        (glow.Name, glow.Image.Color, glow.Image.TakesPointer) = ("Glow", Kit.Pale.WithAlpha(0.8f), false);
        var gift = new SceneObject("Gift")
        {
            Active = false,
            Size = new(150),
            Components =
            {
                new CanvasGroup(),
                new Skeleton
                {
                    Clips =
                    {
                        new Clip("in2", enter).Scale("Box", (0, 0), (0.25f, 1.5f), (0.4f, 1.25f), (enter, 1.3f))
                            .Turn("Box", (0, -40), (0.3f, 8), (0.45f, -5), (enter, 0))
                            .Scale("Glow", (0, 0), (0.3f, 1.7f), (enter, 1.4f)),
                        new Clip("tip_small3", tip, loop: true).Turn("Box", (0, 0), (0.1f, -9), (0.25f, 9), (0.4f, -7), (0.55f, 0), (tip, 0))
                            .Scale("Box", (0, 1), (0.25f, 1.12f), (0.55f, 1), (tip, 1)).Scale("Glow", (0, 0.9f), (tip / 2, 1.1f), (tip, 0.9f)),
                    },
                },
            },
            Children = { glow, box },
        };
        return Kit.Press(gift, click);
    }
}
