/// <summary>A look for texts: face, outline and shadow, in units that grow with the font size.</summary>
public sealed partial class LanguageMatData
{
    // Parts of the font size for one unit. At 48 points an outline of 0.25 is 3 points wide, and 1 of the others is 4.
    private const float OutlineUnit = 12 / 48f;
    private const float Unit = 4 / 48f;

    public string FontMatName { get; init; } = "";
    public Color FaceColor { get; init; } = Color.White;
    public float FaceDilate { get; init; }
    public Color OutlineColor { get; init; } = Color.White;
    public float OutlineWidth { get; init; }
    public Color UnderlayColor { get; init; } = Color.White;
    public float UnderlayOffsetX { get; init; }
    public float UnderlayOffsetY { get; init; }
    public float UnderlayDilate { get; init; }
    public float UnderlaySoftness { get; init; }

    /// <summary>Switches of the former text shader; no look needs one.</summary>
    public List<string>? KeyWords { get; init; }

    private bool HasUnderlay => UnderlayOffsetX != 0 || UnderlayOffsetY != 0 || UnderlayDilate != 0 || UnderlaySoftness != 0;

    /// <summary>The look in a font.</summary>
    public TextLook ToLook(string font) => new(
        FontMatName, OutlineColor, OutlineWidth == 0 ? 0 : OutlineWidth * OutlineUnit + FaceDilate * Unit, HasUnderlay ? UnderlayColor : Color.Clear,
        new Vector2(UnderlayOffsetX, UnderlayOffsetY) * Unit, UnderlaySoftness * Unit)
    {
        Font = font,
        FaceGrowth = FaceDilate * Unit,
        ShadowGrowth = UnderlayDilate * Unit,
    };
}
