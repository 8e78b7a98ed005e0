namespace Engine;

/// <summary>
/// The one folder that the game writes to. A file is replaced by writing a new one beside it and renaming, so a
/// process that ends half-way leaves the old one whole. What the disk refuses stays in memory, and goes out with the next
/// write that it takes. A second process is refused the same folder.
/// </summary>
public sealed class Storage : IDisposable
{
    private readonly string folder;
    private readonly FileStream? held;
    private readonly Lock gate = new();
    private readonly OrderedDictionary<string, byte[]> unwritten = [];
    private bool endsWithUse;

    public Storage(string folder)
    {
        this.folder = Path.GetFullPath(folder);
        try
        {
            Directory.CreateDirectory(this.folder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new StartException($"The folder {this.folder} can't be made: {exception.Message}", exception);
        }
        try
        {
            held = new FileStream(
                Path.Combine(this.folder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException exception)
        {
            throw new StartException($"The game already runs with the folder {this.folder}.", exception);
        }
        catch (UnauthorizedAccessException exception)
        {
            throw new StartException($"The game may not write to the folder {this.folder}.", exception);
        }
    }

    /// <summary>A folder of its own that is gone when it is disposed.</summary>
    public static Storage Temporary() => new(Path.Combine(Path.GetTempPath(), "fairground-" + Guid.NewGuid().ToString("N"))) { endsWithUse = true };

    /// <summary>The full path of a file inside the folder; names that lead out of it are refused.</summary>
    public string PathOf(string name)
    {
        if (LeadsOut(name))
            throw new ArgumentException($"The name {name} leads out of the game's folder.");
        return Path.Combine(folder, name);
    }

    internal static bool LeadsOut(string name) => Path.IsPathRooted(name) || name.Split('/', '\\').Contains("..");

    /// <summary>Tells why the disk has refused a file; once, until it has taken everything again.</summary>
    public event Action<string>? Refused;

    public bool Has(string name)
    {
        lock (gate)
            return unwritten.ContainsKey(name) || File.Exists(PathOf(name));
    }

    public byte[]? Read(string name)
    {
        lock (gate)
            return unwritten.TryGetValue(name, out var bytes) ? [.. bytes] : Has(name) ? File.ReadAllBytes(PathOf(name)) : null;
    }

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        lock (gate)
        {
            var wasFailing = unwritten.Count > 0;
            unwritten.Remove(name);
            WriteUnwritten();
            if (TryWrite(name, bytes) is not { } reason)
                return;
            unwritten[name] = bytes.ToArray();
            if (!wasFailing)
                Refused?.Invoke($"{name} could not be saved, and the game goes on from memory: {reason}");
        }
    }

    public void Delete(string name)
    {
        lock (gate)
        {
            unwritten.Remove(name);
            if (File.Exists(PathOf(name)))
                File.Delete(PathOf(name));
        }
    }

    /// <summary>Names of all files whose path begins with <paramref name="prefix"/>.</summary>
    public IEnumerable<string> List(string prefix = "") =>
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => name.StartsWith(prefix, StringComparison.Ordinal) && name != ".lock")
            .Order(StringComparer.Ordinal);

    public void Dispose()
    {
        lock (gate)
        {
            WriteUnwritten();
            unwritten.Clear();
        }
        held?.Dispose();
        if (endsWithUse && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    private void WriteUnwritten()
    {
        for (var i = 0; i < unwritten.Count; i++)
            if (unwritten.GetAt(i) is var (name, bytes) && TryWrite(name, bytes) == null)
                unwritten.RemoveAt(i--);
    }

    /// <returns>None, or why the disk refuses. The old file is then untouched, and no half of the new one is left.</returns>
    private string? TryWrite(string name, ReadOnlySpan<byte> bytes)
    {
        var path = PathOf(name);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path + ".new", bytes);
            File.Move(path + ".new", path, overwrite: true);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            TryDelete(path + ".new");
            return exception.Message;
        }
    }

    private static void TryDelete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The next write of that name replaces it.
        }
    }
}
