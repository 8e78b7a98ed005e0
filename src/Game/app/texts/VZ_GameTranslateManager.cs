/// <summary>The texts of each language by their ids. There are none until the game-data file has been loaded.</summary>
public sealed class VZ_GameTranslateManager : SimpleSingleton<VZ_GameTranslateManager>
{
    public const string LogTag = "[XQ_GameTranslateManager]";
    public const string SchemaItem = "Translate";

    private readonly Dictionary<LanguageCode, Dictionary<string, TextTranslateInfoConfig>> _AllLanguages = [];

    public Table<GDETranslateData, VZ_GameDataTranslate> ItemDir { get; } = new(SchemaItem);

    /// <summary>None for an unknown language, and while the table is not there.</summary>
    public IReadOnlyDictionary<string, TextTranslateInfoConfig>? GetLanguage(LanguageCode Code)
    {
        if (_AllLanguages.Count == 0 && ItemDir.IsLoaded)
            SetUp();
        return _AllLanguages.GetValueOrDefault(Code);
    }

    public VZ_GameDataTranslate? GetItem(int i) => ItemDir.FindOrLog(i, "error Translate nill , key = {0} ");

    private void SetUp()
    {
        foreach (var code in (LanguageCode[])[LanguageCode.EN, LanguageCode.ID])
        {
            var texts = _AllLanguages[code] = [];
            foreach (var row in ItemDir)
                if (!texts.TryAdd(row.TextId, new TextTranslateInfoConfig(row.TextId, row.Get(code))))
                    Host.Current.Log.Error($"{LogTag} An item with the same key has already exist. key : {row.TextId}");
        }
    }
}
