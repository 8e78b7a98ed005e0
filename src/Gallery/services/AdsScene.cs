/*
 * Offers buttons for a rewarded video, an interstitial and the consent board. The buttons appear
 * two seconds after the stage is built, because an interstitial asked for before it has loaded
 * could not be shown.
 */
using Quarvel.Air.Monetization;
using TamselFramework;

namespace Gallery;

public sealed class AdsScene() : GalleryScene("ads", "the advert that stands in, with and without a reward, and the question for consent")
{
    /// <summary>Seconds until the first interstitial is loaded.</summary>
    private const float Loading = 2;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static _ => EngineTimer.Instance.StartTimer(Loading, ShowButtons));

    private static void ShowButtons() => Host.Current.Scenes.Add(ButtonColumn.Build(
        ("video", static () => QZ_MonetizationUtility.TryShowRewardedVideo(EPlacement.AddStep)),
        ("interstitial", static () => QZ_MonetizationUtility.TryShowInterstitial(EPlacement.LevelPass)),
        ("consent", QZ_MonetizationPolicyControl.OpenRequestBoard)));
}
