/*
 * Sets a device at level 10 against a server record at level 20 and lets the server fail, stall,
 * lie or lose data during log-in, upload and start. The constructor puts both records in place,
 * and scripts on the save path then replace or delay the server's answers. Afterwards Record tells
 * what the device holds and KeptLevel what the server holds. Stars reveal a record's source: Reach
 * gives two a level, the server's record three, so 20 and 60 belong to the levels 10 and 20. Some
 * tests exchange the game in the field, and Dispose closes the one it holds last.
 */
using System.Net;
using System.Text.Json.Nodes;
using StandIns;
using static Tests.Net.NetGame;
using static Tests.Net.OtherDevice;
using WebClient = Engine.WebClient;

namespace Tests.Net;

/// <summary>Whatever the server does, the game goes on and the better record survives. Here it has level 10, and the server level 20.</summary>
public sealed class BadServerTests : IDisposable
{
    /// <summary>
    /// A repeat count for Script, high enough to outlast the uploads of a test; scripts given
    /// without a count serve one request.
    /// </summary>
    private const int Always = 99;

    /// <summary>
    /// The keys double as theory data, so a case is a plain string and its script is looked up
    /// within the test.
    /// </summary>
    private static readonly Dictionary<string, ServerScript> Useless = new()
    {
        ["404"] = ServerScripts.Status(HttpStatusCode.NotFound),
        ["500"] = ServerScripts.Status(HttpStatusCode.InternalServerError),
        ["204"] = ServerScripts.Status(HttpStatusCode.NoContent),
        ["refused"] = _ => throw new HttpRequestException("Connection refused"),
        ["cut off"] = ServerScripts.CutOff,
        ["half a text"] = ServerScripts.Body("""{"error":6,"userData":{"Mi"""),
        ["empty"] = ServerScripts.Body(""),
        ["a web page"] = ServerScripts.Body("<html>Please log in to our Wi-Fi</html>"),
        ["no code"] = ServerScripts.Body("""{"status":"fine"}"""),
        ["two codes"] = ServerScripts.Body("""{"error":0,"error":0}"""),
        ["an unknown code"] = ServerScripts.Body("""{"error":17}"""),
    };

    /// <summary>
    /// Each entry spoils one thing in a record that is otherwise good. "01" stands beside "1" as a
    /// different JSON key with the same number, 1L &lt;&lt; 31 is one more than an int can hold,
    /// and 10 &lt;&lt; 20 letters make the text alone 10 MiB.
    /// </summary>
    private static readonly Dictionary<string, Action<JsonObject>> Lies = new()
    {
        ["no userData"] = misc => misc.Root.AsObject().Remove("userData"),
        ["no stars"] = misc => misc.Remove("stars_TB"),
        ["no hammers"] = misc => misc["items"]!.AsObject().Remove("401"),
        ["an item twice"] = misc => misc["items"]!["01"] = "5",
        ["a star that is a text"] = misc => misc["stars_TB"]![3] = "3",
        ["a text in the last key"] = misc => misc["nextHotPack_TB"] = "1",
        ["too wide"] = misc => misc["logins_TB"] = 1L << 31,
        ["no date"] = misc => misc["packSaleTick_TB"] = long.MinValue,
        ["lives for ever"] = misc => misc["unlimited_TB"] = long.MaxValue,
        ["lives until the year 9999"] = misc => misc["unlimited_TB"] = DateTime.MaxValue.AddHours(-1).Ticks,
        ["coins below zero"] = misc => misc["items"]!["1"] = "-5",
        ["level two billion"] = misc => misc["ClearedLevel"] = 2_000_000_000,
        ["more than 10 MiB"] = misc => misc["teamName_TB"] = new string('x', 10 << 20),
    };

    private NetGame game;

    /// <summary>
    /// xUnit creates the class anew for each test case, so each one begins with both records
    /// untouched.
    /// </summary>
    public BadServerTests() => game = Device();

    public static TheoryData<string> UselessAnswers => [.. Useless.Keys, "no network"];

    public static TheoryData<string> AllLies => [.. Lies.Keys];

