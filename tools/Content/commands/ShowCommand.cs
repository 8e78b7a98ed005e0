/*
 * Reads one level and prints it in the form in which people write levels, with a map of cell
 * numbers below. Problems go to standard error, so the printed level can be sent to a file by
 * itself.
 */
namespace Content;

public sealed class ShowCommand : ICommand
{
    public string Name => "show";

    public string Help => "LEVEL [SOURCE]  prints a level as the game reads it, and the numbers of its cells; LEVEL is a number, a name or a file";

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
        // Only the first board gets numbers. Its cells are cut into rows of the board's width, and
        // the last row is printed first; holes and generators show a dot, as wide as a number to
        // keep the columns straight.
        if (level.IsComplete)
            Console.Write(LevelPrinter.Print(level.Data) + CellNumbers(level.Data.Boards[0]));
        return level.IsComplete ? 0 : 1;
    }

    /// <summary>The numbers by which lessons name the cells, as a note.</summary>
    private static string CellNumbers(QZ_GameLevelData board) => "# cells\n" + string.Concat(LevelText.Cells(board).Chunk(board.Width).Reverse().Select(row =>
        $"#{string.Concat(row.Select(at => at.Cell.InvalidBlock || at.Cell.Generating ? "   ." : $"{board.CoordToIndex(at.X, at.Y),4}"))}\n"));
}
