/*
 * Opens the coin shop panel, which needs no sample data, on the store stage.
 */
namespace Gallery;

public sealed class CoinShopScene() : GalleryScene("coin-shop", "the shop of packs and coins")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIDiamondView.Panel);
}
