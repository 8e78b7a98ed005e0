namespace Content;

public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Help => "[SOURCE]  names every broken rule of the content with its file and line";

    public int Run(string[] arguments) => Check(ContentFolders.From(arguments)) ? 0 : 1;

    /// <summary>Prints what is wrong.</summary>
    /// <returns>Whether nothing is.</returns>
    public static bool Check(ContentFolders folders)
    {
        var problems = new Problems();
        foreach (var kind in IContentKind.All)
            kind.Check(folders, problems);

        foreach (var line in problems.Lines)
            Console.Error.WriteLine(line);
        Console.WriteLine(problems.Lines.Count == 0 ? "content: no problems" : $"content: {problems.Lines.Count} problems");
        return problems.Lines.Count == 0;
    }
}
