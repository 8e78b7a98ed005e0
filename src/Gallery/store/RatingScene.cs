/*
 * Opens the rating question on the store stage.
 */
namespace Gallery;

public sealed class RatingScene() : GalleryScene("rating", "the question for a rating")
{
    public override IEnumerable<SceneObject> Build() => StoreStage.Showing(VZ_UIRating.Panel);
}
