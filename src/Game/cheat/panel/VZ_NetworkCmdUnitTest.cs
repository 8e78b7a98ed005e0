/*
 * Turns a request of the developer panel into a server command. SendRequest copies the request
 * into the properties, which the other methods then read. DirectCommand builds a command for
 * NetworkManager; where it has none for the type, HostSender picks a method of VZ_NetworkHost
 * instead. After a direct send, NoteAnswer writes confirmations and a deletion into the local
 * social record without waiting for a reply.
 */
using System.Text.Json.Nodes;
using TamselFramework;

/// <summary>Sends any command by hand. Most go straight to the transport: past the host's gates, and in the name of any user.</summary>
public sealed class VZ_NetworkCmdUnitTest : Component
{
    private const string SamplePackage = "fairground.blast", SampleProduct = "coins_sample", SampleToken = "sample-token-012345678";

    /// <summary>
    /// SendRequest is the one place that writes these five, so between sends they hold the values
    /// of the last request.
    /// </summary>
    public string UDID { get; private set; } = "1000019";
    public string FriendUDID { get; private set; } = "1000018";
    public int LevelId { get; private set; }
    public int Score { get; private set; }
    public CmdType cmdType { get; private set; } = CmdType.AddFriend;

    private static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;

    /// <summary>
    /// Changes the game's current user; the UDID put into commands comes from the request and stays
    /// as it is.
    /// </summary>
    public void SetUDID(string id) => Status.SetCurrentUserId(id);

    /// <summary>
    /// The properties have to be set first, because DirectCommand, HostSender and NoteAnswer take
    /// no arguments and read them. A type that neither of the first two knows sends nothing.
    /// </summary>
    public void SendRequest(VZ_CheatPanelMain.RequestStruct request)
    {
        (UDID, FriendUDID, LevelId, Score, cmdType) = (request.UDID, request.friendUDID, request.levelId, request.score, (CmdType)request.cmdType);
        if (DirectCommand() is { } cmd)
        {
            NetworkManager.Instance.Send(cmd);
            NoteAnswer();
        }
        else
            HostSender()?.Invoke();
    }

    /// <summary>
    /// Gives the method without running it, or null for a type it does not know. A ChangeName with
    /// a score of 42 asks for the name Osgor_42.
    /// </summary>
    private Action? HostSender()
    {
        var host = VZ_NetworkHost.Instance;
        return cmdType switch
        {
            CmdType.FetchUDID => host.FetchUDID,
            CmdType.FetchDID => host.FetchDID,
            CmdType.FetchUserInfo => host.FetchUserInfo,
            CmdType.FetchServerTime => host.FetchServerTime,
            CmdType.ChangePortrait => host.ChangePortrait,
            CmdType.ChangeName => () => host.ChangeName($"Osgor_{Score}"),
            CmdType.LinkToSocial => host.LinkToSocial,
            CmdType.LinkFromSocial => host.LinkFromSocial,
            CmdType.PurchaseItem => SendSamplePurchase,
            CmdType.FB_GetProfilePic => host.GetImage,
            CmdType.FB_ShareApp => host.ShareApp,
            CmdType.FB_InviteFriends => host.InviteFriends,
            CmdType.FB_SendGainStamina => host.SendGainStamina,
            CmdType.FB_SendUnlockLevel => host.SendUnlockLevel,
            _ => null,
        };
    }

    /// <summary>
    /// The unlock commands take the level as a number, the score and rank commands as text.
    /// FetchFriends and FetchFriendsScore ask for fixed ids and ignore FriendUDID.
    /// </summary>
    private PlayerCmd? DirectCommand() => cmdType switch
    {
        CmdType.UploadData => new UploadAllUserDatasCmd { UDID = UDID },
        CmdType.FetchData => new FetchAllUserDatasCmd { UDID = UDID },
        CmdType.AddFriend => new AddFriendCmd { UDID = UDID, FriendUDID = FriendUDID },
        CmdType.ConfirmAddFriend => new ConfirmAddFriendCmd { UDID = UDID, FriendUDID = FriendUDID },
        CmdType.DelFriend => new DelFriendCmd { UDID = UDID, FriendUDID = FriendUDID },
        CmdType.FetchFriends => new FetchFriendsCmd { UDID = UDID, FriendUDIDs = ["1000012", "1000015", "1000018"] },
        CmdType.FetchRecommendFriends => new FetchRecommendFriendsCmd { UDID = UDID },
        CmdType.FetchSocialInfos => new FetchSocialInfosCmd { UDID = UDID },
        CmdType.RequestStamina => new RequestStaminaCmd { UDID = UDID, FriendUDID = FriendUDID },
        CmdType.ConfirmRequestStamina => new ConfirmRequestStaminaCmd { UDID = UDID, FriendUDID = FriendUDID },
        CmdType.FetchNotice => new FetchNoticeCmd { UDID = UDID, Version = Status.GetVersion(), Progress = Status.GetClearedLevel(), LastNoticeID = "1" },
        CmdType.UnlockLevel => new UnlockLevelCmd { UDID = UDID, FriendUDID = FriendUDID, LevelId = LevelId },
        CmdType.ConfirmUnlockLevel => new ConfirmUnlockLevelCmd { UDID = UDID, FriendUDID = FriendUDID, LevelId = LevelId },
        CmdType.UpdateScore => new UpdateScoreCmd { UDID = UDID, LevelId = $"{LevelId}", Score = $"{Score}" },
        CmdType.FetchFriendsScore => new FetchFriendsScoreCmd { LevelId = $"{LevelId}", FriendIDs = ["1000016", "1000018", "1000019"] },
        CmdType.FetchRank => new FetchRankCmd { LevelId = $"{LevelId}" },
        _ => null,
    };

    /// <summary>An answer to a friend holds in the record at once, whatever the server says.</summary>
    private void NoteAnswer()
    {
        var social = VZ_UserSocialManager.Instance.SocialSave;
        switch (cmdType)
        {
            case CmdType.ConfirmAddFriend:
                social.SetRequestFriends(FriendUDID, MessageData.MState.Confirm);
                break;
            case CmdType.DelFriend:
                social.DelFriend(FriendUDID);
                break;
            case CmdType.ConfirmRequestStamina:
                social.SetRequestStaminas(FriendUDID, MessageData.MState.Confirm);
                break;
            case CmdType.ConfirmUnlockLevel:
                social.SetRequestUnloakLevels(FriendUDID, LevelId, MessageData.MState.Confirm);
                break;
            // Other commands change nothing in the record, so they leave before Save.
            default:
                return;
        }
        social.Save();
    }

    /// <summary>
    /// The ticks in the second argument make it differ from one purchase to the next; product,
    /// package and token stay the same.
    /// </summary>
    private static void SendSamplePurchase() =>
        VZ_NetworkHost.Instance.PurchaseItem(SampleProduct, $"_{UnbiasedTime.Instance.Now.Ticks}", new Dictionary<string, string>
        {
            ["originalJson"] = CompactJson.Write(new JsonObject { ["packageName"] = SamplePackage, ["productId"] = SampleProduct }),
            ["token"] = SampleToken,
        });
}
