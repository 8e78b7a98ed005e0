using System.Text.Json.Nodes;

/// <summary>What the player reached in each level. Lists are indexed by level number, so their first entry stays 0.</summary>
public sealed class VZ_UserLevelData(int id) : VZ_UserData(id)
{
    public const string SaveName = "UserLevelData";

    private const string mLevelStarName = "LevelStars";
    private const string mStarRewardName = "ChapterStarRewards";
    private const string mLevelScoresName = "LevelScores";
    private const string mCLevelScoresName = "ChallengeLevelScores";

    public List<int> UserLevelStarNums { get; private set; } = [];

    /// <summary>By chapter: 1 for a star reward that was claimed.</summary>
    public List<int> UserChapterStarRewards { get; private set; } = [];

    public List<int> UserLevelScores { get; private set; } = [];
    public List<int> UserChallengeLevelScores { get; private set; } = [];

    public override string GetFileName() => SaveName;

    public override void Write(VZ_SaveWriter writer)
    {
        writer.WriteList(TagWithId(mLevelStarName), UserLevelStarNums);
        writer.WriteList(TagWithId(mStarRewardName), UserChapterStarRewards);
        writer.WriteList(TagWithId(mLevelScoresName), UserLevelScores);
        writer.WriteList(TagWithId(mCLevelScoresName), UserChallengeLevelScores);
    }

    public override void Read(VZ_SaveReader reader)
    {
        UserLevelStarNums = reader.ReadList<int>(TagWithId(mLevelStarName)) ?? UserLevelStarNums;
        UserChapterStarRewards = reader.ReadList<int>(TagWithId(mStarRewardName)) ?? UserChapterStarRewards;
        UserLevelScores = reader.ReadList<int>(TagWithId(mLevelScoresName)) ?? UserLevelScores;
        UserChallengeLevelScores = reader.ReadList<int>(TagWithId(mCLevelScoresName)) ?? UserChallengeLevelScores;
    }

    public override void Reset()
    {
        UserLevelStarNums.Clear();
        UserChapterStarRewards.Clear();
        UserLevelScores.Clear();
        UserChallengeLevelScores.Clear();
    }

    /// <summary>Keeps the best result.</summary>
    public void SetLevelStarNum(int index, int starNum) => SetBest(UserLevelStarNums, index, starNum);

    public int GetLevelStarNum(int index) => At(UserLevelStarNums, index);

    public List<int> GetLevelStarNums() => UserLevelStarNums;

    public int GetLevelStarTotal() => UserLevelStarNums.Sum();

    /// <summary>The stars from one level to another, both included, as far as the player has come.</summary>
    public int GetLevelStarCount(int from, int to)
    {
        var sum = 0;
        for (var level = from; level <= Math.Min(to, VZ_UserStatusManager.Instance.GetClearedLevel()); level++)
            sum += GetLevelStarNum(level);
        return sum;
    }

    /// <summary>Takes the stars of a cloud save. The caller saves.</summary>
    public void SetLevelStarList(JsonArray list) => UserLevelStarNums = ToInts(list.ToIntegers());

    /// <summary>Takes the stars of a server reply. The caller saves.</summary>
    public void SetLevelStarNums(IEnumerable<long> list) => UserLevelStarNums = ToInts(list);

    public bool IsGainedChapterStarReward(int index) => At(UserChapterStarRewards, index) == 1;

    /// <summary>Claims a chapter's reward, if the server has sent an entry for it.</summary>
    public bool TryToGainChapterStarReward(int index)
    {
        if (index >= UserChapterStarRewards.Count || UserChapterStarRewards[index] != 0)
            return false;
        UserChapterStarRewards[index] = 1;
        SaveAndStamp();
        return true;
    }

    /// <inheritdoc cref="SetLevelStarNums"/>
    public void SetChapterStarReward(IEnumerable<long> list) => UserChapterStarRewards = ToInts(list);

    public List<int> GetChapterStarReward() => UserChapterStarRewards;

    /// <inheritdoc cref="SetLevelStarNum"/>
    public void SetLevelScores(int index, int score) => SetBest(UserLevelScores, index, score);

    public int GetLevelScores(int index) => At(UserLevelScores, index);

    public List<int> GetLevelScoreList() => UserLevelScores;

    /// <inheritdoc cref="SetLevelStarList"/>
    public void SetLevelScoreList(JsonArray list) => UserLevelScores = ToInts(list.ToIntegers());

    /// <summary>Only raises scores that the list already has.</summary>
    public bool TryToSetChallengeLeverScores(int index, int score)
    {
        if (index >= UserChallengeLevelScores.Count || UserChallengeLevelScores[index] >= score)
            return false;
        UserChallengeLevelScores[index] = score;
        SaveAndStamp();
        return true;
    }

    public int GetChallengeLeverScores(int index) => At(UserChallengeLevelScores, index);

    private static int At(List<int> list, int index) => index >= 0 && index < list.Count ? list[index] : 0;

    private static List<int> ToInts(IEnumerable<long> list) => [.. list.Select(static number => (int)number)];

    private void SetBest(List<int> list, int index, int value)
    {
        // The developer panel can put the player before the first level.
        if (index < 0)
            return;
        list.PadTo(index + 1, 0);
        list[index] = Math.Max(list[index], value);
        SaveAndStamp();
    }

    private void SaveAndStamp()
    {
        Save();
        VZ_UserStatusManager.Instance.TryToSetUpdateTicks();
    }
}
