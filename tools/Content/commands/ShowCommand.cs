namespace Content;

public sealed class ShowCommand : ICommand
{
    public string Name => "show";

    public string Help => "LEVEL [SOURCE]  prints a level as the game reads it; LEVEL is a number, a name or a file";

    public int Run(string[] arguments)
    {
        if (arguments.Length == 0)
        {
            Console.Error.WriteLine(Help);
            return 2;
        }
        var problems = new Problems();
        var level = LevelContent.ReadFile(LevelContent.FileOf(ContentFolders.From(arguments[1..]), arguments[0]), problems);
        foreach (var line in problems.Lines)
            Console.Error.WriteLine(line);
        if (level.IsComplete)
            Console.Write(LevelPrinter.Print(level.Data));
        return level.IsComplete ? 0 : 1;
    }
}
