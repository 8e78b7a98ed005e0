using System.Globalization;
using System.Numerics;
using Engine.Desktop;
using Quarvel.Air.Monetization;

namespace Game.Desktop;

/// <summary>The options for people who work on the game.</summary>
internal sealed record CommandLine(WindowOptions Window, StartOptions Game, string? Scene, string Data)
{
    private const string Help = """
        Options:
          --scene NAME       starts with this scene
          --level N          opens this level, or one outside the sequence by its name
          --seed N           makes chance repeat itself
          --stock N          gives the player so many of each power and boost
          --boosts 501,503   begins the first level with these boosts
          --ads HOW          pretends that there are ads, which end with reward, fail or close
          --tap X,Y@WHEN     touches this point of a 1080 x 1920 picture, counted from its upper left corner; may be repeated
          --shot FILE        saves a picture of the window and ends
          --shot FILE@WHEN   the same at another time; may be repeated, the game ends after the last one
                             WHEN is a time in seconds, or OBJECT+SECONDS: so long after an object has come into view
          --after SECONDS    when to take a picture without a time (3), or to end in any case
          --speed N          runs so many times as fast
          --step SECONDS     how far each picture takes the game, whatever the machine can do; with a seed, runs are alike
          --data DIR         the folder for saved games
        """;

    /// <summary>None when the game is not to start; why has been said.</summary>
    public static CommandLine? Read(string[] args)
    {
        var texts = new Dictionary<string, string>();
        var taps = new List<(Vector2, Moment)>();
        var shots = new List<string>();
        for (var i = 0; i < args.Length; i += 2)
        {
            if (args[i] is "--help" or "-h")
            {
                Console.WriteLine(Help);
                return null;
            }
            if (i + 1 == args.Length)
                return Refuse($"{args[i]} needs a value.");
            if (args[i] == "--tap" && Tap(args[i + 1]) is { } tap)
                taps.Add(tap);
            else if (args[i] == "--shot")
                shots.Add(args[i + 1]);
            else if (args[i] is "--scene" or "--data" or "--level" || args[i] == "--boosts" && Boosts(args[i + 1]) != null || args[i] == "--ads" && Ads(args[i + 1]) != null
                || args[i] is "--seed" or "--after" or "--speed" or "--step" or "--stock" && Number(args[i + 1]) != null)
                texts[args[i]] = args[i + 1];
            else
                return Refuse($"{args[i]} {args[i + 1]} is not understood.");
        }
        return new CommandLine(
            new WindowOptions
            {
                Title = "Fairground Blast",
                Icon = "icon-coin",
                Border = "#1E2350",
                Shots = [.. shots.Select(text => Picture(text, Value("--after") ?? 3))],
                After = Value("--after"),
                Taps = taps,
                Speed = Value("--speed") ?? 1,
                Step = Value("--step"),
            },
            new StartOptions
            {
                Level = (int?)Value("--level"),
                NamedLevel = Value("--level") == null ? texts.GetValueOrDefault("--level") : null,
                Seed = (int?)Value("--seed"),
                Stock = (int)(Value("--stock") ?? 0),
                Boosts = Boosts(texts.GetValueOrDefault("--boosts") ?? "") ?? [],
                Ads = Ads(texts.GetValueOrDefault("--ads")),
            },
            texts.GetValueOrDefault("--scene"),
            texts.GetValueOrDefault("--data") ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "FairgroundBlast"));

        float? Value(string name) => texts.TryGetValue(name, out var text) ? Number(text) : null;
    }

    private static CommandLine? Refuse(string why)
    {
        Console.Error.WriteLine($"{why}\n{Help}");
        return null;
    }

    private static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && value >= 0 ? value : null;

    private static List<int>? Boosts(string text)
    {
        var ids = text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => int.TryParse(id, out var number) ? number : 0).ToList();
        return ids.TrueForAll(id => id is >= 501 and <= 503) ? ids : null;
    }

    private static PretendedAds.Outcome? Ads(string? text) => Enum.TryParse<PretendedAds.Outcome>(text, ignoreCase: true, out var outcome) ? outcome : null;

    private static (string, Moment) Picture(string text, float after) =>
        text.Split('@') is [var file, var when] ? (file, When(when)) : (text, new Moment(after));

    private static (Vector2, Moment)? Tap(string text) =>
        text.Split(',', '@') is [var x, var y, var when] && Number(x) is { } px && Number(y) is { } py ? (new Vector2(px, py), When(when)) : null;

    private static Moment When(string text)
    {
        if (Number(text) is { } time)
            return new Moment(time);
        return text.Split('+') is [var name, var later] && Number(later) is { } wait ? new Moment(wait, name) : new Moment(0, text);
    }
}
