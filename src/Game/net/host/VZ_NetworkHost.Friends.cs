/*
 * Fetches the player's friends and portraits from the social network and keeps them in the shared
 * social save. A friend sync fills CurrentFriendList and its dictionary, then starts
 * crFetchFriendsProgress, which builds its question from that list. Portraits come two ways:
 * UpdateImage downloads by address into Social.imageDic, where GetSelfImageTexture looks, while
 * GetImage asks for the player's own picture and stores a JPEG of it when it has changed.
 */
using System.Collections;
using System.Text.Json.Nodes;
using TamselFramework;
using static TamselFramework.VZ_FacebookUtility;

/// <summary>The player's friends at the social network, and everybody's portraits.</summary>
public sealed partial class VZ_NetworkHost
{
    /// <summary>The player's portrait as last fetched.</summary>
    public Picture? ProfilePic { get; private set; }

    /// <summary>
    /// Counted holds currentProcesses up until the reply, and crFacebookProcesses waits for that to
    /// reach zero.
    /// </summary>
    public void SyncFacebookFriends() => GetFriendsInfo(Counted(HandleFBFriendsListResult));

    public void GetInvitableFriends() => GetInvitableFriendsInfo(Counted(HandleInvitableFriendsResult));

    public void GetFacebookInfo(string facebookId, Action<FacebookResult> done) => GetBasicFacebookInfo(facebookId, done);

    public void GetImage() => VZ_FacebookUtility.GetFacebookInfo("/me/picture", HandleFBProfilePicResult);

    /// <summary>None until <see cref="UpdateImage"/> has downloaded it.</summary>
    public Picture? GetSelfImageTexture() => Social.imageDic.GetValueOrDefault(Status.GetIconUrl());

    /// <summary>Shows a portrait, which is downloaded once in a process. When that fails, the image stays as it is.</summary>
    public IEnumerator UpdateImage(string url, Image? image, bool isSelf, string facebookId)
    {
        if (!Social.imageDic.ContainsKey(url))
        {
            var request = Host.Current.Web.Get(url, limits: ServerCall.Limits);
            while (!request.IsDone)
                yield return null;
            if (request.Error != null || Host.Current.Pictures.Read(request.Bytes) is not { } picture)
                yield break;
            // Another routine may have stored the same address during the wait; its picture then
            // stays, and the lookup below uses it.
            Social.imageDic.TryAdd(url, picture);
        }

        // The view may have closed meanwhile, and the atlas may be full.
        if (!image.IsAlive() || Host.Current.Assets.Sprite(Social.imageDic[url]) is not { } sprite)
            yield break;
        image.Sprite = sprite;
        image.Object.Active = true;
    }

    /// <summary>The "data" list of a valid result.</summary>
    private static JsonArray? ListOf(FacebookResult result) => ResultValid(result) ? result.ReadReply().At("data") as JsonArray : null;

    private static IEnumerable<SocialUser> UsersOf(JsonArray? list) => (list ?? []).Select(SocialUser.Read).OfType<SocialUser>();

    private static void HandleInvitableFriendsResult(FacebookResult result)
    {
        // Cleared before the result is checked, so a failed query leaves an empty list.
        Social.PendingFriendList.Clear();
        Social.PendingFriendList.AddRange(UsersOf(ListOf(result)));
    }

    private void HandleFBFriendsListResult(FacebookResult result)
    {
        Social.CurrentFriendList.Clear();
        Social.CurrentFriendDictionary.Clear();
        // An invalid result leaves both collections empty and starts no progress query; a valid
        // empty list still starts one.
        if (ListOf(result) is not { } list)
            return;
        // The dictionary decides, so a friend who is listed twice enters both collections once.
        foreach (var friend in UsersOf(list))
            if (Social.CurrentFriendDictionary.TryAdd(friend.Id, friend))
                Social.CurrentFriendList.Add(friend);
        StartRoutine(crFetchFriendsProgress());
    }

    private void HandleFBProfilePicResult(FacebookResult result)
    {
        if (!ResultValid(result) || result.Texture is not { } picture)
            return;
        var hasChanged = ProfilePic is null || !VZ_UIUtilityManager.IsSamePicture(ProfilePic, picture);
        ProfilePic = picture;
        if (!hasChanged || Host.Current.Pictures.WriteJpeg(picture) is not { } jpeg)
            return;
        Status.SetIcon([.. jpeg]);
        // Send drops a command whose gate is closed, so the gate is opened before the call.
        StartNeedCallCmd(CmdType.ChangePortrait);
        ChangePortrait();
    }
}
