using System.Security.Cryptography;

/// <summary>The downloaded bundles, each under its name and the hash of its bytes.</summary>
public static class BundleCache
{
    private const string Folder = "AssetBundles";

    public static string HashOf(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    /// <summary>The bundle, or none when that version is not there or no longer whole.</summary>
    public static byte[]? Read(string name, string hash) =>
        Host.Current.Storage.Read(PathOf(name, hash)) is { } bytes && HashOf(bytes) == hash ? bytes : null;

    /// <summary>Keeps this version and drops the others.</summary>
    public static void Write(string name, string hash, byte[] bytes)
    {
        var storage = Host.Current.Storage;
        storage.Write(PathOf(name, hash), bytes);
        foreach (var other in storage.List($"{Folder}/{name}/").Where(path => path != PathOf(name, hash)).ToList())
            storage.Delete(other);
    }

    public static void Clear()
    {
        foreach (var bundle in Host.Current.Storage.List($"{Folder}/").ToList())
            Host.Current.Storage.Delete(bundle);
    }

    private static string PathOf(string name, string hash) => $"{Folder}/{name}/{hash}";
}
