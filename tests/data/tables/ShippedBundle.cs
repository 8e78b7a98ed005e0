/*
 * Builds a zip bundle in memory from asset texts and serves it with its two tables as an
 * AssetSource. The constructor prepares all the bytes, Bytes returns them by path or null when
 * there are none, and Arrive drives the host until the download has ended.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;

namespace Tests.Data;

/// <summary>One bundle with a few assets, and the two tables that name it.</summary>
internal sealed class ShippedBundle : AssetSource
{
    private readonly Dictionary<string, byte[]> files = [];

    public ShippedBundle(Dictionary<string, string> assets)
    {
        using var zip = new MemoryStream();
        // The zip's directory is written on disposal, so the bytes may only be taken after this
        // block.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (path, text) in assets)
            {
                using var entry = new StreamWriter(archive.CreateEntry(Path.GetFileName(path)).Open());
                entry.Write(text);
            }
        files["AssetBundles/data"] = zip.ToArray();
        // The hash must be that of the very bytes served above.
        files["AssetBundles/GameBundleTable.txt"] = Encoding.UTF8.GetBytes($"1\ndata {BundleCache.HashOf(zip.ToArray())}");
        files["AssetBundles/GameAssetTable.txt"] = JsonSerializer.SerializeToUtf8Bytes(assets.Keys.ToDictionary(path => path, _ => "data"));
    }

    public override byte[]? Bytes(string path) => files.GetValueOrDefault(path);

    /// <summary>Lets the game load the bundle.</summary>
    public static void Arrive(Host host)
    {
        VZ_GameAssetManager.Instance.StartDownloading();
        // The limit of ten frames makes a stuck download fail the test instead of hanging it.
        for (var frame = 0; frame < 10 && !VZ_GameAssetManager.Instance.IsDownloadEnd(); frame++)
            host.Step(1 / 30f);
        Assert.True(VZ_GameAssetManager.Instance.IsDownloadEnd());
    }
}
