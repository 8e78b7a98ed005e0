using Quarvel.Air.Monetization;

namespace Gallery;

public sealed class AdsScene() : GalleryScene("ads", "the advert that stands in, with and without a reward, and the question for consent")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.WithButtons(
        ("video", static () => QZ_MonetizationUtility.TryShowRewardedVideo(EPlacement.AddStep)),
        ("interstitial", static () => QZ_MonetizationUtility.TryShowInterstitial(EPlacement.LevelPass)),
        ("consent", QZ_MonetizationPolicyControl.OpenRequestBoard));
}
