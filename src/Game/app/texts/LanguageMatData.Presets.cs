/// <summary>One for each look by its name.</summary>
public sealed partial class LanguageMatData
{
    public static LanguageMatData CreateFaceWhite(float faceDilate) => new()
    {
        FontMatName = "FaceWhite", FaceDilate = faceDilate,
    };

    public static LanguageMatData CreateNoOutline() => new() { FontMatName = "NoOutline" };

    public static LanguageMatData CreateOutlineBlue(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineBlue", FaceDilate = faceDilate,
        OutlineColor = new(0.247f, 0.439f, 0.804f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineBoldOrange(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineBoldOrange", FaceDilate = faceDilate,
        OutlineColor = new(0.737f, 0.368f, 0.015f), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.737f, 0.368f, 0.015f), UnderlayOffsetY = -1,
    };

    public static LanguageMatData CreateOutlineBoldRed(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineBoldRed", FaceDilate = faceDilate,
        OutlineColor = new(0.73f, 0.114f, 0), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.729f, 0.113f, 0),
    };

    public static LanguageMatData CreateOutlineBoldWhite(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineBoldWhite", FaceDilate = faceDilate,
        OutlineColor = Color.White, OutlineWidth = outlineWidth,
        UnderlayColor = new(0.855f, 0.302f, 0), UnderlayOffsetY = -1,
    };

    public static LanguageMatData CreateOutlineBrown(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineBrown", FaceDilate = faceDilate,
        OutlineColor = new(0.953f, 0.537f, 0), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineDarkBrown(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineDarkBrown", FaceDilate = faceDilate,
        OutlineColor = new(0.896f, 0.482f, 0.257f), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.855f, 0.302f, 0), UnderlayOffsetY = -1,
    };

    public static LanguageMatData CreateOutlineDownBrown(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineDownBrown", FaceDilate = faceDilate,
        OutlineColor = new(0.749f, 0.266f, 0.113f), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.749f, 0.266f, 0.113f), UnderlayOffsetY = -1,
    };

    public static LanguageMatData CreateOutlineDownOrange(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineDownOrange", FaceDilate = faceDilate,
        OutlineColor = new(0.757f, 0.153f, 0.012f), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.756f, 0.153f, 0.0118f), UnderlayOffsetY = -1,
    };

    public static LanguageMatData CreateOutlineDownRed(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineDownRed", FaceDilate = faceDilate,
        OutlineColor = new(0.717f, 0.231f, 0.075f), OutlineWidth = outlineWidth,
        UnderlayColor = new(0.756f, 0.153f, 0.0118f), UnderlayOffsetY = -1, UnderlayDilate = 1,
    };

    public static LanguageMatData CreateOutlineGreen(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineGreen", FaceDilate = faceDilate,
        OutlineColor = new(0.0862f, 0.7098f, 0.172f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineGrey(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineGrey", FaceDilate = faceDilate,
        OutlineColor = new(0.286f, 0.286f, 0.286f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineLightBlue(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineLightBlue", FaceDilate = faceDilate,
        OutlineColor = new(0.275f, 0.698f, 0.725f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineOrange(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineOrange", FaceDilate = faceDilate,
        OutlineColor = new(0.78f, 0.16f, 0.051f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlinePink(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlinePink", FaceDilate = faceDilate,
        OutlineColor = new(1, 0.184f, 0.725f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlinePurple(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlinePurple", FaceDilate = faceDilate,
        OutlineColor = new(0.545f, 0.145f, 0.784f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineRed(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineRed", FaceDilate = faceDilate,
        OutlineColor = new(0.804f, 0.219f, 0.204f), OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateOutlineWhite(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "OutlineWhite", FaceDilate = faceDilate,
        OutlineColor = Color.White, OutlineWidth = outlineWidth,
    };

    public static LanguageMatData CreateUnderlayBlackRadical(float faceDilate, float outlineWidth) => new()
    {
        FontMatName = "UnderlayBlackRadical", FaceDilate = faceDilate,
        OutlineColor = Color.Black, OutlineWidth = outlineWidth,
        UnderlayColor = Color.Black, UnderlayOffsetY = -1, UnderlayDilate = 0.75f, UnderlaySoftness = 1,
    };

    public static LanguageMatData CreateUnderlayBlack(float faceDilate) => new()
    {
        FontMatName = "UnderlayBlack", FaceDilate = faceDilate,
        UnderlayColor = Color.Black, UnderlayOffsetY = -1, UnderlaySoftness = 0.787f,
    };
}
