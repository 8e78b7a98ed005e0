/// <summary>A row of the table "ChallengeQuest".</summary>
public sealed class GDEChallengeQuestData
{
    public int id { get; init; }
    public int type { get; init; }
    /// <summary>
    /// Rewards are two fixed id and count pairs, not lists; an unset pair reads 0 and 0, the same
    /// as a written 0.
    /// </summary>
    public int reward1_id { get; init; }
    public int reward1_count { get; init; }
    public int reward2_id { get; init; }
    public int reward2_count { get; init; }
    public int count { get; init; }
    public string name { get; init; } = "";
    public string icon { get; init; } = "";
    public string info { get; init; } = "";
}
