/*
 * Lists the store's products as buttons with their ids as captions. A click begins the purchase of
 * that id, on a store stage whose counter follows the coins.
 */
namespace Gallery;

public sealed class ProductsScene() : GalleryScene("products", "a button for every product of the store")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Build(static _ =>
        Host.Current.Scenes.Add(ButtonColumn.Build(StoreProduct.All().Select(Button))));

    private static (string, Action) Button(StoreProduct product) => (product.Id, () => StorePurchase.Begin(product.Id));
}
