/*
 * Defines the commands by which friends ask for, grant or ignore lives and level unlocks, and
 * those that fetch and delete the collected messages. The commands about one friend only name
 * their id; their base classes send the fields and read them back from the echo.
 */
using TamselFramework;

// What friends ask of each other: lives and level unlocks.

public sealed class RequestStaminaCmd() : FriendCmd("requeststamina");
public sealed class ConfirmRequestStaminaCmd() : FriendCmd("confirmrequeststamina");
public sealed class IgnoreRequestStaminaCmd() : FriendCmd("ignorerequeststamina");
/// <summary>
/// FriendLevelCmd adds LevelId after FriendUDID, and its Request also serves the reply, so both
/// fields come back from the server.
/// </summary>
public sealed class UnlockLevelCmd() : FriendLevelCmd("unlocklevel");
public sealed class ConfirmUnlockLevelCmd() : FriendLevelCmd("confirmunlocklevel");

public sealed class FetchSocialInfosCmd : FetchCmd
{
    public List<string> RequestFriendUDIDs = [];
    public List<string> RequestFriendResultUDIDs = [];
    public List<string> RequestStaminaUDIDs = [];
    public List<string> RequestStaminaResultUDIDs = [];
    public List<string> IgnoreStaminaUDIDs = [];
    public List<string> UnlockLevels = [];
    public List<string> UnlockLevelResults = [];

    public FetchSocialInfosCmd() => SetFetchCmd("fetchsocialinfos", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("RequestFriendUDIDs", RequestFriendUDIDs);
        archive.DoSomething("RequestFriendResultUDIDs", RequestFriendResultUDIDs);
        archive.DoSomething("RequestStaminaUDIDs", RequestStaminaUDIDs);
        archive.DoSomething("RequestStaminaResultUDIDs", RequestStaminaResultUDIDs);
        // The key contains "Result" and the field's name doesn't. The key decides what is read, so
        // don't align it with the field.
        archive.DoSomething("IgnoreStaminaResultUDIDs", IgnoreStaminaUDIDs);
        archive.DoSomething("UnlockLevels", UnlockLevels);
        archive.DoSomething("UnlockLevelResults", UnlockLevelResults);
    }
}

public sealed class DelSocialInfosCmd : UploadCmd
{
    /// <summary>
    /// Has no fields of its own: the user id and uuid are all that the command's Serialize writes,
    /// so it can't name single messages.
    /// </summary>
    public DelSocialInfosCmd() => SetUploadCmd("delsocialinfos", normalRespond: true, multi: false);
}
