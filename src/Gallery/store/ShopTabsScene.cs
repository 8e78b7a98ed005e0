/*
 * Shows the shop page, starting on its item tab, on a plain stage without the store's coin
 * counter.
 */
namespace Gallery;

public sealed class ShopTabsScene() : GalleryScene("shop-tabs", "the shop page with three tabs")
{
    public override IEnumerable<SceneObject> Build() =>
        GalleryStage.Build(static stage => stage.Object.Children.Add(VZ_GameShopMain.Template(VZ_GameShopMain.ShopViewType.Item)));
}
