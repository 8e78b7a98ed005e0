/*
 * Opens the panel that invites to log in, unfilled, on the store stage.
 */
namespace Gallery;

public sealed class ConnectScene() : GalleryScene("connect", "the invitation to log in to the social network")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIFBConnectView.Panel);
}
