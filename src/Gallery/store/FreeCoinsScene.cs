/*
 * Opens the free coins panel directly on the store stage.
 */
namespace Gallery;

public sealed class FreeCoinsScene() : GalleryScene("free-coins", "coins for a video")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIFreeCoinView.Panel);
}
