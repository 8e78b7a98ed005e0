using System.Text.Json.Nodes;
using StandIns;
using TamselFramework;
using static Tests.Net.NetGame;

namespace Tests.Net;

/// <summary>From the host's senders through the stand-in server to what the handlers make of the replies.</summary>
public sealed class CommandTests : IDisposable
{
    private const string Bear = "1000012", Mole = "1000018", Deer = "1000019";

    private readonly NetGame game = new(new() { Frame = 0.5f });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// An unstarted host sends nothing even with a user. A started one without a user may only ask
    /// for an id. With both, the upload still leaves just once, because UploadData also needs its
    /// own gate opened.
    /// </summary>
    [Theory]
    [InlineData(false, Deer, "")]
    [InlineData(true, "", "/fetchudid")]
    [InlineData(true, Deer, "/fetchudid /fetchdid /changename /uploadalluserdatas")]
    public void Gates_and_the_user_id_decide_what_leaves_the_host(bool isStarted, string userId, string paths)
    {
        if (isStarted)
            game.StartCommands();
        foreach (var send in new Action[]
            { Network.FetchUDID, Network.FetchDID, () => Network.ChangeName("x"), Network.UploadData, Network.LinkToSocial, OpenAndUpload })
        {
            // Set again before each sender, because the reply to FetchUDID stores an id, which
            // would let the following senders through in the row without a user.
            Status.SetCurrentUserId(userId);
            Do(send);
        }
        Assert.Equal(paths, string.Join(' ', game.Server.Requests.Select(request => request.Path)));

        void OpenAndUpload()
        {
            if (isStarted)
                Network.StartNeedCallCmd(CmdType.UploadData);
            Network.UploadData();
        }
    }

