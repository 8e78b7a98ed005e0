/// <summary>Reward tiers of the flower score.</summary>
public sealed class VZ_GameEventManager : SimpleSingleton<VZ_GameEventManager>
{
    public const string SchemaEvent = "Event";

    public Table<GDEEventData, VZ_GameDataEvent> RewardDic { get; } = new(SchemaEvent);

    public int count => RewardDic.Count;

    /// <summary>
    /// With 5 rows, level 5, which GetRewardLevel gives once all tiers are reached, falls back to
    /// row 4. This needs ids that run from 0 without gaps.
    /// </summary>
    public VZ_GameDataEvent GetEventData(int level) => RewardDic.Find(level) ?? RewardDic[count - 1];

    /// <summary>The first tier that the score has not reached.</summary>
    public int GetRewardLevel(int score)
    {
        // Flower must rise with the level. With limits 10 and 30, a score of 10 gives 1, as
        // meeting a limit counts as reaching it.
        for (var level = 0; level < count; level++)
            if (score < RewardDic[level].Flower)
                return level;
        return count;
    }

    public int GetCurrentRewardLevel() => GetRewardLevel(VZ_UserStatusManager.Instance.GetTotalQuenbrel());

    public int GetTotalRewardCount() => count;
}
