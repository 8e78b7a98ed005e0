using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Content;

/// <summary>
/// Keeps what is slow to make from one build to the next. An entry is found by what it was made from: the authored
/// text and the source code of its maker. So nothing is ever out of date, and nobody has to clean up.
/// </summary>
public sealed class Cache(string folder)
{
    private readonly HashSet<string> used = [];
    private readonly ConcurrentDictionary<string, byte[]> makers = new();

    /// <summary>Makes the thing, or finds it made.</summary>
    /// <returns>The file that holds it; its name differs for everything it can be made from.</returns>
    public string Find(string maker, ReadOnlySpan<byte> madeFrom, Func<byte[]> make)
    {
        var name = KeyOf(maker, madeFrom);
        lock (used)
            used.Add(name);

        var file = Path.Combine(folder, name);
        if (File.Exists(file))
            return file;
        var made = make();
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(file + ".new", made);
        File.Move(file + ".new", file, overwrite: true);
        return file;
    }

    /// <param name="maker">The tool's source files that make the thing: how their paths begin.</param>
    public string KeyOf(string maker, ReadOnlySpan<byte> madeFrom)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(makers.GetOrAdd(maker, SourceOf));
        hash.AppendData(madeFrom);
        return Convert.ToHexStringLower(hash.GetHashAndReset())[..32];
    }

    /// <summary>Forgets what this build had no use for.</summary>
    public void Tidy()
    {
        foreach (var file in Directory.Exists(folder) ? Directory.EnumerateFiles(folder) : [])
            if (!used.Contains(Path.GetFileName(file)))
                File.Delete(file);
    }

    private static byte[] SourceOf(string maker)
    {
        using var all = new MemoryStream();
        var tool = typeof(Cache).Assembly;
        foreach (var name in tool.GetManifestResourceNames().Where(name => name.StartsWith(maker, StringComparison.Ordinal)).Order(StringComparer.Ordinal))
            tool.GetManifestResourceStream(name)!.CopyTo(all);
        return SHA256.HashData(all.ToArray());
    }
}
