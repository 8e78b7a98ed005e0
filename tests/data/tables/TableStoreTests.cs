/*
 * Checks how the table managers answer before the data file has arrived, after it has, when it is
 * broken and when a table is missing from it. The managers are reached through static Instance
 * properties, so a test fills them either with Download, which steps a host until the assets are
 * there, or with VZ_GDEDataManagerEx.Load, which takes JSON directly. The host in the field is
 * made anew for each test and ended by Dispose.
 */
using Content;

namespace Tests.Data;

public sealed class TableStoreTests : IDisposable
{
    private readonly Host host = new(new HostOptions { Assets = ContentSource.BesideProgram() });

    public void Dispose() => host.Dispose();

    [Fact]
    public void ManagersMadeBeforeTheFileArrivedAnswerAfterwards()
    {
        // Taken before the download and kept, so the later checks show that this same object fills
        // itself once the file is there.
        var products = VZ_GameDiamondManager.Instance;
        Assert.Empty(products.DiamondProductDic);
        Assert.Null(products.GetDiamondDataByItemId("coins_100"));
        Assert.Null(VZ_GameItemManager.Instance.GetItemSprite(501));
        Assert.False(VZ_GDEDataManagerEx.GotData());
        // Several managers have been asked by now, yet the missing file may be reported only once.
        Assert.Single(host.Log.Lines, line => line.Text.StartsWith("[GameData]", StringComparison.Ordinal));

        Download(host);

        Assert.Equal(VZ_GameDiamondManager.DiamondProductCount, products.DiamondProductDic.Count);
        Assert.Equal(100, products.GetDiamondDataByItemId("coins_100")?.diamondInformation.Diamond);
        Assert.Equal("booster-rockets", VZ_GameItemManager.Instance.GetItemSprite(501)?.Name);
        Assert.True(VZ_GDEDataManagerEx.GotData());
    }

    [Fact]
    public void ABrokenFileIsLoggedOnceAndCountsAsNone()
    {
        var packed = new ContentFolders("", Directory.CreateTempSubdirectory().FullName);
        // The array is never closed, so the text cannot be parsed.
        packed.Write(VZ_GameConstantConfig.GDEFullPath, "{\"Item\": [");
        Bundles.Write(packed);
        using var game = new Host(new HostOptions { Assets = new PackedFiles(packed.Packed) });
        Download(game);

        Assert.Empty(VZ_GameItemManager.Instance.ItemDic);
        // The second read is deliberate: it must not try the file again and log a second line.
        Assert.Empty(VZ_GameItemManager.Instance.ItemDic);
        Assert.False(VZ_GDEDataManagerEx.GotData());
        // Lines ending in "yet" are left out of the count, so exactly one other report may remain.
        Assert.Single(game.Log.Lines,
            line => line.Text.StartsWith("[GameData] ", StringComparison.Ordinal) && !line.Text.EndsWith("yet", StringComparison.Ordinal));
        Directory.Delete(packed.Packed, recursive: true);
    }

    [Fact]
    public void RowsKeepTheirOrderAndTheFirstOfAnIdStays()
    {
        VZ_GDEDataManagerEx.Load("""
            {"Comic": [
              {"id": 5, "level": 1, "location": "map", "path": "first"},
              {"id": 2, "level": 1, "location": "map", "path": "second"},
              {"id": 5, "path": "again"},
              {"id": "seven"}
            ]}
            """);
        var comics = VZ_GameComicManager.Instance;

        // The second row with id 5 is dropped, and so is the row whose id is not a number; 5
        // before 2 shows that nothing is sorted.
        Assert.Equal([5, 2], comics.ComicDic.Select(comic => comic.Id));
        Assert.Equal("first", comics.GetComicByLevelAndLocation(1, "map")?.Path);
        Assert.Equal("first", comics.GetComicById(5)?.Path);
        Assert.Null(comics.GetComicById(7));
    }

    [Fact]
    public void ASchemaThatTheFileLacksIsEmpty()
    {
        VZ_GDEDataManagerEx.Load("{}");

        Assert.Empty(VZ_GameShopManager.Instance.ItemDic);
        Assert.Null(VZ_GameShopManager.Instance.GetShopItem(3));
        Assert.Contains(host.Log.Lines, line => line.Text == "error GetShopItem: 3");
    }

    private static void Download(Host host)
    {
        VZ_GameAssetManager.Instance.StartDownloading();
        // Ten frames are the limit, so a download that hangs fails the assertion below instead of
        // looping forever.
        for (var frame = 0; frame < 10 && !VZ_GameAssetManager.Instance.IsDownloadEnd(); frame++)
            host.Step(1 / 30f);
        Assert.True(VZ_GameAssetManager.Instance.IsDownloadEnd());
    }
}