    private static (int Level, int Stars, int Coins, int Hammers) Record =>
        (Status.GetClearedLevel(), Levels.GetLevelStarTotal(), Coins, Items.GetCount(VZ_UserItem.hammerId));

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(UselessAnswers))]
    public void A_dead_server_ends_the_block_at_once_and_gets_the_next_upload(string how)
    {
        // "no network" has no entry here, so it takes the other branch and gets a client without a
        // server behind it.
        if (Useless.TryGetValue(how, out var script))
            game.Server.Script(SavePath, script, Always);
        else
            Replace(Device(new() { Web = _ => new WebClient() }));

        Assert.InRange(BlockedWhileLoggingIn(), 0, 0.1);
        Assert.Equal((10, 20, 150, 0), Record);
        for (var i = 0; i < 2; i++)
        {
            Network.bHaveFetchedData = false;
            Network.UploadAllUserData(false);
            // The flag must still be false right after the call, because the answer is
            // outstanding; true would mean that nothing was sent. The second pass shows that one
            // failed upload does not stop the next.
            Assert.False(Network.HaveFetchedData(), "The upload was skipped.");
            game.Until(Network.HaveFetchedData);
        }
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData("silent")]
    [InlineData("dripping")]
    [InlineData("late")]
    public void A_slow_server_blocks_for_ten_seconds_and_changes_nothing_after_them(string how)
    {
        game.Server.Manner = how == "silent" ? Manner.Silent : Manner.Answers;
        game.Server.Delay = how == "late" ? 11 : 0;
        // A count of 0 leaves the usual answer in place for the two other ways.
        game.Server.Script(SavePath, ServerScripts.Dripping, how == "dripping" ? Always : 0);

        Assert.InRange(BlockedWhileLoggingIn(), 9.99, 10.04);
        // The late answer needs 11 seconds, so it arrives within this wait. The visit to the map
        // then gives the game its chance to use it, which it must not take.
        game.Pass(31);
        game.VisitMap();
        Assert.Equal((10, 20, 150, 0), Record);
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_answer_after_nine_seconds_is_restored_within_that_login_or_start(bool atStart)
    {
        if (atStart)
        {
            // A failed log-in leaves a known user whose record was not fetched, so after reopening
            // it is the start that has to ask.
            game.Server.Manner = Manner.Fails;
            game.LogIn();
            game.Reopen();
        }
        game.Server.Delay = 9;
        // Listening begins after the failed log-in and the reopening, so the single event expected
        // at the end comes from the delayed answer.
        var restores = Hear<UpdateLevelEvent>();
        if (atStart)
            game.StartUp();
        else
            game.LogIn();

        Assert.Equal((20, 60), (Record.Level, Record.Stars));
        game.Pass(20);
        game.VisitMap();
        Assert.Single(restores);
    }

    [Theory, MemberData(nameof(AllLies))]
    public void A_lie_costs_one_line_and_forces_nothing(string lie)
    {
        var misc = Misc(20);
        var reply = new JsonObject { ["error"] = 6, ["userData"] = new JsonObject { ["Misc"] = misc } };
        // The lie is applied once misc hangs in the reply, because "no userData" climbs to the
        // root to remove its branch.
        Lies[lie](misc);
        game.Server.Script(SavePath, ServerScripts.Body(reply.ToJsonString()), Always);
        game.LogIn();

        Assert.Equal((10, 20, 150, 0), Record);
        Assert.False(Network.HaveRemoteData());
        // The first upload left before the lie had arrived, so only the later ones tell how the
        // game took it. None of them may force the device's record onto the server.
        Assert.DoesNotContain(game.Bodies(SavePath).Skip(1), body => body.Contains("ForceSave"));
        Assert.StartsWith("[NetworkHost] The server's record is not used", Assert.Single(game.Faults));
    }

    [Fact]
    public void The_next_start_mends_a_server_that_said_yes_and_stored_nothing()
    {
        // Code 0 tells the device that its record was kept while the server still holds level 20.
        // The log-in therefore changes nothing, and the next start finds the better record.
        game.Server.Script(SavePath, ServerScripts.Body("""{"error":0}"""), Always);
        game.LogIn();
        Assert.Equal(10, Record.Level);
        game.StartAgain();
        Assert.Equal((20, 60), (Record.Level, Record.Stars));
    }

    [Fact]
    public void The_next_start_mends_a_server_that_stored_and_dropped_the_line()
    {
        game.LogIn();
        Reach(21, coins: 5);
        // The server keeps level 21, but the device never hears of it and plays on to 22. At the
        // next start the device's record must win on both sides, with its 6 coins.
        game.Server.Script(SavePath, ServerScripts.CutOff);
        Network.UploadAllUserData(false);
        game.Step(3);
        Reach(22, coins: 6);
        game.StartAgain();
        Assert.Equal((22, 6, 22), (Record.Level, Coins, KeptLevel(game.Server)));
    }

    [Fact]
    public void A_late_answer_makes_no_second_choice_and_spent_coins_stay_spent()
    {
        game.Server.Script(SavePath, usual =>
        {
            // The first upload is answered after a second, and the one that follows it after eight.
            game.Server.Delay = 1;
            return usual();
        });
        game.Server.Script(SavePath, usual =>
        {
            game.Server.Delay = 8;
            return usual();
        });
        game.LogIn();
        Assert.True(Items.TryRemoveItem(VZ_UserItem.diamondId, 700));
        game.Pass(10);
        game.VisitMap();
        // The restored 1000 coins less 700 leave 300. If the answer that comes after eight seconds
        // led to a second restore, the spent coins would be back.
        Assert.Equal((20, 60, 300, 7), Record);
    }

    [Fact]
    public void A_force_that_rests_on_a_stale_comparison_pushes_nothing_back()
    {
        // In this scene the log-in fetches the server's record without applying it: the level
        // stays at 10 while remote data waits.
        game.Enter(ESceneType.GameOrmunMain);
        game.LogIn();
        Assert.Equal((10, true), (Record.Level, Network.HaveRemoteData()));
        Reach(25);
        // Both sides have now moved on since 10 was compared with 20. The first visit to the map
        // must not push 25 over the server's 40, and the second one restores 40 with its 120
        // stars.
        Put(game.Server, Misc(40));

        game.VisitMap();
        Assert.Equal((25, 40), (Record.Level, KeptLevel(game.Server)));
        game.VisitMap();
        Assert.Equal((40, 120), (Record.Level, Record.Stars));
    }

    [Theory]
    [InlineData("UserLevelData")]
    [InlineData("UserSocial")]
    [InlineData("UserStatus")]
    public void A_process_that_dies_within_the_restore_has_level_and_stars_at_its_next_start(string firstFileNotWritten)
    {
        game.Enter(ESceneType.GameOrmunMain);
        game.LogIn();
        Social.Save();

        // What lies on the disk when that file is about to be written is what the next process finds.
        var found = Directory.CreateTempSubdirectory("died").FullName;
        game.Host.Storage.WaitForDisk();
        // A folder under the name of the temporary file makes the write of that file fail, and
        // Refused then copies the disk as it is at that moment. Waiting for the disk beforehand
        // keeps earlier writes from springing the trap.
        var trap = Directory.CreateDirectory(Path.Combine(game.Folder, firstFileNotWritten + ".new"));
        game.Host.Storage.Refused += _ =>
        {
            Directory.CreateDirectory(Path.Combine(found, "outside"));
            foreach (var file in Directory.GetFiles(game.Folder, "*", SearchOption.AllDirectories)
                .Where(file => !file.EndsWith(".lock", StringComparison.Ordinal)))
                File.Copy(file, Path.Combine(found, Path.GetRelativePath(game.Folder, file)));
        };
        Network.AutoChooseData();
        game.Host.Storage.WaitForDisk();
        trap.Delete();

        Replace(new NetGame(new() { Folder = found }));
        // For each of the three files the copy still holds level 10, so the restore is not yet
        // counted as done, and the start can fetch the server's record again.
        Assert.Equal(10, Record.Level);
        game.StartUp();
        Assert.Equal((20, 60), (Record.Level, Record.Stars));
        // The game must let go of the folder before it is deleted. Dispose of the test class
        // closes the same game once more, so NetGame has to bear a second call.
        game.Dispose();
        Directory.Delete(found, recursive: true);
    }

    [Fact]
    public void Two_devices_that_play_at_random_end_with_the_highest_level_reached()
    {
        // A fixed seed repeats the same sessions in each run, so a failure can be reproduced.
        var random = new Random(16);
        using var cloud = Storage.Temporary();
        var server = ServerPaths.Create(cloud);
        var highest = 0;
        for (var session = 0; session < 24; session++)
        {
            Start(random.Next(2), isOnline: random.Next(3) > 0);
            Reach(Status.GetClearedLevel() + random.Next(4), coins: random.Next(1000));
            highest = Math.Max(highest, Status.GetClearedLevel());
            if (random.Next(2) == 0)
                Network.UploadAllUserData(false);
            // With 0 to 2 steps before the next session closes this game, an upload may be cut off
            // on its way.
            game.Step(random.Next(3));
        }

        // Each device starts twice because the first start may come before the other has
        // delivered. If device 0 has level 9 and device 1 reached 12 offline, 0 begins with 9, 1
        // uploads 12, and 0 then gets 12. ToList runs the starts once and in this order.
        var levels = new[] { 0, 1, 0, 1 }.Select(device => Start(device, isOnline: true)).ToList();
        Assert.Equal((highest, highest, highest), (levels[2], levels[3], KeptLevel(server)));
        game.Dispose();

        int Start(int device, bool isOnline)
        {
            // The faults of the session that ends are checked here, before its game is disposed
            // and lost.
            Assert.Empty(game.Faults);
            game.Dispose();
            game = new NetGame(new() { Folder = cloud.PathOf($"{device}"), Web = _ => new WebClient { Inside = isOnline ? server : null } });
            Status.SetCurrentUserFBId(Fox);
            game.StartUp();
            Assert.Equal(Record.Level * 2, Record.Stars);
            return Record.Level;
        }
    }

    private static NetGame Device(HeadlessOptions? options = null)
    {
        var game = new NetGame(options);
        // Reach works on the game's static state, so the game has to exist first.
        Reach(10, coins: 50);
        Put(game.Server, Misc(20));
        return game;
    }

    /// <summary>
    /// The argument is built before the call, so both games exist for a moment, and closing the old
    /// one must leave the state of the new one intact.
    /// </summary>
    private void Replace(NetGame next)
    {
        game.Dispose();
        game = next;
    }

    /// <summary>Seconds for which the input was taken away.</summary>
    private double BlockedWhileLoggingIn()
    {
        var times = new List<(bool, double At)>();
        TamselFramework.MarloEventManager.Instance.AddListener<BlockUserInput>(block => times.Add((block.bBlockInput, game.Host.Clock.Exact)));
        game.LogIn();
        // Exactly one block and one release are allowed, in that order. Their distance on the
        // game's clock is the result, so ten blocked seconds need no real waiting.
        Assert.Equal([true, false], times.Select(time => time.Item1));
        return times[1].At - times[0].At;
    }
}
