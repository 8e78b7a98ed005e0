/// <summary>The texts of the chosen language, and the English ones, which fill its gaps.</summary>
public sealed class TextTranslateInfoConfigSheet : BaseCSVSheet
{
    private readonly Dictionary<LanguageCode, IReadOnlyDictionary<string, TextTranslateInfoConfig>> _allConfigs = [];
    private LanguageCode _curLangCode = LanguageCode.EN;

    public override void InitDataList() => InitDictionary();

    public override void InitDictionary()
    {
        _curLangCode = TranslateManager.Instance.CurrentLanguage;
        AddToDic(LanguageCode.EN);
        AddToDic(_curLangCode);
    }

    /// <summary>Adds nothing while the table of texts is not there.</summary>
    public void AddToDic(LanguageCode langCode)
    {
        if (VZ_GameTranslateManager.Instance.GetLanguage(langCode) is { } texts)
            _allConfigs[langCode] = texts;
    }

    /// <summary>Follows a change of the language.</summary>
    /// <param name="needDelPrev">Lets go of the former language. English always stays.</param>
    public void SwitchToCurDic(bool needDelPrev)
    {
        var before = _curLangCode;
        InitDictionary();
        if (needDelPrev && before != LanguageCode.EN && before != _curLangCode)
            _allConfigs.Remove(before);
    }

    public TextTranslateInfoConfig? GetTextTranslateInfoData(string textId)
    {
        // The first texts may be asked for before the table has arrived.
        if (_allConfigs.Count == 0)
            InitDictionary();
        return _allConfigs.GetValueOrDefault(_curLangCode)?.GetValueOrDefault(textId)
            ?? _allConfigs.GetValueOrDefault(LanguageCode.EN)?.GetValueOrDefault(textId);
    }
}
