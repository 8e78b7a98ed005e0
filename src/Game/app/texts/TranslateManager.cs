using Quarvel.Air.Monetization;
using TamselFramework;

/// <summary>Texts, fonts, looks and pictures in the player's language. The first choice follows the device.</summary>
public sealed class TranslateManager : SimpleSingleton<TranslateManager>
{
    public const string LogTag = "[MultiLanguageModule]";

    private const string _MultiLanguageAtlasPath = "AssetsMultilingual/Multilingual";
    private const string _LanguageMatConfigPath = "Font/LanguageConfig/LanguageSDFConfig";
    private const string Unknown = "Unknown";

    private static readonly (string Prefix, LanguageCode Code)[] _systemLanguageDict =
        [("en", LanguageCode.EN), ("id", LanguageCode.ID), ("in", LanguageCode.ID)]; // "in" is the older code of Indonesian

    private static readonly string[] _systemCountryDict = ["", "id"];

    private Dictionary<string, TextLook> _languagesMaterials = [];
    private readonly Dictionary<string, BaseCSVSheet> _csvSheetDict = [];
    private TextTranslateInfoConfigSheet? _transSheet;
    private LanguageSDFConfig? languageSDFConfigAssets;

    public LanguageCode CurrentLanguage { get; private set; } = LanguageCode.EN;

    public Font? CurrentFontAsset { get; private set; }

    public string? CurrentLanguageAssetsPath => LoadLanguageSheet().GetLanguageAssetsPath(CurrentLanguage);

    public LanguageSDFConfig LanguageSDFConfigAssets => languageSDFConfigAssets ??=
        VZ_GameAssetManager.Instance.LoadAsset<LanguageSDFConfig>(_LanguageMatConfigPath) ?? new LanguageSDFConfig();

    /// <summary>The looks in the current language.</summary>
    public LanguageSDFMats GetLanguageSDFMats() =>
        CurrentLanguage == LanguageCode.ID ? LanguageSDFConfigAssets.ID_SDF : LanguageSDFConfigAssets.Mesh_Oduda_Bold_Demo;

    private string FontName => CurrentFontAsset?.Name ?? TextLook.Plain.Font;

    // Runs inside the constructor, so nothing here may come back to Instance. Reading the player's region would.
    public override void Init()
    {
        ReadSystemLanguage();
        InitCurrentLanguageMats();
    }

    /// <summary>The text of an id, in English if the language lacks it; the id itself if there is none.</summary>
    public string Translate(string textID) => Find(textID).Replace("\\n", "\n");

    /// <summary>The same with a value for {0}. The two characters backslash and n stay as they are.</summary>
    public string Translate(string textID, object? param0) => Find(textID).Replace("{0}", $"{param0}");

    /// <summary>Keeps the choice and refreshes everything that is shown.</summary>
    public void ChangeLanguage(LanguageCode newLanguageCode)
    {
        if (newLanguageCode == CurrentLanguage)
            return;
        CurrentLanguage = newLanguageCode;
        VZ_UserStatusManager.Instance.SetStatus(VZ_UserStatus.StatusType.LanguageIndex, (long)newLanguageCode);
        LoadTextTranslateInfoSheet().SwitchToCurDic(needDelPrev: true);
        InitCurrentLanguageMats();
        MarloEventManager.Instance.Raise(new LanguageChangeEvent(newLanguageCode));
    }

    /// <summary>Gives a text the language's font, the look of a name (or of the one it has) and, with an id, its translation.</summary>
    public void InitTextComponent(Text? component, string? TextID = null, string? textMatName = null)
    {
        if (component == null)
            return;
        component.Look = GetMaterial(textMatName ?? component.Look.Name) ?? component.Look with { Font = FontName };
        if (!string.IsNullOrEmpty(TextID))
            component.Value = Translate(TextID);
    }

    /// <summary>The same with a number for {0}.</summary>
    public void InitTextComponent(Text? component, string TextID, int number, string? textMatName = null)
    {
        InitTextComponent(component, null, textMatName);
        if (component != null)
            component.Value = Translate(TextID, number).Replace("\\n", "\n");
    }

    /// <summary>The look of a name in the current language, or none.</summary>
    public TextLook? GetMaterial(string matName) => _languagesMaterials.GetValueOrDefault(matName);

