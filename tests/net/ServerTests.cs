/*
 * Checks a loopback game server through real HTTP requests: which saves it accepts, how it refuses
 * bad input, what survives a restart and how a client reaches it. xUnit builds a new instance for
 * each case, so a case starts with its own temporary folder and server. Send posts to whichever
 * server the field holds at that moment, and a test that restarts it disposes the old one before
 * opening the same folder again.
 */
using System.Net;
using System.Text.Json.Nodes;
using Engine.Desktop;
using Server;
using StandIns;
using static Tests.Net.OtherDevice;

namespace Tests.Net;

/// <summary>The stand-in server's own rules, over a real socket.</summary>
public sealed class ServerTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("server");
    private readonly SocketsHttpHandler socket = new() { UseProxy = false };
    /// <summary>
    /// A concurrent queue, because the server may report from threads other than the test's.
    /// </summary>
    private readonly System.Collections.Concurrent.ConcurrentQueue<string> told = [];
    private LoopbackServer server;

    public ServerTests() => server = new LoopbackServer(folder.FullName, tell: told.Enqueue);

    public void Dispose()
    {
        socket.Dispose();
        server.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void A_record_is_stored_unless_it_is_lower_or_another_device_s()
    {
        // Level 10 is accepted twice, but 9 gets error 6 even with force. Device b is refused
        // until it forces its equal level 10; from then on the record is b's, so a's 11 is refused
        // and b's 12 is kept.
        foreach (var (level, device, force, error) in new[]
        {
            (10, "a", false, 0), (10, "a", false, 0), (9, "a", true, 6), (11, "b", false, 6), (10, "b", true, 0), (11, "a", false, 6), (12, "b", false, 0),
        })
            Assert.Contains($"\"error\":{error}", Send(SavePath, Upload(Misc(level), device, force)).Body);
        Assert.Equal("""{"error":2}""", Send(SavePath, Upload(Misc(13), "b").Replace("900", "999")).Body);
        Assert.Equal(12, KeptLevel(server.StandIn));
    }

    [Fact]
    public void Bad_requests_get_their_status_and_only_path_and_status_are_told()
    {
        string[] bad = [SavePath, "/rank/get_rank", "/liteapi/score_save", "/fetchrank"];
        Assert.All(bad, path => Assert.Equal(HttpStatusCode.BadRequest, Send(path, """{"UInfo":7,"Name":"../x"}""").Status));
        Assert.Equal(HttpStatusCode.NotFound, Send("/nothing?key=1", "").Status);
        Assert.Equal(HttpStatusCode.OK, Send(SavePath, Upload(Misc(1))).Status);
        // "/nothing?key=1" is told as "/nothing", without its query.
        Assert.Equal([.. bad.Select(path => path + " 400"), "/nothing 404", SavePath + " 200"], told);
    }

    [Theory]
    [InlineData("/feedback/add_feedback", 63)]
    [InlineData(SavePath, 61)]
    public void A_request_that_is_nested_too_deep_to_be_stored_is_refused_and_the_next_one_works(string path, int depth)
    {
        // The 63 arrays lie inside the body's object, which makes 64 levels, the default depth
        // limit of System.Text.Json.
        var body = Misc(1);
        (body["content"], body["deep"]) = ("Hello", JsonNode.Parse(new string('[', depth) + new string(']', depth)));
        Assert.Equal(HttpStatusCode.BadRequest, Send(path, path == SavePath ? Upload(body) : body.ToJsonString()).Status);
        Assert.Equal(HttpStatusCode.OK, Send("/feedback/add_feedback", """{"content":"Hello"}""").Status);
    }

    [Fact]
    public void Of_many_uploads_at_once_the_highest_survives_a_restart_but_not_a_damaged_file()
    {
        // The upper bound is exclusive, so levels 1 to 8 go up; a lower one that arrives after 8
        // is refused.
        Parallel.For(1, 9, new ParallelOptions { MaxDegreeOfParallelism = 2 }, level => Send(SavePath, Upload(Misc(level), force: true)));
        server.Dispose();
        server = new LoopbackServer(folder.FullName);
        Assert.Equal(8, KeptLevel(server.StandIn));

        server.Dispose();
        File.WriteAllText(Path.Combine(folder.FullName, "outside/game-server.json"), """{"Saves":{"100001":{"Le""");
        server = new LoopbackServer(folder.FullName);
        // Level 1 would get error 6 if the 8 were still on record.
        Assert.Equal("""{"error":0}""", Send(SavePath, Upload(Misc(1))).Body);
    }

    [Fact]
    public void A_port_in_use_is_one_clear_line()
    {
        var port = new Uri(server.Address).Port;
        // The second folder leaves the port as the only thing the two servers share.
        Assert.StartsWith(
            $"Port {port} is in use", Assert.Throws<StartException>(() => new LoopbackServer(Path.Combine(folder.FullName, "second"), port)).Message);
    }

    [Fact]
    public void A_command_crosses_the_socket()
    {
        using var game = new NetGame(new() { Start = new() { Server = server.Address + "/" } });
        server.StandIn.Script("/fetchudid", ServerScripts.Gzip);
        game.StartCommands(userId: "");
        NetGame.Network.FetchUDID();
        game.Settle();
        Assert.Equal("K1000020", Status.GetName());
        Assert.Empty(game.Server.Requests);
    }

    [Theory]
    [InlineData(WebLimits.TooSlow)]
    [InlineData(WebLimits.TooLarge)]
    public void An_answer_beyond_the_limits_of_its_request_is_an_error(string error)
    {
        using var web = new DesktopWebClient();
        using var host = new Host(new HostOptions { Web = web });
        server.StandIn.Script("/x", error == WebLimits.TooSlow ? ServerScripts.Dripping : ServerScripts.Body(new string('x', 1001)));
        var request = web.Get(server.Address + "/x", limits: new WebLimits(Seconds: 30, Bytes: 1000));
        var workers = web.Workers;
        // Steps move the host's clock past 30 seconds without waiting for them in real time. The
        // large answer skips this loop and fails on its 1001 bytes against 1000.
        while (error == WebLimits.TooSlow && host.Clock.Exact <= 30)
            host.Step(0.1f);
        host.Step(0);
        Assert.True(SpinWait.SpinUntil(() => workers.IsCompleted, 20_000), "The transfer goes on.");
        host.Step(0);
        Assert.Equal(error, request.Error);
    }

    private (HttpStatusCode Status, string Body) Send(string path, string body) => Post(socket, path, body, server.Address);
}
