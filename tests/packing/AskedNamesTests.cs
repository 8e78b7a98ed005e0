/*
 * Runs the check of asked names on a small made-up repository and compares the problems it tells.
 * The constructor lays out a content folder with one picture, one sound and one text, and a source
 * folder beside it. Each test adds files or registers templates and then goes through Check, which
 * hands back the lines that were collected. The folder is deleted after each test.
 */
using Content;

namespace Tests.Packing;

public sealed class AskedNamesTests : IDisposable
{
    private readonly DirectoryInfo root = Directory.CreateTempSubdirectory();

    public AskedNamesTests()
    {
        Write("content/art/ui/panel.svg", "");
        Write("content/sounds/recipes/Pop.json", "");
        Write("content/texts/app.csv", "TextId,Translation_En,Translation_ID\nUI_Title_Hello,Hello,Halo\n");
        // Stays empty in the tests about templates, so that the single problem they expect can
        // only come from registering.
        Write("src/Game/View.cs", "");
    }

    public void Dispose() => root.Delete(recursive: true);

    [Fact]
    public void A_name_that_nobody_has_made_is_told_with_its_place_in_the_code()
    {
        Write("content/sounds/recipes/Mute.json", "");
        // Replaces the empty file. The places told below count from the first line of this text.
        // Both results of a conditional are looked up, but not a string in its condition ("cash"),
        // nor a value that is no literal (sound.cashName), nor strings after a call whose own
        // argument is a variable ("on", "off").
        Write("src/Game/View.cs", """
            var panel = Assets.Sprite("panel");
            var window = Assets.Sprite("window");
            sound.PlaySFX("Pop");
            audio.PostEvent(WwiseAudioManager.EventType.StopBgm);
            audio.PostEvent(EventType.Bang);
            new Box { HurtEvent = "Crack", PopSounds = ["Pop", "Burst"] };
            panels.ShowPanel(isNew ? "XQ_Hello" : "XQ_Helo");
            sound.PlaySFX(isCash ? "Clink" : "Pop");
            sound.PlaySFX(Kind(item) == "cash" ? "Pop" : "Clank", 0.1f);
            sound.PlaySFX(isCash ? sound.cashName : "Clonk");
            Kit.Art(isOn ? "panel" : "pane");
            Show(Kit.Art(name), isOn ? "on" : "off");
            """);
        Write("src/StandIns/Sheet.cs", """
            Kit.Label(new TextId("UI_Title_Hello"), 40);
            Kit.Label(new TextId("Helo"), 40);
            """);

        // The order counts too: the recipe comes first, then each source file by line, and names
        // on one line as they are written, so Crack comes before Burst.
        Assert.Equal(
            [
                "sounds/recipes/Mute.json: the game posts this name as a command, which must stay silent",
                "src/Game/View.cs:2: there is no picture 'window'",
                "src/Game/View.cs:5: there is no sound 'Bang'",
                "src/Game/View.cs:6: there is no sound 'Crack'",
                "src/Game/View.cs:6: there is no sound 'Burst'",
                "src/Game/View.cs:7: there is no panel 'XQ_Helo'",
                "src/Game/View.cs:8: there is no sound 'Clink'",
                "src/Game/View.cs:9: there is no sound 'Clank'",
                "src/Game/View.cs:10: there is no sound 'Clonk'",
                "src/Game/View.cs:11: there is no picture 'pane'",
                "src/StandIns/Sheet.cs:2: there is no text 'Helo'",
            ],
            Check(host => host.Templates.RegisterPanel("XQ_Hello", () => new SceneObject())));
    }

    /// <summary>
    /// Registering succeeds here. The exception comes only when the template is built, so the check
    /// has to build what is registered. The pattern leaves the line number open, as it moves with
    /// edits to this file.
    /// </summary>
    [Fact]
    public void A_template_that_throws_is_told_with_its_place() => Assert.Matches(
        @"AskedNamesTests\.cs:\d+: the template UI/Menu/XQ_Hello throws: Object has no text",
        Assert.Single(Check(host => host.Templates.RegisterPanel("XQ_Hello", () => new SceneObject().Text.Object))));

    /// <summary>
    /// The second call throws inside the callback, and the check must turn that into a problem
    /// instead of letting it out.
    /// </summary>
    [Fact]
    public void A_name_that_is_registered_twice_is_told_with_its_place() => Assert.Matches(
        @"AskedNamesTests\.cs:\d+: registering throws: The template UI/Menu/XQ_Hello is registered twice",
        Assert.Single(Check(host =>
        {
            host.Templates.RegisterPanel("XQ_Hello", () => new SceneObject());
            host.Templates.RegisterPanel("XQ_Hello", () => new SceneObject());
        })));

    private IReadOnlyList<string> Check(Action<Host> register)
    {
        var problems = new Problems();
        // Only the content folder is handed over; the sources are found from there.
        AskedNames.Check(new ContentFolders(Path.Combine(root.FullName, "content"), ""), problems, register);
        return problems.Lines;
    }

    private void Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(root.FullName, file))!);
        File.WriteAllText(Path.Combine(root.FullName, file), text);
    }
}
