/*
 * Turns the command line into the settings with which the game starts. The constructor declares
 * the options through Add, which pairs a reader that returns null for bad text with a setter, or
 * through Flag, which takes no text. Run parses the arguments and stops at an error; otherwise the
 * action calls Set, which walks the tokens and calls the setters, and hands the finished object to
 * play. Setters replace Window and Game with changed copies, so the options add up. CheckLevel and
 * OpenClock rely on the setters having run.
 */
using System.CommandLine;
using System.CommandLine.Help;
using System.CommandLine.Parsing;
using System.Globalization;
using System.Numerics;
using Engine;
using Engine.Desktop;
using Gallery;
using StandIns;

namespace Game.Desktop;

/// <summary>The options for people who work on the game. Each is declared once, with its help and what it sets.</summary>
internal sealed class CommandLine
{
    public const string Title = "Fairground Blast";

    /// <summary>
    /// In seconds, for screenshots without a time when --after is not given. The help of --after
    /// names the same 3.
    /// </summary>
    private const float UsualShot = 3;

    private readonly RootCommand command = new("Fairground Blast. With --level, --stock, --boosts, --lessons, --scene, --date, --country or --autoplay, "
        + "and without --data, the game plays in a temporary folder and leaves your progress alone.");
    /// <summary>
    /// Keyed by the option's name with its dashes, which is how Set finds the setter for a token.
    /// </summary>
    private readonly Dictionary<string, Action<string>> setters = [];
    /// <summary>
    /// These wait until all tokens are read, because --after, which gives their time, may stand
    /// later on the line.
    /// </summary>
    private readonly List<string> untimedShots = [];
    /// <summary>
    /// The moment of the latest tap or timed screenshot, from which a WHEN with a + in front
    /// counts. Null until there is one.
    /// </summary>
    private Moment? lastMoment;

    private CommandLine()
    {
        // Only the part before the slash is checked against the known scenes, but Scene keeps the
        // whole text, button included.
        Add("--scene", "NAME[/BUTTON]", "starts with this scene, or with what a button of its column opens",
            text => SceneNames.Contains(text.Split('/')[0]) ? text : null, name => Scene = name, $"one of {string.Join(", ", SceneNames)}");
        // The reader returns a boxed int or a string, and the type decides between Level and
        // NamedLevel.
        Add("--level", "N", "opens this level, or one outside the sequence by its name", Level,
            level => Game = level is int number ? Game with { Level = number } : Game with { NamedLevel = (string)level }, "a whole number from 1, or a name");
        Flag("--lessons", "plays the lessons of --level too", () => Game = Game with { Lessons = true });
        Flag("--developer", "brings the developer panel, and prints the whole log", () => Game = Game with { Developer = true });
        Flag("--autoplay", "taps the board of every level like a sensible player", () => PlaysItself = true);
        Whole("--seed", "makes random draws repeat themselves", seed => Game = Game with { Seed = seed });
        Whole("--stock", "gives the player so many of each power and boost", stock => Game = Game with { Stock = stock });
        Add("--boosts", "501,503", "begins the first level with these boosts", Boosts,
            boosts => Game = Game with { Boosts = boosts }, "item ids from 501 to 503");
        Choice<AdEnding>("--ads", "how every advert ends, after one second; with none, no advert is ever ready", ending => Ads = ending);
        Add("--country", "XX", "the device's country", Code, code => Country = code.ToUpperInvariant(), "two letters");
        Add("--language", "xx", "the device's language, which a new player's game follows", Code, code => Language = code.ToLowerInvariant(), "two letters");
        Add("--server", "ADDRESS", "stands for every server address that is not set", text => text, address => Game = Game with { Server = address });
        Add("--data", "DIR", "the folder for saved games", Filled, folder => Data = folder, "a folder");
        Seconds("--after", "when to take a screenshot without a time (3), or to end in any case", after => Window = Window with { After = after });
        Add("--tap", "WHERE@WHEN", "taps X,Y of a 1080 x 1920 screenshot, or an object by its name as soon as it can be reached. WHEN is a time in "
            + "seconds, or OBJECT+SECONDS: so long after an object has come into view. With a + in front it counts from the tap or screenshot "
            + "before it. May be repeated", Tap, AddTap, "X,Y@WHEN or NAME@WHEN");
        Add("--shot", "FILE[@WHEN]", "saves a screenshot. May be repeated; the game ends after the last one",
            text => Filled(text.Split('@')[0]) == null ? null : text, AddShot, "a file");
        Seconds("--speed", "runs so many times as fast", speed => Window = Window with { Speed = speed }, "N");
        Seconds("--step", "how far each frame takes the game and the device's clock; with --seed and --date, runs are alike. With --shot, only the "
            + "screenshots are drawn", step => Window = Window with { Step = step });
        Add("--date", "2026-05-01T10:00", "the device's date and time at the start; it goes on with the frames", DateAndTime, date => Date = (DateTime)date,
            "a date and time such as 2026-05-01T10:00");
    }

