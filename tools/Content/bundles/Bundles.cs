using System.IO.Compression;
using System.Text.Json;

namespace Content;

/// <summary>
/// Puts everything under "assets/", which the game finds in bundles only, into a bundle for each folder, and writes the
/// two tables that name them.
/// </summary>
public static class Bundles
{
    private const string Shipped = "AssetBundles/";

    public static void Write(ContentFolders folders)
    {
        var table = new List<string>();
        var places = new SortedDictionary<string, string>(StringComparer.Ordinal);
        var files = Directory.EnumerateFiles(Path.Combine(folders.Packed, "assets"), "*", SearchOption.AllDirectories);
        foreach (var bundle in files.Order(StringComparer.Ordinal).GroupBy(file => Path.GetFileName(Path.GetDirectoryName(file)!)))
        {
            var bytes = Zip(bundle);
            folders.Write(Shipped + bundle.Key, bytes);
            table.Add($"{bundle.Key} {BundleCache.HashOf(bytes)}");
            foreach (var file in bundle)
                places[Path.GetRelativePath(folders.Packed, file).Replace('\\', '/')] = bundle.Key;
        }
        var lines = string.Join('\n', table);
        var id = BundleCache.HashOf(System.Text.Encoding.UTF8.GetBytes(lines))[..8];
        folders.Write(Shipped + VZ_GameAssetManager.BundleTable, $"{id}\n{lines}\n");
        folders.Write(Shipped + VZ_GameAssetManager.AssetTable, JsonSerializer.Serialize(places));
        folders.Write("auto_build_number", Environment.GetEnvironmentVariable("BUILD_NUMBER") ?? "0");
    }

    /// <summary>The same files always give the same bytes, so that players keep the bundles they have.</summary>
    private static byte[] Zip(IEnumerable<string> files)
    {
        var bytes = new MemoryStream();
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var file in files)
            {
                var entry = archive.CreateEntry(Path.GetFileName(file));
                entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var packed = entry.Open();
                packed.Write(File.ReadAllBytes(file));
            }
        return bytes.ToArray();
    }
}
