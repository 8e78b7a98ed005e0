/*
 * Removes random pieces from levels, round after round, and lets the board come to rest in
 * between. Run picks the files, one Play reads them and gathers the problems, and the other plays
 * a single level and adds what it finds through the level itself. Problems from reading count as
 * much as those from playing, and any of them makes the exit status 1.
 */
namespace Content;

public sealed class PlayCommand : ICommand
{
    private const int Rounds = 40;

    public string Name => "play";

    public string Help => "[LEVEL ...]  takes random pieces from levels and reports boards that never come to rest";

    public int Run(string[] arguments)
    {
        var folders = ContentFolders.From([]);
        return Play(folders, arguments.Length > 0 ? arguments.Select(level => LevelContent.FileOf(folders, level)) : LevelContent.Files(folders)) ? 0 : 1;
    }

    /// <summary>Prints which of these levels don't come to rest, and returns whether all do.</summary>
    public static bool Play(ContentFolders folders, IEnumerable<string> files)
    {
        var problems = new Problems();
        var assets = new RuleAssets(folders.Source);
        foreach (var level in files.Select(file => LevelContent.ReadFile(file, problems)).Where(level => level.IsComplete))
            Play(level, assets);

        foreach (var line in problems.Lines)
            Console.Error.WriteLine(line);
        Console.WriteLine(problems.Lines.Count == 0 ? "levels: all come to rest" : $"levels: {problems.Lines.Count} problems");
        return problems.Lines.Count == 0;
    }

    /// <summary>Reports the first thing that goes wrong, with the board as it stands then.</summary>
    public static void Play(LevelText level, Engine.AssetSource assets, int rounds = Rounds)
    {
        using var play = new UnseenLevel(level.Data, assets);
        // The fixed seed draws the same numbers in each run, so that a reported fault can be
        // played again.
        var random = new Random(1);
        // Round 0 checks the board before anything is taken, so 40 rounds make 41 checks.
        for (var round = 0; round <= rounds; round++)
        {
            // A negative Rest means that the board didn't settle; only a settled one is searched
            // for faults.
            if ((play.Rest() < 0 ? play.FindCause() ?? "the board never comes to rest" : play.FindFault()) is { } fault)
            {
                level.Refuse(level.Data, $"{fault}, after {round} rounds\n{play.Print()}");
                return;
            }
            // One to nine pieces, as the upper bound is left out.
            for (var count = random.Next(1, 10); count > 0; count--)
                play.Remove(play.Board.Blocks[random.Next(play.Board.Blocks.Count)]);
        }
    }
}
