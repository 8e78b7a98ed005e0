/*
 * Builds the JSON bodies of the score, team, feedback and friend-progress calls, and reads the
 * replies to the ranking and progress queries. A routine makes a ServerCall and yields frame by
 * frame until KeepWaiting says it is over. The ranking lands in rankUsers, MyRank and
 * lastRankTimer, the friends' levels in Social.FriendProgress; a reply that fails its checks
 * leaves the earlier values. The score save and the team update end at once for a player without a
 * social id.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>The small JSON calls. Each is a routine that its caller starts on the host; none tries again, and none tells the player.</summary>
public sealed partial class VZ_NetworkHost
{
    private const float LiteTimeOut = 5;

    /// <summary>The flower mode's ranking as last fetched.</summary>
    public List<RankUser> rankUsers { get; private set; } = [];

    public int MyRank { get; private set; }

    /// <summary>When the ranking was last fetched.</summary>
    public DateTime? lastRankTimer { get; private set; }

    /// <summary>
    /// True from the start of a ranking query until its call is over, whatever it brought; a second
    /// query started meanwhile ends at once.
    /// </summary>
    public bool bFetchingQuenBrelScore { get; private set; }

    /// <summary>
    /// HandleFBGetSelfInformation starts this after storing the name and portrait address from its
    /// reply, so Name and Image carry the new ones.
    /// </summary>
    public IEnumerator crTryToSetQuenBrelScore()
    {
        if (!Status.FBIdExsits())
            yield break;
        var call = new ServerCall("/liteapi/score_save", ScoreBody(new JsonObject { ["Name"] = Status.GetName(), ["Image"] = Status.GetIconUrl() }));
        while (call.KeepWaiting())
            yield return null;
    }

    public IEnumerator crTryToGetQuenBrelScore()
    {
        if (bFetchingQuenBrelScore)
            yield break;
        var call = new ServerCall("/liteapi/score_rank", ScoreBody([]), timeOut: LiteTimeOut);
        bFetchingQuenBrelScore = true;
        while (call.KeepWaiting())
            yield return null;
        bFetchingQuenBrelScore = false;

        var ranking = call.ReadReply().At("rankData");
        if (ranking.At("rank").Int() is not { } rank || ranking.At("scoreData") is not JsonArray rows)
            yield break;
        // All or nothing: if one of ten rows lacks its id or score, nine users are read and the
        // whole earlier ranking stays, with its rank and time. An empty list passes, 0 being equal
        // to 0, and clears the ranking.
        var users = rows.Select(ReadRankUser).OfType<RankUser>().ToList();
        if (users.Count == rows.Count)
            (MyRank, rankUsers, lastRankTimer) = (rank, users, UnbiasedTime.Instance.Now);
    }

    public IEnumerator crUpdateTeamInfo()
    {
        if (!Status.FBIdExsits())
            yield break;
        var body = new JsonObject
        {
            ["ProjectName"] = ServerSettings.ProductWord,
            ["TInfo"] = new JsonObject
            {
                ["UDID"] = Status.GetCurrentUserFBId(),
                ["Star"] = VZ_UserDataManager.Instance.LevelDataSave.GetLevelStarTotal(),
                ["Name"] = Status.GetName(),
            },
        };
        var call = new ServerCall("/liteapi/team_update", body, withJsonHeader: true, LiteTimeOut);
        while (call.KeepWaiting())
            yield return null;
    }

    public IEnumerator crFeedback(string content)
    {
        var device = Host.Current.Device;
        // Digits turns the numbers into text, and the whole object goes as one string in the
        // body's misc field, not as nested JSON.
        var misc = new JsonObject
        {
            ["ClearedLevel"] = Digits(Status.GetClearedLevel()),
            ["version"] = device.Version,
            ["abtest"] = Digits(Status.GetABTestId()),
            ["bundleid"] = VZ_GameAssetManager.Instance.GetBundleVersionAndId(),
            ["iapValue_TB"] = Digits(Status.GetIAPValue()),
            ["iapcount"] = Digits(Status.GetIAPCount()),
            ["devicemodel"] = device.Model,
            ["operatingsystem"] = device.OperatingSystem,
            ["adid"] = Status.GetAdvertiserId(),
            ["diamondcount"] = Digits(VZ_UserItemManager.Instance.GetCount(VZ_UserItem.diamondId)),
        };
        // The invariant culture keeps the date in the title in one form, whatever the device's
        // language.
        var body = new JsonObject
        {
            ["title"] = string.Create(CultureInfo.InvariantCulture, $"{ServerSettings.ProductWord}_{GetUDID()}_{UnbiasedTime.Instance.Now:G}"),
            ["udid"] = GetUDID(),
            ["content"] = content,
            ["misc"] = CompactJson.Write(misc),
        };
        var call = new ServerCall("/feedback/add_feedback", body, withJsonHeader: true, LiteTimeOut);
        while (call.KeepWaiting())
            yield return null;
    }

    /// <summary>Finds out which friend stands at which level; of several at one level, the first is kept.</summary>
    public IEnumerator crFetchFriendsProgress()
    {
        var call = FriendBrief.Ask(ServerSettings.ProductWord, FriendBrief.FriendIds());
        // Counted by hand, as Counted wraps only handlers of social results; crFacebookProcesses
        // waits for this to fall to zero.
        currentProcesses++;
        while (call.KeepWaiting())
            yield return null;
        currentProcesses--;

        var reply = call.ReadReply();
        // A reply without an error number gives null, which differs from 0 too, so it also ends
        // here and the old progress stays.
        if (reply.At("error").Int() != 0 || reply.At("data") is not JsonArray friends)
            yield break;
        Social.FriendProgress.Clear();
        foreach (var friend in friends)
            if (friend.At("MaxLevel_TB").Int() is { } level && friend.At("UDID").Text() is { } id)
                Social.FriendProgress.TryAdd(level, id);
    }

    private static JsonObject ScoreBody(JsonObject misc) => new()
    {
        ["ProjectName"] = ServerSettings.ProductWord,
        ["SInfo"] = new JsonObject { ["UDID"] = Status.GetCurrentUserFBId(), ["Score"] = Status.GetTotalQuenbrel(), ["Misc"] = misc },
    };

    /// <summary>
    /// Id and score are required; a missing name or portrait becomes empty text. Misc is read by
    /// the same keys that crTryToSetQuenBrelScore sends.
    /// </summary>
    private static RankUser? ReadRankUser(JsonNode? row) => row.At("UDID").Text() is { } id && row.At("Score").Int() is { } score
        ? new RankUser(id, row.At("Misc").At("Name").Text() ?? "", score, row.At("Misc").At("Image").Text() ?? "")
        : null;
}
