/*
 * Opens the panel for a page visit, unfilled, on the store stage.
 */
namespace Gallery;

public sealed class LikeScene() : GalleryScene("like", "coins for a visit to our page")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIFBLikeView.Panel);
}
