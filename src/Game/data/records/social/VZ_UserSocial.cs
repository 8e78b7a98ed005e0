/*
 * Keeps the player's social record: collections that Write and Read store under tags, and caches
 * that live in memory only. Receipts pass through a small state store, where SetIAPData registers
 * one, SetIAPState moves it on, and ReceiptDone and ReceiptWaiting judge it by GetIAPState. The
 * counters of the day are cleared by ResetDay, which Reset and UpdatePerDay share. Notices and
 * friends are merged in by their own methods, and the message lists declared here are changed by
 * the message methods of this class.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static IAPData.IAPState;

/// <summary>
/// Friends, their messages, notices and purchases under way.
/// Only receipts are saved by their setters; the other callers save once per reply.
/// </summary>
public sealed partial class VZ_UserSocial(int id) : VZ_UserData(id)
{
    public const int LeaderBoardMax = 10;

    /// <summary>
    /// These names are the keys of stored values. After a change to one, Read no longer finds what
    /// was saved under the old name and keeps the value in memory.
    /// </summary>
    private const string mAddFriendsName = "AddFriends";
    private const string mRequestsName = "RequestFriends";
    private const string mAddStaminasName = "AddStaminas";
    private const string mRequestStaminasName = "RequestStaminas";
    private const string mAddUnloakLevelsName = "AddUnloakLevels";
    private const string mRequestUnloakLevelsName = "RequestUnloakLevels";
    private const string mReceiveStaminaCount = "ReceiveStaminaCount";
    private const string mRequestStaminaFacebookIds = "RequestStaminaFacebookIds";
    private const string mSendStaminaFacebookIds = "SendStaminaFacebookIds";
    private const string mRequestUnlockFacebookIds = "RequestUnlockFacebookIds";
    private const string mHelpedFriends = "HelpedFriends";
    private const string mHelpedFriendsImage = "HelpedFriendsImage";
    private const string mFriendIdDicName = "FriendIDs";
    private const string mNoticeIDName = "NoticeID";
    private const string mNoticesName = "Notices";
    private const string mVerityIAPsName = "VerityIAPDic";
    private const string mHWIAPsName = "HWIAPDic";

    public List<MessageData> AddFriends = [];
    public List<MessageData> RequestFriends = [];
    public List<MessageData> AddStaminas = [];
    public List<MessageData> RequestStaminas = [];
    public List<MessageData> AddUnloakLevels = [];
    public List<MessageData> RequestUnloakLevels = [];
    public int ReceiveStaminaCount;
    public List<string> RequestStaminaFacebookIds = [];
    public List<string> SendStaminaFacebookIds = [];
    public List<string> RequestUnlockFacebookIds = [];
    public List<string> HelpedFriends = [];
    public Dictionary<string, string> HelpedFriendsImage = [];
    public List<string> FriendIDs = [];
    /// <summary>
    /// The highest notice number merged by AddNotices, unless SetNoticeID overwrites it, which may
    /// also lower it.
    /// </summary>
    public long mNoticeID;
    public List<NoticeData> Notices = [];
    /// <summary>
    /// Keyed by the receipt text of the entry itself, see SetIAPData.
    /// </summary>
    public Dictionary<string, IAPData> VerityIAPDic = [];
    public Dictionary<string, string> HWUnfinished = [];

    /// <summary>
    /// From here on the fields are neither written nor read, so they start empty in each new
    /// instance and have to be filled again after a start.
    /// </summary>
    public bool bHavePublishPermission;
    /// <summary>
    /// Keyed by UDID. It can lack ids that FriendIDs holds, because ids are saved and these details
    /// are not.
    /// </summary>
    public readonly Dictionary<string, FriendInfo> FriendInfoDic = [];
    /// <summary>
    /// The keys here and in WorldScoreDic are level ids.
    /// </summary>
    public readonly Dictionary<string, List<FriendScore>> FriendScoreDic = [];
    public readonly Dictionary<string, List<FriendScore>> WorldScoreDic = [];
    public readonly List<SocialUser> PendingFriendList = [];
    public readonly List<SocialUser> CurrentFriendList = [];
    public readonly List<ReceivedRequest> RequestsList = [];
    public readonly Dictionary<string, SocialUser> CurrentFriendDictionary = [];
    public readonly List<JsonObject> ExtraLives = [];
    public readonly Dictionary<int, string> FriendProgress = [];
    public readonly Dictionary<string, Picture> imageDic = [];

    public override string GetFileName() => "UserSocial";

    public override void Write(VZ_SaveWriter writer)
    {
        // Each line needs its twin in Read with the same tag and element type; a field added on
        // one side only does not come back after a load.
        writer.WriteList(TagWithId(mAddFriendsName), AddFriends);
        writer.WriteList(TagWithId(mRequestsName), RequestFriends);
        writer.WriteList(TagWithId(mAddStaminasName), AddStaminas);
        writer.WriteList(TagWithId(mRequestStaminasName), RequestStaminas);
        writer.WriteList(TagWithId(mAddUnloakLevelsName), AddUnloakLevels);
        writer.WriteList(TagWithId(mRequestUnloakLevelsName), RequestUnloakLevels);
        writer.Write(TagWithId(mReceiveStaminaCount), ReceiveStaminaCount);
        writer.WriteList(TagWithId(mRequestStaminaFacebookIds), RequestStaminaFacebookIds);
        writer.WriteList(TagWithId(mSendStaminaFacebookIds), SendStaminaFacebookIds);
        writer.WriteList(TagWithId(mRequestUnlockFacebookIds), RequestUnlockFacebookIds);
        writer.WriteList(TagWithId(mHelpedFriends), HelpedFriends);
        writer.WriteDictionary(TagWithId(mHelpedFriendsImage), HelpedFriendsImage);
        writer.WriteList(TagWithId(mFriendIdDicName), FriendIDs);
        writer.Write(TagWithId(mNoticeIDName), mNoticeID);
        writer.WriteList(TagWithId(mNoticesName), Notices);
        writer.WriteDictionary(TagWithId(mVerityIAPsName), VerityIAPDic);
        writer.WriteDictionary(TagWithId(mHWIAPsName), HWUnfinished);
    }

    public override void Read(VZ_SaveReader reader)
    {
        // A null from the reader means there is nothing to take over, so the present list stays.
        // The same goes for each collection below.
        AddFriends = reader.ReadList<MessageData>(TagWithId(mAddFriendsName)) ?? AddFriends;
        RequestFriends = reader.ReadList<MessageData>(TagWithId(mRequestsName)) ?? RequestFriends;
        AddStaminas = reader.ReadList<MessageData>(TagWithId(mAddStaminasName)) ?? AddStaminas;
        RequestStaminas = reader.ReadList<MessageData>(TagWithId(mRequestStaminasName)) ?? RequestStaminas;
        AddUnloakLevels = reader.ReadList<MessageData>(TagWithId(mAddUnloakLevelsName)) ?? AddUnloakLevels;
        RequestUnloakLevels = reader.ReadList<MessageData>(TagWithId(mRequestUnloakLevelsName)) ?? RequestUnloakLevels;
        // The present number goes along as the value to use when the tag is missing.
        ReceiveStaminaCount = reader.Read(TagWithId(mReceiveStaminaCount), ReceiveStaminaCount);
        RequestStaminaFacebookIds = reader.ReadList<string>(TagWithId(mRequestStaminaFacebookIds)) ?? RequestStaminaFacebookIds;
        SendStaminaFacebookIds = reader.ReadList<string>(TagWithId(mSendStaminaFacebookIds)) ?? SendStaminaFacebookIds;
        RequestUnlockFacebookIds = reader.ReadList<string>(TagWithId(mRequestUnlockFacebookIds)) ?? RequestUnlockFacebookIds;
        HelpedFriends = reader.ReadList<string>(TagWithId(mHelpedFriends)) ?? HelpedFriends;
        HelpedFriendsImage = reader.ReadDictionary<string, string>(TagWithId(mHelpedFriendsImage)) ?? HelpedFriendsImage;
        FriendIDs = reader.ReadList<string>(TagWithId(mFriendIdDicName)) ?? FriendIDs;
        mNoticeID = reader.Read(TagWithId(mNoticeIDName), mNoticeID);
        Notices = reader.ReadList<NoticeData>(TagWithId(mNoticesName)) ?? Notices;
        VerityIAPDic = reader.ReadDictionary<string, IAPData>(TagWithId(mVerityIAPsName)) ?? VerityIAPDic;
        HWUnfinished = reader.ReadDictionary<string, string>(TagWithId(mHWIAPsName)) ?? HWUnfinished;
    }

    public override void Reset()
    {
        // Back at 0, the number climbs again with the next AddNotices. Messages, friend ids,
        // notices and receipts are not touched by this method.
        mNoticeID = 0;
        ResetDay();
        HelpedFriends.Clear();
        HelpedFriendsImage.Clear();
    }

    /// <summary>
    /// Clears less than Reset, since the notice number and the helped friends outlast the day, and
    /// saves at once.
    /// </summary>
    public void UpdatePerDay()
    {
        ResetDay();
        Save();
    }

    public void AddFriend(string id)
    {
        // Keeps an id from being listed twice, which matters because DelFriend removes only the
        // first match.
        if (!FriendIDs.Contains(id))
            FriendIDs.Add(id);
    }

    public void DelFriend(string id) => FriendIDs.Remove(id);

    /// <summary>
    /// Builds a new list from the ids as given, without checking for duplicates. A reference to the
    /// former FriendIDs no longer follows the record.
    /// </summary>
    public void SetFriends(IEnumerable<string> friendIDs) => FriendIDs = [.. friendIDs];

    public void SetFriendInfos(IEnumerable<FriendInfo> friends)
    {
        // A later entry for the same UDID replaces the earlier one; friends that are not in this
        // batch keep their details.
        foreach (var friend in friends)
            FriendInfoDic[friend.UDID] = friend;
    }

    public bool TrytoGetFriendInfo(string id, out FriendInfo? friend) => FriendInfoDic.TryGetValue(id, out friend);

    /// <summary>Numbers that are no number stop here; the notices before them stay.</summary>
    public void AddNotices(IEnumerable<NoticeData> datas)
    {
        // Except leaves out notices already held and repeats within datas, as NoticeData defines
        // equality. ToList settles that choice before Notices starts to grow.
        foreach (var notice in datas.Except(Notices).ToList())
        {
            notice.HadRead = false;
            Notices.Add(notice);
            // Taking the maximum makes the order irrelevant: from 7, the ids "5" and "9" give 7
            // and then 9.
            mNoticeID = Math.Max(mNoticeID, long.Parse(notice.NoticeId, CultureInfo.InvariantCulture));
        }
    }

    /// <summary>
    /// Hands out the live list, so whatever the caller changes in it changes the record.
    /// </summary>
    public List<NoticeData> GetNotices() => Notices;
    public long GetNoticeID() => mNoticeID;
    public void SetNoticeID(long nID) => mNoticeID = nID;

    /// <summary>
    /// Replaces the scores of the level as a whole and keeps the given list itself, so the caller
    /// should not reuse it for another level.
    /// </summary>
    public void SetFriendScores(string levelId, List<FriendScore> scores) => FriendScoreDic[levelId] = scores;
    public void SetWorldScores(string levelId, List<FriendScore> scores) => WorldScoreDic[levelId] = scores;
    public bool TrytoGetFriendScores(string levelId, out List<FriendScore>? outScores) => FriendScoreDic.TryGetValue(levelId, out outScores);
    public bool TrytoGetWorldScores(string levelId, out List<FriendScore>? outScores) => WorldScoreDic.TryGetValue(levelId, out outScores);

    public void SetIAPData(IAPData data)
    {
        // A second entry with the same receipt replaces the first, whatever state that was in.
        VerityIAPDic[data.Receipt] = data;
        Save();
    }

    public IAPData? GetIAPData(string receipt) => VerityIAPDic.GetValueOrDefault(receipt);

    public void SetIAPState(string receipt, IAPData.IAPState s)
    {
        // An unknown receipt is ignored: no entry is created and nothing is saved.
        if (GetIAPData(receipt) is not { } data)
            return;
        data.State = s;
        Save();
    }

    /// <summary>
    /// An unknown receipt counts as End, so ReceiptDone answers true for it and ReceiptWaiting
    /// false.
    /// </summary>
    public IAPData.IAPState GetIAPState(string receipt) => GetIAPData(receipt)?.State ?? End;

    public bool ReceiptDone(string receipt) => GetIAPState(receipt) is Verified or Failed or CancelPurchase or End;

    /// <summary>
    /// Shares no state with ReceiptDone. A state added to the enum must be named in one of the two,
    /// or both answer false for it.
    /// </summary>
    public bool ReceiptWaiting(string receipt) => GetIAPState(receipt) is BeginPurchase or FinishPurchase or BeginVerify or DelayPurchase;

    private void ResetDay()
    {
        // Empties the lists in place and leaves saving to the caller: UpdatePerDay does it itself,
        // Reset does not.
        ReceiveStaminaCount = 0;
        RequestStaminaFacebookIds.Clear();
        SendStaminaFacebookIds.Clear();
        RequestUnlockFacebookIds.Clear();
    }
}
