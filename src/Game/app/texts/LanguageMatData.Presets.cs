/// <summary>One for each look by its name.</summary>
public sealed partial class LanguageMatData
{
    /// <summary>
    /// With no outline width, ToLook gives an outline of 0, and the dilation only thickens the
    /// letters: 0.4 becomes 0.4 * 4 / 48, or 1.6 points in a text of 48 points.
    /// </summary>
    public static LanguageMatData CreateFaceWhite(float faceDilate) => new() { FontMatName = "FaceWhite", FaceDilate = faceDilate };

    /// <summary>
    /// Every length stays 0, so ToLook returns no outline and a clear shadow.
    /// </summary>
    public static LanguageMatData CreateNoOutline() => new() { FontMatName = "NoOutline" };

    /// <summary>
    /// Without underlay arguments all shadow lengths are 0 and ToLook makes the shadow clear. The
    /// outline includes the face's growth: width 0.25 and dilation 0.1 give 3 + 0.4 = 3.4 points at
    /// 48 points.
    /// </summary>
    public static LanguageMatData CreateOutlineBlue(float faceDilate, float outlineWidth) =>
        Outlined("OutlineBlue", faceDilate, outlineWidth, new(0.247f, 0.439f, 0.804f));

    /// <summary>
    /// The shadow has the outline's colour and is shifted by one unit, 4 points at 48 points, so it
    /// looks like a thicker edge on one side.
    /// </summary>
    public static LanguageMatData CreateOutlineBoldOrange(float faceDilate, float outlineWidth) =>
        Outlined("OutlineBoldOrange", faceDilate, outlineWidth, new(0.737f, 0.368f, 0.015f), new(0.737f, 0.368f, 0.015f), -1);

    public static LanguageMatData CreateOutlineBoldRed(float faceDilate, float outlineWidth) =>
        Outlined("OutlineBoldRed", faceDilate, outlineWidth, new(0.73f, 0.114f, 0), new(0.729f, 0.113f, 0));

    public static LanguageMatData CreateOutlineBoldWhite(float faceDilate, float outlineWidth) =>
        Outlined("OutlineBoldWhite", faceDilate, outlineWidth, Color.White, new(0.855f, 0.302f, 0), -1);

    public static LanguageMatData CreateOutlineBrown(float faceDilate, float outlineWidth) =>
        Outlined("OutlineBrown", faceDilate, outlineWidth, new(0.953f, 0.537f, 0));

    public static LanguageMatData CreateOutlineDarkBrown(float faceDilate, float outlineWidth) =>
        Outlined("OutlineDarkBrown", faceDilate, outlineWidth, new(0.896f, 0.482f, 0.257f), new(0.855f, 0.302f, 0), -1);

    public static LanguageMatData CreateOutlineDownBrown(float faceDilate, float outlineWidth) =>
        Outlined("OutlineDownBrown", faceDilate, outlineWidth, new(0.749f, 0.266f, 0.113f), new(0.749f, 0.266f, 0.113f), -1);

    public static LanguageMatData CreateOutlineDownOrange(float faceDilate, float outlineWidth) =>
        Outlined("OutlineDownOrange", faceDilate, outlineWidth, new(0.757f, 0.153f, 0.012f), new(0.756f, 0.153f, 0.0118f), -1);

    /// <summary>
    /// The underlay dilation of 1 also makes the shadow grow by 4 points at 48 points, on top of
    /// its shift.
    /// </summary>
    public static LanguageMatData CreateOutlineDownRed(float faceDilate, float outlineWidth) =>
        Outlined("OutlineDownRed", faceDilate, outlineWidth, new(0.717f, 0.231f, 0.075f), new(0.756f, 0.153f, 0.0118f), -1, underlayDilate: 1);

    public static LanguageMatData CreateOutlineGreen(float faceDilate, float outlineWidth) =>
        Outlined("OutlineGreen", faceDilate, outlineWidth, new(0.0862f, 0.7098f, 0.172f));

    public static LanguageMatData CreateOutlineGrey(float faceDilate, float outlineWidth) =>
        Outlined("OutlineGrey", faceDilate, outlineWidth, new(0.286f, 0.286f, 0.286f));

    public static LanguageMatData CreateOutlineLightBlue(float faceDilate, float outlineWidth) =>
        Outlined("OutlineLightBlue", faceDilate, outlineWidth, new(0.275f, 0.698f, 0.725f));

    public static LanguageMatData CreateOutlineOrange(float faceDilate, float outlineWidth) =>
        Outlined("OutlineOrange", faceDilate, outlineWidth, new(0.78f, 0.16f, 0.051f));

    public static LanguageMatData CreateOutlinePink(float faceDilate, float outlineWidth) =>
        Outlined("OutlinePink", faceDilate, outlineWidth, new(1, 0.184f, 0.725f));

    public static LanguageMatData CreateOutlinePurple(float faceDilate, float outlineWidth) =>
        Outlined("OutlinePurple", faceDilate, outlineWidth, new(0.545f, 0.145f, 0.784f));

    public static LanguageMatData CreateOutlineRed(float faceDilate, float outlineWidth) =>
        Outlined("OutlineRed", faceDilate, outlineWidth, new(0.804f, 0.219f, 0.204f));

    /// <summary>
    /// White is also the default outline colour, so it is the width that makes this outline appear.
    /// </summary>
    public static LanguageMatData CreateOutlineWhite(float faceDilate, float outlineWidth) =>
        Outlined("OutlineWhite", faceDilate, outlineWidth, Color.White);

    /// <summary>
    /// At 48 points the shadow grows by 3 points (0.75 * 4) and has a softness of 4.
    /// </summary>
    public static LanguageMatData CreateUnderlayBlackRadical(float faceDilate, float outlineWidth) =>
        Outlined("UnderlayBlackRadical", faceDilate, outlineWidth, Color.Black, Color.Black, -1, underlayDilate: 0.75f, underlaySoftness: 1);

    /// <summary>
    /// Takes no outline width, so ToLook leaves the outline at 0 even when the face is dilated;
    /// only the soft shadow surrounds the letters.
    /// </summary>
    public static LanguageMatData CreateUnderlayBlack(float faceDilate) => new()
    {
        FontMatName = "UnderlayBlack", FaceDilate = faceDilate, UnderlayColor = Color.Black, UnderlayOffsetY = -1, UnderlaySoftness = 0.787f,
    };

    /// <summary>
    /// The name is the key by which TranslateManager finds the look, so it must be unique within a
    /// list and match what templates use. A missing underlay colour becomes white, which shows only
    /// if an offset, dilation or softness is not 0, since otherwise ToLook makes the shadow clear.
    /// </summary>
    private static LanguageMatData Outlined(string name, float faceDilate, float outlineWidth, Color outline,
        Color? underlay = null, float underlayOffsetY = 0, float underlayDilate = 0, float underlaySoftness = 0) => new()
        {
            FontMatName = name, FaceDilate = faceDilate, OutlineColor = outline, OutlineWidth = outlineWidth,
            UnderlayColor = underlay ?? Color.White, UnderlayOffsetY = underlayOffsetY, UnderlayDilate = underlayDilate, UnderlaySoftness = underlaySoftness,
        };
}
