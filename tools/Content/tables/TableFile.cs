using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Content;

/// <summary>
/// One authored table: a header with the column names, then a row a line. Lists separate their numbers by blanks.
/// A column whose name begins with # holds notes, and so does a line.
/// </summary>
public sealed class TableFile
{
    private TableFile(string name) => Name = name;

    /// <param name="File">As messages name it.</param>
    /// <param name="Line">Counted from 1.</param>
    /// <param name="Json">The row as the game reads it.</param>
    /// <param name="Data">The same row as an object of its row class.</param>
    public readonly record struct Row(string File, int Line, JsonObject Json, object Data);

    /// <summary>The file as messages name it.</summary>
    public string Name { get; }

    public List<Row> Rows { get; } = [];

    public static TableFile Read(string path, string name, Type rowClass, Problems problems)
    {
        var table = new TableFile(name);
        try
        {
            table.Parse(File.ReadAllText(path), rowClass, problems);
        }
        catch (FormatException exception)
        {
            problems.Add(name, 0, exception.Message);
        }
        return table;
    }

    /// <summary>The table of texts: the rows of all rooms' files, numbered as they come.</summary>
    public static TableFile ReadTexts(string source, Problems problems)
    {
        var table = new TableFile(TextContent.Folder);
        foreach (var name in TextContent.RoomFiles(source))
            foreach (var row in Read(Path.Combine(source, name), name, typeof(GDETranslateData), problems).Rows)
            {
                row.Json.Remove("id");
                row.Json.Insert(0, "id", table.Rows.Count);
                table.Rows.Add(row with { Data = row.Json.Deserialize<GDETranslateData>()! });
            }
        return table;
    }

    private void Parse(string text, Type rowClass, Problems problems)
    {
        PropertyInfo?[]? columns = null;
        foreach (var (line, cells) in CsvText.Read(new StringReader(text)))
            if (columns is null)
                columns = [.. cells.Select(column => Column(column, line, rowClass, problems))];
            else if (cells.Length != columns.Length)
                problems.Add(Name, line, $"{cells.Length} cells under {columns.Length} columns");
            else if (ReadRow(line, cells, columns, problems) is { } json)
                Rows.Add(new Row(Name, line, json, json.Deserialize(rowClass)!));
        if (columns is null)
            problems.Add(Name, 0, "the header is missing");
    }

    private PropertyInfo? Column(string name, int line, Type rowClass, Problems problems)
    {
        if (name.StartsWith('#'))
            return null;
        var column = rowClass.GetProperty(name);
        if (column is null)
            problems.Add(Name, line, $"no column is called \"{name}\"; there are {string.Join(", ", rowClass.GetProperties().Select(p => p.Name))}");
        return column;
    }

    private JsonObject? ReadRow(int line, string[] cells, PropertyInfo?[] columns, Problems problems)
    {
        var row = new JsonObject();
        var readable = true;
        for (var i = 0; i < cells.Length; i++)
            if (columns[i] is { } column)
            {
                if (Value(cells[i], column.PropertyType) is { } value)
                    row[column.Name] = value;
                else
                {
                    readable = false;
                    problems.Add(Name, line, $"{column.Name} can't be \"{cells[i]}\"");
                }
            }
        return readable ? row : null;
    }

    private static JsonNode? Value(string cell, Type type)
    {
        if (type == typeof(string))
            return cell;
        if (type == typeof(int))
            return int.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        if (type == typeof(float))
            return decimal.TryParse(cell, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number)
                ? number
                : null;
        if (type == typeof(bool))
            return bool.TryParse(cell, out var flag) ? flag : null;

        var items = cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(item => Value(item, type.GetGenericArguments()[0])).ToArray();
        return items.Contains(null) ? null : new JsonArray(items);
    }
}
