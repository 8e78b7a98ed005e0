/*
 * Lays one button over a level, which opens the booster offer.
 */
namespace Gallery;

public sealed class FreeBoosterScene() : GalleryScene("free-booster", "a booster for a video, over a running level")
{
    public override IEnumerable<SceneObject> Build() => OverLevel(ButtonColumn.Build(("open", Open)));

    private static void Open()
    {
        // The view belongs to a game in progress, so a click before or after it does nothing.
        if (QZ_NerraGameMain.IsGamePlaying)
            StoreStage.Show<VZ_UIFreeBoosterView>(VZ_UIFreeBoosterView.Panel, static view => view.Setup(0, null));
    }
}
