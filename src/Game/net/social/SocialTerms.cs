/// <summary>The words of requests that go to friends.</summary>
public static class SocialTerms
{
    private static readonly PerHost<string?> language = new();

    /// <summary>
    /// Chosen on the developer panel, for this process.
    /// The terms exist in none of its languages but English; without one they follow the game.
    /// </summary>
    public static string? CurrentLanguage { get => language.Value; set => language.Value = value; }

    public static string Translate(TextId term) => CurrentLanguage == null
        ? term.Translate()
        : VZ_GameTranslateManager.Instance.GetLanguage(LanguageCode.EN)?.GetValueOrDefault(term.Name)?.Translation ?? term.Name;
}
