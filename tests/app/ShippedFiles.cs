/*
 * Serves assets and sounds from memory, so that a test can start a host without game files on
 * disk. Text becomes UTF-8 bytes on the way in, and a bundle is zipped, hashed and listed in two
 * tables stored beside it. Readers come in through the overrides, where a path that was not added
 * gives null.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;
using Engine;

namespace Tests.App;

/// <summary>The files and sounds of a small game.</summary>
internal sealed class ShippedFiles : AssetSource
{
    private readonly Dictionary<string, byte[]> files = new(StringComparer.OrdinalIgnoreCase);

    public List<AudioClip> Sounds { get; } = [];

    public override IReadOnlyCollection<AudioClip> Clips => Sounds;

    public override AudioClip? Clip(string name) => Sounds.Find(clip => clip.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public override byte[]? Bytes(string path) => files.GetValueOrDefault(path);

    public void Add(string path, string text) => Add(path, Encoding.UTF8.GetBytes(text));

    public void Add(string path, byte[] bytes) => files[path] = bytes;

    public void Remove(string path) => files.Remove(path);

    /// <summary>Ships assets in one bundle, with both tables.</summary>
    public void AddBundle(string name, params (string Path, string Text)[] assets)
    {
        // Entries carry the bare file name: "a/b/c.txt" becomes "c.txt", and a path without a
        // slash stays whole because -1 + 1 is 0.
        var zip = Zip([.. assets.Select(asset => (asset.Path[(asset.Path.LastIndexOf('/') + 1)..], asset.Text))]);
        Add("AssetBundles/" + name, zip);
        // Both tables are replaced on each call, so they list only the bundle added last.
        Add("AssetBundles/GameBundleTable.txt", $"7\n{name} {BundleCache.HashOf(zip)}\n");
        Add("AssetBundles/GameAssetTable.txt", JsonSerializer.Serialize(assets.ToDictionary(asset => asset.Path.ToLowerInvariant(), _ => name)));
    }

    public static byte[] Zip(params (string Name, string Text)[] entries)
    {
        using var bytes = new MemoryStream();
        // Closing the archive writes the zip's directory, so this must happen before the bytes are
        // copied; leaveOpen keeps the stream usable until then.
        using (var archive = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, text) in entries)
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(Encoding.UTF8.GetBytes(text));
            }
        return bytes.ToArray();
    }
}
