using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using static Tests.Net.NetGame;
using static Tests.Net.OtherDevice;

namespace Tests.Net;

/// <summary>The record's text, the choice between two records, and the restore.</summary>
public sealed class CloudRecordTests : IDisposable
{
    /// <summary>
    /// At about 6.4e17, neighbouring doubles are 128 apart. A difference of one tick therefore
    /// survives only while the value travels as an integer.
    /// </summary>
    private const long SomeTicks = 638_500_000_000_000_001;

    /// <summary>
    /// Not readonly, because the test of the 77 keys disposes this game and puts a second one in
    /// its place, which Dispose then ends.
    /// </summary>
    private NetGame game = new(new() { ClockRuns = false });

    public CloudRecordTests() => Status.SetCurrentUserFBId(Fox);

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_upload_is_compact_escaped_and_carries_the_digest_of_itself()
    {
        Reach(2, coins: 30);
        Status.SetTeamName("\"\\/\b\f\n\r\t\u0001\u007f<é&'😀");
        Network.UploadAllUserData(true);
        game.Step(2);

        var request = Assert.Single(game.Server.Requests);
        Assert.Equal("application/x-www-form-urlencoded", request.Headers["Content-Type"]);
        Assert.StartsWith(
            $$"""{"ProjectName":"QuillonBlast","Token":"","UInfo":{"UDID":"100001","MaxLevel_TB":2,"DataID_TB":"{{Status.GetDataId()}}","Misc_TB":"""
            + """{"ClearedLevel":2,"stars_TB":[0,2,2],"items":{"4":"5","0":"0","1":"30",""",
            request.Text);
        Assert.Contains("""
            "teamName_TB":"\"\\/\b\f\n\r\t\u0001\u007f<\u00e9&'\ud83d\ude00","teamReceives_TB":0,"teamReward_TB":[],"packSaleId_TB":-1,
            """, request.Text);
        // The digest covers the text before the MD5 key, closed by the two braces of UInfo and the
        // root. ForceSave comes later and is not covered. ASCII loses nothing here, since other
        // characters are already escaped.
        var unsigned = request.Text[..request.Text.IndexOf(",\"MD5\"", StringComparison.Ordinal)] + "}}";
        Assert.EndsWith(
            $$"""0},"MD5":"{{Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(unsigned)))}}"},"ForceSave":true}""", request.Text);
    }

    [Fact]
    public void An_unchanged_record_goes_up_once_and_its_skip_does_not_end_the_wait()
    {
        // The delay keeps the first upload unanswered while the second call is made, so the second
        // is skipped during a wait that must go on.
        game.Server.Delay = 1;
        Network.UploadAllUserData(false);
        Network.UploadAllUserData(false);
        Assert.False(Network.HaveFetchedData());
        game.Until(Network.HaveFetchedData);

        // Now nothing is under way. A skipped upload has to set the cleared flag itself, or
        // whoever waits for it would never go on.
        Network.bHaveFetchedData = false;
        Network.UploadAllUserData(false);
        Assert.True(Network.HaveFetchedData());
        game.Step(2);
        Assert.Single(game.Bodies(SavePath));
    }

    /// <summary>
    /// The local side is level 10, 500 coins, SomeTicks and 3 hammers, and the higher value wins.
    /// Level 9 loses despite 9999 coins. With the first three equal, 4 hammers beat 3, and a
    /// complete tie leaves the local record in place.
    /// </summary>
    [Theory]
    [InlineData(11, 0, 0, 0, true)]
    [InlineData(9, 9999, 1, 99, false)]
    [InlineData(10, 501, -1, 0, true)]
    [InlineData(10, 499, 1, 99, false)]
    [InlineData(10, 500, 1, 0, true)]
    [InlineData(10, 500, -1, 99, false)]
    [InlineData(10, 500, 0, 4, true)]
    [InlineData(10, 500, 0, 3, false)]
    public void The_first_of_level_coins_unlimited_lives_and_hammers_that_differs_decides(int level, int coins, int ticksMore, int hammers, bool serverWins)
    {
        Reach(10, coins: 500);
        Status.SetUnlimitedStaminaTicks(SomeTicks);
        Items.AddItem(VZ_UserItem.hammerId, 3);
        Put(game.Server, Misc(level, coins, SomeTicks + ticksMore, hammers));
        // The listeners must be there before StartUp, which raises the events while it restores.
        var (counters, map) = (Hear<ResourceUpdateEvent>(), Hear<UpdateLevelEvent>());
        game.StartUp();

        // The stars tell the two records apart, and the server ends up with the winner's.
        Assert.Equal(serverWins ? (level, coins, 3) : (10, 500, 2), (Status.GetClearedLevel(), Coins, Levels.GetLevelStarNum(1)));
        Assert.Equal(serverWins ? 3 : 2, (int)Kept(game.Server)["stars_TB"]![1]!);
        Assert.Equal(serverWins ? (1, 1) : (0, 0), (counters.Count, map.Count));
        Assert.False(Network.HaveRemoteData());
    }

