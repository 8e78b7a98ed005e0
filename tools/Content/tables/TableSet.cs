/*
 * Holds the tables read from the source folder, one TableFile for each schema. Read first goes
 * from the schemas to the files and then from the files back to the schemas, so both a missing
 * table and a stray file are reported. The typed lookups work on the rows already read.
 */
namespace Content;

/// <summary>All authored tables.</summary>
public sealed class TableSet
{
    private readonly Dictionary<string, TableFile> files = [];

    /// <summary>The tables by schema, in the order of <see cref="TableSchemas"/>.</summary>
    public IReadOnlyDictionary<string, TableFile> Files => files;

    /// <summary>Reads <c>tables/SCHEMA.csv</c> for every schema but the texts, and reports what has no such place.</summary>
    public static TableSet Read(string source, Problems problems)
    {
        var set = new TableSet();
        var folder = Path.Combine(source, "tables");
        foreach (var (schema, rowClass) in TableSchemas.All)
        {
            var name = $"tables/{schema}.csv";
            var path = Path.Combine(folder, schema + ".csv");
            if (rowClass == typeof(GDETranslateData))
                set.files[schema] = TableFile.ReadTexts(source, problems);
            else if (File.Exists(path))
                set.files[schema] = TableFile.Read(path, name, rowClass, problems);
            else
                problems.Add(name, 0, "the file is missing");
        }
        // Catches misspelt names, which the loop above only sees as missing tables. A
        // Translate.csv is refused too, since the texts come from the rooms' files. Sorting keeps
        // the messages in a steady order.
        if (Directory.Exists(folder))
            foreach (var path in Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal))
                if (Path.GetExtension(path) != ".csv" || TableSchemas.All.GetValueOrDefault(Path.GetFileNameWithoutExtension(path)) is not { } rowClass
                    || rowClass == typeof(GDETranslateData))
                    problems.Add($"tables/{Path.GetFileName(path)}", 0, "the game has no such table");
        return set;
    }

    /// <summary>
    /// Throws if the table was missing when the set was read.
    /// </summary>
    public TableFile FileOf<T>() => files[TableSchemas.NameOf(typeof(T))];

    public IEnumerable<T> Rows<T>() => FileOf<T>().Rows.Select(row => (T)row.Data);
}
