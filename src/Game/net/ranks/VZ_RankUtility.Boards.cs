/*
 * Turns server replies into a leaderboard for each level, stores it in the social save and raises
 * FetchRankCompleteEvent with it. UpdateRankInformation handles one level for all players,
 * UpdateFriendRankInformation a group of levels for the player and the friends.
 * UpdateLeaderBoardScore puts the player's own row in its place, both when a world board arrives
 * and when a stored board is read with a new best. That merge relies on the rows being highest
 * first.
 */
using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>Makes boards of the replies, and puts the player's own score into them.</summary>
public sealed partial class VZ_RankUtility
{
    private FriendScore? defeatedFriendScore;

    /// <summary>The last friend whom the player's score has passed, or matched.</summary>
    public FriendScore? GetDefeatedFriendScore() => defeatedFriendScore;

    public void ResetDefeatedFriendScore() => defeatedFriendScore = null;

    public void UpdateRankInformation(int level, JsonObject reply)
    {
        var rows = new List<FriendScore>();
        foreach (var row in reply["rank"] as JsonArray ?? [])
            if (row.At("UDID").Text() is { } id && row.At("Score").Int() is { } score)
                rows.Add(Row(new SocialUser(id, row.At("Name").Text() ?? "", row.At("Misc").At("ImageUrl").Text() ?? ""), score));
        // Merged before storing, so that the saved board holds the player's own score even where
        // the reply's is lower or missing.
        if (StoredScore(level) > 0)
            UpdateLeaderBoardScore(StoredScore(level), level, rows);
        Social.SetWorldScores($"{level}", rows);
        Social.Save();
        Announce(level, rows);
    }

    /// <summary>Each player's scores come as the text of a list. Of equal scores, the one that came first stands higher.</summary>
    public void UpdateFriendRankInformation(string replyText, int group, int currentLevel, string selfId)
    {
        var players = new List<(SocialUser User, List<int> Scores)>();
        foreach (var entry in JsonReading.Parse(replyText).At("data") as JsonArray ?? [])
        {
            var (id, field) = (entry.At("UDID").Text() ?? "", entry.At(ScoreField(group)));
            // The player gets the stored name and portrait, others those of the friend list; an id
            // found in neither is dropped.
            var user = id == selfId ? new SocialUser(id, Status.GetName(), Status.GetIconUrl()) : Social.CurrentFriendDictionary.GetValueOrDefault(id);
            // The scores may come as text such as "[120,80]" or as a list itself; both are read as
            // numbers.
            if (user != null && (field.Text() is { } text ? JsonReading.Parse(text) : field).Ints() is { } scores)
                players.Add((user, scores));
        }

        for (var i = 0; i < GroupSize; i++)
        {
            // A player with fewer than i + 1 scores has no row here. A repeated id counts once, by
            // its first entry, and the cut to LeaderBoardMax follows the sorting so that the
            // highest remain.
            var rows = players
                .Where(player => player.Scores.Count > i)
                .DistinctBy(static player => player.User.Id)
                .Select(player => Row(player.User, player.Scores[i]))
                .OrderByDescending(static row => row.ScoreNumber)
                .Take(VZ_UserSocial.LeaderBoardMax)
                .ToList();
            // Levels count from 1: group 0 with i = 0 is level 1, and group 1 begins at GroupSize
            // + 1.
            var level = group * GroupSize + i + 1;
            Social.SetFriendScores($"{level}", rows);
            Social.Save();
            Announce(level, rows);
        }
    }

    /// <param name="rows">Highest first. A tie puts the player above the friend; a higher score of the player's own stays.</param>
    public void UpdateLeaderBoardScore(int localScore, int level, List<FriendScore> rows)
    {
        if (!Status.FBIdExsits())
            return;

        var self = Status.GetCurrentUserFBId();
        // Finds the first row that is the player's own or not above the new score. With A 500, B
        // 350, own 300 and a new 400, that is B at index 1: the old row goes, the new one enters
        // at 1, and B becomes the defeated friend.
        var place = rows.FindIndex(row => row.UDID == self || localScore >= ScoreOf(row));
        if (place < 0)
        {
            // Every row is higher and none is the player's, so the end is the only place, if there
            // is room.
            if (rows.Count < VZ_UserSocial.LeaderBoardMax)
                rows.Add(OwnRow(localScore));
            return;
        }

        // The old row lies behind place, so removing it does not shift place. A start index equal
        // to the count is allowed and finds nothing.
        if (rows.FindIndex(place + 1, row => row.UDID == self) is var old and >= 0)
            rows.RemoveAt(old);
        if (rows[place].UDID != self)
        {
            defeatedFriendScore = rows[place];
            rows.Insert(place, OwnRow(localScore));
            if (rows.Count > VZ_UserSocial.LeaderBoardMax)
                rows.RemoveRange(VZ_UserSocial.LeaderBoardMax, rows.Count - VZ_UserSocial.LeaderBoardMax);
        }
        else if (localScore >= ScoreOf(rows[place]))
            (rows[place].Score, rows[place].ScoreNumber) = ($"{localScore}", localScore);
    }

    /// <summary>The stored board of all players, with the score merged in when it is a new best.</summary>
    public List<FriendScore> GetCurrentScoreList(int level, int score)
    {
        Social.TrytoGetWorldScores($"{level}", out var board);
        return WithScore(board, level, score, merge: true);
    }

    public List<FriendScore> GetCurrentFriendScoreList(int level, int score, bool update)
    {
        Social.TrytoGetFriendScores($"{level}", out var board);
        return WithScore(board, level, score, update);
    }

    /// <summary>This board is not stored.</summary>
    public void CompleteFetchRankWithOnlySelfScore(int level)
    {
        fetchCount.Remove(level);
        Announce(level, OnlySelf(StoredScore(level)));
    }

    private static int StoredScore(int level) => VZ_UserDataManager.Instance.LevelDataSave.GetLevelScores(level);

    /// <summary>
    /// Read from the text, as ScoreNumber is 0 in rows that a command has brought; unreadable text
    /// counts as 0.
    /// </summary>
    private static int ScoreOf(FriendScore row) => JsonReading.ParseInt(row.Score) ?? 0;

    private static FriendScore Row(SocialUser user, int score) =>
        new() { UDID = user.Id, Name = user.Name, Image = user.PictureUrl, Score = $"{score}", ScoreNumber = score };

    private static FriendScore OwnRow(int score) => Row(new SocialUser(Status.GetCurrentUserFBId(), Status.GetName(), Status.GetIconUrl()), score);

    private static List<FriendScore> OnlySelf(int score) => Status.FBIdExsits() && score > 0 ? [OwnRow(score)] : [];

    private static void Announce(int level, List<FriendScore> rows) => MarloEventManager.Instance.Raise(new FetchRankCompleteEvent(rows, $"{level}"));

    private List<FriendScore> WithScore(List<FriendScore>? board, int level, int score, bool merge)
    {
        // Only a score above the stored best is merged, and it changes the given list in place.
        if (board != null && merge && StoredScore(level) < score)
            UpdateLeaderBoardScore(score, level, board);
        return board ?? OnlySelf(score);
    }
}
