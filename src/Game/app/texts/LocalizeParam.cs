/// <summary>A value for the placeholder {name} of a text.</summary>
public sealed class LocalizeParam
{
    public required string name { get; init; }
    public string value { get; set; } = "";
}

/// <summary>The usual names.</summary>
public static class LocalizParam
{
    public const string Param0 = "0";
    public const string Param1 = "1";
    public const string Param2 = "2";
}
