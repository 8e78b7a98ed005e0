/// <summary>
/// Keeps challenges and their quests in two independent tables behind one singleton, each looked up
/// by its own ids.
/// </summary>
public sealed class VZ_GameChallengeManager : SimpleSingleton<VZ_GameChallengeManager>
{
    public const string SchemaChallenge = "Challenge";
    public const string SchemaChallengeQuest = "ChallengeQuest";

    public Table<GDEChallengeData, VZ_GameDataChallenge> ChallengeDic { get; } = new(SchemaChallenge);
    public Table<GDEChallengeQuestData, VZ_GameDataChallengeQuest> ChallengeQuestDic { get; } = new(SchemaChallengeQuest);

    /// <summary>
    /// The return type admits no null and there is no fallback, so pass an id that the table has.
    /// </summary>
    public VZ_GameDataChallenge GetChallenge(int id) => ChallengeDic[id];

    public VZ_GameDataChallengeQuest GetChallengeQuest(int id) => ChallengeQuestDic[id];
}
