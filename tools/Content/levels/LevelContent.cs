namespace Content;

/// <summary>
/// The levels: <c>levels/level-NNN.txt</c> in play order, and any others by name. <c>levels/gallery/</c> has one for each kind
/// of obstacle.
/// </summary>
public sealed class LevelContent : IContentKind
{
    private const string Folder = "levels", Gallery = "gallery";

    public void Check(ContentFolders folders, Problems problems)
    {
        var rules = new LevelRules(PuzzleTables.Read(folders.Source, new Problems()));
        foreach (var level in Read(folders, problems))
            if (level.IsComplete)
                rules.Check(level);

        var number = 0;
        foreach (var file in MainLevels(folders))
            if (Path.GetFileName(file) != $"level-{++number:000}.txt")
            {
                problems.Add(NameOf(file), 0, $"level {number} is missing before this one");
                break;
            }
    }

    public void Pack(ContentFolders folders)
    {
        var list = new QZ_LevelArrangeData();
        foreach (var level in Read(folders, new Problems()))
        {
            var name = AssetName(level.File);
            var text = DataAsset.Write(level.Data);
            // Downloaded levels and those that ship are the same until someone publishes new ones.
            folders.Write(QZ_LevelArrangeData.NormalLevelPathPrefix + name, text);
            folders.Write(QZ_LevelArrangeData.LevelBackupPath + name, text);
            (IsMain(level.File) ? list.Datas : list.ExtraLevels).Add(new(name));
        }
        folders.Write(QZ_LevelArrangeData.DATA_PATH, DataAsset.Write(list));
    }

    /// <summary>A level by its number, its name or the path of its file.</summary>
    public static string FileOf(ContentFolders folders, string level) =>
        File.Exists(level) ? level
        : Array.Find([.. Files(folders)],
            file => Path.GetFileNameWithoutExtension(file) == (int.TryParse(level, out var number) ? $"level-{number:000}" : level))
            ?? throw new FileNotFoundException($"There is no level {level}.");

    /// <summary>All of them, the main ones in play order.</summary>
    public static IEnumerable<string> Files(ContentFolders folders) =>
        Directory.EnumerateFiles(Path.Combine(folders.Source, Folder), "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    public static IEnumerable<string> GalleryFiles(ContentFolders folders) =>
        Directory.EnumerateFiles(Path.Combine(folders.Source, Folder, Gallery), "*.txt").Order(StringComparer.Ordinal);

    public static LevelText ReadFile(string file, Problems problems) => LevelParser.Parse(NameOf(file), File.ReadAllText(file), problems);

    private static IEnumerable<LevelText> Read(ContentFolders folders, Problems problems) =>
        Files(folders).Select(file => ReadFile(file, problems));

    internal static IEnumerable<string> MainLevels(ContentFolders folders) =>
        Directory.EnumerateFiles(Path.Combine(folders.Source, Folder), "level-*.txt").Order(StringComparer.Ordinal);

    private static string NameOf(string file) =>
        Path.GetFileName(Path.GetDirectoryName(file)) == Gallery ? $"{Folder}/{Gallery}/{Path.GetFileName(file)}" : $"{Folder}/{Path.GetFileName(file)}";

    private static bool IsMain(string file) => Path.GetFileName(file).StartsWith("level-", StringComparison.Ordinal);

    /// <summary><c>level-012.txt</c> is XQ_Level12; other levels keep the name of their file.</summary>
    private static string AssetName(string file)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        return IsMain(file) ? VZ_LevelConstantConfig.GetNormalLevelFilePrefix() + int.Parse(name["level-".Length..]) : name;
    }
}
