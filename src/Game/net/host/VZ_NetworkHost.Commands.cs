/*
 * Builds the game's commands from its arguments and the player's records and passes them to
 * SendFetchCmd or SendUploadCmd with the matching CmdType. The senders return nothing: a result
 * arrives later, in the NetworkHandler for the same command. Three of the friend senders also
 * change the social record at once, and their handlers settle the matter when the reply comes.
 * Handlers call some senders themselves, so one reply can start the next call.
 */
using System.Globalization;
using System.Text.Json.Nodes;

/// <summary>A sender for each command. What a sender changes in the social record, it changes whether or not the command goes out.</summary>
public sealed partial class VZ_NetworkHost
{
    /// <summary>
    /// Goes out with both link commands, so that the server looks for the id among the accounts of
    /// the same network.
    /// </summary>
    private const string SocialType = "facebook";

    /// <summary>The receipt that is being verified. The purchase flow sets, reads and empties it.</summary>
    public string currentReceiptID = "";

    /// <summary>
    /// The device id and the progress go along, and the id that comes back becomes the player's
    /// through FetchUDIDHandler.Become.
    /// </summary>
    public void FetchUDID() => SendFetchCmd(
        new FetchUDIDCmd { DID = Status.GetDeviceID(), TotalStar = AllUserDatas.TotalStar, Progress = Status.GetClearedLevel() }, CmdType.FetchUDID);

    public void FetchDID() => SendFetchCmd(new FetchDIDCmd(), CmdType.FetchDID);

    public void FetchUserInfo() => SendFetchCmd(new FetchUserInfoCmd(), CmdType.FetchUserInfo);

    public void FetchServerTime() => SendFetchCmd(new FetchServerTimeCmd(), CmdType.FetchServerTime);

    /// <summary>
    /// The command carries no argument from here. ChangePortraitHandler ends the pending call
    /// whatever the outcome.
    /// </summary>
    public void ChangePortrait() => SendUploadCmd(new ChangePortraitCmd(), CmdType.ChangePortrait);

    public void ChangeName(string newName) => SendUploadCmd(new ChangeNameCmd { NewName = newName }, CmdType.ChangeName);

    public void LinkToSocial()
    {
        // Without a Facebook id nothing is sent, so no handler runs either. The id is read anew on
        // each call, which matters when LinkFromSocialHandler calls this after a reply and the
        // player may have logged out meanwhile.
        if (VZ_SocialUtility.FacebookId is { } id)
            SendUploadCmd(new LinkToSocialCmd { SocialId = id, SocialType = SocialType }, CmdType.LinkToSocial);
    }

    /// <summary>
    /// Asks which user belongs to the Facebook account. An id in the reply makes the player that
    /// user, and an empty one leads to LinkToSocial.
    /// </summary>
    public void LinkFromSocial()
    {
        if (VZ_SocialUtility.FacebookId is { } id)
            SendFetchCmd(new LinkFromSocialCmd { SocialId = id, SocialType = SocialType }, CmdType.LinkFromSocial);
    }

    public void UploadData() => SendUploadCmd(new UploadAllUserDatasCmd(), CmdType.UploadData);

    public void FetchData() => SendFetchCmd(new FetchAllUserDatasCmd(), CmdType.FetchData);

    /// <summary>
    /// The state is set without waiting for the reply, so the record shows the request even while
    /// the server has not answered.
    /// </summary>
    public void AddFriend(string friendUDID)
    {
        SendUploadCmd(new AddFriendCmd { FriendUDID = friendUDID }, CmdType.AddFriend);
        Social.SetRequestFriends(friendUDID, MessageData.MState.Request);
    }

    public void ConfirmAddFriend(string friendUDID)
    {
        SendUploadCmd(new ConfirmAddFriendCmd { FriendUDID = friendUDID }, CmdType.ConfirmAddFriend);
        // Provisional until the reply: ConfirmAddFriendsHandler sets Confirm again on success, or
        // Request when an error echoes the friend.
        Social.SetRequestFriends(friendUDID, MessageData.MState.Confirm);
    }

    public void DelFriend(string friendUDID)
    {
        SendUploadCmd(new DelFriendCmd { FriendUDID = friendUDID }, CmdType.DelFriend);
        // The friend disappears at once. DelFriendHandler adds the id again when the server
        // refuses and echoes it.
        Social.DelFriend(friendUDID);
    }

    /// <summary>
    /// Also called by AddFacebookFriendHandler, to get the details of friends whose ids have just
    /// been added.
    /// </summary>
    public void FetchFriends(List<string> friendUDIDs) => SendFetchCmd(new FetchFriendsCmd { FriendUDIDs = friendUDIDs }, CmdType.FetchFriends);

    public void FetchRecommendFriends() => SendFetchCmd(new FetchRecommendFriendsCmd(), CmdType.FetchRecommendFriends);

    public void FetchSocialInfos() => SendFetchCmd(new FetchSocialInfosCmd(), CmdType.FetchSocialInfos);

