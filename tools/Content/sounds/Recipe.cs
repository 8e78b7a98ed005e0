namespace Content.Sounds;

/// <summary>One sound as text. Times are seconds, levels and shares lie between 0 and 1.</summary>
public sealed record Recipe
{
    public required string About { get; init; }
    public required string Group { get; init; }

    /// <summary>Decibels above or below the loudness of the group.</summary>
    public double Trim { get; init; }

    /// <summary>Share of reverb.</summary>
    public double Room { get; init; }
    public bool Stereo { get; init; }
    public Layer[] Layers { get; init; } = [];
    public Song? Song { get; init; }

    public static Recipe Parse(string json) => RecipeText.Parse<Recipe>(json);
}
