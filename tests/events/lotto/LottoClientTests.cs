/*
 * Checks the lotto client's requests, its signature and how it takes good and bad replies. Start
 * opens the lotto scene and collects the client's log lines, and Run drives one request routine to
 * its end and returns the last of those lines, which is how the tests see a reply. Most tests talk
 * to the server inside the headless game; one sends the same requests through a real socket. What
 * the client has learned is read from LotteryData, which a failed request must leave as it was.
 */
using System.Collections;
using System.Net;
using Engine.Desktop;
using Lottery.Real;
using Server;
using StandIns;

namespace Tests.Events;

public sealed class LottoClientTests : IDisposable
{
    private const string Info = "/api/lotto/info";

    /// <summary>
    /// Holds only lines that begin with the client's tag, and is not emptied when a test starts a
    /// second game.
    /// </summary>
    private readonly List<LogLine> log = [];
    /// <summary>
    /// Set by Start and disposed of at the end of the test. A test that calls Start again has to
    /// dispose of the earlier game first.
    /// </summary>
    private HeadlessGame game = null!;

    public LottoClientTests() => Start(new() { Scene = "lotto" });

    private static VZ_LotteryManager Client => VZ_LotteryManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_signature_is_the_hash_of_the_sorted_fields_and_the_key()
    {
        Client.SIGNATURE = "abcdefgh12345678";
        // The fields are handed over out of alphabetical order and the expected hash is a fixed
        // text, so any change in how they are ordered, joined or hashed shows here.
        Assert.Equal("e3a891658e9c8cc043a0135106b32102dd0fa875",
            Client.GetSignature(["user_id=u1", "af_id=AF1", "bundle_id=com.test.game", "version=7", "timestamp=1700000000"]));
    }

    [Fact]
    public void The_stand_in_answers_all_four_requests_and_keeps_good_tickets()
    {
        // These characters have a meaning of their own in forms and queries, or lie outside ASCII.
        // The value travels as bundle_id and must arrive unchanged.
        game.Host.Device.Identifier = "a&b=c d+é";
        AskAllFour();

        var requests = game.World.Server.Requests.Where(request => request.Path.Contains("lotto", StringComparison.Ordinal)).ToList();
        Assert.Equal("user_id af_id bundle_id version timestamp weight date commons lucky signature", string.Join(' ', requests[0].Form.AllKeys));
        // The date has no leading zeros, and the numbers are sent in the order in which they were
        // chosen, not sorted.
        Assert.Equal(("2024-5-1", "[35,2,9,17,4]", "10"), (requests[0].Form["date"], requests[0].Form["commons"], requests[0].Form["lucky"]));
        Assert.Equal("user_id af_id bundle_id version timestamp signature", string.Join(' ', requests[^1].Query.AllKeys));
        Assert.Equal("a&b=c d+é", requests[^1].Query["bundle_id"]);
    }

    [Fact]
    public void The_requests_cross_a_socket_and_a_dead_server_changes_nothing()
    {
        game.Dispose();
        Start(new() { Scene = "lotto", Web = server => new DesktopWebClient { Inside = server } });
        using (var server = new LoopbackServer(Path.Combine(game.Folder, "server")))
        {
            Client.Domain = server.Address;
            AskAllFour();
            // Three posts, the second ticket and the info request make five.
            Assert.Equal(5, server.StandIn.Requests.Count);
        }

        // The server is gone once the using block ends, so both requests fail on the network, and
        // the data must remain the very same object.
        var before = Client.LotteryData;
        Assert.Equal("[VZ_LotteryManager] RequireInfo net error", Run(Client.WWWRequireInfo()));
        Assert.Equal("[VZ_LotteryManager] ClaimLottery net error", Run(Client.WWWClaimLottery()));
        Assert.Same(before, Client.LotteryData);
    }

    [Theory]
    [InlineData(new long[] { 1, 2, 3, 4, 4 }, 1)]
    [InlineData(new long[] { 1, 2, 3, 4, 36 }, 1)]
    [InlineData(new long[] { 1, 2, 3, 4, 5 }, 11)]
    public void The_stand_in_refuses_a_bad_ticket(long[] numbers, long lucky)
    {
        // The cases are a repeated number, a 36 and a lucky 11. AskAllFour sends 35 and 10 and has
        // them accepted, so those are the upper ends. The info request then proves that the
        // refused ticket was not kept.
        Assert.Contains("\"code\":2", Run(Client.WWWChooseLottery(new LotteryBase(numbers, lucky))), StringComparison.Ordinal);
        Run(Client.WWWRequireInfo());
        Assert.Empty(Client.LotteryData!.UserChooseList);
    }

