namespace Content;

/// <summary>The sheet that gives each language its font. The texts beside it, a file for each room, are packed as one table.</summary>
public sealed class TextContent : IContentKind
{
    public const string Folder = "texts";

    private const string Sheet = Folder + "/LanguageConfig.csv";
    private const string AssetPath = "Config/Text/LanguageConfig";

    /// <summary>The files with texts, counted from the source folder.</summary>
    public static IEnumerable<string> RoomFiles(string source) =>
        (Directory.Exists(Path.Combine(source, Folder)) ? Directory.EnumerateFiles(Path.Combine(source, Folder), "*.csv") : [])
        .Select(file => $"{Folder}/{Path.GetFileName(file)}").Where(name => name != Sheet).Order(StringComparer.Ordinal);

    public void Check(ContentFolders folders, Problems problems)
    {
        using var reader = new StreamReader(Path.Combine(folders.Source, Sheet));
        var records = CsvText.Read(reader).ToList();
        if (records.Count == 0 || !records[0].Cells.SequenceEqual(["LanguageId", "TextAsset", "LineSpacing"]))
            problems.Add(Sheet, 1, "the columns are LanguageId, TextAsset, LineSpacing");
        // The game skips the record after the header.
        else if (!records.Skip(2).Select(record => record.Cells[0]).Order().SequenceEqual(["EN", "ID"]))
            problems.Add(Sheet, records[^1].Line, "after the header and a line of notes there is one row for EN and one for ID");
    }

    public void Pack(ContentFolders folders) => folders.Write(AssetPath, File.ReadAllText(Path.Combine(folders.Source, Sheet)));
}
