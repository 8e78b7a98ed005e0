/// <summary>Translates the titles and messages of the requests that go to friends.</summary>
public static class SocialTerms
{
    private static readonly PerHost<string?> language = new();

    /// <summary>
    /// Set by the developer panel until the process ends. Of the panel's languages only English has these texts, so each of them
    /// gives English. While it is null, the texts follow the game's language.
    /// </summary>
    public static string? CurrentLanguage { get => language.Value; set => language.Value = value; }

    public static string Translate(TextId term) => CurrentLanguage == null
        ? term.Translate()
        : VZ_GameTranslateManager.Instance.GetLanguage(LanguageCode.EN)?.GetValueOrDefault(term.Name)?.Translation ?? term.Name;
}
