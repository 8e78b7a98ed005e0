/// <summary>
/// Gives read-only access to the id, name and description of one SkillBase row.
/// </summary>
public sealed class VZ_GameDataSkillBase : VZ_GDEDataWrapper<GDESkillBaseData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public string Desc => mGDEData.desc;
}
