/// <summary>A text style: the letters (face), their outline and their shadow (underlay). All lengths scale with the font size.</summary>
public sealed partial class LanguageMatData
{
    // What a value of 1 means, as a share of the font size. In a text of 48 points, OutlineWidth 1 is 12 points, and 1 of any other length is 4 points.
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

    /// <summary>Names of text effects. They have no effect on drawing.</summary>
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
