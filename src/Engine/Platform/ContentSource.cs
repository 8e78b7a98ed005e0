namespace Engine;

/// <summary>
/// Reads the folder that the content build has packed. Names, sizes and places are known at once; pixels, sounds and
/// data are read when somebody asks.
/// </summary>
public sealed class ContentSource : AssetSource
{
    private readonly string folder;

    public ContentSource(string folder)
    {
        this.folder = folder;
    }

    /// <summary>The folder "content" beside the program, where the build puts it.</summary>
    public static ContentSource BesideProgram() => new(Path.Combine(AppContext.BaseDirectory, "content"));

    public override byte[]? Bytes(string path)
    {
        var file = Path.Combine(folder, path.ToLowerInvariant());
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
