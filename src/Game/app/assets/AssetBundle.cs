using System.IO.Compression;
using System.Text.Json;
using TamselFramework;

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

    /// <summary>The asset of that name, or none when it is missing or can't be read.</summary>
    public T? LoadAsset<T>(string name) where T : class
    {
        var key = (typeof(T), name.ToLowerInvariant());
        if (!loaded.TryGetValue(key, out var asset))
            loaded[key] = asset = entries.TryGetValue(name, out var entry) ? TryRead<T>(name, entry) : null;
        return asset as T;
    }

    /// <summary>Frees the file. From then on it has no assets.</summary>
    public void Unload()
    {
        entries.Clear();
        loaded.Clear();
        archive.Dispose();
    }

    private static T? TryRead<T>(string name, ZipArchiveEntry entry) where T : class
    {
        try
        {
            return ResourcesAsset.Read<T>(name, Unpack(entry));
        }
        catch (Exception exception) when (exception is InvalidDataException or JsonException)
        {
            GameDebug.LogError($"{VZ_GameAssetManager.LogTag}{name} can't be read: {exception.Message}");
            return null;
        }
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
