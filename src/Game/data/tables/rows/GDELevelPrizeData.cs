/// <summary>A row of the table "LevelPrize".</summary>
public sealed class GDELevelPrizeData
{
    public int id { get; init; }
    public int level { get; init; }

    /// <summary>Thousandths, like the two limits of the balance.</summary>
    public int reward_max { get; init; }

    public int dollar_min { get; init; }
    public int dollar_max { get; init; }
    public int default_reward { get; init; }
}
