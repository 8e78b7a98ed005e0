/// <summary>
/// The id of a row in <c>content/texts/</c>: a <see cref="LanguageEnum"/>, or <c>new TextId("UI_Common_Moves")</c>. The build
/// checks that the row exists.
/// </summary>
public readonly record struct TextId(string Name)
{
    public static implicit operator TextId(LanguageEnum id) => new($"{id}");

    /// <summary>The text in the player's language as it is now. What stays on screen takes the id, and follows the language.</summary>
    public string Translate() => TranslateManager.Instance.Translate(Name);

    /// <summary>The same with a value for {0}.</summary>
    public string Translate(object? value) => Translate().Replace("{0}", $"{value}");
}