    [Fact]
    public void A_device_gets_an_id_and_finds_name_and_progress_again()
    {
        // An empty id makes FetchUDID ask the server for a user, who gets the name K plus the
        // number.
        game.StartCommands(userId: "");
        Status.SetDeviceID("phone");
        Do(Network.FetchUDID);
        Assert.Equal(("1000020", "K1000020"), (Status.GetCurrentUserId(), Status.GetName()));

        Reach(3, coins: 70);
        Status.SetIcon([1, 255]);
        Status.SetUnlockWorld(4);
        Status.SetKitchenStoreUnlockTimes(6);
        // UploadData sends only while it is marked as needed. The reply takes the mark away, as
        // the assert after the sends checks.
        Network.StartNeedCallCmd(CmdType.UploadData);
        Do(Network.UploadData, Network.ChangePortrait, () => Network.ChangeName("Fuchs"));
        Assert.False(Network.IsNeedCallingCmd(CmdType.UploadData) || Network.IsNeedCallingCmd(CmdType.ChangePortrait));

        // Wipes progress and user record, so what is found below can only have come from the
        // server, by way of the same device id.
        Reach(0);
        Status.UserSave.Reset();
        game.StartAgain();
        game.StartCommands(userId: "");
        Status.SetDeviceID("phone");
        Do(Network.FetchUDID, Network.FetchUserInfo, Network.FetchData);
        Assert.Equal(("1000020", "Fuchs", "[1,255]"), (Status.GetCurrentUserId(), Status.GetName(), Status.GetIconData()));
        Assert.Equal(
            (3, 6, 70, 4, 6), (Status.GetClearedLevel(), Levels.GetLevelStarTotal(), Coins, Status.GetUnlockWorld(), Status.GetKitchenStoreUnlockTimes()));
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Neither text is a complete set of data: one is an array, the other an object without all the
    /// keys. The level still arrives, because Progress travels beside the text, but none of the
    /// nines may be taken over.
    /// </summary>
    [Theory]
    [InlineData("[1]")]
    [InlineData("""{"UnlockWorld":9,"StarRewardID":9,"KitchenUnlockIndex":9,"KitchenStoreUnlockTimes":9,"UserLevelStarNums":[0,3]}""")]
    public void All_data_that_is_not_whole_brings_only_the_level(string data)
    {
        game.StartCommands();
        Do(() => Transport.Send(new UploadAllUserDatasCmd { Progress = 5, DataJson = data }), Network.FetchData);
        Assert.Equal((5, -1, 0), (Status.GetClearedLevel(), Status.GetUnlockWorld(), Levels.GetLevelStarTotal()));
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Single_values_come_back_into_their_slots(bool allAtOnce)
    {
        game.StartCommands();
        // Five different numbers, so that a value landing in a neighbour's slot is noticed.
        var status = new UploadUserStatusCmd { Progress = 1, UnlockWorld = 2, StarRewardID = 3, KitchenUnlockIndex = 4, KitchenStoreUnlockTimes = 5 };
        Do(() => Transport.Send(status));
        Do(() => Transport.Send(new UploadUserLevelStarNumsCmd { UserLevelStarNums = [0, 3] }));
        // One command can bring all the values, or each can be fetched by its own; both ways must
        // fill the same slots.
        FetchCmd[] fetches = allAtOnce
            ? [new FetchUserStatusCmd()]
            : [new FetchMainLevleCmd(), new FetchUnlockWorldCmd(), new FetchStarRewardIDCmd(),
                new FetchKitchenUnlockIndexCmd(), new FetchKitchenStoreUnlockTimesCmd()];
        Do([.. fetches.Select(cmd => new Action(() => Transport.Send(cmd)))]);
        Assert.Equal((1, 2, 3), (Status.GetClearedLevel(), Status.GetUnlockWorld(), Status.GetGainedStarReward()));
        Assert.Equal((4, 5), (Status.GetKitchenUnlockIndex(), Status.GetKitchenStoreUnlockTimes()));
    }

    [Fact]
    public void An_account_is_linked_to_the_first_user_and_leads_the_next_one_there()
    {
        game.LogIn();
        Status.SetFacebookReward(0);
        game.StartCommands(Deer);
        // The account has no user yet, so it is tied to Deer, and the reward goes from 0 to 1.
        Do(Network.LinkFromSocial);
        Assert.Equal((Deer, 1L), (Status.GetCurrentUserId(), Status.GetFacebookReward()));

        Status.SetCurrentUserId(Mole);
        // An entry from before the change of user, there to show that the dictionary is emptied
        // when the account leads back to Deer.
        Social.FriendInfoDic[Bear] = new FriendInfo();
        Do(Network.LinkFromSocial);
        // Do waits only for the commands of Transport. The list of five friends needs more game
        // time than that.
        game.Step(4);
        Assert.Equal((Deer, 0, 5), (Status.GetCurrentUserId(), Social.FriendInfoDic.Count, Social.CurrentFriendList.Count));
    }

    [Fact]
    public void Two_players_become_friends_and_help_each_other()
    {
        game.StartCommands(Deer);
        Do(() => Network.AddFriend(Mole), () => Network.RequestStamina(Mole), () => Network.RequestStamina(Bear), () => Network.UnlockLevel(Mole, 30));
        Assert.Equal(
            $"{Mole}:Request | {Mole}:Request {Bear}:Request | {Mole}@30:Request", Listed(Social.AddFriends, Social.AddStaminas, Social.AddUnloakLevels));

        // From here the same game acts as Mole. RequestFriends is cleared so that its content
        // comes from the fetch alone.
        Status.SetCurrentUserId(Mole);
        Social.RequestFriends.Clear();
        Do(Network.FetchSocialInfos);
        Assert.Equal($"{Deer}:Request | {Deer}:Request | {Deer}@30:Request", Listed(Social.RequestFriends, Social.RequestStaminas, Social.RequestUnloakLevels));
        Do(() => Network.ConfirmAddFriend(Deer), () => Network.ConfirmRequestStamina(Deer), () => Network.ConfirmUnlockLevel(Deer, 30));
        Do(Network.FetchSocialInfos);
        // A confirmed friend stays listed with the state Confirm, whereas answered requests for
        // lives and unlocks disappear. Each help given counts once in Status.
        Assert.Equal($"{Deer}:Confirm |  | ", Listed(Social.RequestFriends, Social.RequestStaminas, Social.RequestUnloakLevels));
        Assert.Equal((1, 1), (Status.GetSendLife(), Status.GetSendUnlock()));

        Status.SetCurrentUserId(Bear);
        Do(Network.FetchSocialInfos, () => Network.IgnoreRequestStamina(Deer));
        Assert.Empty(Social.RequestStaminas);

        Status.SetCurrentUserId(Deer);
        // Deer learns both answers by fetching: Mole's is a Confirm, and the request that Bear
        // ignored is gone. The restart before the assert shows that the lists are stored.
        Do(Network.FetchSocialInfos);
        game.StartAgain();
        Assert.Equal($"{Mole}:Confirm | {Mole}:Confirm", Listed(Social.AddFriends, Social.AddStaminas));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Friends_are_found_by_their_social_ids_and_dropped_again()
    {
        game.StartCommands(Deer);
        // Asking for an unknown friend puts the id on the waiting list, which must be empty once
        // the details have come.
        VZ_UserSocialManager.Instance.GetFriendInfo(Mole);
        // The id that belongs to nobody is left out and does not spoil the other two. The ranking
        // puts progress 33 before 8.
        Do(() => Network.AddFacebookFriend([SocialAccount.Mole.Id, SocialAccount.Bear.Id, "nobody"]));
        Assert.Equal(["Mole 33", "Bear 8"], VZ_UserSocialManager.Instance.GetFriendsRank().Select(friend => $"{friend.Name} {friend.Progress}"));
        Assert.Empty(VZ_UserSocialManager.Instance.waitingFriendInfoIds);

        // Deleting Mole removes the id from FriendIDs, but his details are still in FriendInfoDic,
        // next to those of the recommended users.
        Do(() => Transport.Send(new DelFriendCmd { FriendUDID = Mole }), Network.FetchRecommendFriends);
        Assert.Equal([Bear], Social.FriendIDs);
        Assert.Equal(["Bear", "Hare", "Mole", "Otter"], Social.FriendInfoDic.Values.Select(friend => friend.Name).Order());
    }

    [Fact]
    public void An_error_that_echoes_the_friend_takes_the_change_back()
    {
        // The server refuses a user it does not know, and its error names the friend concerned,
        // which tells the handler whose change to take back.
        game.StartCommands("unknown");
        Social.SetAddFriends(Bear, MessageData.MState.Request);
        Do(() => Network.AddFriend(Bear), () => Network.ConfirmAddFriend(Mole), () => Network.DelFriend(Deer));
        // The failed addition leaves AddFriends empty and Bear among the requests. The failed
        // confirmation puts Mole there too, and the failed deletion puts Deer into FriendIDs.
        Assert.Equal($" | {Bear}:Request {Mole}:Request", Listed(Social.AddFriends, Social.RequestFriends));
        Assert.Equal([Deer], Social.FriendIDs);
        Assert.StartsWith("cmd:addfriend,receive error:RespondError", game.Faults[0]);
    }

    [Fact]
    public void A_time_out_costs_each_handler_one_line_and_changes_no_record()
    {
        game.StartCommands();
        // Gives the purchase handler a record in the middle of its verification, which a time-out
        // must not move on.
        Social.SetIAPData(new IAPData("", "coins", IAPData.IAPState.BeginVerify));
        var before = Records();
        // Handlers are called directly with Code 1, the time-out, so no request is needed. Each
        // must add its own line to the faults, in the order of the dictionary.
        foreach (var handler in Transport.HandlerFactory.Handlers.Values)
            handler.Execute(new JsonObject { ["Code"] = 1 });

        Assert.Equal(before, Records());
        Assert.Equal(Transport.HandlerFactory.Handlers.Keys.Select(id => $"cmd:{id},receive error:TimeOut\n"), game.Faults);
        Assert.False(Network.IsNeedCallingCmd(CmdType.ChangePortrait));

        // Both records are saved first, because the comparison is between the stored bytes.
        byte[] Records()
        {
            Status.SaveData();
            Social.Save();
            return [.. game.Host.Storage.Read("UserStatus")!, .. game.Host.Storage.Read("UserSocial")!];
        }
    }

    [Fact]
    public void A_board_keeps_the_best_score_and_its_strangers_are_looked_up()
    {
        game.StartCommands(Bear);
        // Mole's details are present beforehand and must not be overwritten. Deer is a stranger on
        // the board, so one lookup follows, with one event.
        Social.FriendInfoDic[Mole] = new FriendInfo { Name = "known" };
        var (boards, details) = (Hear<FetchRankCompleteEvent>(), Hear<FetchUserDetailCompleteEvent>());
        Do(() => Network.UpdateScore(20, 999_999), () => Network.UpdateScore(20, 5), () => Network.FetchRank(20), () => Network.FetchFriendsScore(20, [Mole]));

        Assert.Equal(("20", 3, Bear, "999999"), (Assert.Single(boards).levelID, boards[0].scores.Count, boards[0].scores[0].UDID, boards[0].scores[0].Score));
        // The event hands out the very list that Social keeps, so a listener that changes it
        // changes the stored board.
        Assert.Same(boards[0].scores, Social.WorldScoreDic["20"]);
        Assert.Equal($"{SocialAccount.Mole.ScoreOf(20)}", Assert.Single(Social.FriendScoreDic["20"]).Score);
        Assert.Equal(("known", "Deer", 1), (Social.FriendInfoDic[Mole].Name, Social.FriendInfoDic[Deer].Name, details.Count));
    }

    [Fact]
    public void The_notice_comes_once_with_its_coins()
    {
        game.StartCommands();
        // Fetched twice but listed once, and still there after the restart.
        Do(Network.FetchNotice, Network.FetchNotice);
        game.StartAgain();
        Assert.Equal(50, Assert.Single(Social.GetNotices()).AttachmentDict["1"]);
    }

    [Theory]
    [InlineData("token", null, IAPData.IAPState.Verified)]
    [InlineData("", null, IAPData.IAPState.Failed)]
    [InlineData("token", """{"verified":4}""", IAPData.IAPState.BeginVerify)]
    [InlineData("token", "{}", IAPData.IAPState.BeginVerify)]
    public void A_purchase_is_verified_only_by_a_0(string token, string? scripted, IAPData.IAPState state)
    {
        game.StartCommands();
        if (scripted != null)
        {
            // The reply must carry the number of the command it answers, here 1 for the first one
            // sent, along with the command's name and the receipt.
            var reply = JsonNode.Parse(scripted)!.AsObject();
            (reply["HTTPUUID"], reply["CmdId"], reply["ReceiptId"]) = ("1", "purchaseitem", "r1");
            game.Server.Script("/purchaseitem", ServerScripts.Body(Convert.ToBase64String(WireTests.Codec.Encode("purchaseitem_respond", reply)!)));
        }
        Social.SetIAPData(new IAPData("r1", "coins", IAPData.IAPState.BeginVerify));
        Do(() => Purchase(token));
        Assert.Equal(state, Social.GetIAPState("r1"));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void The_service_key_travels_and_is_kept_nowhere()
    {
        // The line break in the value tests the escaping, since the key ends up as JSON inside a
        // JSON string. The searches look for the part after the break, which escaping leaves
        // unchanged.
        Environment.SetEnvironmentVariable("FAIRGROUND_SERVICE_KEY", "very\nsecret");
        try
        {
            game.StartCommands();
            Do(() => Purchase("t"));
            Assert.Empty(Assert.Single(game.Server.Requests).Body);
            Assert.DoesNotContain(game.Host.Storage.List(), name => game.Host.Storage.Read(name).AsSpan().IndexOf("secret"u8) >= 0);

            JsonObject? sent = null;
            // The mapped function does see the body, and decodes it to show that the key was
            // really sent.
            game.Server.Map("/purchaseitem", request =>
                (sent = WireTests.Codec.Decode("purchaseitem_request", request.Body)) is null ? null! : ServerReply.Text("?"));
            Do(() => Purchase("t"));
            Assert.Equal(
                """{"HTTPUUID":"2","UDID":"1000019","ItemId":"coins","ReceiptId":"r1","Platform":"google","receiptData":{"packageName":"fair","""
                + """
                "productId":"p","receipt":"t","keyObject":"{\"client_email\":\"\",\"private_key\":\"very\\nsecret\"}"},"ProjectName":"osgar"}
                """,
                CompactJson.Write(sent));
            Assert.DoesNotContain(game.Host.Log.Lines, line => line.Text.Contains("secret"));
        }
        finally
        {
            // The variable belongs to the whole process. Left set, it would reach the purchases of
            // other tests.
            Environment.SetEnvironmentVariable("FAIRGROUND_SERVICE_KEY", null);
        }
    }

    private static void Purchase(string token) => Network.PurchaseItem(
        "coins", "r1", new Dictionary<string, string> { ["originalJson"] = """{"packageName":"fair","productId":"p"}""", ["token"] = token });

    /// <summary>
    /// Writes each message as friend, value and state, such as 1000018@30:Request. A value of 0 is
    /// left out, giving 1000018:Request.
    /// </summary>
    private static string Listed(params List<MessageData>[] lists) => string.Join(" | ", lists.Select(list => string.Join(' ', list.Select(
        message => $"{message.FriendUDID}{(message.Value == 0 ? "" : $"@{message.Value}")}:{(MessageData.MState)message.State}"))));

    /// <summary>One after the other, each to its end.</summary>
    private void Do(params Action[] sends)
    {
        foreach (var send in sends)
        {
            send();
            game.Settle();
        }
    }
}
