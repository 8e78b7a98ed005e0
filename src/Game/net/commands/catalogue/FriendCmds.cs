/*
 * Defines the commands that change the player's friendships and those that fetch details of
 * friends or other users. The three commands about one friend only supply an id: FriendCmd sends
 * FriendUDID and reads it back from the echo. The others carry lists, which the archive fills in
 * place.
 */
using TamselFramework;

// Who the player's friends are.

public sealed class AddFriendCmd() : FriendCmd("addfriend");
public sealed class ConfirmAddFriendCmd() : FriendCmd("confirmaddfriend");
public sealed class DelFriendCmd() : FriendCmd("delfriend");

public sealed class FetchFriendsCmd : FetchCmd
{
    public List<string> FriendUDIDs = [];
    public List<FriendInfo> Friends = [];

    /// <summary>
    /// Each request names its own users, so two with different lists may be in flight together.
    /// </summary>
    public FetchFriendsCmd() => SetFetchCmd("fetchfriends", multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("FriendUDIDs", FriendUDIDs);

    protected override void Reply(IArchive archive) => archive.DoSomething("Friends", Friends);
}

public sealed class FetchRecommendFriendsCmd : FetchCmd
{
    public List<FriendInfo> Friends = [];

    public FetchRecommendFriendsCmd() => SetFetchCmd("fetchrecommendfriends", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("Friends", Friends);
}

public sealed class AddFacebookFriendCmd : UploadCmd
{
    public List<string> FriendFacebookID = [];
    public List<string> FriendUDID = [];

    /// <summary>
    /// Facebook ids go out and game ids come back, hence a reply key of its own,
    /// "addfacebookfriend_respond". Here "FriendUDID" is a list, while in FriendCmd the same key
    /// holds one text.
    /// </summary>
    public AddFacebookFriendCmd() => SetUploadCmd("addfacebookfriend", normalRespond: false, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("FriendFacebookID", FriendFacebookID);

    protected override void Reply(IArchive archive) => archive.DoSomething("FriendUDID", FriendUDID);
}

public sealed class FetchUserDetailsCmd : FetchCmd
{
    public List<string> UserUDIDs = [];
    public List<FriendInfo> Users = [];

    public FetchUserDetailsCmd() => SetFetchCmd("fetchuserdetails", multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("UserUDIDs", UserUDIDs);

    protected override void Reply(IArchive archive) => archive.DoSomething("Users", Users);
}
