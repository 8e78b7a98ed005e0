using System.IO.Compression;

/// <summary>
/// A zip file of data objects and texts. An asset is found by its own name, without the folders around it. Entries are read
/// in memory and up to a limit, whatever sizes and paths the file claims.
/// </summary>
public sealed class AssetBundle
{
    private const int LargestAsset = 64 << 20;

    private readonly ZipArchive archive;
    private readonly Dictionary<string, ZipArchiveEntry> entries = new(StringComparer.OrdinalIgnoreCase);

    // Shared by all who ask, since the game writes into some of them and expects to find that again.
    private readonly Dictionary<(Type, string), object?> loaded = [];

    /// <exception cref="InvalidDataException">These bytes are no zip file.</exception>
    public AssetBundle(byte[] bytes)
    {
        archive = new ZipArchive(new MemoryStream(bytes, writable: false));
        foreach (var entry in archive.Entries)
            entries[entry.Name] = entry;
    }

    /// <summary>The asset of that name, or none.</summary>
    public T? LoadAsset<T>(string name) where T : class
    {
        var key = (typeof(T), name.ToLowerInvariant());
        if (!loaded.TryGetValue(key, out var asset))
            loaded[key] = asset = entries.TryGetValue(name, out var entry) ? ResourcesAsset.Read<T>(name, Unpack(entry)) : null;
        return asset as T;
    }

    private static byte[] Unpack(ZipArchiveEntry entry)
    {
        using var packed = entry.Open();
        var bytes = new MemoryStream();
        var buffer = new byte[81920];
        while (packed.Read(buffer) is > 0 and var count)
        {
            bytes.Write(buffer, 0, count);
            if (bytes.Length > LargestAsset)
                throw new InvalidDataException($"{entry.Name} unpacks to more than {LargestAsset} bytes.");
        }
        return bytes.ToArray();
    }
}
