using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;
using Gallery;

namespace Content;

/// <summary>
/// Finds sprites, sounds, panels and texts that the game asks for by name and nobody has made, and templates that can't be built. It
/// builds every template and scene once and listens to what they ask for, and reads the source code for names that are only asked for
/// while playing.
/// </summary>
public sealed partial class AskedNames
{
    /// <summary>A pattern for an argument that is a name, or a choice as in <c>isCash ? "A" : "B"</c>.</summary>
    private const string FirstArgument = $"""(?:(?:[^(),?]|\([^()]*\))+\? {Value} : )?{Value}[,)]""";
    private const string Value = """(?:"(?<name>[^"]*)"|[\w.]+)""";

    /// <summary>Commands that are posted like sounds. A sound of that name would make them audible.</summary>
    private static readonly HashSet<string> Commands =
        ["StopBgm", "PlayMatchBgm", "ResumeMatchBgm", "StopPuzzleSFX", "StopWallPaper", "WindEnd", "Mute", "PauseBgm"];

    private readonly string root, source;
    private readonly Problems problems;
    private readonly HashSet<string> pictures, sounds, texts;
    private readonly HashSet<string> panels = [], reported = [];

    private AskedNames(ContentFolders folders, Problems problems)
    {
        (source, root) = (folders.Source, Path.GetFullPath(Path.Combine(folders.Source, "..")));
        this.problems = problems;
        pictures = ArtContent.Names(folders);
        sounds = SoundContent.Names(folders);
        texts = [.. TableFile.ReadTexts(source, new Problems()).Rows.Select(row => ((GDETranslateData)row.Data).TextId)];
    }

    /// <param name="register">Makes templates and scenes known; without it, those of the game and the gallery.</param>
    public static void Check(ContentFolders folders, Problems problems, Action<Host>? register = null)
    {
        var names = new AskedNames(folders, problems);
        foreach (var name in names.sounds.Intersect(Commands))
            problems.Add($"sounds/recipes/{name}.json", 0, "the game posts this name as a command, which must stay silent");
        if (names.Listen(register ?? RegisterAll))
            names.Read();
    }

    private static void RegisterAll(Host host)
    {
        GameScenes.Register(host);
        GalleryScene.RegisterAll(host);
    }

    /// <returns>Whether all templates are known.</returns>
    private bool Listen(Action<Host> register)
    {
        using var host = new Host(new HostOptions { Assets = new Listener(this) });
        VZ_GDEDataManagerEx.Load(TableContent.GameData(source));
        if (!Try("registering", () => register(host)))
            return false;
        foreach (var path in host.Templates.Paths.ToList())
        {
            panels.Add(path[(path.LastIndexOf('/') + 1)..]);
            Try($"the template {path}", () => host.Templates.Build(path));
        }
        foreach (var scene in host.Scenes.Names.ToList())
            Try($"the scene {scene}", () => _ = host.Scenes.Build(scene).Count());
        return true;
    }

    private bool Try(string what, Action build)
    {
        try
        {
            build();
            return true;
        }
        catch (Exception exception)
        {
            var (file, line) = Asker(new StackTrace(exception, true));
            problems.Add(Path.GetRelativePath(root, file), line, $"{what} throws: {exception.Message}");
            return false;
        }
    }

    private void Read()
    {
        var code = Directory.EnumerateFiles(Path.Combine(root, "src"), "*.cs", SearchOption.AllDirectories).Where(file => !Generated().IsMatch(file));
        foreach (var file in code.Order(StringComparer.Ordinal))
            foreach (var (index, line) in File.ReadLines(file).Index())
            {
                Find(Picture(), pictures, "picture");
                Find(Sound(), sounds, "sound");
                Find(Panel(), panels, "panel");
                Find(Text(), texts, "text");

                void Find(Regex asking, HashSet<string> made, string kind)
                {
                    for (var match = asking.Match(line); match.Success; match = match.NextMatch())
                        foreach (Capture name in match.Groups["name"].Captures)
                            if (made != sounds || !Commands.Contains(name.Value))
                                Expect(made, name.Value, kind, (file, index + 1));
                }
            }
    }

    private void Expect(HashSet<string> made, string name, string kind, (string File, int Line) place)
    {
        if (name != "" && !made.Contains(name) && reported.Add(name))
            problems.Add(Path.GetRelativePath(root, place.File), place.Line, $"there is no {kind} '{name}'");
    }

    /// <summary>The innermost place that is neither the engine nor one of the short helpers which only hand a name on.</summary>
    private (string File, int Line) Asker(StackTrace trace) =>
        trace.GetFrames().FirstOrDefault(
            static frame => frame.GetFileName() is { } file && !HandsOn().IsMatch(file) && frame.GetMethod()?.Name != "RegisterPanel")
            is { } asking ? (asking.GetFileName()!, asking.GetFileLineNumber()) : (Path.Combine(root, "src"), 0);

    [GeneratedRegex(@"[/\\](?:src[/\\]Engine[/\\].*|(?:Kit(?:\.\w+)?|Parts|PuzzleSprites|AskedNames)\.cs)$")]
    private static partial Regex HandsOn();

    [GeneratedRegex(@"[/\\](?:bin|obj)[/\\]")]
    private static partial Regex Generated();

    [GeneratedRegex($"""\b(?:Sprite|Kit\.(?:Art|Picture|Decor|Board|Halves|SlotIcon))\({FirstArgument}""")]
    private static partial Regex Picture();

    [GeneratedRegex(
        $"""PlaySFX\({FirstArgument}|(?:PostEvent\([\w.]*EventType\.|EventType GetClickEvent\(\) => [\w.]*EventType\.|"""
        + """(?:SoundName|ClickEvent|HurtEvent|PopEvent) = ")(?<name>\w+)|(?:PopSounds|SoundEffects) = \[(?:"(?<name>\w+)",? ?)+""")]
    private static partial Regex Sound();

    /// <summary>What is opened as a panel, and whatever is named like one.</summary>
    [GeneratedRegex("""(?:Load|Show|Pop)\w*Panel(?:<\w+>)?\((?:\w+, )?"(?<name>\w+)"|"(?<name>XQ_(?!Level\d*")\w+)"(?! \+)""")]
    private static partial Regex Panel();

    /// <summary>What is translated, and whatever is named like a text. A name that ends in "_" only begins one.</summary>
    [GeneratedRegex("""(?:Translate|TextId)\("(?<name>\w+)"[,)]|"(?<name>(?:UI_[A-Za-z]+|StandIn|Tutorial|ItemDesc|Notice)_\w*[^\W_])"(?! \+)""")]
    private static partial Regex Text();

    private sealed class Listener(AskedNames names) : AssetSource
    {
        public override Sprite Sprite(string name)
        {
            if (!names.pictures.Contains(name))
                names.Expect(names.pictures, name, "picture", names.Asker(new StackTrace(true)));
            return new Sprite { Name = name, Size = new(1, 1) };
        }

        public override AudioClip Clip(string name) => new(name, 1);
    }
}
