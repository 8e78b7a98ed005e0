/// <summary>
/// Wraps one translation row; any code other than ID gets the English text.
/// </summary>
public sealed class VZ_GameDataTranslate : VZ_GDEDataWrapper<GDETranslateData>
{
    public override int Id => mGDEData.id;
    public string TextId => mGDEData.TextId;

    public string Get(LanguageCode code) => code == LanguageCode.ID ? mGDEData.Translation_ID : mGDEData.Translation_En;
}
