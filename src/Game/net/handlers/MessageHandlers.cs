/*
 * Applies the replies about lives and level unlocks that friends ask of each other. Asking a
 * friend records an entry in state Request, and answering or ignoring a friend's request removes
 * it from the local list. These changes are made only on success, so a request whose answer failed
 * stays in the list and can be answered again.
 */
using static MessageData.MState;

// What friends ask of each other: lives and level unlocks.

public sealed class DelSocialInfosHandler : NetworkHandler<DelSocialInfosCmd>;

public sealed class FetchSocialInfosHandler : NetworkHandler<FetchSocialInfosCmd>
{
    protected override void OnSuccess(FetchSocialInfosCmd cmd)
    {
        Social.SetSocialInfos(
            cmd.RequestFriendUDIDs, cmd.RequestFriendResultUDIDs, cmd.RequestStaminaUDIDs, cmd.RequestStaminaResultUDIDs,
            cmd.UnlockLevels, cmd.UnlockLevelResults, cmd.IgnoreStaminaUDIDs);
        // Sent only after the fetched infos have entered the social record. A failed fetch does
        // not reach this line, so the server is not asked to delete what the player never
        // received.
        Network.DelSocialInfos();
        Social.Save();
    }
}

public sealed class RequestStaminaHandler : NetworkHandler<RequestStaminaCmd>
{
    protected override void OnSuccess(RequestStaminaCmd cmd)
    {
        Social.SetAddStaminas(cmd.FriendUDID, Request);
        Social.Save();
    }
}

public sealed class ConfirmRequestStaminaHandler : NetworkHandler<ConfirmRequestStaminaCmd>
{
    protected override void OnSuccess(ConfirmRequestStaminaCmd cmd)
    {
        Social.RemoveRequestStaminas(cmd.FriendUDID);
        // The counter of lives sent rises by one for each successful reply, so a failed answer
        // does not count.
        Status.SetSendLife(Status.GetSendLife() + 1);
    }

    protected override void Always(ConfirmRequestStaminaCmd cmd) => Social.Save();
}

public sealed class IgnoreRequestStaminaHandler : NetworkHandler<IgnoreRequestStaminaCmd>
{
    protected override void OnSuccess(IgnoreRequestStaminaCmd cmd) => Social.RemoveRequestStaminas(cmd.FriendUDID);

    protected override void Always(IgnoreRequestStaminaCmd cmd) => Social.Save();
}

public sealed class UnlockLevelHandler : NetworkHandler<UnlockLevelCmd>
{
    protected override void OnSuccess(UnlockLevelCmd cmd)
    {
        Social.SetAddUnloakLevels(cmd.FriendUDID, cmd.LevelId, Request);
        Social.Save();
    }
}

public sealed class ConfirmUnlockLevelHandler : NetworkHandler<ConfirmUnlockLevelCmd>
{
    protected override void OnSuccess(ConfirmUnlockLevelCmd cmd)
    {
        Social.RemoveRequestUnloakLevel(cmd.FriendUDID, cmd.LevelId);
        // Counts the unlocks sent in the same way as ConfirmRequestStaminaHandler counts lives.
        Status.SetSendUnlock(Status.GetSendUnlock() + 1);
    }

    protected override void Always(ConfirmUnlockLevelCmd cmd) => Social.Save();
}
