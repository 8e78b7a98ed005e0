/// <summary>Figures with lettering that is drawn once for each language, and changes with the skin.</summary>
public static class LanguageArt
{
    private static readonly LanguageCode[] languages = [LanguageCode.EN, LanguageCode.ID];

    /// <summary>The part of a figure that carries the lettering.</summary>
    public static SceneObject Word(string name, string art, float scale = 1)
    {
        var word = Kit.Decor($"{art}_{LanguageCode.EN}", scale);
        word.Name = name;
        return word;
    }

    /// <param name="part">The name of that part.</param>
    /// <param name="clips">The first one plays when the figure is shown.</param>
    public static Skeleton Figure(string art, string part, params ReadOnlySpan<Clip> clips)
    {
        var figure = new Skeleton { FirstClip = clips[0].Name, FadesWithGroup = true };
        foreach (var clip in clips)
            figure.Clips.Add(clip);
        foreach (var language in languages)
            figure.Skins[$"{language}"] = new() { [part] = Kit.Art($"{art}_{language}") };
        return figure;
    }
}
