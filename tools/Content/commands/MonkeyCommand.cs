/*
 * Taps through the game with a range of seeds, shares these out among workers and sums up their
 * reports. Run serves both sides: called without a share, it starts workers with its own name and
 * arguments and reads each line they answer as a JSON report; called with a share, it plays those
 * seeds and writes one such line for each. With --trace there are no workers, and the first seed
 * alone is played in this process.
 */
using System.Text.Json;
using Engine;

namespace Content;

/// <summary>Lets a <see cref="Monkey"/> loose on the whole game, once for each seed.</summary>
public sealed class MonkeyCommand : ICommand
{
    private const string Seeds = "0-199";
    private const int Minutes = 10;

    public string Name => "monkey";

    public string Help => $"[SEEDS] [--minutes N] [--workers N] [--trace]  taps wildly through the whole game for {Minutes} minutes with each of the seeds "
        + $"{Seeds}, and prints what went wrong and which views were never reached; --trace prints every action and the log of one seed";

    public int Run(string[] arguments)
    {
        // An argument that begins with a dash is an option, not a range. "5-9" gives the list 5,
        // 9; a plain "7" gives one entry, which then serves as both first and last.
        var range = (arguments is [[not '-', ..] given, ..] ? given : Seeds).Split('-').Select(int.Parse).ToList();
        // Both ends count: 5-9 gives 9 - 5 + 1 = 5 seeds.
        var seeds = Enumerable.Range(range[0], range[^1] - range[0] + 1).ToList();
        var seconds = 60 * (Option("--minutes") ?? Minutes);
        if (arguments.Contains("--trace"))
            return Print([Monkey.Run(seeds[0], seconds, Assets(), Console.WriteLine)]);
        if (Workers.ShareOf(arguments) is not var (part, parts))
            return Print([.. Workers.Run([Name, .. arguments], Option("--workers")).Select(line => JsonSerializer.Deserialize<MonkeyReport>(line)!)]);

        var assets = Assets();
        // Steps through the list by the number of shares, so no two overlap: of 4 shares, share 1
        // takes the entries 1, 5, 9 and so on.
        for (var i = part; i < seeds.Count; i += parts)
            Console.WriteLine(JsonSerializer.Serialize(Monkey.Run(seeds[i], seconds, assets)));
        return 0;

        // Null without the option, so that the caller's default holds. The number has to be the
        // next argument.
        int? Option(string name) => Array.IndexOf(arguments, name) is var at and >= 0 ? int.Parse(arguments[at + 1]) : null;
    }

    private static ContentSource Assets() => new(ContentFolders.From([]).Packed);

    private static int Print(List<MonkeyReport> reports)
    {
        var failed = reports.Where(report => report.Fault != null).OrderBy(report => report.Seed).ToList();
        // Faults with the same first line are printed once, in full for the lowest seed, since the
        // list is already in order.
        foreach (var alike in failed.GroupBy(report => report.Fault!.Split('\n')[0]))
            Console.WriteLine($"{alike.First()}\nThe same with the seeds {string.Join(" ", alike.Select(report => report.Seed))}\n");
        Console.WriteLine($"Never reached: {string.Join(", ", Monkey.AllViews.Except(reports.SelectMany(report => report.Views)))}");
        Console.WriteLine(
            $"{reports.Count} seeds, {reports.Sum(report => report.Taps)} taps, {reports.Sum(report => report.LevelsWon)} levels won, {failed.Count} failed");
        return failed.Count == 0 ? 0 : 1;
    }
}
