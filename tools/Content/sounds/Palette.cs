namespace Content.Sounds;

/// <summary>What all sounds share: how loud each group is, and the instruments by name.</summary>
public sealed record Palette
{
    /// <summary>Loudness of each group in LUFS.</summary>
    public required Dictionary<string, double> Groups { get; init; }
    public required Dictionary<string, Voice[]> Instruments { get; init; }

    public static Palette Parse(string json) => RecipeText.Parse<Palette>(json);

    public double LoudnessOf(string group) =>
        Groups.TryGetValue(group, out var loudness) ? loudness : throw new FormatException($"no group '{group}' in the palette");

    public Voice[] Instrument(string? name) =>
        Instruments.TryGetValue(name ?? "", out var voices) ? voices : throw new FormatException($"no instrument '{name}' in the palette");
}