    [Fact]
    public void Each_of_the_77_keys_arrives_on_a_new_device()
    {
        var sent = Network.GetCurrentLocalSave()["UInfo"]!["Misc_TB"]!.AsObject();
        var now = UnbiasedTime.Instance.Now.Ticks;
        // ToList takes a snapshot, since the loop writes to the object it walks. The index makes
        // most values differ from key to key, so a value restored into a wrong slot shows up.
        foreach (var (index, (key, value)) in sent.ToList().Index())
            sent[key] = key switch
            {
                "items" => new JsonObject(value!.AsObject().Select(item => KeyValuePair.Create(item.Key, (JsonNode?)$"7{item.Key}"))),
                "teamReward_TB" => new JsonArray(true, false, true),
                "tutors_TB" => Enumerable.Range(0, 99).ToJsonArray(),
                _ when value is JsonArray => new JsonArray(index, 2, 3),
                _ when value.Text() != null => $"é{index}",
                _ when key.Contains("tick", StringComparison.OrdinalIgnoreCase) && !key.Contains("Ticket")
                    || key is "lastLogin_TB" or "unlimited_TB" => now + index,
                _ => 100 + index,
            };
        Network.OverwriteData(sent);
        Network.UploadAllUserData(false);
        game.Step(2);
        var upload = game.Bodies(SavePath)[0];

        game.Dispose();
        // The new game plays a device with nothing saved. It gets the first one's upload word for
        // word, digest included.
        game = new NetGame(new() { ClockRuns = false });
        Assert.Equal("""{"error":0}""", Post(game.Server, SavePath, upload).Body);
        Status.SetCurrentUserFBId(Fox);
        game.StartUp();
        // A further restart shows that the restored values were also written to storage.
        game.StartAgain();

        // Each restore begins a new cycle of the flower mode and the chicks.
        var expected = sent.DeepClone();
        foreach (var key in new[] { "qbTotal_TB", "qbProgress_TB", "ckProgress2_TB", "ckStatus2_TB", "ckTick2_TB" })
            expected[key] = 0;
        (expected["qbTicket_TB"], expected["ckTicket2_TB"], expected["totalSession"]) = (3, 3, (int)sent["totalSession"]! + 1);
        Assert.Empty(game.Faults);
        // A key added to the record or dropped from it fails here, so that its restore gets looked
        // at as well.
        Assert.Equal(77, sent.Count);
        Assert.Equal(expected.ToJsonString(), Network.GetCurrentLocalSave()["UInfo"]!["Misc_TB"]!.ToJsonString());
    }

    [Fact]
    public void What_a_record_leaves_out_has_its_default_and_the_lives_stay()
    {
        Items.AddItem(VZ_UserItem.preItem1, 4);
        Status.SetStaminaTicks(SomeTicks);
        Status.SetTutorial(0, 1);
        Status.SetTeamRewards(1, true);
        Status.PurchasedDoubleCoin(3);
        Status.SetChristmasTicket(0);
        Status.SetTotalChallengeTime(5);
        Status.SetNoAdsNonConsume(1);
        Network.OverwriteData(Misc(20));

        // The lives and their tick stay as they were, while preItem1, which the record's items do
        // not name, falls from 4 to 0.
        Assert.Equal((5, SomeTicks, 0), (Items.GetCount(VZ_UserItem.staminaId), Status.GetStaminaTicks(), Items.GetCount(VZ_UserItem.preItem1)));
        Assert.Equal((-1, 0, 0), (Status.GetTutorials()[0], Status.GetTeamRewards().Count, Status.GetAllDoubleCoin().Count));
        // The ticket goes from 0 back to its default of 2, but the purchase without ads still
        // reads 1.
        Assert.Equal((2, 0, 1), (Status.GetChristmasTicket(), Status.GetTotalChallengeTime(), Status.GetNoAdsPurchase()));
    }

    /// <summary>
    /// Only the day decides: a tick of today keeps sale 4 whether positive or negative, and
    /// yesterday's gives -1 and a tick of 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 4)]
    [InlineData(0, -1, 4)]
    [InlineData(-1, 1, -1)]
    public void A_pack_sale_is_kept_only_on_its_day(int days, int sign, int saleId)
    {
        var misc = Misc(20);
        (misc["packSaleId_TB"], misc["packSaleTick_TB"]) = (4, sign * UnbiasedTime.Instance.Now.AddDays(days).Ticks);
        Network.OverwriteData(misc);
        Assert.Equal((saleId, days != 0), (Status.GetLastPackSaleId(), Status.GetLastPackSaleTick() == 0));
    }

    [Fact]
    public void The_negative_tick_of_a_bought_pack_sale_is_no_damage_at_the_next_start()
    {
        var bought = -UnbiasedTime.Instance.Now.Ticks;
        Status.SetLastPackSaleTick(bought);
        // Reopen loads the local storage without StartUp, so no cloud record can have supplied the
        // tick.
        game.Reopen();
        Assert.Equal(bought, Status.GetLastPackSaleTick());
        Assert.Empty(game.Faults);
    }
}
