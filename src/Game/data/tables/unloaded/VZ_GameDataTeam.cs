/// <summary>
/// Gives read-only access to one team reward row by forwarding to mGDEData.
/// </summary>
public sealed class VZ_GameDataTeam : VZ_GDEDataWrapper<GDETeamRewardData>
{
    public override int Id => mGDEData.id;
    public int Reward => mGDEData.reward;
    public int Count => mGDEData.count;
    public int Member => mGDEData.member;
}
