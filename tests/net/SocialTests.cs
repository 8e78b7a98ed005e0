/*
 * Runs the game's social features against a scripted network and checks both the player's state
 * and the calls that went out. A test sets how the network or the game server will answer, calls
 * Network, and then moves the game on with Step, Pass, Until or Settle, because results arrive as
 * frames go by. Network, Status and Social come from NetGame as static members, so they are shared
 * by the whole test. Sent and Requests read the recorded SDK calls back in the order they were
 * made.
 */
using Engine.Desktop;
using StandIns;
using TamselFramework;
using static StandIns.SocialAccount;
using static Tests.Net.NetGame;

namespace Tests.Net;

/// <summary>Login, friends, requests, portraits and shares against the stand-in social network.</summary>
public sealed class SocialTests : IDisposable
{
    /// <summary>
    /// A new game for each case, as xUnit builds a new instance every time. It gets a real picture
    /// decoder because the portrait tests read image sizes.
    /// </summary>
    private readonly NetGame game = new(new() { Pictures = new DesktopPictures() });

    private SocialStandIn Sdk => game.World.Social;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_first_login_pays_100_coins_once_and_a_start_remembers_it()
    {
        // Listening has to begin before the login that raises the event.
        var rewards = Hear<ShowRewardEvent>();
        game.LogIn();
        Assert.Equal(("Fox", "fox@fairground.example", Fox.Id), (Status.GetName(), Status.GetFacebookEmail(), Network.GetUDID()));
        Assert.Equal((100, 1, 100), (Coins, Assert.Single(rewards).ItemIds[0], rewards[0].ItemCounts[0]));
        var boundAt = Status.GetFacebookBindTick();

        game.StartAgain();
        Assert.EndsWith("fox.png", Status.GetIconUrl());
        Network.LogoutFB();
        game.LogIn();
        // The second login leaves both the coins and the bind time as the first one set them.
        Assert.Equal((100, boundAt), (Coins, Status.GetFacebookBindTick()));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_login_that_the_record_does_not_know_is_logged_out_at_the_start()
    {
        game.LogIn();
        // The network still has its login while the player's record has lost the id, so the two
        // disagree when the game starts again.
        Status.SetCurrentUserFBId("");
        game.StartAgain();
        Assert.False(VZ_FacebookUtility.IsLoggedIn);
    }

    [Fact]
    public void No_second_login_begins_within_ten_seconds_of_the_first()
    {
        Sdk.Script = SocialStandIn.Answer.Cancel;
        // The wait follows the attempt: attempts fall at 0, 5 and 10.1 seconds. The second is
        // inside the ten seconds and leaves the count at 1, the third makes it 2. Cancelling each
        // login keeps an account from being bound in between.
        foreach (var (wait, logins) in new[] { (5f, 1), (5.1f, 1), (0f, 2) })
        {
            Network.LoginWithFB(FacebookLogInPlace.None, -1);
            Assert.Equal(logins, Sent(nameof(Sdk.LogInWithReadPermissions)).Count);
            game.Pass(wait);
        }
        Assert.Equal((false, 0, 0), (Status.FBIdExsits(), Coins, game.Server.Requests.Count));
    }

    [Fact]
    public void Without_a_social_network_a_share_ends_at_its_login()
    {
        // The first game must go before the second is built, since the static members serve one
        // game at a time. Dispose runs on it again after the test, so NetGame has to bear a second
        // call.
        game.Dispose();
        using var bare = new NetGame(new() { HasOutside = false });
        var ends = Hear<ShareFinishedEvent>();
        Network.Init();
        Network.TryToShare(FacebookShareMode.PassLevel, 3, 0, "");
        bare.Step(2);
        // The share still reports its end, so whoever waits for the event is not left hanging.
        Assert.Equal(FacebookShareMode.PassLevel, Assert.Single(ends).mode);
        Assert.Empty(bare.Faults);
    }

    /// <summary>
    /// The friend's name "A&amp;level=99" has to arrive as A%26level%3D99. Unescaped, it would add
    /// a second level parameter to the link.
    /// </summary>
    [Theory]
    [InlineData(FacebookShareMode.PassLevel, "link=level=12&image=level_pass")]
    [InlineData(FacebookShareMode.PassFriend, "link=level=12&name=A%26level%3D99&image=level_pass")]
    [InlineData(FacebookShareMode.GetCharacter, "link=")]
    public void Sharing_while_logged_out_posts_once_after_the_login_has_finished(FacebookShareMode mode, string link)
    {
        var ends = Hear<ShareFinishedEvent>();
        // A slow server keeps the login unfinished for a while, so a post sent too early would be
        // caught by the check of HaveFinishLogIn.
        game.Server.Delay = 2;
        Network.Init();
        Network.TryToShare(mode, 12, 0, "A&level=99");
        game.Until(() => Sent("POST").Count > 0);
        Assert.True(Network.HaveFinishLogIn());
        // More time for a second post or a second end to show up, if there were one.
        game.Pass(5);
        Assert.Equal(["/me/feed", link], Assert.Single(Sent("POST")).Arguments);
        Assert.Equal(mode, Assert.Single(ends).mode);

        // The flag is cleared by hand, so only the permission query can have set it again.
        Social.bHavePublishPermission = false;
        Network.GetAppPermission();
        game.Step();
        Assert.True(Social.bHavePublishPermission);
    }

    [Fact]
    public void A_refused_permission_ends_the_share_without_a_post()
    {
        game.LogIn();
        var ends = Hear<ShareFinishedEvent>();
        // Set after the login, so that the question to the player is the one for the share's
        // permission.
        Sdk.Script = SocialStandIn.Answer.AskThePlayer;
        Network.TryToShare(FacebookShareMode.PassLevel, 12, 0, "");
        game.Tap("StandIn_Cancel");
        game.Pass(1);
        Assert.Equal((1, 0), (ends.Count, Sent("POST").Count));
    }

    [Fact]
    public void Friends_come_with_their_levels_and_go_with_the_log_out()
    {
        game.LogIn();
        Network.SyncFacebookFriends();
        Network.GetInvitableFriends();
        // currentProcesses counts the queries under way; at zero the lists are complete.
        game.Until(() => Network.currentProcesses == 0);
        Assert.Equal(["Bear", "Hare", "Otter", "Mole", "Deer"], Social.CurrentFriendList.Select(friend => friend.Name));
        Assert.Equal(Hare.Id, Assert.Single(Social.PendingFriendList).Id);
        // The map is keyed by level and so holds one id for each. Otter is in the friend list but
        // has no entry here.
        Assert.Equal(new Dictionary<int, string> { [8] = Bear.Id, [17] = Hare.Id, [33] = Mole.Id, [52] = Deer.Id }, Social.FriendProgress);

        Network.LogoutFB();
        // Logging out empties the friend data, while the player's record keeps its social id.
        Assert.Equal((0, 0, true), (Social.CurrentFriendDictionary.Count, Social.FriendProgress.Count, Status.FBIdExsits()));
    }

    /// <summary>
    /// The last row holds four entries: null, a number, an object without an id and one with id
    /// "9". Only the one with an id becomes a friend, hence 1.
    /// </summary>
    [Theory]
    [InlineData(Manner.Answers, null, 5)]
    [InlineData(Manner.Fails, null, 0)]
    [InlineData(Manner.Silent, null, 0)]
    [InlineData(Manner.Answers, "<html>", 0)]
    [InlineData(Manner.Answers, """{"data":7,"rankData":[],"picture":[],"name":1,"error":0}""", 0)]
    [InlineData(Manner.Answers, """{"error":0,"data":[null,7,{"name":"no id"},{"id":"9","from":3}],"rankData":{"rank":1,"scoreData":[{}]}}""", 1)]
    public void However_the_queries_end_none_stays_counted(Manner manner, string? garbled, int friends)
    {
        game.LogIn();
        (Sdk.Manner, game.Server.Manner, Sdk.ScriptedReply) = (manner, manner, garbled);
        foreach (var path in new[] { "/get_friend_brief", "/liteapi/score_rank" })
            game.Server.Script(path, ServerScripts.Body(garbled ?? ""), garbled is null ? 0 : 9);
        Network.FacebookProcesses();
        Network.SyncFacebookFriends();
        Network.GetInvitableFriends();
        Network.GetAppPermission();
        Network.StartRoutine(Network.crFetchFriendsProgress());
        Network.StartRoutine(Network.crTryToGetQuenBrelScore());
        // No frame has passed yet, so all the queries are still counted as open.
        Assert.Equal((6, true), (Network.currentProcesses, Network.bFetchingQuenBrelScore));
        // Long enough for the silent case to end by its time limit.
        game.Pass(31);

        Assert.Equal((0, false, friends), (Network.currentProcesses, Network.bFetchingQuenBrelScore, Social.CurrentFriendList.Count));
        Assert.Equal(("Fox", true), (Status.GetName(), Status.GetIconUrl().EndsWith("fox.png", StringComparison.Ordinal)));
        // The rank timer is set only where the answers were good, which leaves the other cases
        // free of it.
        Assert.Equal(friends == 5, Network.lastRankTimer != null);
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Requests are numbered as received. Of Bear's three, request_3 stays: it came last, though
    /// its date is neither the first nor the last. Mole's request_5 has no data and goes, so
    /// request_4 stays. Sorted by date, day 2 comes before day 5. With a team set, all five are
    /// deleted.
    /// </summary>
    [Theory]
    [InlineData("", "request_4 request_3", "request_5 request_2 request_1")]
    [InlineData("a team", "", "request_5 request_4 request_3 request_2 request_1")]
    public void One_request_of_each_sender_is_kept_and_the_oldest_comes_first(string team, string kept, string deleted)
    {
        // The team and the requests must be in place before the login, which is what reads them.
        Status.SetTeamId(team);
        foreach (var (from, data, day) in new[] { (Bear, "data_1", 9), (Bear, "data_2", 1), (Bear, "data_3", 5), (Mole, "data_4", 2), (Mole, "", 3) })
            Sdk.ReceiveRequest(from, data, new DateTime(2024, 4, day));
        game.LogIn();
        Assert.Equal(kept, string.Join(' ', Social.RequestsList.Select(request => request.Id)));
        // The range drops the first character of the path and leaves the request's id.
        Assert.Equal(deleted, string.Join(' ', Sent("DELETE").Select(call => $"{call.Arguments[0]}"[1..])));
    }

    [Fact]
    public void A_request_brings_its_life_once()
    {
        var id = Sdk.ReceiveRequest(Bear, "data_life", new DateTime(2024, 4, 1));
        game.LogIn();
        // Both calls come before a frame has passed, so the second finds the first one's work just
        // begun and must not add another life.
        Network.DeleteMessage(id, true);
        Network.DeleteMessage(id, true);
        game.Step(2);
        Assert.Equal((6, 1, 0), (Items.GetCount(VZ_UserItem.staminaId), Status.GetReceiveLife(), Network.pendingReceiveStaminaCount));
    }

    [Theory]
    [InlineData(SocialStandIn.Answer.Accept, Manner.Answers, true)]
    [InlineData(SocialStandIn.Answer.Cancel, Manner.Answers, false)]
    [InlineData(SocialStandIn.Answer.Accept, Manner.Fails, false)]
    public void Friends_can_be_asked_again_when_the_asking_did_not_go_out(SocialStandIn.Answer answer, Manner manner, bool wentOut)
    {
        game.LogIn();
        (Sdk.Script, Sdk.Manner) = (answer, manner);
        // Mole and Deer are entered as already asked. When the asking fails they must be taken out
        // again, which leaves Bear alone: counts 1 and 0 instead of 2 and 1.
        Social.RequestStaminaFacebookIds = [Bear.Id, Mole.Id];
        Social.RequestUnlockFacebookIds = [Deer.Id];
        Network.FacebookRequestStamina([Mole.Id]);
        Network.FacebookRequestUnlock([Deer.Id], 4);
        Network.FacebookGrantUnlock([Hare.Id], "7");
        game.Step(2);

        Assert.Equal(wentOut ? (2, 1, 1) : (1, 0, 0), (Social.RequestStaminaFacebookIds.Count, Social.RequestUnlockFacebookIds.Count, Status.GetSendUnlock()));
        // The same three requests are handed to the network in every case; only what the game
        // records afterwards differs.
        Assert.Equal(
            [
                $"Ask for lives|I'm out of lives. Can you spare one?|AskFor lives|{Mole.Id}|",
                $"Open the next levels|Help me open the next levels!|AskFor unlock|{Deer.Id}|4",
                $"Open the next levels|The way is open. Have fun!|Send unlock|{Hare.Id}|7",
            ],
            Requests());
    }

    [Fact]
    public void A_friend_is_sent_one_life_a_day()
    {
        game.LogIn();
        // Bear gets a life, then Mole alone out of the pair, then nobody: two requests, and a
        // count of 2.
        Network.FacebookGrantStamina([Bear.Id]);
        Network.FacebookGrantStamina([Bear.Id, Mole.Id]);
        Network.FacebookGrantStamina([Mole.Id]);
        Assert.Equal([$"Send lives|Here's a life for you!|Send lives|{Bear.Id}|", $"Send lives|Here's a life for you!|Send lives|{Mole.Id}|"], Requests());
        Assert.Equal(2, Status.GetSendLife());
    }

    [Fact]
    public void Invitations_fixed_requests_and_the_link_go_out_with_their_texts()
    {
        game.LogIn();
        Network.InviteFriends([Hare.Id]);
        Network.SendGainStamina();
        Network.SendUnlockLevel();
        Network.ShareApp();
        // The last two name no receivers and go out with the filter app_users instead.
        Assert.Equal(
            [
                $"Invite friends|Come to the fair with me!|None |{Hare.Id}|",
                "Gained stamina!|I send you a stamina!|None |app_users|",
                "A level unlocked!|I agree to unlock the level! Enjoy it!|None |app_users|",
            ],
            Requests());
        Assert.Equal("https://fairground.example/level_pass.png", Assert.Single(Sent(nameof(Sdk.ShareLink))).Arguments[^1]);
    }

    [Fact]
    public void Binding_needs_both_a_login_and_a_user_id()
    {
        game.StartCommands();
        // A user id but no login: nothing is sent. The next call has a login but no user id, and
        // only the third has both.
        Network.BindToFBAccount();
        // Cleared before the login, so that nothing there can bind the account ahead of the calls
        // under test.
        Status.SetCurrentUserId("");
        game.LogIn();
        Network.BindToFBAccount();
        Status.SetCurrentUserId(Deer.ServerId);
        Network.BindToFBAccount();
        game.Settle();
        Assert.Contains(Fox.Id, Assert.Single(game.Bodies("/linktosocial")));
    }

    [Fact]
    public void Coming_back_to_the_front_starts_the_kit_that_had_not_answered_and_then_only_activates_it()
    {
        Sdk.Manner = Manner.Silent;
        Network.Init();
        Sdk.Manner = Manner.Answers;
        // The first return makes the second Init call, which is answered; the next return adds
        // only an activation.
        for (var i = 1; i <= 2; i++)
        {
            game.Host.Pause(true);
            game.Host.Pause(false);
            game.Step(2);
            Assert.Equal((2, i), (Sent(nameof(Sdk.Init)).Count, Sent(nameof(Sdk.ActivateApp)).Count));
        }
    }

    [Fact]
    public void A_portrait_is_stored_and_sent_only_when_it_has_changed()
    {
        game.LogIn();
        game.StartCommands();
        // The second round fetches the same picture, so it must not send another portrait.
        for (var i = 0; i < 2; i++)
        {
            Network.GetImage();
            game.Step();
            game.Settle();
        }
        Assert.Single(game.Bodies("/changeportrait"));
        // 0xFF 0xD8 are the bytes that begin a JPEG.
        Assert.Equal([0xff, 0xd8], Status.GetIcon()[..2]);
        Assert.Equal(128, game.Host.Pictures.Read([.. Status.GetIcon()])!.Width);
    }

    [Fact]
    public void A_portrait_is_downloaded_once_even_when_its_image_is_gone()
    {
        game.LogIn();
        SceneObject[] views = [.. Enumerable.Range(0, 3).Select(_ => game.Host.Scenes.Add(new SceneObject("Portrait").With(new Image()).Hidden()))];
        // The first view is destroyed just after its download starts. The second asks for the same
        // address and must be served from what was stored, and the third asks for one that gives
        // no picture and stays hidden.
        foreach (var (view, url) in views.Zip([Status.GetIconUrl(), Status.GetIconUrl(), Status.GetIconUrl() + "x"]))
        {
            Network.StartRoutine(Network.UpdateImage(url, view.Image, true, Fox.Id));
            views[0].Destroy();
            game.Step(3);
        }
        Assert.Equal((true, 128f, false), (views[1].Active, views[1].Image.Sprite!.Size.X, views[2].Active));
        Assert.Single(game.Bodies(Fox.PortraitPath));
        Assert.NotNull(Network.GetSelfImageTexture());
        Assert.Empty(game.Faults);
    }

    private List<Call> Sent(string name) => [.. Sdk.Calls.Where(call => call.Name == name)];

    /// <summary>
    /// Writes each request as title|message|action object|receivers|data, where the receivers are
    /// the filter or, without one, the joined ids.
    /// </summary>
    private IEnumerable<string> Requests() => Sent(nameof(Sdk.SendAppRequest)).Select(call => (AppRequest)call.Arguments[0]!)
        .Select(it => $"{it.Title}|{it.Message}|{it.Action} {it.ObjectId}|{it.Filter ?? string.Join(',', it.To!)}|{it.Data}");
}
