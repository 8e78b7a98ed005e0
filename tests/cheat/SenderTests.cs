using System.Net;
using StandIns;
using TamselFramework;

namespace Tests.Cheat;

public sealed class SenderTests
{
    [Fact]
    public void Each_kind_sends_its_command()
    {
        using var game = new Developer();
        // Reads the schema from the game's own assets, so requests are decoded by the same
        // description that the game ships.
        var codec = new ProtobufCodec(game.Host.Assets.Text(NetworkManager.SchemaAsset)!);
        game.LogIn();
        // Sets the player's own id apart from the 1000019 passed with each request. The expected
        // fields show which of the two a command uses: kind 1 sends 1000012, kind 8 sends 1000019.
        VZ_UserStatusManager.Instance.SetCurrentUserId("1000012");
        (int Kind, string? Id, string Fields)[] kinds =
        [
            (1, "fetchdid", "UDID=1000012"),
            (2, "fetchuserinfo", "UDID=1000012"),
            (3, "fetchservertime", ""),
            (4, "changeportrait", "UDID=1000012"),
            (5, "changename", "UDID=1000012 NewName=Osgor_7"),
            (6, "linktosocial", "UDID=1000012 SocialId=100001"),
            (7, "linkfromsocial", "SocialId=100001"),
            (8, "uploadalluserdatas", "UDID=1000019"),
            (10, "addfriend", "UDID=1000019 FriendUDID=1000018"),
            (11, "confirmaddfriend", "UDID=1000019 FriendUDID=1000018"),
            (12, "delfriend", "UDID=1000019 FriendUDID=1000018"),
            (13, "fetchfriends", """UDID=1000019 FriendUDIDs=["1000012","1000015","1000018"]"""),
            (14, "fetchrecommendfriends", "UDID=1000019"),
            (15, "fetchsocialinfos", "UDID=1000019"),
            (16, null, ""),
            (17, "requeststamina", "UDID=1000019 FriendUDID=1000018"),
            (18, "confirmrequeststamina", "UDID=1000019 FriendUDID=1000018"),
            (19, "fetchnotice", "UDID=1000019 Progress=5 LastNoticeID=1"),
            (20, "unlocklevel", "FriendUDID=1000018 LevelId=4"),
            (21, "confirmunlocklevel", "FriendUDID=1000018 LevelId=4"),
            (22, "updatescore", "UDID=1000019 LevelId=4 Score=7"),
            (23, "fetchfriendsscore", """UDID=1000012 LevelId=4 FriendIDs=["1000016","1000018","1000019"]"""),
            (24, "fetchrank", "UDID=1000012 LevelId=4"),
            (25, "purchaseitem", "UDID=1000012 ItemId=coins_sample"),
            (28, null, ""),
            (31, null, ""),
            (9, "fetchalluserdatas", "UDID=1000019"),
        ];
        // A null id marks a kind that sends no request. Lists are written as JSON without spaces,
        // because the fields are split at spaces.
        foreach (var (kind, id, fields) in kinds)
        {
            ServerRequest? request = null;
            var before = game.World.Server.Requests.Count;
            // The handler keeps the request for decoding and answers without content, so no reply
            // data can alter the game between kinds.
            game.World.Server.Map("/" + id, arrived =>
            {
                request = arrived;
                return ServerReply.Status(HttpStatusCode.NoContent);
            });
            Developer.Panel.Get<VZ_NetworkCmdUnitTest>()!.SendRequest(new("1000019", "1000018", 4, 7, kind));
            Answer(game);

            // Takes the first request that came after the count and drops its leading slash. If
            // nothing was sent the result is null, which matches a null id.
            Assert.Equal((kind, id), (kind, game.World.Server.Requests.ElementAtOrDefault(before)?.Path[1..]));
            // With an empty list the loop does not run, so a kind that sent nothing never touches
            // the missing request. Only the listed fields are checked; others may be present.
            foreach (var field in fields.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                Assert.Contains(field, codec.Decode(id + "_request", request!.Body)!
                    .Select(pair => $"{pair.Key}={pair.Value.Text() ?? pair.Value!.ToJsonString()}"));
        }
    }

    [Fact]
    public void The_stand_in_server_answers_each_command()
    {
        using var game = new Developer();
        game.LogIn();
        // Goes through all kinds from 0 up to Count, so a new command is covered as soon as it is
        // added to the enum.
        for (var kind = 0; kind < (int)CmdType.Count; kind++)
        {
            var before = game.World.Server.Requests.Count;

            Developer.Panel.Get<VZ_NetworkCmdUnitTest>()!.SendRequest(new("1000019", "1000018", 4, 7, kind));
            Answer(game);

            // Nothing may be left waiting, or the next kind would be judged by an older reply.
            Assert.Equal((kind, 0), (kind, NetworkManager.Instance.PendingCount));
            // Up to 25 only kind 16 is excused from sending; later kinds are not required to reach
            // the server.
            if (kind is <= 25 and not 16)
                Assert.True(game.World.Server.Requests.Count > before, $"Kind {kind} sent nothing.");
            Assert.True(NetworkManager.Instance.LastReply is (_, CmdCode.RespondSuccess), $"Kind {kind} was refused.");
        }
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_last_kinds_go_to_the_social_network()
    {
        using var game = new Developer();
        game.LogIn();
        // This is the growing list itself, not a copy, so the count can be taken anew in each
        // round.
        var calls = game.World.Social.Calls;
        foreach (var (kind, sent) in new[] { (26, "/me/picture"), (27, "An interesting game!"), (29, "Gained stamina!"), (30, "A level unlocked!") })
        {
            var before = calls.Count;

            Developer.Panel.Get<VZ_NetworkCmdUnitTest>()!.SendRequest(new("", "", 1, 0, kind));

            // Exactly one new call is allowed, and its joined arguments must contain the expected
            // words.
            Assert.Contains(sent, string.Join(' ', Assert.Single(calls.Skip(before)).Arguments));
            Answer(game);
        }
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// A server that answers gives the player an id and code 3; one that fails leaves the id empty
    /// and gives code 4.
    /// </summary>
    [Theory]
    [InlineData(Manner.Answers, "id \"1000020\"", "fetchudid, code 3")]
    [InlineData(Manner.Fails, "id \"\"", "fetchudid, code 4")]
    public void The_page_shows_what_the_server_has_said(Manner manner, string user, string reply)
    {
        using var game = new Developer();
        // Set before the page sends anything, so that the request already meets the chosen
        // behaviour.
        game.World.Server.Manner = manner;
        game.Open("Server");
        game.Tap("Send");
        Answer(game);

        var texts = Developer.Panel.Object.GetAllInChildren<Text>();
        Assert.Contains(texts, text => text.Value.Contains(user));
        Assert.Contains(texts, text => text.Value.Contains(reply));
    }

    private static void Answer(Developer game)
    {
        // Waits for the workers, then steps so that the game can handle what they brought.
        // Handling a reply may send another request, so this is done three times; a longer chain
        // would need more rounds.
        for (var round = 0; round < 3; round++)
        {
            NetworkManager.Instance.Workers.Wait();
            game.Step(2);
        }
    }
}
