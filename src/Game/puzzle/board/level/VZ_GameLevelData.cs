/// <summary>Tags of levels: stars, rewards and difficulty.</summary>
public sealed class VZ_GameLevelData
{
    public List<LevelTag> GameLevelTags = [];

    /// <summary>
    /// Empties the list in place, so a holder of the same list sees it empty too.
    /// </summary>
    public void Reset() => GameLevelTags.Clear();

    /// <summary>Adds a tag unless the level has one under the same id and name.</summary>
    public void AddTag(int id, string name, int move, int star1, int star2, int star3,
        List<int> star1Reward, List<int> star1Count, List<int> star2Reward, List<int> star2Count,
        List<int> star3Reward, List<int> star3Count, List<int> repeatReward, List<int> repeatCount,
        int hardLv, int fullMp, List<int> tempSkin, int mainTime, int mainTimeB, List<int> moveList, int subId)
    {
        // Both id and name must match: id 5 as "A" and id 5 as "B" are two tags. The sub id is not
        // compared. The first tag wins and later values for the same pair are dropped, so new
        // values for a known level need a Reset before them.
        if (GameLevelTags.Exists(tag => tag.LevelId == id && tag.LevelName == name))
            return;
        // The reward, count, skin and move lists are stored as passed, without a copy; a caller
        // that reuses or clears one afterwards changes the tag as well.
        GameLevelTags.Add(new LevelTag
        {
            LevelId = id, LevelName = name, LevelSubId = subId, Move = move,
            Star1 = star1, Star2 = star2, Star3 = star3,
            Star1Reward = star1Reward, Star1Count = star1Count,
            Star2Reward = star2Reward, Star2Count = star2Count,
            Star3Reward = star3Reward, Star3Count = star3Count,
            RepeatReward = repeatReward, RepeatCount = repeatCount,
            HardLv = hardLv, FullMp = fullMp, TempSkin = tempSkin,
            MainTime = mainTime, MainTimeB = mainTimeB, MoveList = moveList,
        });
    }

    /// <summary>
    /// Until AddTag fills it, a tag has ids of -1 and empty lists, not null ones.
    /// </summary>
    public sealed class LevelTag
    {
        public string LevelName = "";
        public int LevelId = -1;
        public int LevelSubId = -1;
        public int Move;
        public int Star1, Star2, Star3;
        public List<int> Star1Reward = [], Star2Reward = [], Star3Reward = [], RepeatReward = [];
        public List<int> Star1Count = [], Star2Count = [], Star3Count = [], RepeatCount = [];
        public int HardLv;
        public int FullMp;
        public List<int> TempSkin = [];
        public int MainTime;
        public int MainTimeB;
        public List<int> MoveList = [];
    }
}