    /// <summary>The picture in the current language, or else the English one.</summary>
    public Sprite? TranslateSprite(string? spriteName)
    {
        var assets = VZ_GameAssetManager.Instance;
        var atlas = $"{_MultiLanguageAtlasPath}_{(CurrentLanguage == LanguageCode.ID ? LanguageCode.ID : LanguageCode.EN)}";
        return assets.LoadAtlasSprite(atlas, spriteName ?? "") ?? assets.LoadAtlasSprite(_MultiLanguageAtlasPath + "_EN", spriteName + "_EN");
    }

    /// <summary>Keeps the image's picture when there is no other.</summary>
    public void TranslateSprite(Image image, string spriteName, bool setNativeSize)
    {
        if (TranslateSprite(spriteName) is not { } sprite)
            return;
        image.Sprite = sprite;
        if (setNativeSize)
            image.SetNativeSize();
    }

    /// <summary>The picture of an item in the player's region, whatever the language.</summary>
    public Sprite? TranslateItem(string spriteName)
    {
        var items = VZ_GameItemManager.Instance;
        return items.GetItemSprite($"{spriteName}_{(VZ_UserDollarManager.Instance.IsInIDA ? LanguageCode.ID : LanguageCode.EN)}")
            ?? items.GetItemSprite(spriteName + "_EN");
    }

    /// <summary>Builds and fills a sheet when it is first asked for.</summary>
    public T LoadCSVSheet<T>(string path) where T : BaseCSVSheet, new()
    {
        if (_csvSheetDict.GetValueOrDefault(path) is T known)
            return known;
        var sheet = new T();
        _csvSheetDict[path] = sheet;
        sheet.InitDataList();
        sheet.Init();
        return sheet;
    }

    public LanguageConfigSheet LoadLanguageSheet() => LoadCSVSheet<LanguageConfigSheet>("LanguageConfig");

    public TextTranslateInfoConfigSheet LoadTextTranslateInfoSheet() =>
        _transSheet ??= LoadCSVSheet<TextTranslateInfoConfigSheet>("TextTranslateInfoConfig");

    public void ClearCache() => _transSheet = null;

    private string Find(string textID) => LoadTextTranslateInfoSheet().GetTextTranslateInfoData(textID)?.Translation ?? textID;

    private void ReadSystemLanguage()
    {
        var status = VZ_UserStatusManager.Instance;
        CurrentLanguage = (LanguageCode)status.GetStatus(VZ_UserStatus.StatusType.LanguageIndex);
        var (log, device) = (Host.Current.Log, QZ_MonetizationPolicyControl.LanguageCode);
        log.Info($"[TranslateManager]1  {device}, CurrentLanguage is {CurrentLanguage}");
        if (CurrentLanguage != LanguageCode.None)
            return;

        CurrentLanguage = GetLanguageCode(device);
        status.SetStatus(VZ_UserStatus.StatusType.LanguageIndex, (long)CurrentLanguage);
        var country = GetCountryCode(QZ_MonetizationPolicyControl.CountryCode);
        status.SetPlayerYinNi(country);
        log.Info($"[TranslateManager]2  {device}, CurrentLanguage is {CurrentLanguage}");
        log.Info($"[TranslateManager]3  {QZ_MonetizationPolicyControl.CountryCode}, CurrentCountry is {country}");
    }

    private static LanguageCode GetLanguageCode(string device) =>
        Array.Find(_systemLanguageDict, known => device != Unknown && device.StartsWith(known.Prefix, StringComparison.OrdinalIgnoreCase))
            is { Prefix: not null } found ? found.Code : LanguageCode.EN;

    private static int GetCountryCode(string device) => Math.Max(0, Array.IndexOf(_systemCountryDict, device.ToLowerInvariant()));

    private void InitCurrentLanguageMats()
    {
        if (CurrentLanguageAssetsPath is { } path)
            CurrentFontAsset = VZ_GameAssetManager.LoadFontAsset(path);
        _languagesMaterials = GetLanguageSDFMats().LanguageMatDatas.ToDictionary(data => data.FontMatName, data => data.ToLook(FontName));
    }
}
