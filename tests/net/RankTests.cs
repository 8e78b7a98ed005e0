using System.Collections;
using System.Net;
using StandIns;
using static Tests.Net.NetGame;

namespace Tests.Net;

/// <summary>The boards of the levels, and the lite calls.</summary>
public sealed class RankTests : IDisposable
{
    private const string RankPath = "/rank/get_rank";

    private readonly NetGame game = new();
    private readonly List<FetchRankCompleteEvent> boards = Hear<FetchRankCompleteEvent>();

    public RankTests()
    {
        Status.SetCurrentUserFBId("me");
        Status.SetName("Me");
    }

    private static VZ_RankUtility Ranks => VZ_RankUtility.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// An equal score goes ahead of the other, and a better own score, such as 70, stays. A score
    /// that is no number ranks below 50. A board of ten stays at ten: 50 is either left out or
    /// pushes out the last row. Beaten is the next player only if newly passed, so c, already
    /// behind 30, gives null.
    /// </summary>
    [Theory]
    [InlineData("a:90 b:50 c:10", "a:90 me:50 b:50 c:10", "b")]
    [InlineData("a:90 b:40 me:30 c:10", "a:90 me:50 b:40 c:10", "b")]
    [InlineData("a:90 me:30 c:10", "a:90 me:50 c:10", null)]
    [InlineData("me:70 c:10", "me:70 c:10", null)]
    [InlineData("a:90", "a:90 me:50", null)]
    [InlineData("a:x", "me:50 a:x", "a")]
    [InlineData("a:99 b:98 c:97 d:96 e:95 f:94 g:93 h:92 i:91 j:90", "a:99 b:98 c:97 d:96 e:95 f:94 g:93 h:92 i:91 j:90", null)]
    [InlineData("a:99 b:98 c:97 d:96 e:95 f:94 g:93 h:92 i:2 j:1", "a:99 b:98 c:97 d:96 e:95 f:94 g:93 h:92 me:50 i:2", "i")]
    public void A_score_of_50_is_merged_into_a_board(string before, string after, string? beaten)
    {
        Social.SetWorldScores("3", [.. before.Split(' ').Select(row => new FriendScore { UDID = row.Split(':')[0], Score = row.Split(':')[1] })]);
        Assert.Equal(after, Listed(Ranks.GetCurrentScoreList(3, 50)));
        Assert.Equal(beaten, Ranks.GetDefeatedFriendScore()?.UDID);
    }

    [Fact]
    public void A_board_comes_sorted_with_names_and_the_local_best()
    {
        // The local best is far above the 7 that is sent, and the fetched board must show the
        // local one.
        Levels.SetLevelScores(20, 999_999);
        Run(Ranks.crSetScore(20, 7), Ranks.crGetRank(20));

        Assert.Equal(
            """{"ProjectName":"Pavendry","Token":"","Name":"l1_20","Score":7,"UInfo":{"UDID":"me","Name":"Me","Misc":{}}}""",
            game.Bodies("/rank/set_score")[0]);
        Assert.Equal("""{"ProjectName":"Pavendry","Token":"","Name":"l1_20","UInfo":{"UDID":"me"}}""", game.Bodies(RankPath)[0]);
        var friends = new[] { SocialAccount.Mole, SocialAccount.Deer }.OrderByDescending(friend => friend.ScoreOf(20)).ToList();
        Assert.Equal(
            ["Me 999999", .. friends.Select(friend => $"{friend.Name} {friend.ScoreOf(20)}")],
            Social.WorldScoreDic["20"].Select(row => $"{row.Name} {row.Score}"));
        // With the player on top, the one just beaten is the better of the two friends.
        Assert.EndsWith(friends[0].PortraitPath, Ranks.GetDefeatedFriendScore()!.Image);
        Assert.Equal((1, 1), (boards.Count, Status.GetUpdateRankInfo()));
    }

    /// <summary>
    /// Only error 1 is tried again: six attempts with five pauses of 1.5 seconds make 7.5. Other
    /// replies end at the first attempt with the player's own row, and a failed HTTP status raises
    /// no event at all.
    /// </summary>
    [Theory]
    [InlineData("""{"error":1}""", 6, "me:40", 7.5)]
    [InlineData("""{"error":2}""", 1, "me:40", 0)]
    [InlineData("""{"error":0}""", 1, "me:40", 0)]
    [InlineData("<html>", 1, "me:40", 0)]
    [InlineData(null, 1, null, 0)]
    public void A_fetch_that_fails_ends_with_the_player_alone_or_with_nothing(string? reply, int attempts, string? board, double seconds)
    {
        Levels.SetLevelScores(3, 40);
        game.Server.Script(RankPath, reply is null ? ServerScripts.Status(HttpStatusCode.BadGateway) : ServerScripts.Body(reply), 9);
        Ranks.StartRoutine(Ranks.crGetRank(3));
        var frames = game.Wait(() => boards.Count > 0, 12);

        Assert.Equal((attempts, board), (game.Bodies(RankPath).Count, boards.Select(done => Listed(done.scores)).SingleOrDefault()));
        // Frames become seconds at 30 to the second. A negative count, when no event came, is
        // taken as 0.
        Assert.InRange(Math.Max(frames, 0) / 30.0, seconds, seconds + 0.5);
        Assert.Empty(Social.WorldScoreDic);
    }

