/*
 * Opens each known scene of the gallery in a headless game and waits for its column of buttons. If
 * the column turns up in time, each button gives a line; if not, the scene is printed by its name
 * alone.
 */
using Engine;
using Gallery;

namespace Content;

public sealed class ViewsCommand : ICommand
{
    private const float Loading = 3;

    public string Name => "views";

    public string Help => "[SOURCE [PACKED]]  lists all that the gallery shows, as --scene takes it: each button of a scene, or else the scene";

    public int Run(string[] arguments)
    {
        var assets = new ContentSource(ContentFolders.From(arguments).Packed);
        foreach (var scene in GalleryScene.Known)
        {
            using var game = new HeadlessGame(new() { Assets = assets, Scene = scene.Name });
            // Ends early once the column is there; a wait that runs out is no error.
            game.Wait(() => Column() != null, Loading);
            foreach (var view in Column()?.Children.Select(button => $"{scene.Name}/{button.Name}") ?? [scene.Name])
                Console.WriteLine(view);

            SceneObject? Column() => game.Host.Scenes.FindObject(ButtonColumn.Name);
        }
        return 0;
    }
}
