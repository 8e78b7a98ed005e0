/*
 * Stores the fetched scores per level in the social record and saves them, while an uploaded score
 * needs no more than the logging of a failure.
 */
using TamselFramework;

public sealed class UpdateScoreHandler : NetworkHandler<UpdateScoreCmd>;

public sealed class FetchFriendsScoreHandler : NetworkHandler<FetchFriendsScoreCmd>
{
    protected override void OnSuccess(FetchFriendsScoreCmd cmd)
    {
        Social.SetFriendScores(cmd.LevelId, cmd.Scores);
        Social.Save();
    }
}

public sealed class FetchRankHandler : NetworkHandler<FetchRankCmd>
{
    protected override void OnSuccess(FetchRankCmd cmd)
    {
        Social.SetWorldScores(cmd.LevelId, cmd.Scores);
        Social.Save();
        // Users in the ranking who have no cached details. The ranking is announced before these
        // are fetched, so listeners may meet unknown ids until FetchUserDetailCompleteEvent
        // follows.
        var strangers = cmd.Scores.Select(static score => score.UDID).Where(static id => !Social.FriendInfoDic.ContainsKey(id)).ToList();
        MarloEventManager.Instance.Raise(new FetchRankCompleteEvent(cmd.Scores, cmd.LevelId));
        if (strangers.Count > 0)
            Network.FetchUserDetails(strangers);
    }
}
