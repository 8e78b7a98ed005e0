namespace Headless;

/// <summary>An authored table whose first line names its columns.</summary>
public static class CsvRows
{
    /// <param name="take">Gets the cells of each row by column. A <see cref="FormatException"/> becomes a problem of that line.</param>
    /// <param name="skipped">Rows at the top that hold notes.</param>
    public static void Read(string source, string file, Problems problems, Action<IReadOnlyDictionary<string, string>> take, int skipped = 0)
    {
        using var reader = new StreamReader(Path.Combine(source, file));
        var records = CsvText.Read(reader).ToList();
        foreach (var (line, cells) in records.Skip(1 + skipped))
            try
            {
                take(records[0].Cells.Zip(cells).ToDictionary());
            }
            catch (FormatException fault)
            {
                problems.Add(file, line, fault.Message);
            }
            catch (KeyNotFoundException)
            {
                problems.Add(file, line, "a column is missing");
            }
    }

    /// <summary>Each member of an enum has one row, but for the last, which only counts the others.</summary>
    public static void ExpectEachOnce<T>(IEnumerable<T> ids, T count, string file, Problems problems) where T : struct, Enum
    {
        var rows = ids.ToLookup(id => id);
        foreach (var id in Enum.GetValues<T>())
            if (rows[id].Count() is var found && found != (id.Equals(count) ? 0 : 1))
                problems.Add(file, 0, found == 0 ? $"{id} has no row" : $"{id} has a row too many");
    }
}
