namespace Engine;

/// <summary>
/// How text is drawn around its glyphs. Widths are parts of the font size, so every size looks alike.
/// </summary>
public sealed record TextLook(string Name, Color Outline, float OutlineWidth, Color Shadow, Vector2 ShadowOffset, float ShadowSoftness = 0)
{
    public static TextLook Plain { get; } = new("Plain", Color.Clear, 0, Color.Clear, default);

    /// <summary>White on ink: the game's usual look.</summary>
    public static TextLook Outlined { get; } = new("Outlined", "#1E2350", 0.1f, "#1E2350", new Vector2(0, -0.07f));

    /// <summary>How much bolder than the font the letters and their shadow are.</summary>
    public float FaceGrowth { get; init; }
    public float ShadowGrowth { get; init; }

    /// <summary>Name of the font among the assets.</summary>
    public string Font { get; init; } = "Roboto-Black";
}
