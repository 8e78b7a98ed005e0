/*
 * Turns headed sheets into lists of rows, from a path or from text in hand; both ways end in
 * CSVReader.ParseCSVFileInternal with nothing skipped after the header.
 */
using VeskarUtils;

namespace CSVUtility;

/// <summary>Reads sheets whose data begins right after the header.</summary>
public static class VZ_CSVReader
{
    /// <summary>
    /// Gives null when no text is found. The suffix test is case-sensitive: "a" is looked up with
    /// "a.csv", but "a.CSV" with "a.CSV.csv".
    /// </summary>
    public static List<T>? ParseCSVFile<T>(string path, int count = CSVReader.DefaultCapacity) where T : VZ_CSVData, new() =>
        CSVReader.FindText(path, path.EndsWith(".csv", StringComparison.Ordinal) ? path : path + ".csv") is { } text
            ? CSVReader.ParseCSVFileInternal<T>(text, count, path, skipped: 0)
            : null;

    public static List<T> ParseCSVFileWithContent<T>(string content, int count = CSVReader.DefaultCapacity) where T : VZ_CSVData, new() =>
        CSVReader.ParseCSVFileInternal<T>(content, count, "", skipped: 0);
}
