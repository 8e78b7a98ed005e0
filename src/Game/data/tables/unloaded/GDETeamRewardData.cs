/// <summary>A row of the table "TeamReward".</summary>
public sealed class GDETeamRewardData
{
    public int id { get; init; }
    public int reward { get; init; }
    public int count { get; init; }
    public int member { get; init; }
}
