namespace Gallery;

public sealed class AdShopScene() : GalleryScene("ad-shop", "the store page with its five gift boxes")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Build(static stage => stage.Children.Add(VZ_UIWatchADShop.Template()));
}
