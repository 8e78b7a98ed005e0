using Content;

namespace Tests.Data;

/// <summary>The shipped tables in a folder where tests may break them, with empty files for the levels and drawings that they count on.</summary>
public sealed class ContentCopy : IDisposable
{
    private readonly string shipped = Path.Combine(Repository.Root, "content");

    private readonly string folder = Directory.CreateTempSubdirectory("content").FullName;

    public ContentCopy()
    {
        Restore();
        foreach (var kind in new[] { "levels", "art" })
            foreach (var file in Directory.GetFiles(Path.Combine(shipped, kind), "*", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(folder, Path.GetRelativePath(shipped, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.WriteAllText(copy, "");
            }
    }

    /// <summary>As messages name it. The name of a table, or that of a file of texts with its folder.</summary>
    public static string FileOf(string table) => (table.Contains('/') ? table : "tables/" + table) + ".csv";

    public string Table(string name) => Path.Combine(folder, FileOf(name));

    public string Drawing(string name) => Path.Combine(folder, "art", name + ".svg");

    public void Restore()
    {
        foreach (var kind in new[] { "tables", "texts" })
        {
            foreach (var file in Directory.CreateDirectory(Path.Combine(folder, kind)).GetFiles())
                file.Delete();
            foreach (var file in Directory.GetFiles(Path.Combine(shipped, kind)))
                File.Copy(file, Path.Combine(folder, kind, Path.GetFileName(file)));
        }
    }

    public IReadOnlyList<string> Check()
    {
        var problems = new Problems();
        new TableContent().Check(new ContentFolders(folder, ""), problems);
        return problems.Lines;
    }

    public void Dispose() => Directory.Delete(folder, true);
}
