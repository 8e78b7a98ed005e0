using System.Collections;
using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>
/// The leaderboards of the levels: one of all players, and one of the friends. This file fetches them, in routines that the caller
/// starts on this component; each board that is ready is announced with a <see cref="FetchRankCompleteEvent"/>.
/// </summary>
public sealed partial class VZ_RankUtility : Singleton<VZ_RankUtility>
{
    private const string ServiceWord = "Pavendry";
    private const int Good = 0, TryAgain = 1, MostAttempts = 6;
    private const float RetryStep = 0.5f;

    /// <summary>The friends' scores come for ten levels at a time.</summary>
    private const int GroupSize = 10;

    private readonly Dictionary<int, int> fetchCount = [];

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    private static VZ_UserSocial Social => VZ_UserSocialManager.Instance.SocialSave;

    /// <summary>Also ends every fetch and every wait for another attempt.</summary>
    public void ResetFetchCount()
    {
        fetchCount.Clear();
        StopAllRoutines();
    }

    /// <summary>None for a player who has not connected.</summary>
    public JsonObject? GetUserInfo(bool isShort = false, bool forceMisc = false)
    {
        if (!Status.FBIdExsits())
            return null;
        var info = new JsonObject { ["UDID"] = Status.GetCurrentUserFBId() };
        if (isShort)
            return info;

        info["Name"] = Status.GetName();
        if (Status.GetIconUrl() != "")
            info["Misc"] = new JsonObject { ["ImageUrl"] = Status.GetIconUrl() };
        else if (forceMisc || Status.GetUpdateRankInfo() == 0)
            info["Misc"] = new JsonObject();
        return info;
    }

    /// <summary>A transport error announces nothing; any other failure a board with the player alone.</summary>
    public IEnumerator crGetRank(int level)
    {
        fetchCount[level] = fetchCount.GetValueOrDefault(level) + 1;
        if (GetUserInfo(isShort: true) is not { } user)
            yield break;
        var call = Post("/rank/get_rank", new JsonObject { ["Name"] = BoardName(level), ["UInfo"] = user });
        while (call.KeepWaiting())
            yield return null;
        if (!call.IsAnswered)
            yield break;

        var reply = call.ReadReply();
        var (code, attempts) = (reply.At("error").Int(), fetchCount.GetValueOrDefault(level));
        if (code == Good && reply?["rank"] is JsonArray)
        {
            fetchCount.Remove(level);
            UpdateRankInformation(level, reply);
            Status.SetUpdateRankInfo(1);
        }
        else if (code == TryAgain && attempts < MostAttempts)
        {
            yield return Wait.Seconds(attempts * RetryStep);
            StartRoutine(crGetRank(level));
        }
        else
            CompleteFetchRankWithOnlySelfScore(level);
    }

    public IEnumerator crSetScore(int level, int score)
    {
        if (GetUserInfo() is not { } user)
            yield break;
        var call = Post("/rank/set_score", new JsonObject { ["Name"] = BoardName(level), ["Score"] = score, ["UInfo"] = user });
        while (call.KeepWaiting())
            yield return null;
    }

    public IEnumerator crSetUserInfo()
    {
        if (GetUserInfo(forceMisc: true) is not { } user)
            yield break;
        var call = Post("/rank/set_user_info", new JsonObject { ["UInfo"] = user });
        while (call.KeepWaiting())
            yield return null;
        if (call.IsAnswered)
            Status.SetUpdateRankInfo(1);
    }

    /// <summary>Brings the friend boards of all ten levels of this level's group.</summary>
    public IEnumerator crGetFriendRank(int level)
    {
        if (!Status.FBIdExsits())
            yield break;
        var (friends, self, group) = (FriendBrief.FriendIds(), Status.GetCurrentUserFBId(), (level - 1) / GroupSize);
        if (friends.Count == 0)
        {
            CompleteFetchRankWithOnlySelfScore(level);
            yield break;
        }

        var call = FriendBrief.Ask(ServiceWord, [.. friends, self], ScoreField(group));
        while (call.KeepWaiting())
            yield return null;
        if (call.ReadReply().At("data") is JsonArray)
            UpdateFriendRankInformation(call.Text, group, 0, self);
        else
            CompleteFetchRankWithOnlySelfScore(level);
    }

    private static string BoardName(int level) => $"l1_{level}";

    private static string ScoreField(int group) => $"LvScore{group}";

    private static ServerCall Post(string path, JsonObject body)
    {
        body.Insert(0, "ProjectName", ServiceWord);
        body.Insert(1, "Token", "");
        return new ServerCall(path, body);
    }
}