    [Fact]
    public void A_reset_ends_the_wait_for_the_next_attempt()
    {
        game.Server.Script(RankPath, ServerScripts.Body("""{"error":1}"""));
        Ranks.StartRoutine(Ranks.crGetRank(3));
        // Long enough for the first reply, but well within the pause of 1.5 seconds before the
        // next attempt.
        game.Pass(0.3f);
        Ranks.ResetFetchCount();
        game.Pass(5);
        Assert.Equal((1, 0), (game.Bodies(RankPath).Count, boards.Count));
    }

    [Fact]
    public void One_fetch_brings_the_friend_boards_of_ten_levels()
    {
        Run(Ranks.crGetFriendRank(15));
        // Without a login nothing is requested, yet an empty board is announced, so that a waiting
        // view can go on.
        Assert.Equal((0, ""), (game.Server.Requests.Count, Listed(Assert.Single(boards).scores)));

        game.LogIn();
        Network.SyncFacebookFriends();
        Run(Ranks.crSetScore(11, 999_999));
        Social.CurrentFriendDictionary.Remove(SocialAccount.Deer.Id);
        Run(Ranks.crGetFriendRank(15));

        Assert.EndsWith("""
            "200019","100001"],"Fields":["LvScore1"]}
            """, game.Bodies("/get_friend_brief")[^1]);
        // The first event came before the login and is skipped. The other ten are the boards of
        // levels 11 to 20, and the first has a fourth row because the player has just scored
        // there.
        Assert.Equal([4, 3, 3, 3, 3, 3, 3, 1, 1, 1], boards.Skip(1).Select(board => board.scores.Count));
        Assert.Equal("Fox", Social.FriendScoreDic["11"][0].Name);
        Assert.Equal(Social.FriendScoreDic["12"].Select(row => row.ScoreNumber).OrderDescending(), Social.FriendScoreDic["12"].Select(row => row.ScoreNumber));
        // With update off, the 999999 passed in is not merged, and Mole's row stays the only one.
        Assert.Equal(SocialAccount.Mole.ScoreOf(20), Assert.Single(Ranks.GetCurrentFriendScoreList(20, 999_999, update: false)).ScoreNumber);
    }

    [Fact]
    public void The_flower_ranking_keeps_the_best_score_and_is_fetched_once_at_a_time()
    {
        OtherDevice.Post(game.Server, "/liteapi/score_save", """{"SInfo":{"UDID":"other","Score":90}}""");
        Status.SetTotalQuenbrel(70);
        Status.SetTotalQuenbrel(0);
        // Still running when Run starts the same routine again. The second must see that and send
        // nothing, hence the single request below.
        Network.StartRoutine(Network.crTryToGetQuenBrelScore());
        Run(Network.crTryToGetQuenBrelScore());

        Assert.Equal("""{"ProjectName":"QuillonBlast","SInfo":{"UDID":"me","Score":0,"Misc":{}}}""", Assert.Single(game.Bodies("/liteapi/score_rank")));
        // The request carries the present score of 0, but the ranking shows the player's best, 70,
        // in second place behind 90.
        Assert.Equal([new RankUser("other", "", 90, ""), new RankUser("me", "Me", 70, "")], Network.rankUsers);
        Assert.Equal(2, Network.MyRank);
    }

    [Fact]
    public void Team_update_feedback_and_friend_progress_send_their_bodies()
    {
        Reach(4, coins: 12);
        // Sixty friends, of whom the request names no more than the first fifty, as its end shows.
        Social.CurrentFriendList.AddRange(Enumerable.Range(1, 60).Select(id => new SocialUser($"{id}", "", "")));
        Run(Network.crUpdateTeamInfo(), Network.crFeedback("Fun!"), Network.crFetchFriendsProgress());

        Assert.All(game.Server.Requests, request => Assert.Equal("application/json", request.Headers["Content-Type"]));
        Assert.Equal("""{"ProjectName":"QuillonBlast","TInfo":{"UDID":"me","Star":8,"Name":"Me"}}""", game.Server.Requests[0].Text);
        // The date is fixed by the game's clock, while the time of day is matched only by its
        // form.
        Assert.Matches(
            """^{"title":"QuillonBlast_me_05/01/2024 [\d:]{8}","udid":"me","content":"Fun!","misc":"{\\"ClearedLevel\\":\\"4\\",.*count\\":\\"12\\"}"}$""",
            game.Server.Requests[1].Text);
        Assert.EndsWith("""
            "49","50"]}
            """, game.Server.Requests[2].Text);
    }

    private static string Listed(List<FriendScore> rows) => string.Join(' ', rows.Select(row => $"{row.UDID}:{row.Score}"));

    private void Run(params IEnumerator[] routines)
    {
        foreach (var routine in routines)
        {
            Ranks.StartRoutine(routine);
            game.Step(4);
        }
    }
}
