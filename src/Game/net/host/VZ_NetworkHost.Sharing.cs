/*
 * Posts the player's news to the social network. TryToShare stores what is shared in the
 * currentShare fields, which outlast the login and the permission prompt; TryToPostFeed then
 * either posts or asks for the permission, whose grant leads to PostFeed. When a login is needed,
 * crFacebookProcesses calls TryToPostFeed afterwards, and HandleFBLoginResult ends the share if
 * the login fails.
 */
using TamselFramework;
using static TamselFramework.VZ_FacebookUtility;

/// <summary>Posts. A share logs in and asks for the permission where it must, and ends with a <see cref="ShareFinishedEvent"/> either way.</summary>
public sealed partial class VZ_NetworkHost
{
    private const string PublishPermission = "publish_actions";
    private const string SharePhoto = "level_pass";

    private FacebookShareMode currentShareMode, lastShareMode;
    private int currentShareLevel;
    private string currentShareFriendName = "";

    /// <summary>Of the share in preparation. No post names it.</summary>
    public int currentShareCharacter { get; private set; }

    /// <summary>
    /// TrimEnd avoids a double slash when the link already ends with one.
    /// </summary>
    public void ShareApp() => VZ_FacebookUtility.ShareApp(
        "An interesting game!", "Look I'm sharing a link",
        ServerSettings.ShareLink, $"{ServerSettings.ShareLink.TrimEnd('/')}/{SharePhoto}.png", HandleFBResult);

    public void GetAppPermission() => VZ_FacebookUtility.GetFacebookInfo("/me/permissions", Counted(HandlePermissions));

    public void TryToShare(FacebookShareMode mode, int level, int character, string friendName)
    {
        (currentShareMode, currentShareLevel, currentShareCharacter, currentShareFriendName) = (mode, level, character, friendName);
        if (IsLoggedIn)
            TryToPostFeed();
        else
            LoginWithFB(FacebookLogInPlace.Share, -1);
    }

    public void TryToPostFeed()
    {
        if (Social.bHavePublishPermission)
            PostFeed();
        else
            GetPublishPermission();
    }

    public void GetPublishPermission() => LogInWithPublishPermission([PublishPermission], HandleWritePermission);

    /// <summary>The share is over at once; nobody waits for the post.</summary>
    public void PostFeed()
    {
        // The name is escaped so that its characters can't split the text: passing A&B at level 12
        // gives level=12&name=A%26B&image=level_pass.
        var link = currentShareMode switch
        {
            FacebookShareMode.GetCharacter => "",
            FacebookShareMode.PassFriend => $"level={currentShareLevel}&name={Uri.EscapeDataString(currentShareFriendName)}&image={SharePhoto}",
            _ => $"level={currentShareLevel}&image={SharePhoto}",
        };
        // Kept because ResetShareData sets the current mode to None before the event needs it.
        // Resetting ahead of the event means that a share begun by a listener is not wiped.
        lastShareMode = currentShareMode;
        Api(HttpMethod.Post, "/me/feed", HandleShareResult, new Dictionary<string, string> { ["link"] = link });
        ResetShareData();
        Bus.Raise(new ShareFinishedEvent(lastShareMode));
    }

    public void ResetShareData() => (currentShareMode, currentShareLevel, currentShareCharacter, currentShareFriendName) = (FacebookShareMode.None, 0, 0, "");

    private static void HandlePermissions(FacebookResult result)
    {
        // A failed query leaves the flag alone; a valid list without the permission sets it to
        // false.
        if (ListOf(result) is { } permissions)
            Social.bHavePublishPermission = permissions.Any(static entry => entry.At("permission").Text() == PublishPermission);
    }

    private void HandleWritePermission(FacebookResult result)
    {
        if (!ResultValid(result) || result.TokenUserId is null)
        {
            // PostFeed, which otherwise raises this event, is not reached after a refusal.
            Bus.Raise(new ShareFinishedEvent(currentShareMode));
            return;
        }
        // Lets the next share go straight to PostFeed.
        Social.bHavePublishPermission = true;
        PostFeed();
    }

    private void HandleShareResult(FacebookResult result) => lastShareMode = FacebookShareMode.None;
}
