using System.Text;

namespace VeskarUtils;

/// <summary>Reads sheets whose second record holds notes for people: data begins on the third.</summary>
public static class CSVReader
{
    public const int DefaultCapacity = 4;

    /// <returns>The rows, or none when there is no sheet at the path.</returns>
    public static List<T>? ParseCSVFile<T>(string path, int count = DefaultCapacity) where T : CSVData, new() =>
        FindText(path, path + ".csv") is { } text ? ParseCSVFileWithContent<T>(text, count, path) : null;

    public static List<T> ParseCSVFileWithContent<T>(string content, int count = DefaultCapacity, string pathForLog = "") where T : CSVData, new() =>
        ParseCSVFileInternal<T>(content, count, pathForLog, skipped: 1);

    /// <summary>Reads an encrypted sheet.</summary>
    public static List<T> ParseCSVFileWithContent<T>(byte[] bytesContent) where T : CSVData, new() =>
        ParseCSVFileWithContent<T>(Encoding.UTF8.GetString(QZ_CryptoUtility.Decrypt(bytesContent)));

    /// <summary>The text of the asset, or else of the file in the game's own folder.</summary>
    internal static string? FindText(string path, string file)
    {
        if (string.IsNullOrEmpty(path))
            return null;
        if (VZ_GameAssetManager.Instance.LoadAsset<TextAsset>(path) is { } asset)
            return asset.Text;
        if (Host.Current.Storage.Read(file) is { } bytes)
            return Encoding.UTF8.GetString(bytes);
        Host.Current.Log.Error("Can not find csv at " + path);
        return null;
    }

    /// <param name="skipped">Records after the header that hold no data.</param>
    /// <exception cref="FormatException">A quote is never closed, or a record has fewer cells than the header.</exception>
    internal static List<T> ParseCSVFileInternal<T>(string content, int count, string path, int skipped) where T : CSVData, new()
    {
        var rows = new List<T>(count);
        string[]? headers = null;
        var index = -1;
        foreach (var record in CsvText.Read(new StringReader(content)))
        {
            if (headers is null)
            {
                headers = record.Cells;
                continue;
            }

            index++;
            if (index < skipped)
                continue;
            if (record.Cells.Length < headers.Length)
                throw new FormatException($"{path}, line {record.Line}: {record.Cells.Length} cells under {headers.Length} columns.");
            if (record.Cells[0].Length == 0)
            {
                Host.Current.Log.Error($"CSV parse error: value is null, path: {path}, index: {index}");
                continue;
            }

            var row = new T();
            row.ParseData(index, headers.Length, headers, record.Cells);
            rows.Add(row);
        }
        return rows;
    }
}
