/*
 * Plays each level with many seeds in worker processes and prints one row of figures for each
 * level. Run serves both sides: without a share it starts the workers, reads their lines as
 * Outcome and groups them by level; with a share it hands over to Play, which writes one Outcome
 * for each game. Write and Read must therefore agree on the order of the fields. Lost games don't
 * change the exit status, but a fault in any game makes it 1.
 */
using System.Diagnostics;
using Engine;

namespace Content;

/// <summary>Plays levels many times, to see how hard they are and whether one ever hangs.</summary>
public sealed class RateCommand : ICommand
{
    private const int Games = 200, MixedGames = 500;

    /// <summary>Seconds from the win to the prize.</summary>
    private const float LongestBonus = 90;

    /// <summary>Stands for another level in each game.</summary>
    private const string Mixed = "mixed";

    public string Name => "rate";

    public string Help =>
        $"LEVEL ...  plays each of these levels {Games} times and prints how many games were won, "
        + "and the scores that all, three in four and one in six of these reached; "
        + $"1-20 stands for all between, gallery for one of each obstacle, {Mixed} for random mixtures of them";

    public int Run(string[] arguments)
    {
        // The share takes up the last three arguments of a worker, so they are cut off before the
        // rest is read as levels.
        if (Workers.ShareOf(arguments) is var (part, parts))
            return Play(part, parts, Levels(arguments[..^3]));

        var lines = Workers.Run([Name, .. arguments]);
        Console.WriteLine("         level    won   moves left   lacking   slowest game   scores");
        // The length of the name goes first to keep numbers in order: by text alone, 10 would come
        // before 9.
        foreach (var level in lines.Select(Outcome.Read).GroupBy(game => game.Level).OrderBy(level => level.Key.Length).ThenBy(level => level.Key))
        {
            var won = level.Where(game => game.Won).ToList();
            var lost = level.Where(game => !game.Won).ToList();
            Console.WriteLine($"{level.Key,14} {won.Count * 100.0 / level.Count(),5:0}% {Mean(won, game => game.Moves),12:0.0} "
                + $"{Mean(lost, game => game.Lacking),9:0.0} {level.Max(game => game.Seconds),12:0.0} s   "
                + $"{Reached(won, 1)} {Reached(won, 0.75f)} {Reached(won, 1 / 6f)}");
            foreach (var fault in level.Where(game => game.Fault != "").Take(3))
                Console.WriteLine($"      game {fault.Seed}: {fault.Fault}");
        }
        return lines.TrueForAll(line => Outcome.Read(line).Fault == "") ? 0 : 1;

        // The score that this share of the games reached or beat. Of 10 games, 0.75 gives 7.5,
        // rounded up to 8, so the eighth best score at index 7; a share of 1 gives the lowest.
        // Without games the index is -1, and the result is 0.
        static int Reached(List<Outcome> games, float share) =>
            games.Select(game => game.Score).OrderDescending().ElementAtOrDefault((int)MathF.Ceiling(games.Count * share) - 1);

        // DefaultIfEmpty puts in a single 0, since Average throws on an empty list, as when all
        // games of a level were won and none lost.
        static double Mean(List<Outcome> games, Func<Outcome, int> of) => games.Select(of).DefaultIfEmpty().Average();
    }

    /// <summary>
    /// Turns the arguments into names of levels: "3-5" becomes 3, 4 and 5, and gallery the names of
    /// its files. A name with a dash whose parts aren't both numbers stays whole.
    /// </summary>
    private static IEnumerable<string> Levels(string[] arguments) => arguments.SelectMany(argument =>
        argument == "gallery" ? LevelContent.GalleryFiles(ContentFolders.From([])).Select(file => Path.GetFileNameWithoutExtension(file))
        : argument.Split('-') is [var from, var to] && int.TryParse(from, out var first) && int.TryParse(to, out var last)
            ? Enumerable.Range(first, last - first + 1).Select(level => $"{level}")
        : [argument]);

    /// <summary>
    /// A number is played as the level of that number and any other name as a level by name. For
    /// the mixed level the seed also goes into the text of the level itself, not just into the
    /// game.
    /// </summary>
    private static PlayedLevel Start(AssetSource assets, string level, int seed) =>
        int.TryParse(level, out var number) ? new PlayedLevel(assets, number, seed: seed)
        : level == Mixed ? new PlayedLevel(new OneMoreLevel(assets, MixedLevel.Text(seed)), 2, OneMoreLevel.Name, seed)
        : new PlayedLevel(assets, 2, level, seed);

    private static int Play(int part, int parts, IEnumerable<string> levels)
    {
        var assets = new ContentSource(ContentFolders.From([]).Packed);
        // Each worker takes every parts-th seed, beginning with its own part, for each level. So
        // all the workers have a share in each level, and a slow one isn't left to one of them.
        foreach (var name in levels)
            for (var seed = part; seed < (name == Mixed ? MixedGames : Games); seed += parts)
            {
                // Starts before the level is built, so the time covers loading, playing and the
                // wait after a win.
                var watch = Stopwatch.StartNew();
                using var game = Start(assets, name, seed);
                var fault = game.TryPlay() ? "" : "hangs: " + game.Describe();
                var level = PlayedLevel.Game.Level;
                // Read before the wait below, during which the game runs on and could still change
                // them.
                var (won, moves, lacking) = (level.TrueForWin, level.LeftStep, PlayedLevel.Game.GetTotalTargetLeftCount());
                // A negative result means that the game wasn't over within LongestBonus. A won
                // game that doesn't end counts as hanging, too.
                if (won && game.Wait(static () => PlayedLevel.Game.State == GameState.GameOver, LongestBonus) < 0)
                    fault = "hangs after the win: " + game.Describe();
                // A hang comes first; the game's own faults are looked at only without one, and
                // just the first is kept.
                if (fault == "")
                    fault = game.Faults.FirstOrDefault() ?? "";
                // Read only after the wait, so that points which come in between the win and the
                // end of the game count.
                var score = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.Score;
                Console.WriteLine(new Outcome(name, seed, won, moves, lacking, score, watch.Elapsed.TotalSeconds, fault).Write());
            }
        return 0;
    }

    /// <summary>How one game ended; one line between processes.</summary>
    private sealed record Outcome(string Level, int Seed, bool Won, int Moves, int Lacking, int Score, double Seconds, string Fault)
    {
        /// <summary>
        /// Line breaks in the fault become bars, because one game must stay on one line.
        /// </summary>
        public string Write() => $"{Level}\t{Seed}\t{Won}\t{Moves}\t{Lacking}\t{Score}\t{Seconds}\t{Fault.ReplaceLineEndings(" | ")}";

        /// <summary>
        /// The last pattern takes all fields after the seventh, so a fault that has tabs in it is
        /// still read, though joined without them. A line with fewer than seven fields throws,
        /// which ends the whole command.
        /// </summary>
        public static Outcome Read(string line) =>
            line.Split('\t') is [var level, var seed, var won, var moves, var lacking, var score, var seconds, .. var fault]
                ? new(
                    level, int.Parse(seed), bool.Parse(won), int.Parse(moves), int.Parse(lacking), int.Parse(score),
                    double.Parse(seconds), string.Concat(fault))
                : throw new InvalidDataException($"A game has answered: {line}");
    }
}
