/*
 * Opens a gift package filled with the first entry of the map's reward table. That table must not
 * be empty, or First throws.
 */
namespace Gallery;

public sealed class GiftPackageScene() : GalleryScene("gift-package", "a package of the map opens")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("open", Open));

    private static void Open() =>
        StoreStage.Show<VZ_UIGiftPackageView>(VZ_UIGiftPackageView.Panel, static view => view.Setup(VZ_GameMapRewardManager.Instance.MapRewardDic.First()));
}
