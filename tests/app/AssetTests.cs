/*
 * Checks where an asset comes from: built into the game, in a shipped bundle, or in one downloaded
 * from a server. A test fills the shipped files and perhaps a ContentServer, then calls Download,
 * which starts a new host and steps it until the download has ended. Text loads through the game's
 * own asset manager. The temporary folder outlasts the hosts of a test, so a later host finds what
 * an earlier one stored.
 */
using Engine;

namespace Tests.App;

public sealed class AssetTests : IDisposable
{
    /// <summary>
    /// It hides System.IO.Path in this class, which is why that one is written out in full.
    /// </summary>
    private const string Path = "Assets/ABBundleSource/Notes/Hello";

    private readonly string folder = Directory.CreateTempSubdirectory("assets").FullName;
    private readonly ShippedFiles shipped = new();
    private Host host;

    public AssetTests() => host = Start();

    public void Dispose()
    {
        host.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static VZ_GameAssetManager Assets => VZ_GameAssetManager.Instance;

    private Host Start(WebClient? server = null)
    {
        // The old host has to go before the next one starts, as the game's statics belong to the
        // running host. There is none yet when the constructor calls this.
        host?.Dispose();
        return host = new Host(new HostOptions { Assets = shipped, Storage = new Storage(folder), Web = server ?? new WebClient() });
    }

    private void Download(ContentServer? server = null)
    {
        Start(server);
        Assets.Url = server == null ? "" : "https://content.example";
        Assets.StartDownloading();
        // At most 300 steps of a tenth of a second, so a download that hangs fails the assertion
        // after 30 seconds of game time instead of blocking the run.
        for (var i = 0; i < 300 && !Assets.IsDownloadEnd(); i++)
            host.Step(1 / 10f);
        Assert.True(Assets.IsDownloadEnd());
    }

    private static string? Text(string path = Path) => Assets.LoadAsset<TextAsset>(path)?.Text;

    private static ContentServer ServerWith(string text)
    {
        var (server, bundle) = (new ContentServer(), ShippedFiles.Zip(("hello", text)));
        server.Files["notes"] = bundle;
        // The hash is taken from the bundle as it is now. A test that swaps the file afterwards
        // gets one that no longer fits its table.
        server.Add("GameBundleTable.txt", $"8\nnotes {BundleCache.HashOf(bundle)}\n");
        server.Add("GameAssetTable.txt", $$"""{ "{{Path.ToLowerInvariant()}}": "notes" }""");
        return server;
    }

    [Fact]
    public void Bundles_serve_their_paths_after_the_download_and_all_else_ships()
    {
        shipped.AddBundle("notes", (Path, "from the bundle"));
        shipped.Add("puzzle/note", "built in");
        // A loose file under a path that belongs to a bundle must not be served, not even before
        // the download.
        shipped.Add(Path, "not to be found here");
        Start();
        Assert.Equal("built in", Text("Puzzle/Note"));
        Assert.Equal("built in", Text("assets/Resources/PUZZLE/note"));
        Assert.Null(Text());
        Download();
        Assert.Equal("from the bundle", Text());
        Assert.Equal("from the bundle", Text(Path.ToUpperInvariant()));
        Assert.Equal("built in", Text("Puzzle/Note"));
        Assert.Equal("1.2.0#0(7)[1]", Assets.GetBundleVersionAndId());

        Assets.UnloadAsset(["notes"]);
        // An unloaded bundle still counts as present, though its asset no longer loads.
        Assert.Equal((true, null), (Assets.HaveBundle("notes"), Text()));
    }

    [Fact]
    public void The_server_goes_first_and_its_bundle_is_still_there_without_it()
    {
        shipped.AddBundle("notes", (Path, "shipped"));
        var server = ServerWith("new");
        Download(server);
        Assert.Equal("new", Text());
        // This host has no content server, so "new" can only come from the folder.
        Download();
        Assert.Equal("new", Text());

        // Without the downloaded file the shipped copy counts, and does not take the place of the new one for good.
        host.Dispose();
        Directory.Delete(System.IO.Path.Combine(folder, "AssetBundles"), recursive: true);
        Download();
        Assert.Equal("shipped", Text());
        Download(server);
        Assert.Equal("new", Text());
    }

    [Fact]
    public void Tables_that_do_not_both_arrive_are_both_taken_from_the_game()
    {
        shipped.AddBundle("notes", (Path, "shipped"));
        var server = ServerWith("new");
        // The bundle table still arrives. Used with the game's own asset table it would mix two
        // versions, so "shipped" is expected.
        server.Files.Remove("GameAssetTable.txt");
        Download(server);
        Assert.Equal("shipped", Text());
    }

    [Fact]
    public void A_damaged_bundle_is_asked_for_three_times_and_then_taken_from_the_game()
    {
        shipped.AddBundle("notes", (Path, "shipped"));
        var server = ServerWith("new");
        // The table keeps the hash of the former bytes, so each of the three downloads fails the
        // comparison.
        server.Files["notes"] = ShippedFiles.Zip(("hello", "altered"));
        Download(server);
        Assert.Equal("shipped", Text());
        Assert.Equal(3, server.Asked.Count(name => name == "notes"));
    }

    [Fact]
    public void Names_that_lead_elsewhere_and_broken_files_harm_nothing()
    {
        shipped.AddBundle("notes", (Path, "shipped"));
        // 70 << 20 characters are 70 MiB of zeros, which pack into a small file. Its hash is
        // right, so only the reading can turn it down.
        var bomb = ShippedFiles.Zip(("hello", new string('0', 70 << 20)));
        var server = ServerWith("new");
        server.Files["big"] = bomb;
        server.Add("torn", "PK no zip");
        var torn = BundleCache.HashOf(server.Files["torn"]);
        // The rows hold two names that lead out of the folder, a hash that can't fit, a file with
        // the right hash that is no zip, and the oversized bundle. The row after the blank line
        // must not be asked for.
        server.Add("GameBundleTable.txt", $"8\n../x {torn}\nC:\\x {torn}\nnotes 12\ntorn {torn}\nbig {BundleCache.HashOf(bomb)}\n\nlate {torn}\n");
        server.Add("GameAssetTable.txt", $$"""{ "{{Path.ToLowerInvariant()}}": "notes", "assets/big/hello": "big" }""");
        Download(server);
        Assert.Null(Text());
        Assert.Null(Text("assets/big/hello"));
        Assert.Single(host.Log.Lines, line => line.Text.Contains("hello can't be read"));
        // Asked holds the last part of an address, so a request for "../x" would show up as "x".
        Assert.DoesNotContain("x", server.Asked);
        Assert.DoesNotContain("late", server.Asked);
        // Files are written in the background, so the folder is looked at only after the disk has
        // caught up.
        host.Storage.WaitForDisk();
        Assert.Equal(["big"], Directory.GetDirectories(System.IO.Path.Combine(folder, "AssetBundles")).Select(System.IO.Path.GetFileName));
    }

    [Theory]
    [InlineData(1, "one")]
    [InlineData(2, "two")]
    public void Each_test_group_gets_its_variant(int group, string expected)
    {
        byte[] one = ShippedFiles.Zip(("hello", "one")), two = ShippedFiles.Zip(("hello", "two"));
        shipped.Add("AssetBundles/notes.1", one);
        shipped.Add("AssetBundles/notes.2", two);
        shipped.Add("AssetBundles/GameBundleTable.txt", $"7\nnotes.1 {BundleCache.HashOf(one)}\nnotes.2 {BundleCache.HashOf(two)}");
        // The asset table names plain "notes", while the bundle table has only "notes.1" and
        // "notes.2". The group supplies the ending.
        shipped.Add("AssetBundles/GameAssetTable.txt", $$"""{ "{{Path.ToLowerInvariant()}}": "notes" }""");
        Start();
        // Download starts another host, so the group has to reach it through the shared folder.
        VZ_UserStatusManager.Instance.SetABTestId(group);
        Download();
        Assert.Equal(expected, Text());
    }

    [Fact]
    public void A_game_without_any_content_still_starts()
    {
        Download();
        Assert.Null(Text());
        // A missing text is null, but a missing game object throws.
        Assert.Throws<KeyNotFoundException>(() => VZ_GameAssetManager.LoadGameObject("UI/Nothing"));
    }
}
