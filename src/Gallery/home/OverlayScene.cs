/*
 * Makes sure that a loading overlay exists, adds the back key and profile helpers, and offers two
 * buttons: one opens the overlay for a while, the other switches scenes.
 */
using TamselFramework;

namespace Gallery;

public sealed class OverlayScene() : GalleryScene("overlay", "the plain loading overlay, and a switch by index from which Escape leads to the first scene")
{
    private const float StaysClosed = 2;

    public override IEnumerable<SceneObject> Build() => GalleryStage.Build(stage =>
    {
        var scenes = Host.Current.Scenes;
        if (VZ_LoadingSceneProgress.Instance == null)
            scenes.Add(VZ_LoadingSceneProgress.Template());
        scenes.Add(new SceneObject("BackKey").With(new QZ_BackBehaviour()));
        scenes.Add(new SceneObject("ProfileHelper").With(new QZ_DrumoProfileHelper()));
        // The index is looked up by name, so the order of the scenes may change; a missing name
        // would give -1.
        var demo = stage.Object.Add(new QZ_SceneSwitchBehaviour { sceneIndex = scenes.Names.ToList().IndexOf(new DemoScene().Name) });
        scenes.Add(ButtonColumn.Build(("overlay", CloseAndOpen), ("switch", demo.SwitchScene)));
    });

    private static void CloseAndOpen()
    {
        // Relies on Build having provided the overlay; the timer closes the same instance after
        // two seconds.
        var overlay = VZ_LoadingSceneProgress.Instance!;
        overlay.OpenProgress();
        EngineTimer.Start(overlay, StaysClosed, overlay.CloseProgress);
    }
}
