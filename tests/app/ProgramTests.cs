/*
 * Checks which folder and level the options lead to, and that a start that can't succeed says why.
 * Read parses options in this process without starting a game. Bad options go to the real program
 * instead, as its error output and exit code are what counts there. The tests of saves and of
 * content work in a temporary folder that is deleted afterwards.
 */
extern alias Desktop;

using System.Diagnostics;
using Desktop::Game.Desktop;

namespace Tests.App;

/// <summary>The command line, and the starts that fail.</summary>
public sealed class ProgramTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("start");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>
    /// Null means that no folder was set, as GetFileName passes a null on. A folder given with
    /// --data is kept even beside --autoplay.
    /// </summary>
    [Theory]
    [InlineData("--seed 1 --ads none", "FairgroundBlast")]
    [InlineData("--date 2030-01-01T10:00", null)]
    [InlineData("--country ID", null)]
    [InlineData("--autoplay", null)]
    [InlineData("--level 3", null)]
    [InlineData("--autoplay --data mine", "mine")]
    public void Options_that_would_change_the_progress_get_a_temporary_folder(string arguments, string? expected) =>
        Assert.Equal(expected, Path.GetFileName(Read(arguments).Folder));

    [Theory]
    [InlineData("--level", "nonsense", "There is no level nonsense.")]
    [InlineData("--level", "999", "There is no level 999.")]
    [InlineData("--data", "", "--data takes a folder, not an empty text.")]
    public void A_bad_option_gets_one_line_and_no_game(string option, string value, string line)
    {
        var program = new ProcessStartInfo("dotnet", [typeof(CommandLine).Assembly.Location, option, value, "--after", "0"]) { RedirectStandardError = true };
        using var process = Process.Start(program)!;
        // Reading comes before waiting: a process that fills the pipe stops until somebody reads,
        // and waiting first could then go on for ever.
        Assert.Equal(line, process.StandardError.ReadToEnd().TrimEnd());
        process.WaitForExit();
        Assert.NotEqual(0, process.ExitCode);
    }

    [Fact]
    public void Only_the_map_can_stand_behind_the_last_level()
    {
        // The level count and the assets come from a running game, so one is started just for
        // them.
        using var game = HeadlessGame.OnMap();
        var (last, assets) = (QZ_GameLevelManager.LevelCount, game.Host.Assets);
        // With 50 levels, 50 is fine and 51 is refused, but "--scene map --level 51" is fine again
        // and 52 is not. The word "lost" is accepted as a level too.
        Assert.Equal(
            [true, true, false, true, false],
            new[] { "--level lost", $"--level {last}", $"--level {last + 1}", $"--scene map --level {last + 1}", $"--scene map --level {last + 2}" }
                .Select(arguments => Record.Exception(() => Read(arguments).CheckLevel(assets)) == null));
    }

    [Fact]
    public void A_save_that_cannot_be_read_ends_the_start_with_its_name_and_stays_as_it_is()
    {
        var options = new HeadlessOptions { Folder = folder.FullName };
        // This game only has to write the saves. It is disposed at once so that it lets go of the
        // files.
        HeadlessGame.OnMap(level: 20, options).Dispose();
        var saves = folder.GetFiles().Where(file => file.Extension == "").ToList();
        // Without this, an empty list would let the loop below pass without checking anything.
        Assert.Contains(saves, save => save.Name == VZ_UserStatus.SaveName);

        foreach (var save in saves)
        {
            var before = File.ReadAllBytes(save.FullName);
            // The lock is taken before the game starts and released after it is disposed, so it
            // also covers whatever the game does on its way out. The bytes are compared once it is
            // open again.
            using (Unreadable(save.FullName))
            using (var game = new HeadlessGame(options))
            {
                Assert.StartsWith($"The file {save.FullName} can't be read", StartException.Within(Record.Exception(() => game.Pass(10)))?.Message);
                Assert.Empty(game.Faults);
            }
            Assert.Equal(before, File.ReadAllBytes(save.FullName));
        }
    }

    [Fact]
    public void Missing_content_is_named()
    {
        // The order matters: each round expects the first file still missing to be named, then
        // copies it in so that the next round gets one file further.
        foreach (var file in new[] { PackedArt.File, PackedSounds.File, PackedArt.PageFile(0) })
        {
            var path = Path.Combine(folder.FullName, file);
            Assert.Equal($"The file {path} is missing.", Assert.Throws<StartException>(() => new ContentSource(folder.FullName).Page(0)).Message);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.Copy(Path.Combine(AppContext.BaseDirectory, "content", file), path);
        }
    }

    private static CommandLine Read(string arguments)
    {
        CommandLine? read = null;
        // The callback keeps the parsed options and returns 0 where a game would have been
        // started. Arguments are split at each space, so a value can't contain one.
        CommandLine.Run(arguments.Split(' '), line =>
        {
            read = line;
            return 0;
        });
        return read!;
    }
}
