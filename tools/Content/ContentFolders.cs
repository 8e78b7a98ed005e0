namespace Content;

/// <param name="Source">What people author.</param>
/// <param name="Packed">What the game loads: files under their asset path in lower case.</param>
public sealed record ContentFolders(string Source, string Packed)
{
    /// <summary>Takes <c>[SOURCE [PACKED]]</c> from the command line; without them, the folders of the repository around the current one.</summary>
    public static ContentFolders From(string[] arguments)
    {
        var root = new DirectoryInfo(Directory.GetCurrentDirectory());
        while (root.Parent is not null && !Directory.Exists(Path.Combine(root.FullName, "content")))
            root = root.Parent;
        return new ContentFolders(
            arguments.ElementAtOrDefault(0) ?? Path.Combine(root.FullName, "content"),
            arguments.ElementAtOrDefault(1) ?? Path.Combine(root.FullName, "build", "content"));
    }

    /// <summary>Writes a packed file under the path that the game asks for.</summary>
    public void Write(string assetPath, string text)
    {
        var file = Path.Combine(Packed, assetPath.ToLowerInvariant());
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
