/*
 * Sets OnMap in the start options and then loads scene 0; the option has to be set before the load
 * for the new scene to find it.
 */
namespace Gallery;

public sealed class MapScene() : GalleryScene("map", "the real game, begun on the map; --level sets the level on its button")
{
    public override IEnumerable<SceneObject> Build() => [new SceneObject(Name).With(new StartsOnMap())];

    private sealed class StartsOnMap : Component
    {
        protected override void HandleCreated()
        {
            StartOptions.Current = StartOptions.Current with { OnMap = true };
            Host.Current.Scenes.Load(0);
        }
    }
}
