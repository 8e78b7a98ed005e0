/*
 * Brings the local friend lists in line with the server's answers. Some senders in VZ_NetworkHost
 * change the social record before the reply arrives, so the handlers here confirm that change or
 * take it back. Changes are made in OnSuccess or OnFailure and mostly saved in Always, which runs
 * last. Replies that carry friend details fill the social record, and those that only add ids lead
 * to a further fetch.
 */
using TamselFramework;
using static MessageData.MState;

// Who the player's friends are. A failure that echoes no friend changes nothing.

public sealed class AddFriendHandler : NetworkHandler<AddFriendCmd>
{
    protected override void OnSuccess(AddFriendCmd cmd) => Social.SetAddFriends(cmd.FriendUDID, Request);

    protected override void OnFailure(AddFriendCmd cmd) => Social.RemoveAddFriend(cmd.FriendUDID);

    protected override void Always(AddFriendCmd cmd) => Social.Save();
}

public sealed class ConfirmAddFriendsHandler : NetworkHandler<ConfirmAddFriendCmd>
{
    /// <summary>
    /// Both outcomes are handled here because both write a state. VZ_NetworkHost.ConfirmAddFriend
    /// has already set Confirm when sending, so an error that echoes the friend sets it back to
    /// Request, and a time-out, which echoes none, leaves Confirm standing.
    /// </summary>
    protected override void Always(ConfirmAddFriendCmd cmd)
    {
        if (cmd.FriendUDID != "")
            Social.SetRequestFriends(cmd.FriendUDID, cmd.code == CmdCode.RespondSuccess ? Confirm : Request);
        Social.Save();
    }
}

public sealed class DelFriendHandler : NetworkHandler<DelFriendCmd>
{
    protected override void OnSuccess(DelFriendCmd cmd) => Social.DelFriend(cmd.FriendUDID);

    protected override void OnFailure(DelFriendCmd cmd)
    {
        // VZ_NetworkHost.DelFriend removed the friend when sending, so a refused deletion puts the
        // friend back. After a time-out the id is empty and the friend stays removed.
        if (cmd.FriendUDID != "")
            Social.AddFriend(cmd.FriendUDID);
    }

    protected override void Always(DelFriendCmd cmd) => Social.Save();
}

public sealed class FetchFriendsHandler : NetworkHandler<FetchFriendsCmd>
{
    protected override void OnSuccess(FetchFriendsCmd cmd)
    {
        Social.SetFriendInfos(cmd.Friends);
        VZ_UserSocialManager.Instance.SetWaitingFriendInfoIds(cmd.Friends);
        Social.Save();
    }

    protected override void Always(FetchFriendsCmd cmd) => RefreshFacebookWhenLoggedIn();
}

public sealed class FetchRecommendFriendsHandler : NetworkHandler<FetchRecommendFriendsCmd>
{
    protected override void OnSuccess(FetchRecommendFriendsCmd cmd)
    {
        Social.SetFriendInfos(cmd.Friends);
        Social.Save();
    }
}

public sealed class AddFacebookFriendHandler : NetworkHandler<AddFacebookFriendCmd>
{
    protected override void OnSuccess(AddFacebookFriendCmd cmd) => cmd.FriendUDID.ForEach(Social.AddFriend);

    protected override void Always(AddFacebookFriendCmd cmd)
    {
        Social.Save();
        // The reply gives ids only, so the details are fetched in a second call. An empty list, as
        // after a time-out, sends nothing.
        if (cmd.FriendUDID.Count > 0)
            Network.FetchFriends(cmd.FriendUDID);
    }
}

public sealed class FetchUserDetailsHandler : NetworkHandler<FetchUserDetailsCmd>
{
    protected override void OnSuccess(FetchUserDetailsCmd cmd)
    {
        foreach (var user in cmd.Users)
            Social.FriendInfoDic.TryAdd(user.UDID, user);
        // Raised after the loop, so that listeners find the new users in the dictionary.
        MarloEventManager.Instance.Raise(new FetchUserDetailCompleteEvent());
    }
}
