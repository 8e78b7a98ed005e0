/// <summary>The looks of all texts in one font. Templates name them.</summary>
public sealed class LanguageSDFMats(string sdfName)
{
    public string SDFName { get; init; } = sdfName;

    public List<LanguageMatData> LanguageMatDatas { get; init; } =
    [
        new() { FontMatName = "FaceWhite", FaceDilate = 0.4f },
        new() { FontMatName = "NoOutline" },
        new() { FontMatName = "OutlineBlue", FaceDilate = 0.1f, OutlineColor = new(0.247f, 0.439f, 0.804f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineBoldOrange", FaceDilate = 0.1f, OutlineColor = new(0.737f, 0.368f, 0.015f), OutlineWidth = 0.25f, UnderlayColor = new(0.737f, 0.368f, 0.015f), UnderlayOffsetY = -1 },
        new() { FontMatName = "OutlineBoldRed", FaceDilate = 0.1f, OutlineColor = new(0.73f, 0.114f, 0), OutlineWidth = 0.25f, UnderlayColor = new(0.729f, 0.113f, 0) },
        new() { FontMatName = "OutlineBoldWhite", FaceDilate = 0.1f, OutlineColor = Color.White, OutlineWidth = 0.25f, UnderlayColor = new(0.855f, 0.302f, 0), UnderlayOffsetY = -1 },
        new() { FontMatName = "OutlineBrown", FaceDilate = 0.1f, OutlineColor = new(0.953f, 0.537f, 0), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineDarkBrown", FaceDilate = 0.1f, OutlineColor = new(0.896f, 0.482f, 0.257f), OutlineWidth = 0.25f, UnderlayColor = new(0.855f, 0.302f, 0), UnderlayOffsetY = -1 },
        new() { FontMatName = "OutlineDownBrown", FaceDilate = 0.1f, OutlineColor = new(0.749f, 0.266f, 0.113f), OutlineWidth = 0.25f, UnderlayColor = new(0.749f, 0.266f, 0.113f), UnderlayOffsetY = -1 },
        new() { FontMatName = "OutlineDownOrange", FaceDilate = 0.1f, OutlineColor = new(0.757f, 0.153f, 0.012f), OutlineWidth = 0.25f, UnderlayColor = new(0.756f, 0.153f, 0.0118f), UnderlayOffsetY = -1 },
        new() { FontMatName = "OutlineDownRed", FaceDilate = 0.1f, OutlineColor = new(0.717f, 0.231f, 0.075f), OutlineWidth = 0.25f, UnderlayColor = new(0.756f, 0.153f, 0.0118f), UnderlayOffsetY = -1, UnderlayDilate = 1 },
        new() { FontMatName = "OutlineGreen", FaceDilate = 0.1f, OutlineColor = new(0.0862f, 0.7098f, 0.172f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineGrey", FaceDilate = 0.1f, OutlineColor = new(0.286f, 0.286f, 0.286f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineLightBlue", FaceDilate = 0.1f, OutlineColor = new(0.275f, 0.698f, 0.725f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineOrange", FaceDilate = 0.1f, OutlineColor = new(0.78f, 0.16f, 0.051f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlinePink", FaceDilate = 0.1f, OutlineColor = new(1, 0.184f, 0.725f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlinePurple", FaceDilate = 0.1f, OutlineColor = new(0.545f, 0.145f, 0.784f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineRed", FaceDilate = 0.1f, OutlineColor = new(0.804f, 0.219f, 0.204f), OutlineWidth = 0.25f },
        new() { FontMatName = "OutlineWhite", FaceDilate = 0.1f, OutlineColor = Color.White, OutlineWidth = 0.25f },
        new() { FontMatName = "UnderlayBlackRadical", FaceDilate = 0.1f, OutlineColor = Color.Black, OutlineWidth = 0.25f, UnderlayColor = Color.Black, UnderlayOffsetY = -1, UnderlayDilate = 0.75f, UnderlaySoftness = 1 },
        new() { FontMatName = "UnderlayBlack", FaceDilate = 0.1f, UnderlayColor = Color.Black, UnderlayOffsetY = -1, UnderlaySoftness = 0.787f },
    ];
}
