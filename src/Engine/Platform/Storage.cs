namespace Engine;

/// <summary>
/// The one folder that the game writes to. No caller waits for the disk: files are written in the background, in the order of their saves,
/// and reads see every save at once. A file is replaced by writing a new one beside it, flushing and renaming it, so a kill or a power cut
/// leaves the old one or the new one whole. What the disk refuses stays in memory, and goes out with the next write that it takes.
/// A second process is refused the same folder.
/// </summary>
public sealed class Storage : IDisposable
{
    private const string LockFile = ".lock";

    private readonly string folder;
    private readonly FileStream held;
    private readonly DiskWriter writer;

    /// <summary>Rewrites that wait until their old file can be read.</summary>
    private readonly OrderedDictionary<string, Func<byte[]?, byte[]>> rewrites = [];
    private bool endsWithUse;

    /// <param name="flushes">False for tests and tools: they save thousands of times, and their folders need not survive a power cut.</param>
    /// <exception cref="StartException">The folder can't be written to, or is in use.</exception>
    public Storage(string folder, bool flushes = true)
    {
        this.folder = Path.GetFullPath(folder);
        writer = new DiskWriter(this.folder, flushes, Refuse);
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
            held = new FileStream(PathOf(LockFile), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
        }
        catch (IOException exception) when (exception.HResult == InUseCode)
        {
            throw new StartException($"The game already runs with the folder {this.folder}.", exception);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new StartException($"The game can't write to the folder {this.folder}: {exception.Message}", exception);
        }
    }

    /// <summary>Tells, on any thread, why a file was not saved; once, until the disk has taken everything again.</summary>
    public event Action<string>? Refused;

    /// <summary>How the system says that somebody else holds a file: a sharing violation, or EWOULDBLOCK.</summary>
    private static int InUseCode => OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35;

    /// <summary>A folder of its own that is gone when it is disposed.</summary>
    public static Storage Temporary() => new(Path.Combine(Path.GetTempPath(), "fairground-" + Guid.NewGuid().ToString("N"))) { endsWithUse = true };

    /// <summary>The full path of a file inside the folder; names that lead out of it are refused.</summary>
    public string PathOf(string name) => Path.Combine(folder, Inside(name));

    internal static bool LeadsOut(string name) => Path.IsPathRooted(name) || name.Split('/', '\\').Contains("..");

    public bool Has(string name) =>
        writer.Look(changes => changes.LastOrDefault(change => change.Name == name) is { } last ? last.Bytes != null : File.Exists(PathOf(name)));

    /// <exception cref="StartException">The file is there and can't be read.</exception>
    public byte[]? Read(string name) => writer.Look(changes =>
        changes.LastOrDefault(change => change.Name == name) is { } last ? last.Bytes?.ToArray()
        : File.Exists(PathOf(name)) ? NeededFile.Read(PathOf(name), File.ReadAllBytes) : null);

    /// <summary>Names of all files whose path begins with <paramref name="prefix"/>.</summary>
    public IEnumerable<string> List(string prefix = "") => writer.Look(changes =>
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => name != LockFile && !name.EndsWith(DiskWriter.Unfinished, StringComparison.Ordinal))
            .Union(changes.Select(change => change.Name))
            .Where(name => name.StartsWith(prefix, StringComparison.Ordinal) && Has(name))
            .Order(StringComparer.Ordinal)
            .ToList());

    public void Write(string name, ReadOnlySpan<byte> bytes) => Change(name, bytes.ToArray());

    public void Delete(string name) => Change(name, null);

    /// <summary>
    /// Replaces a file by what <paramref name="make"/> makes of it. While the old file can't be read, the write is refused like one to a
    /// full disk: the file stays as it is, and each later write tries again.
    /// </summary>
    public void Rewrite(string name, Func<byte[]?, byte[]> make)
    {
        lock (rewrites)
        {
            var wasFailing = rewrites.Count > 0;
            RetryRewrites(but: name);
            if (TryRewrite(name, make) is not { } reason)
                return;
            rewrites[name] = make;
            if (!wasFailing)
                Refuse(name, reason);
        }
    }

    /// <summary>Returns when all that was saved so far is in the folder, or refused. Not for a frame of the game.</summary>
    public void WaitForDisk() => writer.Wait();

    public void Dispose()
    {
        lock (rewrites)
        {
            RetryRewrites();
            rewrites.Clear();
        }
        writer.Finish();
        held.Dispose();
        if (endsWithUse && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    private static string Inside(string name) => LeadsOut(name) ? throw new ArgumentException($"The name {name} leads out of the game's folder.") : name;

    private void Change(string name, byte[]? bytes)
    {
        lock (rewrites)
        {
            RetryRewrites(but: name);
            writer.Add(Inside(name), bytes);
        }
    }

    /// <param name="but">A file that is about to be changed anew: its waiting rewrite is dropped.</param>
    private void RetryRewrites(string but = "")
    {
        for (var i = 0; i < rewrites.Count; i++)
            if (rewrites.GetAt(i) is var (name, make) && (name == but || TryRewrite(name, make) == null))
                rewrites.RemoveAt(i--);
    }

    /// <returns>None, or why the old file can't be read.</returns>
    private string? TryRewrite(string name, Func<byte[]?, byte[]> make)
    {
        try
        {
            writer.Add(name, make(Read(name)));
            return null;
        }
        catch (StartException exception)
        {
            return exception.Message;
        }
    }

    private void Refuse(string name, string reason) => Refused?.Invoke($"{name} could not be saved, and the game goes on from memory: {reason}");
}
