/// <summary>The sheet that names the font of each language.</summary>
public sealed class LanguageConfigSheet : BaseCSVSheet
{
    private const string SheetPath = "Config/Text/LanguageConfig";
    private const int DefaultSheetCapacity = 4;

    private List<LanguageConfigData> DataArray = [];

    /// <summary>
    /// A load that returns null leaves an empty list, so the lookups find no row instead of
    /// failing.
    /// </summary>
    public override void InitDataList() => DataArray = LoadSheet<LanguageConfigData>(SheetPath, DefaultSheetCapacity) ?? [];

    /// <summary>
    /// Null without a row; TranslateManager then keeps its current font.
    /// </summary>
    public string? GetLanguageAssetsPath(LanguageCode code) => Row(code)?.TextAsset;

    public float GetLanguageLineSpacing(LanguageCode code) => Row(code)?.LineSpacing ?? 0;

    /// <summary>
    /// The comparison is case-sensitive: LanguageCode.ID finds "ID" but not "id".
    /// </summary>
    private LanguageConfigData? Row(LanguageCode code) => DataArray.Find(row => row.LanguageId == $"{code}");
}