    public WindowOptions Window { get; private set; } = new() { Title = Title, Icon = "icon-coin", Border = Kit.Ink };

    public StartOptions Game { get; private set; } = new();

    public string? Scene { get; private set; }

    public bool PlaysItself { get; private set; }

    public AdEnding? Ads { get; private set; }

    public string? Country { get; private set; }

    public string? Language { get; private set; }

    /// <summary>The folder that was named, or else the player's own. None, for a temporary one, when an option would change their progress.</summary>
    public string? Folder => Data ?? (ChangesProgress ? null : Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "FairgroundBlast"));

    /// <summary>
    /// A new option that alters what the player owns or has reached must be added here, or Folder
    /// leads to their real progress. A value equal to the default, such as --stock 0, does not
    /// count.
    /// </summary>
    private bool ChangesProgress =>
        Scene != null || Date != null || Country != null || PlaysItself
        || Game is not { Level: null, NamedLevel: null, Stock: 0, Boosts.Count: 0, Lessons: false };

    private string? Data { get; set; }

    private DateTime? Date { get; set; }

    private static string[] SceneNames => [.. GalleryScene.Known.Select(scene => scene.Name)];

    /// <summary>Reads the options and plays with them, or prints the help, or says in one line what is wrong.</summary>
    /// <returns>The exit code of the process.</returns>
    public static int Run(string[] args, Func<CommandLine, int> play)
    {
        var line = new CommandLine();
        // The action runs on Invoke, after the validators have passed, so no setter meets a text
        // that its reader refuses.
        line.command.SetAction(result =>
        {
            line.Set(result.Tokens);
            return play(line);
        });
        var result = line.command.Parse(args);
        // Only the first error is printed, and the exit code is 2, while a failed start or run
        // gives 1.
        if (result.Errors is [var error, ..])
        {
            Console.Error.WriteLine(error.Message);
            return 2;
        }
        // The package's own handler would swallow exceptions that Program.cs must see to report a
        // failed start. Without a termination timeout it also leaves SIGINT and SIGTERM to the
        // handlers there.
        var code = result.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false, ProcessTerminationTimeout = null });
        // The package's help knows nothing of the scenes, so their list follows it.
        if (result.Action is HelpAction)
            Console.WriteLine("Scenes:\n" + string.Join('\n', GalleryScene.Known.Select(scene => $"  {scene.Name,-18}{scene.Help}")));
        return code;
    }

    /// <exception cref="StartException">The content has no such level.</exception>
    public void CheckLevel(AssetSource assets)
    {
        // The map can also stand behind the last level.
        if (Game.Level is { } level && !Has(Numbered(level)) && !(Scene == "map" && Has(Numbered(level - 1))))
            throw new StartException($"There is no level {level}.");
        if (Game.NamedLevel is { } name && !Has(name))
            throw new StartException($"There is no level {name}.");

        // A level exists if the assets have bytes at its path. A named level is looked up as
        // typed, whereas Numbered turns 7 into XQ_Level7.
        bool Has(string level) => assets.Bytes(QZ_LevelArrangeData.LevelBackupPath + level) != null;
        static string Numbered(int level) => VZ_LevelConstantConfig.GetNormalLevelFilePrefix() + level;
    }

    /// <summary>The machine's own, unless it must keep in step with the frames.</summary>
    public DeviceClock OpenClock() => Date is { } date ? new SetClock(date)
        : Window.Step != null ? new SetClock(DateTime.UtcNow, TimeZoneInfo.Local) : new DeviceClock();

    /// <summary>In the order of the command line, since a tap or screenshot may count from the one before it.</summary>
    private void Set(IReadOnlyList<Token> tokens)
    {
        // The token after an option is its value. After a flag it may be the next option or
        // nothing, which does no harm since flags ignore the text. A repeated option is set again,
        // so --level 3 --level 5 opens level 5.
        foreach (var (index, token) in tokens.Index())
            if (token.Type == TokenType.Option)
                setters[token.Value](tokens.ElementAtOrDefault(index + 1)?.Value ?? "");
        // By now After is final: --shot a.png --after 5 takes the picture at 5 seconds, and
        // without --after at 3.
        Window = Window with { Shots = [.. Window.Shots, .. untimedShots.Select(file => (file, new Moment(Window.After ?? UsualShot)))] };
    }

    /// <param name="read">None for a text that is refused.</param>
    /// <param name="takes">What the option takes, for the line that refuses.</param>
    private void Add<T>(string name, string value, string help, Func<string, T?> read, Action<T> set, string takes = "") where T : class
    {
        // The array type and the open arity let an option be repeated, which --tap and --shot
        // need.
        var option = new Option<string[]>(name) { Description = help, HelpName = value, Arity = ArgumentArity.OneOrMore };
        option.Validators.Add(result =>
        {
            // Checks every value given to the option and names the first that its reader refuses.
            // An empty one is described in words, as it would not show in the message.
            if (result.Tokens.FirstOrDefault(token => read(token.Value) == null) is { } wrong)
                result.AddError($"{name} takes {takes}, not {Filled(wrong.Value) ?? "an empty text"}.");
        });
        command.Options.Add(option);
        // The text is read a second time here; the validator has already ruled out null.
        setters[name] = text => set(read(text)!);
    }

    /// <summary>
    /// With no arity the flag leaves the following token alone, and its setter drops whatever text
    /// Set passes.
    /// </summary>
    private void Flag(string name, string help, Action set)
    {
        command.Options.Add(new Option<bool>(name) { Description = help, Arity = ArgumentArity.Zero });
        setters[name] = _ => set();
    }

    /// <summary>
    /// Add needs a reference type to tell a refusal by null, so the number travels boxed and is
    /// unboxed for the setter.
    /// </summary>
    private void Whole(string name, string help, Action<int> set) =>
        Add<object>(name, "N", help, text => Whole(text), number => set((int)number), "a whole number");

    /// <summary>
    /// The same boxing as in Whole, for fractions. The unit is only what the help shows: --speed
    /// passes N.
    /// </summary>
    private void Seconds(string name, string help, Action<float> set, string value = "SECONDS") =>
        Add<object>(name, value, help, text => Number(text), number => set((float)number), "a number such as 1.5");

    /// <summary>By name only: the package would take any number for an enum.</summary>
    private void Choice<T>(string name, string help, Action<T> set) where T : struct, Enum
    {
        // The keys are lower-case names and the lookup is exact, so capitals and digits give null
        // and are refused.
        var choices = Enum.GetValues<T>().ToDictionary(choice => $"{choice}".ToLowerInvariant(), choice => (object)choice);
        Add(name, string.Join('|', choices.Keys), help, text => choices.GetValueOrDefault(text),
            choice => set((T)choice), $"one of {string.Join(", ", choices.Keys)}");
    }

    // Numbers are read here, in the invariant culture: the package would read 0.0333 as 333 where a comma is the decimal sign.
    private static int? Whole(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var value) ? value : null;

    /// <summary>
    /// Only digits and a decimal point pass: -1, 1e3 and a text with spaces are refused. The finite
    /// check turns away NaN and numbers too large for a float, which parse as infinity.
    /// </summary>
    private static float? Number(string text) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value) ? value : null;

    /// <summary>
    /// The format is exact, so a text with seconds or a zone is refused.
    /// </summary>
    private static object? DateAndTime(string text) =>
        DateTime.TryParseExact(text, "yyyy-MM-dd'T'HH:mm", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

    private static string? Filled(string text) => string.IsNullOrWhiteSpace(text) ? null : text;

    /// <summary>
    /// Takes either case; the setters bring the country to capitals and the language to small
    /// letters.
    /// </summary>
    private static string? Code(string text) => text.Length == 2 && text.All(char.IsAsciiLetter) ? text : null;

    /// <summary>
    /// 12 is a number and Bonus is a name, while 0 and 12a are neither and give null. Whether the
    /// level exists is left to CheckLevel.
    /// </summary>
    private static object? Level(string text) =>
        Whole(text) is >= 1 and var number ? number : text is [var first, ..] && char.IsAsciiLetter(first) ? text : null;

    /// <summary>
    /// A piece that is no whole number becomes 0, which fails the test against the boost ids, so
    /// one bad piece refuses the whole list.
    /// </summary>
    private static int[]? Boosts(string text) =>
        Array.ConvertAll(text.Split(','), id => Whole(id) ?? 0) is var ids && ids.All(VZ_UserItem.BoostIds.Contains) ? ids : null;

    /// <summary>
    /// Needs exactly one @. A comma before it means a point, so 540,x@2 is refused, whereas Play@2
    /// names an object. The time is not checked here, since text that is no number counts as an
    /// object's name.
    /// </summary>
    private static string[]? Tap(string text) =>
        text.Split('@') is [var where, _] parts && (!where.Contains(',') || Point(where) != null) ? parts : null;

    /// <summary>
    /// Exactly two numbers, both in the form that Number takes, so neither can be negative.
    /// Anything else gives null.
    /// </summary>
    private static Vector2? Point(string text) => text.Split(',') is [var x, var y] && (Number(x), Number(y)) is ({ } px, { } py) ? new Vector2(px, py) : null;

    private void AddTap(string[] parts)
    {
        // No point means that the text is an object's name. The tap then carries the name, and its
        // point is only a filler.
        var (point, when) = (Point(parts[0]), When(parts[1]));
        Window = Window with { Taps = [.. Window.Taps, new ScriptedTap(when, point ?? default, point == null ? parts[0] : null)] };
    }

    private void AddShot(string text)
    {
        // Only a screenshot with a time goes through When. One without leaves lastMoment as it
        // was, so a following + counts from the tap or timed screenshot before it.
        if (text.Split('@') is [var file, var when])
            Window = Window with { Shots = [.. Window.Shots, (file, When(when))] };
        else
            untimedShots.Add(text);
    }

    private Moment When(string text)
    {
        // Must be read before lastMoment is overwritten below, or the new moment could not point
        // back to the one before.
        var after = text.StartsWith('+') ? lastMoment : null;
        // Without this the number would still follow a plus sign, which Number refuses, and the
        // split would begin with an empty name.
        text = text.TrimStart('+');
        // Tries a time, then an object with a wait, then an object alone. 2.5 gives 2.5 seconds,
        // Play+0.5 gives half a second after Play, and Play gives a wait of 0. A following +1
        // gives 1 second, linked to the moment before.
        return lastMoment = Number(text) is { } time ? new Moment(time, null, after)
            : text.Split('+') is [var name, var later] && Number(later) is { } wait ? new Moment(wait, name, after) : new Moment(0, text, after);
    }
}
