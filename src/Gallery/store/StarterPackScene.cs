/*
 * Opens the banner of the starter pack on the store stage.
 */
namespace Gallery;

public sealed class StarterPackScene() : GalleryScene("starter-pack", "the banner for the first pack")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIStarterPackTrigger.Panel);
}
