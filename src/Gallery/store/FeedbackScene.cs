/*
 * Opens the feedback form, as it is, on the store stage.
 */
namespace Gallery;

public sealed class FeedbackScene() : GalleryScene("feedback", "the form for a message to us")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIFeedback.Panel);
}
