/*
 * Opens the wheel once the stage is ready and registers Open as its quit handler, so leaving the
 * wheel loads it again.
 */
namespace Gallery;

public sealed class FreeWheelScene() : GalleryScene("free-wheel", "the wheel with 16 slots that needs no video; it comes again when it has left")
{
    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(static _ => Open());

    private static void Open()
    {
        // Without Setup the free wheel stays.
        var popup = VZ_UIManager.Instance.LoadPanel<VZ_UISpinGame>(VZ_UISpinGame.Panel)!;
        popup.SpinNormal.ResetPan();
        popup.RegisterQuit(Open);
        popup.Object.Active = true;
    }
}