    [Fact]
    public void An_info_reply_may_leave_out_anything()
    {
        // The choose field is JSON written as text inside the JSON. Its ticket has four numbers
        // instead of five, so they all become 0 while the lucky 7 stays, and the fraction of the
        // end time is cut off.
        game.World.Server.Map(Info, _ => ServerReply.Text("""
            {"code": 0, "message": "success", "data": {"status": "close", "end_timestamp": 1700000000.9,
             "choose": "[{\"commons\": [1, 2, 3, 4], \"lucky\": 7, \"pid\": 3}]"}}
            """));
        Run(Client.WWWRequireInfo());

        var data = Client.LotteryData!;
        Assert.Equal((false, 1700000000), (data.CheckStatusOpen(), data.EndTimeStamp));
        Assert.Equal(("0,0,0,0,0+0", "0,0,0,0,0+7"), (Written(data.GetOpenLottery()), Written(Assert.Single(data.UserChooseList))));
        Assert.Empty(data.RecommendList);
    }

    [Theory]
    [InlineData("wrong key")]
    [InlineData("silence")]
    [InlineData("error page")]
    [InlineData("<html>Try later</html>")]
    [InlineData("[]")]
    [InlineData("""{"code": 0, "message": "busy", "data": {}}""")]
    [InlineData("""{"code": "0", "message": "success", "data": {}}""")]
    [InlineData("""{"code": 0, "message": "success", "data": 5}""")]
    [InlineData("""{"code": 0, "message": "success", "data": {"date": "x", "recommend": "[{\"lucky\": 1}]"}}""")]
    public void A_failed_info_request_costs_one_warning_and_changes_nothing(string failure)
    {
        // A good request comes first, so there is data that a failure could spoil. It must log no
        // warning itself, because the single one counted below covers both requests.
        Run(Client.WWWRequireInfo());
        var before = Assert.IsType<VZ_LotteryData>(Client.LotteryData);
        // The first three cases are names for a way to fail; any other text is sent as the body of
        // the reply.
        if (failure == "wrong key")
            Client.SIGNATURE = "0123456789secret";
        else if (failure == "silence")
            game.World.Server.Manner = Manner.Silent;
        else
            game.World.Server.Map(Info, _ => failure == "error page" ? ServerReply.Status(HttpStatusCode.BadGateway) : ServerReply.Text(failure));
        Run(Client.WWWRequireInfo());

        // It must be the same object, so a reply that turns out bad halfway through its data may
        // not leave a partly changed one.
        Assert.Same(before, Client.LotteryData);
        Assert.Single(log, line => line.Kind != LogKind.Info);
        Assert.DoesNotContain(log, line => line.Text.Contains("secret", StringComparison.Ordinal));
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Writes a ticket as its numbers, a plus sign and the lucky number, such as "35,2,9,17,4+10".
    /// </summary>
    private static string Written(LotteryBase ticket) => $"{string.Join(',', ticket._numbers)}+{ticket._luckNumber}";

    private void Start(HeadlessOptions options)
    {
        game = new HeadlessGame(options);
        // The log is followed only from here on, so lines written while the scene loads are not
        // collected.
        game.Until(() => game.Host.Scenes.FindObject("numbers") != null);
        game.Host.Log.Written += line =>
        {
            if (line.Text.StartsWith(VZ_LotteryManager.LogTag, StringComparison.Ordinal))
                log.Add(line);
        };
    }

    private void AskAllFour()
    {
        IEnumerator[] posts =
        [
            Client.WWWChooseLottery(new LotteryBase([35, 2, 9, 17, 4], 10)), Client.WWWClaimLottery(), Client.WWWHistoryLottery(),
        ];
        // The posts run one after another in the order of the array, so the chosen ticket is the
        // first lotto request that the server sees.
        Assert.All(posts, post => Assert.EndsWith("""{"code":0,"message":"success"}""", Run(post), StringComparison.Ordinal));
        Run(Client.WWWChooseLottery(new LotteryBase()));
        Run(Client.WWWRequireInfo());

        var data = Client.LotteryData!;
        // The ticket made without arguments is 1,2,3,4,5 with lucky 1, and the list keeps the
        // order of sending.
        Assert.Equal(["35,2,9,17,4+10", "1,2,3,4,5+1"], data.UserChooseList.Select(Written));
        Assert.Equal((true, 3, 5), (data.CheckStatusOpen(), data.RecommendList.Count, data.DrawBase._numbers.Distinct().Count()));
    }

    /// <returns>The client's last line in the log.</returns>
    private string Run(IEnumerator request)
    {
        var routine = VZ_UIManager.Instance.StartRoutine(request);
        // A socket answers in real time, so its frames take none of the game's.
        if (game.Host.Web is DesktopWebClient)
            SpinWait.SpinUntil(() => { game.Host.Step(0); return routine.IsDone; }, TimeSpan.FromSeconds(30));
        // Returns at once if the socket loop has finished the routine; otherwise it steps the game
        // until it is done.
        game.Until(() => routine.IsDone);
        // A request must log at least one line, or this gives the line of an earlier request, or
        // throws if there is none.
        return log[^1].Text;
    }
}
