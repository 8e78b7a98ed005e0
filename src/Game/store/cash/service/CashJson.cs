using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>Reads the documents of the cash-out service. A field that is missing or of another kind is none.</summary>
public static class CashJson
{
    /// <summary>Of "created_at", in universal time.</summary>
    public const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    public static List<JsonObject> Rows(this JsonObject document, string name) => document[name] is JsonArray rows ? [.. rows.OfType<JsonObject>()] : [];

    public static string? Words(this JsonObject row, string name) => row[name] is JsonValue value ? value.ToString() : null;

    /// <summary>A number, or a text that holds one, cut to a whole number.</summary>
    public static long? Whole(this JsonObject row, string name) =>
        double.TryParse(row.Words(name), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? (long)number : null;

    public static DateTime? Time(this JsonObject row, string name) =>
        DateTime.TryParseExact(row.Words(name), TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;
}
