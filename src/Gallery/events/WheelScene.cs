/*
 * Opens the wheel and passes Open itself as the callback, so each call of it brings another wheel.
 */
namespace Gallery;

public sealed class WheelScene() : GalleryScene("wheel", "the prize wheel after a level; it comes again when it has left")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static _ => Open());

    private static void Open() => VZ_UISpinGame.Open(Open);
}
