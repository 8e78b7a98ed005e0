/*
 * Checks the content rules first, then plays levels and lessons, and turns the outcome into the
 * exit code; Check is static, so it can also run without the plays.
 */
namespace Content;

public sealed class CheckCommand : ICommand
{
    private const int LessonSeeds = 20;

    public string Name => "check";

    public string Help => "[SOURCE]  names every broken rule of the content with its file and line, and plays all levels and lessons";

    public int Run(string[] arguments)
    {
        var folders = ContentFolders.From(arguments);
        // Each stage runs only if the one before it passed, so broken content is not played.
        var isSound = Check(folders) && PlayCommand.Play(folders, LevelContent.Files(folders)) && LessonPlays.Play(folders, LessonSeeds, onlyChanged: false);
        return isSound ? 0 : 1;
    }

    /// <summary>Prints what is wrong.</summary>
    /// <param name="whenSound">Called for each kind without a broken rule.</param>
    /// <returns>Whether nothing is wrong.</returns>
    public static bool Check(ContentFolders folders, Action<IContentKind>? whenSound = null)
    {
        // Kinds are checked in parallel, each with its own Problems, and AsOrdered keeps the
        // report in the order of All. For the same reason whenSound may be called from several
        // threads at once.
        var lines = IContentKind.All.AsParallel().AsOrdered().SelectMany(kind =>
        {
            var problems = new Problems();
            kind.Check(folders, problems);
            if (problems.Lines.Count == 0)
                whenSound?.Invoke(kind);
            return problems.Lines;
        }).ToList();
        var names = new Problems();
        AskedNames.Check(folders, names);
        lines.AddRange(names.Lines);

        foreach (var line in lines)
            Console.Error.WriteLine(line);
        Console.WriteLine(lines.Count == 0 ? "content: no problems" : $"content: {lines.Count} problems");
        return lines.Count == 0;
    }
}
