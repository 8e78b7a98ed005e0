using System.Collections.Concurrent;
using System.Text;

namespace Content;

/// <param name="Source">What people author.</param>
/// <param name="Packed">What the game loads: files under their asset path in lower case.</param>
public sealed record ContentFolders(string Source, string Packed)
{
    private readonly ConcurrentDictionary<string, bool> written = new();

    public Cache Cache { get; } = new(Packed + ".cache");

    /// <summary>Takes <c>[SOURCE [PACKED]]</c> from the command line; without them, the folders of the repository around the current one.</summary>
    public static ContentFolders From(string[] arguments)
    {
        var root = new DirectoryInfo(Directory.GetCurrentDirectory());
        while (root.Parent is not null && !Directory.Exists(Path.Combine(root.FullName, "content")))
            root = root.Parent;
        return new ContentFolders(
            Path.GetFullPath(arguments.ElementAtOrDefault(0) ?? Path.Combine(root.FullName, "content")),
            Path.GetFullPath(arguments.ElementAtOrDefault(1) ?? Path.Combine(root.FullName, "build", "content")));
    }

    /// <summary>Waits until no other process packs into the same folder, and keeps others waiting until it is disposed.</summary>
    public IDisposable Lock()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Packed)!);
        for (var waited = 0; ; waited++)
        {
            try
            {
                return new FileStream(Packed + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
            }
            catch (IOException) when (waited < 3000)
            {
                Thread.Sleep(100);
            }
        }
    }

    /// <summary>Writes a packed file under the path that the game asks for.</summary>
    public void Write(string assetPath, string text) => Write(assetPath, Encoding.UTF8.GetBytes(text));

    public void Write(string assetPath, byte[] bytes)
    {
        var file = PackedFile(assetPath);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file + ".new", bytes);
        File.Move(file + ".new", file, overwrite: true); // a running game goes on with the old one
        written[file] = true;
    }

    /// <summary>The same, but leaves a file alone that the last build has made from the same.</summary>
    public void Write(string assetPath, string maker, ReadOnlySpan<byte> madeFrom, Func<byte[]> make)
    {
        var key = Cache.KeyOf(maker, madeFrom);
        var file = PackedFile(assetPath);
        var note = Path.Combine(Packed + ".cache", "made", assetPath.ToLowerInvariant());
        if (File.Exists(file) && File.Exists(note) && File.ReadAllText(note) == key)
        {
            written[file] = true;
            return;
        }
        Directory.CreateDirectory(Path.GetDirectoryName(note)!);
        File.Delete(note); // so that a build which ends here leaves no false one
        Write(assetPath, make());
        File.WriteAllText(note, key);
    }

    /// <summary>Removes what an earlier build has left behind and this one no longer made.</summary>
    public void Tidy()
    {
        foreach (var file in Directory.EnumerateFiles(Packed, "*", SearchOption.AllDirectories))
            if (!written.ContainsKey(Path.GetFullPath(file)))
                File.Delete(file);
        Cache.Tidy();
    }

    /// <summary>A full path has the system's own separator throughout, so it can be compared with those that a folder lists.</summary>
    private string PackedFile(string assetPath) => Path.GetFullPath(Path.Combine(Packed, assetPath.ToLowerInvariant()));
}
