/// <summary>
/// Passes each column of a challenge row through unchanged and unchecked; PetId is the one list
/// among them.
/// </summary>
public sealed class VZ_GameDataChallenge : VZ_GDEDataWrapper<GDEChallengeData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public int Limit => mGDEData.limit;
    public int Promote => mGDEData.promote;
    public IReadOnlyList<int> PetId => mGDEData.petId;
    public int Unlock => mGDEData.unlock;
    public int EnemyId => mGDEData.enemy_id;
}
