/*
 * Shows the welcome-back panel in the gallery with two reward arrays, which differ only in their
 * third number, 5 or 0.
 */
namespace Gallery;

public sealed class WelcomeBackScene() : GalleryScene("welcome-back", "the gifts for a player who comes back")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(("all", () => Open([50, 2, 5, 1])), ("three", () => Open([50, 2, 0, 1])));

    private static void Open(int[] reward) => StoreStage.Show<VZ_UIWelcomebackView>(VZ_UIWelcomebackView.Panel, view => view.Setup(reward));
}
