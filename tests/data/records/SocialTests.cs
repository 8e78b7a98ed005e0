/*
 * Checks the social record behind the manager's singleton: friend messages, purchase receipts,
 * notices and friend ranks. xUnit makes a new instance of the class for each test, so each begins
 * with a Player of its own, and Dispose ends it. The tests change SocialSave and read it back, and
 * the receipts test also saves and restarts to see what storage returns.
 */
using static MessageData.MState;

namespace Tests.Data.Records;

public sealed class SocialTests : IDisposable
{
    private readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Evaluated at each use, so that after a Restart the tests don't hold on to an earlier
    /// instance.
    /// </summary>
    private static VZ_UserSocialManager Manager => VZ_UserSocialManager.Instance;

    private static VZ_UserSocial Social => Manager.SocialSave;

    [Fact]
    public void AMessageIsKnownByItsFriendAndLevel()
    {
        Social.SetRequestFriends("a", Request);
        var time = Social.RequestFriends.Single().TimeTicks;
        player.Clock.Advance(TimeSpan.FromMinutes(1));
        // The second call finds the entry of "a" and changes only its state; the time stays that
        // of the first call, a minute earlier.
        Social.SetRequestFriends("a", Confirm);
        Assert.Equal((time, (byte)Confirm), (Social.RequestFriends.Single().TimeTicks, Social.RequestFriends.Single().State));

        Social.SetAddUnloakLevels("a", 12, Request);
        Social.SetAddUnloakLevels("a", 13, Request);
        Social.RemoveAddUnloakLevel("a", 12);
        Assert.Equal(13, Social.AddUnloakLevels.Single().Value);
    }

    [Fact]
    public void AServerReplyIsMergedUpToABadEntry()
    {
        Social.SetAddStaminas("d", Request);
        // "d" was stored just before and is named in the last list, which takes it out again. A
        // UDID that is a number reads as "", but its level 8 is kept.
        Social.SetSocialInfos(["a"], ["b"], ["c"], [], ["""{"UDID": "e", "LevelId": 7}"""], ["""{"UDID": 1, "LevelId": 8}"""], ["d"]);
        Assert.Equal(
            ("a", "b", "c"),
            (Social.RequestFriends.Single().FriendUDID, Social.AddFriends.Single().FriendUDID, Social.RequestStaminas.Single().FriendUDID));
        Assert.Equal(("e", 7), (Social.RequestUnloakLevels.Single().FriendUDID, Social.RequestUnloakLevels.Single().Value));
        Assert.Equal(("", 8), (Social.AddUnloakLevels.Single().FriendUDID, Social.AddUnloakLevels.Single().Value));
        Assert.Empty(Social.AddStaminas);

        // The lists are merged in turn without a rollback: "f" is already added when "7" throws,
        // hence two requests.
        Assert.Throws<FormatException>(() => Social.SetSocialInfos(["f"], [], [], [], ["7"], [], []));
        Assert.Equal(2, Social.RequestFriends.Count);
    }

    [Fact]
    public void ReceiptsAndNoticesLast()
    {
        Assert.Equal((IAPData.IAPState.End, false, true), (Social.GetIAPState("r"), Social.ReceiptWaiting("r"), Social.ReceiptDone("r")));
        Social.SetIAPData(new IAPData("r", "coins", IAPData.IAPState.BeginPurchase));
        Social.SetIAPState("r", IAPData.IAPState.BeginVerify);
        Social.SetNoticeID(6);
        // The notice id rises to the highest one seen: 7 beats the stored 6, and 5 doesn't lower
        // it.
        Social.AddNotices([new NoticeData { NoticeId = "7", AttachmentDict = { ["1"] = 50 } }, new NoticeData { NoticeId = "5" }]);
        Manager.SaveData();
        player.Clock.Advance(TimeSpan.FromDays(1));
        player.Restart();

        Assert.True(Social.ReceiptWaiting("r"));
        // The time is that of the restart, a day after the state was set.
        Assert.Equal(player.Clock.Now.Ticks, Social.GetIAPData("r")!.UpdateTime);
        Assert.Equal(7, Social.GetNoticeID());
        Assert.Equal(50, Social.GetNotices()[0].AttachmentDict["1"]);
    }

    [Fact]
    public void FriendsRankByProgressThenStars()
    {
        Social.SetFriends(["a", "b", "c", "unknown"]);
        Social.SetFriendInfos([Friend("a", 5, 9), Friend("b", 7, 1), Friend("c", 7, 2)]);

        // Progress decides first, so "a" is last in spite of 9 stars; "c" beats "b" by 2 stars to
        // 1.
        Assert.Equal(["c", "b", "a"], Manager.GetFriendsRank().Select(static friend => friend.UDID));
        Assert.Equal(["unknown"], Manager.waitingFriendInfoIds);
        // Scores are texts but compare as numbers, as "9" would otherwise stand before "10".
        Assert.Equal(["x", "a"], Manager.GetFriendsLevelRank("1", [Score("a", "9"), Score("x", "10")]).Select(static friend => friend.UDID));

        static FriendInfo Friend(string id, int progress, int stars) => new() { UDID = id, Progress = progress, TotalStar = stars };
        static FriendScore Score(string id, string score) => new() { UDID = id, Score = score };
    }
}
