/// <summary>
/// One challenge quest row. Its two rewards are separate id and count columns instead of lists, so
/// a third would need properties of its own.
/// </summary>
public sealed class VZ_GameDataChallengeQuest : VZ_GDEDataWrapper<GDEChallengeQuestData>
{
    public override int Id => mGDEData.id;
    public string Name => mGDEData.name;
    public string Icon => mGDEData.icon;
    public int Type => mGDEData.type;
    public string Info => mGDEData.info;
    public int Reward1 => mGDEData.reward1_id;
    public int Reward1Count => mGDEData.reward1_count;
    public int Reward2 => mGDEData.reward2_id;
    public int Reward2Count => mGDEData.reward2_count;
    public int Count => mGDEData.count;
}
