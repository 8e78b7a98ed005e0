/*
 * Turns the text cells of one sheet record into typed values. CSVReader creates a row, then calls
 * ParseData once with the header and the cells, and the override picks out what it needs through
 * the static readers. Each reader goes through GetFieldValueWithFieldName, so the order of columns
 * in a sheet does not matter but their exact names do. The readers keep no state.
 */
namespace VeskarUtils;

/// <summary>A row of a sheet. The readers find a cell by the name of its column.</summary>
public abstract class CSVData
{
    /// <param name="index">The number of the record after the header, from 0.</param>
    /// <param name="values">Valid only during the call: keep the texts, never the array.</param>
    public abstract void ParseData(long index, int fieldCount, string[] headers, string[] values);

    public abstract string GetPrimaryKeyValue();

    /// <summary>
    /// Gives null when the column is unknown or the record ends before it, but an empty text when
    /// the cell is there and blank. With headers id, name and the single cell 7, "id" gives "7" and
    /// "name" gives null.
    /// </summary>
    public static string? GetFieldValueWithFieldName(string fieldName, string[]? headers, string[] values)
    {
        if (headers is not { Length: > 0 } || string.IsNullOrEmpty(fieldName))
            return null;
        // The match is case-sensitive, and of two columns with the same name the first one is
        // read.
        var index = Array.IndexOf(headers, fieldName);
        return index >= 0 && index < values.Length ? values[index] : null;
    }

    public static bool ReadBool(string fieldName, string[] headers, string[] values, bool defaultValue = false) =>
        StringConverter.StringToBool(GetFieldValueWithFieldName(fieldName, headers, values), defaultValue);

    public static int ReadInt(string fieldName, string[] headers, string[] values, int defaultValue = 0) =>
        StringConverter.StringToInt(GetFieldValueWithFieldName(fieldName, headers, values), defaultValue);

    public static int ReadHexInt(string fieldName, string[] headers, string[] values, int defaultValue = 0) =>
        StringConverter.StringToHexInt(GetFieldValueWithFieldName(fieldName, headers, values), defaultValue);

    public static ulong ReadULong(string fieldName, string[] headers, string[] values, ulong defaultValue = 0) =>
        StringConverter.StringToULong(GetFieldValueWithFieldName(fieldName, headers, values), defaultValue);

    public static float ReadFloat(string fieldName, string[] headers, string[] values, float defaultValue = 0) =>
        StringConverter.StringToFloat(GetFieldValueWithFieldName(fieldName, headers, values), defaultValue);

    /// <summary>The two characters backslash and n become a line break.</summary>
    public static string ReadString(string fieldName, string[] headers, string[] values, string defaultValue = "") =>
        GetFieldValueWithFieldName(fieldName, headers, values) is { Length: > 0 } text ? text.Replace("\\n", "\n") : defaultValue;

    /// <summary>
    /// Takes no default, unlike the readers of single numbers: a missing cell goes to the converter
    /// as null.
    /// </summary>
    public static T ReadEnum<T>(string fieldName, string[] headers, string[] values) where T : struct, Enum =>
        StringConverter.StringToEnum<T>(GetFieldValueWithFieldName(fieldName, headers, values));

    /// <summary>
    /// Null stands for a missing or blank cell, so callers must check before looping; ReadBoolArray
    /// and ReadFloatArray do the same, while ReadStringArray hands even a missing cell to the
    /// converter.
    /// </summary>
    public static int[]? ReadIntArray(string fieldName, string[] headers, string[] values) =>
        GetFieldValueWithFieldName(fieldName, headers, values) is { Length: > 0 } text ? StringConverter.StringToIntArray(text, ',') : null;

    public static bool[]? ReadBoolArray(string fieldName, string[] headers, string[] values) =>
        GetFieldValueWithFieldName(fieldName, headers, values) is { Length: > 0 } text ? StringConverter.StringToBoolArray(text, ',') : null;

    public static float[]? ReadFloatArray(string fieldName, string[] headers, string[] values) =>
        GetFieldValueWithFieldName(fieldName, headers, values) is { Length: > 0 } text ? StringConverter.StringToFloatArray(text, ',') : null;

    public static string[] ReadStringArray(string fieldName, string[] headers, string[] values) =>
        StringConverter.StringToStringArray(GetFieldValueWithFieldName(fieldName, headers, values), ',');
}
