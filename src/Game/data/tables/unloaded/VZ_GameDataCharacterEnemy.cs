/// <summary>
/// Gives read-only access to one enemy row by forwarding each property to mGDEData; base_id is not
/// passed on.
/// </summary>
public sealed class VZ_GameDataCharacterEnemy : VZ_GDEDataWrapper<GDECharacterEnemyData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public string Info => mGDEData.info;
    public string Icon => mGDEData.icon;
    public int SkillId => mGDEData.skill_id;
    public int StartCd => mGDEData.start_cd;
    public int Cd => mGDEData.cd;
}
