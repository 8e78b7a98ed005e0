/*
 * Shows the advert shop page on the store stage, between a top bar and a tab bar that are mere
 * decoration.
 */
namespace Gallery;

public sealed class AdShopScene() : GalleryScene("ad-shop", "the store page with its five gift boxes")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Build(static stage =>
        stage.Holding(VZ_UIWatchADShop.Template(), Kit.Decor("top-bar").On(540, 100), Kit.Decor("tab-bar").On(540, 1823)));
}
