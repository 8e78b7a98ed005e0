namespace Gallery;

public sealed class ProductsScene() : GalleryScene("products", "a button for every product of the store")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Build(static _ =>
        Host.Current.Scenes.Add(ButtonColumn.Build(StoreProduct.All().Select(static product => (product.Id, (Action)(() => StorePurchase.Begin(product.Id)))))));
}
