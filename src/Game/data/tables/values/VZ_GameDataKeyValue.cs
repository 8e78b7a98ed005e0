/// <summary>
/// Wraps one setting as plain text; VZ_GameKeyValueManager looks it up and parses it.
/// </summary>
public sealed class VZ_GameDataKeyValue : VZ_GDEDataWrapper<GDEKeyValueData>
{
    public override int Id => mGDEData.id;
    public string Key => mGDEData.gkey;
    public string Value => mGDEData.gvalue;
}
