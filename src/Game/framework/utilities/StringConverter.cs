using System.Globalization;

/// <summary>Turns the cells of tables into values. Text that is empty or can't be read gives the default, never an error.</summary>
public abstract class StringConverter
{
    public static bool StringToBool(string? str, bool defaultValue = false) =>
        bool.TryParse(str, out var value) ? value : defaultValue;

    public static int StringToInt(string? str, int defaultValue = 0) =>
        int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    /// <summary>Eight digits are the bits of the number: FFFFFFFF is -1.</summary>
    public static int StringToHexInt(string? str, int defaultValue = 0) =>
        TryParseHex(str, NumberStyles.AllowHexSpecifier, out var value) ? value : defaultValue;

    public static ulong StringToULong(string? str, ulong defaultValue = 0) =>
        ulong.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static float StringToFloat(string? str, float defaultValue = 0) =>
        float.TryParse(str, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    /// <summary>Six hexadecimal digits for red, green and blue, with or without 0x in front. The result is opaque.</summary>
    public static Color StringToColor(string? str, Color defaultValue)
    {
        if (!TryParseHex(str?.Trim(), NumberStyles.HexNumber, out var value))
            return defaultValue;

        return new Color((value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f, 1);
    }

    /// <summary>By name in any letter case, or by number; 0 when it is neither.</summary>
    public static T StringToEnum<T>(string? str) where T : struct, Enum =>
        Enum.TryParse<T>(str, true, out var value) ? value : default;

    public static bool[] StringToBoolArray(string? str, char splitChar = '#', bool defaultValue = false) =>
        Array.ConvertAll(Split(str, splitChar), part => StringToBool(part, defaultValue));

    public static int[] StringToIntArray(string? str, char splitChar = '#', int defaultValue = 0) =>
        Array.ConvertAll(Split(str, splitChar), part => StringToInt(part, defaultValue));

    public static int[] StringToHexIntArray(string? str, char splitChar = '#', int defaultValue = 0) =>
        Array.ConvertAll(Split(str, splitChar), part => StringToHexInt(part, defaultValue));

    public static float[] StringToFloatArray(string? str, char splitChar = '#', float defaultValue = 0) =>
        Array.ConvertAll(Split(str, splitChar), part => StringToFloat(part, defaultValue));

    public static string[] StringToStringArray(string? str, char splitChar = ',', bool defaultValue = false) =>
        Split(str, splitChar);

    // One slot for each part, the empty ones included.
    private static string[] Split(string? str, char splitChar) => string.IsNullOrEmpty(str) ? [] : str.Split(splitChar);

    private static bool TryParseHex(string? str, NumberStyles style, out int value)
    {
        var digits = str != null && str.StartsWith("0x", StringComparison.OrdinalIgnoreCase) ? str[2..] : str;
        return int.TryParse(digits, style, CultureInfo.InvariantCulture, out value);
    }
}
