/*
 * Holds one row of the font sheet, each value read by its column name.
 */
using VeskarUtils;

/// <summary>The font of a language.</summary>
public sealed class LanguageConfigData : CSVData
{
    public string LanguageId { get; private set; } = "";
    public string TextAsset { get; private set; } = "";
    public float LineSpacing { get; private set; }

    public override void ParseData(long index, int fieldCount, string[] headers, string[] values)
    {
        LanguageId = ReadString("LanguageId", headers, values);
        TextAsset = ReadString("TextAsset", headers, values);
        LineSpacing = ReadFloat("LineSpacing", headers, values);
    }

    /// <summary>
    /// Holds the name of a LanguageCode, such as "EN", because LanguageConfigSheet finds the row by
    /// comparing it with the enum's name.
    /// </summary>
    public override string GetPrimaryKeyValue() => LanguageId;
}
