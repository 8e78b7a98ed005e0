namespace Engine;

public enum TextAlign { Left, Middle, Right }

/// <summary>
/// Text in the object's rectangle, with an outline and a shadow from its look. Knows
/// <c>&lt;size=N&gt;</c>, <c>&lt;color=#rrggbb&gt;</c> and line breaks.
/// </summary>
public sealed class Text : Graphic
{
    private string value = "";

    public string Value
    {
        get => value;
        set => this.value = value ?? "";
    }

    public float FontSize { get; set; } = 48;
    public TextAlign Align { get; set; } = TextAlign.Middle;

    /// <summary>Shrinks to fit the rectangle, down to this part of its size; 1 keeps the size.</summary>
    public float ShrinkTo { get; set; } = 0.6f;
    public bool Wrap { get; set; }
    public float LineSpacing { get; set; } = 1;

    public TextLook Look { get; set; } = TextLook.Outlined;
}

/// <summary>
/// How text is drawn around its glyphs. Widths are parts of the font size, so every size looks alike.
/// </summary>
public sealed record TextLook(string Name, Color Outline, float OutlineWidth, Color Shadow, Vector2 ShadowOffset, float ShadowSoftness = 0)
{
    public static TextLook Plain { get; } = new("Plain", Color.Clear, 0, Color.Clear, default);

    /// <summary>White on ink: the game's usual look.</summary>
    public static TextLook Outlined { get; } = new("Outlined", "#1E2350", 0.1f, "#1E2350", new Vector2(0, -0.07f));
}
