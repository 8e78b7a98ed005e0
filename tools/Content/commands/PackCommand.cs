/*
 * Holds the lock on the folders for the whole run, and tidies, writes the bundles and plays the
 * lessons only once the check with its packing has succeeded.
 */
namespace Content;

public sealed class PackCommand : ICommand
{
    public string Name => "pack";

    public string Help => "[SOURCE [PACKED]]  checks the content and writes what the game loads";

    public int Run(string[] arguments)
    {
        var folders = ContentFolders.From(arguments);
        using var alone = folders.Lock();
        var sound = CheckCommand.Check(folders, kind => kind.Pack(folders));
        if (sound)
        {
            folders.Tidy();
            Bundles.Write(folders);
        }
        return sound && LessonPlays.Play(folders, seeds: 1, onlyChanged: true) ? 0 : 1;
    }
}
