/*
 * Checks how commands are sent, answered, timed out and refused. A command goes out through
 * Transport.Send on a worker, and its reply reaches the handler registered for it when the game
 * steps; HTTPUUID in the reply ties it to the command that was sent. The constructor starts the
 * command layer and registers a Listener for fetchservertime, which most of the tests use to see
 * what a handler would hear.
 */
using System.Net;
using System.Text.Json.Nodes;
using StandIns;
using TamselFramework;
using VeskarUtils;
using static Tests.Net.NetGame;
using WebClient = Engine.WebClient;

namespace Tests.Net;

public sealed class TransportTests : IDisposable
{
    /// <summary>
    /// A quarter second has an exact binary value, so 30 seconds are exactly 120 frames and the
    /// next one lies past the limit.
    /// </summary>
    private readonly NetGame game = new(new() { Frame = 0.25f });
    private readonly Listener time = new(new FetchServerTimeCmd());

    public TransportTests()
    {
        // The handler factory is used only after the commands have been started.
        game.StartCommands();
        Transport.HandlerFactory.RegisterHandler(time);
        game.Step();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void All_65_commands_travel_there_and_back_with_every_field()
    {
        var factory = Transport.HandlerFactory;
        var schema = JsonNode.Parse(File.ReadAllText(Path.Combine(Repository.Root, "content/json/protos.json")))!;
        Assert.Equal((65, 53), (factory.ProtocolFactory.Ids.Count, factory.Handlers.Count));
        foreach (var id in factory.ProtocolFactory.Ids.ToList())
        {
            // This command still has its default values while the reply fields are tried, and gets
            // its samples only afterwards.
            var cmd = factory.ProtocolFactory.CreateProtocolMessage(id)!;
            var listener = new Listener(factory.ProtocolFactory.CreateProtocolMessage(id)!);
            factory.RegisterHandler(listener);
            // Each field of the reply is one that the command reads, with the kind that the schema gives it.
            foreach (var (name, value) in Filled(cmd.JSONKEY_RESPOND).Where(field => field.Key is not ("CmdId" or "Code")))
            {
                var reader = factory.ProtocolFactory.CreateProtocolMessage(id)!;
                // A fresh reader gets a single field. If its serialized form stays equal to the
                // untouched command's, the field was not read.
                new ArchiveI(new() { [name] = value!.DeepClone() }).DoSomething(reader);
                Assert.NotEqual(JsonHelper.Serialize(cmd), JsonHelper.Serialize(reader));
            }

            // The two skipped fields are left to the sending side; uuid is compared with the echo
            // below.
            foreach (var field in cmd.GetType().GetFields().Where(field => field.Name is not ("UDID" or "uuid")))
                field.SetValue(cmd, Sample(field.GetValue(cmd)!, field.Name));

            Assert.True(Transport.Send(cmd));
            game.Settle();
            // Compares the names in order, so a missing, extra or misplaced field fails.
            Assert.Equal(schema[cmd.JSONKEY_REQUEST]!.AsObject().Select(field => field.Key), cmd.Json.Select(field => field.Key));
            // Single also makes sure that the command was answered once and not twice.
            Assert.Equal((id, 3, cmd.uuid), listener.Replies.Select(got => ((string)got["CmdId"]!, (int)got["Code"]!, (string)got["HTTPUUID"]!)).Single());
        }
        Assert.Contains(game.Server.Requests, request => request.Path == "/fetchuseruserchapterStarreward");
        Assert.Empty(game.Faults);

        // Builds a message from its schema entry, in which the second element of each field is the
        // kind. Nested messages come back here through Value, so a message that contained itself
        // would never end.
        JsonObject Filled(string message) =>
            new(schema[message]!.AsObject().Select(field => KeyValuePair.Create(field.Key, (JsonNode?)Value((string)field.Value![1]!))));

        // "int32[]" matches the list pattern with "int32" as its element and gives [3]. A kind
        // that is neither scalar nor list is taken as the name of a message.
        JsonNode Value(string kind) => kind switch
        {
            "string" => "3",
            "int32" or "int64" => 3,
            [.. var element, '[', ']'] => new JsonArray(Value(element)),
            _ => Filled(kind),
        };

        // Picks a value by the type the field holds now; other types keep what they have.
        static object Sample(object present, string name) => present switch
        {
            string => name == "FriendUDID" ? "1000018" : "5",
            int => 5,
            long => 5L,
            List<string> => new List<string> { "1000018" },
            List<int> => new List<int> { 5 },
            List<long> => new List<long> { 5 },
            _ => present,
        };
    }

    [Fact]
    public void Replies_come_one_a_frame_in_their_order_and_retire_their_records()
    {
        for (var i = 0; i < 3; i++)
        {
            // CanSendMulti is needed because a second command of the same kind is otherwise
            // refused while the first is open.
            Assert.True(Transport.Send(new FetchServerTimeCmd { CanSendMulti = true }));
            // Waiting for each worker fixes the order in which the answers arrive.
            AwaitWorkers();
        }
        for (var frame = 1; frame <= 3; frame++)
        {
            game.Step();
            Assert.Equal(Enumerable.Range(1, frame).Select(uuid => $"{uuid}"), time.Replies.Select(reply => (string?)reply["HTTPUUID"]));
        }
        Assert.Equal(0, Transport.PendingCount);
        // Past the time limit, a record left behind would add a reply with code 1.
        game.Pass(31);
        Assert.Equal(3, time.Replies.Count);
    }

    /// <summary>
    /// Code 3 is the server's own, 4 marks an answer that could not be used, and 1 ends a command
    /// that was never matched. Without the echo the handler hears 3, but the command stays open and
    /// so gets its 1 as well.
    /// </summary>
    [Theory]
    [InlineData("gzip", "3", 0)]
    [InlineData("204", "1", 0)]
    [InlineData("500", "4 1", 1)]
    [InlineData("cut off", "4 1", 1)]
    [InlineData("no Base64", "4 1", 1)]
    [InlineData("no message", "4 1", 1)]
    [InlineData("no echo", "3 1", 0)]
    public void What_the_handler_hears_of_an_answer(string how, string codes, int errors)
    {
        // Enum.Parse also takes digits, so "204" and "500" become the status codes themselves.
        game.Server.Script("/fetchservertime", how switch
        {
            "gzip" => ServerScripts.Gzip,
            "204" or "500" => ServerScripts.Status(Enum.Parse<HttpStatusCode>(how)),
            "cut off" => ServerScripts.CutOff,
            "no Base64" => ServerScripts.Body("<html>"),
            "no message" => ServerScripts.Body("CgU="),
            _ => ServerScripts.Body(
                Convert.ToBase64String(WireTests.Codec.Encode("normalcmd_respond", new() { ["CmdId"] = "fetchservertime", ["Code"] = 3 })!)),
        });
        Network.FetchServerTime();
        game.Settle();
        Assert.Equal(codes, string.Join(' ', time.Replies.Select(reply => reply["Code"])));
        Assert.Equal(errors, game.Faults.Count(line => line.StartsWith("respond:", StringComparison.Ordinal)));
    }

    [Fact]
    public void Without_an_answer_code_1_comes_once_after_30_seconds_and_frees_the_command()
    {
        game.Server.Manner = Manner.Silent;
        Assert.True(Transport.Send(new FetchServerTimeCmd()));
        // Kept now, so that the abort of this very transfer can be awaited below.
        var worker = Transport.Workers;
        game.Pass(30);
        Assert.Empty(time.Replies);
        // The first command is still open at exactly 30 seconds and blocks another of its kind.
        Assert.False(Transport.Send(new FetchServerTimeCmd()));

        // A handler that throws blocks nothing, and our own abort is no error.
        time.Throws = true;
        // This frame passes the limit: the handler gets code 1 and throws.
        game.Step();
        Assert.True(SpinWait.SpinUntil(() => worker.IsCompleted, 20_000));
        game.Pass(31);
        Assert.Equal("""{"Code":1}""", Assert.Single(time.Replies).ToJsonString());
        Assert.Contains("The handler is broken", Assert.Single(game.Faults));
        Assert.True(Transport.Send(new FetchServerTimeCmd()));
    }

    [Fact]
    public void A_command_is_refused_offline_and_without_an_address()
    {
        Assert.False(Transport.Send(new FetchDIDCmd { Server = ServerType.Rank }));
        game.Host.Device.NetworkReachable = false;
        Assert.False(Transport.Send(new FetchDIDCmd()));
        // A single fault: being offline refuses the second command without a line in the log.
        Assert.StartsWith("GameServer is NULL, pls SetServerURL First, ServerType:Rank", Assert.Single(game.Faults));
    }

    [Fact]
    public void A_JSON_command_sends_its_data_alone()
    {
        // The answer is plain JSON and echoes "1", the number of the first command sent in this
        // game.
        game.Server.Script("/fetchservertime", ServerScripts.Body("""{"HTTPUUID":"1","CmdId":"fetchservertime"}"""));
        Transport.Send(new FetchServerTimeCmd { SendType = CmdSendType.Json, Json = { ["JsonData"] = new JsonArray(1, "é") } });
        game.Settle();
        var request = Assert.Single(game.Server.Requests);
        Assert.Equal(("application/json", """[1,"\u00e9"]"""), (request.Headers["Content-Type"], request.Text));
        Assert.Single(time.Replies);
    }

    [Fact]
    public void An_image_can_be_asked_for_again_however_its_download_ended()
    {
        var (path, got) = (SocialAccount.Owl.PortraitPath, new List<byte[]>());
        game.Server.Script(path, ServerScripts.Status(HttpStatusCode.NoContent));
        game.Server.Script(path, ServerScripts.Status(HttpStatusCode.NotFound));
        // The first two rounds use up the scripted 204 and 404, and the third gets the real
        // picture. Only that one calls back, and the same address must not stay blocked after a
        // failure.
        for (var i = 0; i < 3; i++)
        {
            Transport.GetUrlImage(WebClient.InsideAddress + path + "?size=a b", (bytes, _) => got.Add(bytes));
            game.Settle();
        }
        Assert.Equal(SocialAccount.Owl.PortraitFile, Assert.Single(got));
        Assert.StartsWith("GetImageError:", Assert.Single(game.Faults));
    }

    private sealed class Listener(ProtocolMessage prototype) : INetworkHandlerBase
    {
        public List<JsonObject> Replies { get; } = [];

        public bool Throws { get; set; }

        public ProtocolMessage GetProtocolMessage() => prototype;

        public void Execute(JsonObject reply)
        {
            // Stored before the throw, so a reply counts even when the handler breaks on it.
            Replies.Add(reply);
            if (Throws)
                throw new InvalidOperationException("The handler is broken.");
        }
    }
}
