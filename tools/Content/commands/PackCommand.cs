namespace Content;

public sealed class PackCommand : ICommand
{
    public string Name => "pack";

    public string Help => "[SOURCE [PACKED]]  checks the content and writes what the game loads";

    public int Run(string[] arguments)
    {
        var folders = ContentFolders.From(arguments);
        if (!CheckCommand.Check(folders))
            return 1;
        foreach (var kind in IContentKind.All)
            kind.Pack(folders);
        return 0;
    }
}
