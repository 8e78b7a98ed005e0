/// <summary>The languages of the former text files.</summary>
public static class LanguageUtility
{
    public const int LanguageIndex = 0;

    public static readonly string[] LanguageName = ["en", "zh-cn", "zh-tw"];

    public static string GetLanguageName() => LanguageName[LanguageIndex];
}
