/// <summary>
/// One notice row; VZ_GameNoticeManager translates Desc before returning it.
/// </summary>
public sealed class VZ_GameDataNotice : VZ_GDEDataWrapper<GDENoticeData>
{
    public override int Id => mGDEData.id;
    public string Desc => mGDEData.desc;
}
