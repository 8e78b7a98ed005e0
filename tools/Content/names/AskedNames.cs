using System.Diagnostics;
using System.Text.RegularExpressions;
using Engine;

namespace Content;

/// <summary>
/// Finds pictures and sounds that the game asks for by name and nobody has made. It builds every template and scene once
/// and listens to what they ask for, and reads the source code for names that are only asked for while playing.
/// </summary>
public sealed partial class AskedNames
{
    /// <summary>Commands that are posted like sounds. A sound of that name would make them audible.</summary>
    private static readonly HashSet<string> Commands =
        ["StopBgm", "PlayMatchBgm", "ResumeMatchBgm", "StopPuzzleSFX", "StopWallPaper", "WindEnd", "Mute", "PauseBgm"];

    private readonly string code;
    private readonly Problems problems;
    private readonly HashSet<string> pictures, sounds;
    private readonly HashSet<string> reported = [];

    private AskedNames(ContentFolders folders, Problems problems)
    {
        code = Path.GetFullPath(Path.Combine(folders.Source, "..", "src", "Game"));
        this.problems = problems;
        pictures = ArtContent.Names(folders);
        sounds = SoundContent.Names(folders);
    }

    public static void Check(ContentFolders folders, Problems problems)
    {
        var names = new AskedNames(folders, problems);
        if (names.pictures.Count == 0)
            return;
        foreach (var name in names.sounds.Intersect(Commands))
            problems.Add($"sounds/recipes/{name}.json", 0, "the game posts this name as a command, which must stay silent");
        names.Listen();
        names.Read();
    }

    private void Listen()
    {
        using var host = new Host(new HostOptions { Assets = new Listener(this) });
        Build(host);
    }

    private static void Build(Host host)
    {
        GameScenes.Register(host);
        foreach (var path in host.Templates.Paths.ToList())
            Try(() => host.Templates.Build(path));
        foreach (var scene in host.Scenes.Names.ToList())
            Try(() => host.Scenes.Build(scene).Count());

        // What needs a running game to be built is heard in the tests, which play it.
        static void Try(Action build)
        {
            try
            {
                build();
            }
            catch (Exception)
            {
            }
        }
    }

    private void Read()
    {
        if (!Directory.Exists(code))
            return;
        foreach (var file in Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var number = 0;
            foreach (var line in File.ReadLines(file))
            {
                number++;
                foreach (Match match in Picture().Matches(line))
                    Expect(pictures, match.Groups[1].Value, "picture", file, number);
                foreach (Match match in Sound().Matches(line))
                    foreach (Capture name in match.Groups["name"].Captures)
                        if (!Commands.Contains(name.Value))
                            Expect(sounds, name.Value, "sound", file, number);
            }
        }
    }

    private void Expect(HashSet<string> made, string name, string kind, string file, int line)
    {
        if (name != "" && !made.Contains(name) && reported.Add(name))
            problems.Add(Path.GetRelativePath(Path.Combine(code, "..", ".."), file), line, $"there is no {kind} '{name}'");
    }

    [GeneratedRegex("""\b(?:Sprite|Kit\.Picture|Kit\.Board)\("([^"]*)"[,)]""")]
    private static partial Regex Picture();

    [GeneratedRegex("""(?:PlaySFX\("|PostEvent\([\w.]*EventType\.|EventType GetClickEvent\(\) => [\w.]*EventType\.|(?:SoundName|ClickEvent|HurtEvent|PopEvent) = ")(?<name>\w+)|(?:PopSounds|SoundEffects) = \[(?:"(?<name>\w+)",? ?)+""")]
    private static partial Regex Sound();

    private sealed class Listener(AskedNames names) : AssetSource
    {
        public override Sprite Sprite(string name)
        {
            if (!names.pictures.Contains(name) && new StackTrace(true).GetFrames().FirstOrDefault(IsAsking) is { } asking)
                names.Expect(names.pictures, name, "picture", asking.GetFileName()!, asking.GetFileLineNumber());
            return new Sprite { Name = name, Size = new(1, 1) };
        }

        public override AudioClip Clip(string name) => new(name, 1);

        /// <summary>Passes over the short helpers that only hand the name on.</summary>
        private bool IsAsking(StackFrame frame) =>
            frame.GetFileName() is { } file && file.StartsWith(names.code, StringComparison.Ordinal)
            && frame.GetMethod()?.Name != nameof(Sprite) && Path.GetFileNameWithoutExtension(file) != nameof(PuzzleSprites);
    }
}
