namespace Gallery;

public sealed class DoubleCoinScene() : GalleryScene("double-coin", "the weekend of double coins")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIDoubleCoinView.Panel);
}
