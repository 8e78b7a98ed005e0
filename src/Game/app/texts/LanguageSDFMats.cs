/// <summary>The looks of all texts in one font. Templates name them.</summary>
public sealed class LanguageSDFMats(string sdfName)
{
    /// <summary>
    /// Starts as the constructor's argument, but an initializer can replace it;
    /// LanguageSDFConfig.GetSDFByName compares against this value.
    /// </summary>
    public string SDFName { get; init; } = sdfName;

    /// <summary>
    /// These looks apply unless another list is assigned, which replaces them all. TranslateManager
    /// turns the list into a dictionary by FontMatName, so a name that occurs twice throws there.
    /// If a name is missing, GetMaterial returns null and InitTextComponent keeps the text's
    /// present look, changing only its font.
    /// </summary>
    public List<LanguageMatData> LanguageMatDatas { get; init; } =
    [
        LanguageMatData.CreateFaceWhite(0.4f),
        LanguageMatData.CreateNoOutline(),
        LanguageMatData.CreateOutlineBlue(0.1f, 0.25f),
        LanguageMatData.CreateOutlineBoldOrange(0.1f, 0.25f),
        LanguageMatData.CreateOutlineBoldRed(0.1f, 0.25f),
        LanguageMatData.CreateOutlineBoldWhite(0.1f, 0.25f),
        LanguageMatData.CreateOutlineBrown(0.1f, 0.25f),
        LanguageMatData.CreateOutlineDarkBrown(0.1f, 0.25f),
        LanguageMatData.CreateOutlineDownBrown(0.1f, 0.25f),
        LanguageMatData.CreateOutlineDownOrange(0.1f, 0.25f),
        LanguageMatData.CreateOutlineDownRed(0.1f, 0.25f),
        LanguageMatData.CreateOutlineGreen(0.1f, 0.25f),
        LanguageMatData.CreateOutlineGrey(0.1f, 0.25f),
        LanguageMatData.CreateOutlineLightBlue(0.1f, 0.25f),
        LanguageMatData.CreateOutlineOrange(0.1f, 0.25f),
        LanguageMatData.CreateOutlinePink(0.1f, 0.25f),
        LanguageMatData.CreateOutlinePurple(0.1f, 0.25f),
        LanguageMatData.CreateOutlineRed(0.1f, 0.25f),
        LanguageMatData.CreateOutlineWhite(0.1f, 0.25f),
        LanguageMatData.CreateUnderlayBlackRadical(0.1f, 0.25f),
        LanguageMatData.CreateUnderlayBlack(0.1f),
    ];
}
