using System.Text;

/// <summary>
/// Splits comma-separated text. Cells may stand in double quotes, with an inner quote written twice, and then keep
/// their blanks and may span lines. Empty lines and lines that begin with # are left out.
/// </summary>
public static class CsvText
{
    /// <param name="Line">Where the record begins, counted from 1.</param>
    public readonly record struct Record(int Line, string[] Cells);

    /// <exception cref="FormatException">A quote is never closed.</exception>
    public static IEnumerable<Record> Read(TextReader reader)
    {
        var line = 0;
        while (reader.ReadLine() is { } text)
        {
            line++;
            if (text.StartsWith('#') || string.IsNullOrWhiteSpace(text))
                continue;

            var start = line;
            while (text.Count(c => c == '"') % 2 != 0)
            {
                text += "\n" + (reader.ReadLine() ?? throw new FormatException($"Line {start}: a quote is never closed."));
                line++;
            }
            yield return new Record(start, Split(text));
        }
    }

    private static string[] Split(string text)
    {
        var cells = new List<string>();
        var cell = new StringBuilder();
        var (inQuotes, wasQuoted) = (false, false);
        for (var i = 0; i <= text.Length; i++)
        {
            if (i == text.Length || (text[i] == ',' && !inQuotes))
            {
                cells.Add(wasQuoted ? cell.ToString() : cell.ToString().Trim());
                cell.Clear();
                wasQuoted = false;
            }
            else if (text[i] != '"')
            {
                if (inQuotes || !wasQuoted)
                    cell.Append(text[i]);
            }
            else if (inQuotes && i + 1 < text.Length && text[i + 1] == '"')
            {
                cell.Append('"');
                i++;
            }
            else
            {
                if (!inQuotes && string.IsNullOrWhiteSpace(cell.ToString()))
                    cell.Clear();
                inQuotes = !inQuotes;
                wasQuoted = true;
            }
        }
        return [.. cells];
    }
}
