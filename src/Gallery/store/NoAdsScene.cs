/*
 * Opens the offer to remove adverts on the store stage.
 */
namespace Gallery;

public sealed class NoAdsScene() : GalleryScene("no-ads", "the offer to play without adverts")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UINoAdsView.Panel);
}
