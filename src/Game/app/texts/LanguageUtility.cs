/// <summary>A fixed list of language codes, of which the first is always chosen. The player's language is in <see cref="TranslateManager"/>.</summary>
public static class LanguageUtility
{
    public const int LanguageIndex = 0;

    public static readonly string[] LanguageName = ["en", "zh-cn", "zh-tw"];

    public static string GetLanguageName() => LanguageName[LanguageIndex];
}
