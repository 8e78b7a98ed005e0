/*
 * Runs the benchmark topics that the arguments name, or the whole table without arguments. One
 * word is measured in this process; otherwise the program starts itself once per chosen topic, one
 * after the other, and adds up the exit codes.
 */
using System.Diagnostics;
using System.Globalization;
using Bench;
using Engine;

// Prints what is measured and what is allowed; the exit code counts the rows that miss. Words choose topics.

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

(string Word, string Title, Func<AssetSource, IEnumerable<Row>> Rows)[] topics =
[
    ("start", "the published game's start and size", Published.Rows),
    ("drawing", "a frame in the window, against a bare loop with the same quads", Drawing.Rows),
    ("garbage", "what a frame at rest leaves for the garbage collector", Garbage.Rows),
    ("stutter", "the slowest frame of a level, up to its quads", Stutter.Rows),
    ("engine", "a made-up board with 200 flying sprites", CrowdedScene.Rows),
    ("map", "the ways to the map and from it", MapTimes.Rows),
    ("lottery", "a frame of the lottery up to its quads, against one of a level", LotteryFrames.Rows),
    ("network", "the network host of a player with sixty levels", NetworkCost.Rows),
    ("pace", "how long the puzzle keeps the player waiting, in game time", static assets => new Pace(assets).Rows()),
];

// Stands before the check of the words, so that this argument need not be a topic.
if (args is [Published.BareWindow])
    return Published.OpenBareWindow();

if (args.Except(topics.Select(topic => topic.Word)).Any())
{
    Console.Error.WriteLine("usage: tools/Bench/run [WORD...]\n" + string.Join('\n', topics.Select(topic => $"  {topic.Word,-10}{topic.Title}")));
    return 2;
}

// Each topic gets a process of its own, since what has run before makes the next thing faster.
if (args.Length != 1)
    return topics.Where(topic => args.Length == 0 || args.Contains(topic.Word)).Sum(topic =>
    {
        // The child gets exactly one word, so it measures and starts no further process. Topics
        // run in table order, and a repeated word counts once: "map start map" runs start, then
        // map.
        using var process = Process.Start(Environment.ProcessPath!, topic.Word);
        process.WaitForExit();
        return process.ExitCode;
    });

// Finds a topic for certain, since unknown words have already ended the program.
var (word, title, rows) = Array.Find(topics, topic => topic.Word == args[0]);
Console.WriteLine($"{word}: {title}");
var missed = 0;
foreach (var row in rows(ContentSource.BesideProgram()))
{
    Console.WriteLine(row);
    missed += row.IsMissed ? 1 : 0;
}
return missed;
