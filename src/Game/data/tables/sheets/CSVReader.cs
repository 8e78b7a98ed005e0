using System.Text;

namespace VeskarUtils;

/// <summary>Turns comma-separated texts into rows. The record after the header is for notes and never becomes a row.</summary>
public static class CSVReader
{
    public const int DefaultCapacity = 4;

    /// <summary>The rows of the sheet at a path, or none when there is no such sheet.</summary>
    public static List<T>? ParseCSVFile<T>(string path, int count = DefaultCapacity) where T : CSVData, new() =>
        FindText(path, path + ".csv") is { } text ? Parse<T>(text, count, path, notes: 1) : null;

    public static List<T> ParseCSVFileWithContent<T>(string content, int count, string pathForLog = "") where T : CSVData, new() =>
        Parse<T>(content, count, pathForLog, notes: 1);

    public static List<T> ParseCSVFileWithContent<T>(byte[] bytesContent) where T : CSVData, new() =>
        Parse<T>(Encoding.UTF8.GetString(QZ_CryptoUtility.Decrypt(bytesContent)), DefaultCapacity, "", notes: 1);

    internal static string? FindText(string path, string file)
    {
        if (path == "")
            return null;
        if (VZ_GameAssetManager.Instance.LoadAsset<TextAsset>(path) is { } asset)
            return asset.Text;
        if (Host.Current.Assets.Text(file.ToLowerInvariant()) is { } text)
            return text;
        Host.Current.Log.Error("Can not find csv at " + path);
        return null;
    }

    internal static List<T> Parse<T>(string text, int count, string path, int notes) where T : CSVData, new()
    {
        var rows = new List<T>(count);
        string[]? headers = null;
        var index = -1L;
        foreach (var (_, cells) in CsvText.Read(new StringReader(text)))
        {
            if (headers == null)
            {
                headers = cells;
                continue;
            }
            index++;
            if (index < notes)
                continue;
            if (cells[0] == "")
            {
                Host.Current.Log.Error($"CSV parse error: value is null, path: {path}, index: {index}");
                continue;
            }
            var row = new T();
            row.ParseData(index, headers.Length, headers, cells);
            rows.Add(row);
        }
        return rows;
    }
}
