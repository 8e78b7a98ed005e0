using Content;

namespace Tests.Packing;

public sealed class AskedNamesTests
{
    [Fact]
    public void A_name_that_nobody_has_made_is_told_with_its_place_in_the_code()
    {
        var root = Directory.CreateTempSubdirectory();
        void Write(string file, string text)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(root.FullName, file))!);
            File.WriteAllText(Path.Combine(root.FullName, file), text);
        }
        Write("content/art/ui/panel.svg", "");
        Write("content/sounds/recipes/Pop.json", "");
        Write("content/sounds/recipes/Mute.json", "");
        Write("src/Game/View.cs", """
            var panel = Assets.Sprite("panel");
            var window = Assets.Sprite("window");
            sound.PlaySFX("Pop");
            audio.PostEvent(WwiseAudioManager.EventType.StopBgm);
            audio.PostEvent(EventType.Bang);
            new Box { HurtEvent = "Crack", PopSounds = ["Pop", "Burst"] };
            """);

        var problems = new Problems();
        AskedNames.Check(new ContentFolders(Path.Combine(root.FullName, "content"), ""), problems);
        root.Delete(recursive: true);

        Assert.Equal(
            [
                "sounds/recipes/Mute.json: the game posts this name as a command, which must stay silent",
                "src/Game/View.cs:2: there is no picture 'window'",
                "src/Game/View.cs:5: there is no sound 'Bang'",
                "src/Game/View.cs:6: there is no sound 'Crack'",
                "src/Game/View.cs:6: there is no sound 'Burst'",
            ],
            problems.Lines.Where(line => !line.Contains("Templates.cs")));
    }
}
