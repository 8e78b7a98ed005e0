namespace Engine;

/// <summary>
/// The one folder that the game writes to. A file is replaced by writing a new one beside it and renaming, so a
/// process that ends half-way leaves the old one whole. A second process is refused the same folder.
/// </summary>
public sealed class Storage : IDisposable
{
    private readonly string folder;
    private readonly FileStream? held;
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
            held = new FileStream(Path.Combine(this.folder, ".lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose);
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

    public bool Has(string name) => File.Exists(PathOf(name));

    public byte[]? Read(string name) => Has(name) ? File.ReadAllBytes(PathOf(name)) : null;

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        var path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
    }

    public void Delete(string name) => File.Delete(PathOf(name));

    /// <summary>Names of all files whose path begins with <paramref name="prefix"/>.</summary>
    public IEnumerable<string> List(string prefix = "") =>
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => name.StartsWith(prefix, StringComparison.Ordinal) && name != ".lock")
            .Order(StringComparer.Ordinal);

    public void Dispose()
    {
        held?.Dispose();
        if (endsWithUse && Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }
}
