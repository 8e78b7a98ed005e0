/*
 * Checks that storage answers from what was written last while a writer on its own thread brings
 * the changes to disk. Folders placed under the ".new" names make writes fail on purpose, and the
 * Refused event lets a test hold the writer still. Each test works on a temporary folder, which is
 * deleted at the end. The last test looks at the messages given when a folder can't be used.
 */
namespace Tests.Engine;

public sealed class StorageTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("storage");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void Saves_are_seen_at_once_and_reach_a_slow_disk_in_their_order()
    {
        // Made directly on disk before the storage opens, so that the later delete has a real file
        // to remove.
        File.WriteAllText(PathOf("old"), "");
        using var storage = new Storage(folder.FullName);

        // A folder in the way makes the disk refuse a file. The writer tells of it, and stands still for as long as the listener does.
        using var diskGoesOn = new ManualResetEventSlim();
        List<string> statusAtRefusals = [];
        Directory.CreateDirectory(PathOf("first.new"));
        Directory.CreateDirectory(PathOf("stars.new"));
        storage.Refused += why =>
        {
            // The limit keeps a failing test from hanging the writer forever.
            diskGoesOn.Wait(TimeSpan.FromSeconds(10));
            statusAtRefusals.Add(File.Exists(PathOf("status")) ? File.ReadAllText(PathOf("status")) : "none");
            // The message starts with the file's name. With the folder gone, the next try
            // succeeds, which is why "first" and "stars" are on disk in the end.
            Directory.Delete(PathOf(why.Split(' ')[0] + ".new"));
        };

        // Data without bytes still makes a file. This write is refused and halts the writer, so
        // the calls below pile up behind it.
        storage.Write("first", []);
        storage.Write("status", "1"u8);
        storage.Write("status", "2"u8);
        storage.Write("stars", "3"u8);
        storage.Write("status", "4"u8);
        storage.Delete("old");
        Assert.Equal("4"u8, storage.Read("status")!);
        Assert.Equal((false, null), (storage.Has("old"), storage.Read("old")));
        Assert.Equal(["first", "stars", "status"], storage.List());
        // Nothing has reached the disk yet, though the reads above already show the final state.
        Assert.Equal([".lock", "old"], FilesOnDisk());

        diskGoesOn.Set();
        // Waits for the writer to finish and removes the lock file. The using statement disposes a
        // second time, which must do no harm.
        storage.Dispose();
        // When "stars" is refused, "2" is on disk and "4" is not: a later write to a name may not
        // overtake writes to other names.
        Assert.Equal(["none", "2"], statusAtRefusals);
        Assert.Equal(["first", "stars", "status"], FilesOnDisk());
        Assert.Equal("4", File.ReadAllText(PathOf("status")));
    }

    [Fact]
    public void A_save_that_is_refused_as_the_game_ends_is_in_the_log()
    {
        // This folder stays in the way, so the save can't succeed on a later try either.
        Directory.CreateDirectory(PathOf("preferences.json.new"));
        var host = new Host(new HostOptions { Storage = new Storage(folder.FullName) });
        using var refused = new ManualResetEventSlim();
        host.Storage.Refused += _ => refused.Set();
        // Makes sure that the refusal comes from the writer's own thread.
        host.Ended += _ => refused.Wait(TimeSpan.FromSeconds(10));
        host.Preferences.Set("sound", 1);
        host.Dispose();
        Assert.StartsWith("preferences.json could not be saved", Assert.Single(host.Log.Lines).Text);
    }

    [Fact]
    public void Only_a_folder_that_is_in_use_is_said_to_be_so()
    {
        // Disposing the first storage also removes .lock, which frees the name for the link below.
        using (new Storage(folder.FullName))
            Assert.StartsWith("The game already runs", Refusal());

        // It fails as a read-only disk does: with an error that is neither about rights nor about a lock.
        File.CreateSymbolicLink(PathOf(".lock"), PathOf("nowhere/.lock"));
        Assert.StartsWith($"The game can't write to the folder {folder.FullName}", Refusal());

        string Refusal() => Assert.Throws<StartException>(() => new Storage(folder.FullName)).Message;
    }

    private string PathOf(string name) => Path.Combine(folder.FullName, name);

    /// <summary>
    /// Folders are left out, so the ones that stand in the way don't show. Ordinal order puts .lock
    /// first.
    /// </summary>
    private IEnumerable<string> FilesOnDisk() => folder.GetFiles().Select(file => file.Name).Order(StringComparer.Ordinal);
}