    /// <summary>
    /// FetchSocialInfosHandler calls this once the fetched infos are in the local record. A call at
    /// another time could discard infos that have not been fetched.
    /// </summary>
    public void DelSocialInfos() => SendUploadCmd(new DelSocialInfosCmd(), CmdType.DelSocialInfos);

    public void RequestStamina(string friendUDID) => SendUploadCmd(new RequestStaminaCmd { FriendUDID = friendUDID }, CmdType.RequestStamina);

    /// <summary>
    /// The request leaves the local list only when the reply reports success, so nothing is changed
    /// here.
    /// </summary>
    public void ConfirmRequestStamina(string friendUDID) =>
        SendUploadCmd(new ConfirmRequestStaminaCmd { FriendUDID = friendUDID }, CmdType.ConfirmRequestStamina);

    public void IgnoreRequestStamina(string friendUDID) =>
        SendUploadCmd(new IgnoreRequestStaminaCmd { FriendUDID = friendUDID }, CmdType.IgnoreRequestStamina);

    /// <summary>
    /// The last notice id held in the social record goes along as decimal text, with the version
    /// and the cleared level.
    /// </summary>
    public void FetchNotice() => SendFetchCmd(
        new FetchNoticeCmd { Version = Status.GetVersion(), Progress = Status.GetClearedLevel(), LastNoticeID = Digits(Social.GetNoticeID()) },
        CmdType.FetchNotice);

    public void UnlockLevel(string friendUDID, int levelId) =>
        SendUploadCmd(new UnlockLevelCmd { FriendUDID = friendUDID, LevelId = levelId }, CmdType.UnlockLevel);

    public void ConfirmUnlockLevel(string friendUDID, int levelId) =>
        SendUploadCmd(new ConfirmUnlockLevelCmd { FriendUDID = friendUDID, LevelId = levelId }, CmdType.ConfirmUnlockLevel);

    /// <summary>
    /// Level 12 with a score of 3400 goes out as "12" and "3400", whereas the unlock commands above
    /// keep the level a number.
    /// </summary>
    public void UpdateScore(int levelId, int score) =>
        SendUploadCmd(new UpdateScoreCmd { LevelId = Digits(levelId), Score = Digits(score) }, CmdType.UpdateScore);

    public void FetchFriendsScore(int levelId, List<string> friendIDs) =>
        SendFetchCmd(new FetchFriendsScoreCmd { LevelId = Digits(levelId), FriendIDs = friendIDs }, CmdType.FetchFriendsScore);

    /// <summary>
    /// No user ids are sent. FetchRankHandler picks those it does not know from the reply and
    /// passes them to FetchUserDetails.
    /// </summary>
    public void FetchRank(int levelId) => SendFetchCmd(new FetchRankCmd { LevelId = Digits(levelId) }, CmdType.FetchRank);

    /// <summary>
    /// Takes Facebook ids, while the reply holds the game's own ids, which AddFacebookFriendHandler
    /// adds as friends.
    /// </summary>
    public void AddFacebookFriend(List<string> facebookIds) =>
        SendUploadCmd(new AddFacebookFriendCmd { FriendFacebookID = facebookIds }, CmdType.AddFacebookFriend);

    public void FetchUserDetails(List<string> userUDIDs) => SendFetchCmd(new FetchUserDetailsCmd { UserUDIDs = userUDIDs }, CmdType.FetchUserDetails);

    /// <summary>Asks the server whether the store's receipt is good. The server does that with the service account that comes along.</summary>
    /// <param name="storeData">"originalJson", the store's record of the purchase, and its "token".</param>
    public void PurchaseItem(string itemId, string receiptId, IReadOnlyDictionary<string, string> storeData)
    {
        // Without "originalJson" an empty text is parsed. The package and product names that
        // cannot be read become empty text, and the command is sent all the same, leaving the
        // verdict to the server.
        var purchase = JsonReading.Parse(storeData.GetValueOrDefault("originalJson", ""));
        var receipt = new ReceiptData
        {
            packageName = purchase.At("packageName").Text() ?? "",
            productId = purchase.At("productId").Text() ?? "",
            receipt = storeData.GetValueOrDefault("token", ""),
            keyObject = CompactJson.Write(new JsonObject { ["client_email"] = ServerSettings.ServiceEmail, ["private_key"] = ServerSettings.ServiceKey }),
        };
        // The receipt id comes back to PurchaseItemHandler, which uses it to find the purchase
        // whose state it sets.
        SendUploadCmd(
            new PurchaseItemCmd { ItemId = itemId, ReceiptId = receiptId, Platform = "google", receiptData = receipt, ProjectName = "osgar" },
            CmdType.PurchaseItem);
    }

    /// <summary>
    /// The invariant culture keeps the text the same on every device, since some cultures write the
    /// minus sign with another character. Taking a long lets int arguments through without a cast.
    /// </summary>
    private static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
}
