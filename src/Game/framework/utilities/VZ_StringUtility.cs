public static class VZ_StringUtility
{
    public static bool IsNullOrEmpty(string? s) => string.IsNullOrEmpty(s);

    public static bool IsNotNullOrEmpty(string? s) => !string.IsNullOrEmpty(s);

    public static bool CustomStartsWith(string a, string b) => a.StartsWith(b, StringComparison.Ordinal);

    public static bool CustomEndsWith(string a, string b) => a.EndsWith(b, StringComparison.Ordinal);
}
