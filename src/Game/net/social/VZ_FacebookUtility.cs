/*
 * Passes logins, queries and dialogs on to the SDK of the running host, which is looked up anew
 * for each call. Calls that take a result callback go through SdkOrFail, so their callback is
 * answered even without an SDK, while starting, activating and logging out then do nothing. The
 * queries all end in Api, which adds a time limit, and app requests end in SendAppRequest.
 */
namespace TamselFramework;

/// <summary>The game's calls to the social network. On a host without one nobody is logged in, and every call fails in the next frame.</summary>
public static class VZ_FacebookUtility
{
    /// <summary>For queries. Logins and dialogs have none: they wait for a person.</summary>
    private const float QueryTimeOut = 30;

    private const string UserFields = "fields=name,id,picture.type(normal)";

    public static bool IsPresent => Sdk != null;

    public static bool IsInitialized => Sdk is { IsInitialized: true };

    public static bool IsLoggedIn => VZ_SocialUtility.FaccbookIdExsits;

    private static ISocialNetwork? Sdk => Host.Current.Outside<ISocialNetwork>();

    public static bool ResultValid(FacebookResult result) => result.Error == "" && result.RawResult != "";

    /// <summary>
    /// Without an SDK, ready is never called, so nothing that must happen may wait for it.
    /// </summary>
    public static void InitSDK(Action ready) => Sdk?.Init(ready);

    public static void ActivateApp() => Sdk?.ActivateApp();

    public static void LogInWithDefaultPermission(Action<FacebookResult> done) => LogInWithPermission(["public_profile", "email"], done);

    public static void LogInWithPermission(IReadOnlyList<string> permissions, Action<FacebookResult> done) =>
        SdkOrFail(done)?.LogInWithReadPermissions(permissions, done);

    public static void LogInWithPublishPermission(IReadOnlyList<string> permissions, Action<FacebookResult> done) =>
        SdkOrFail(done)?.LogInWithPublishPermissions(permissions, done);

    public static void LogOut() => Sdk?.LogOut();

    /// <summary>Answers exactly once, with an error when the network stays silent: the host counts its queries and waits for them.</summary>
    public static void Api(HttpMethod method, string query, Action<FacebookResult> done, IReadOnlyDictionary<string, string>? form = null)
    {
        if (SdkOrFail(done) is not { } sdk)
            return;
        // The timer starts before the query and is the arbiter between the two ends. If it fires
        // first, at 30 seconds, done gets the error and the check of IsDone drops a later reply;
        // if the reply is first, stopping the timer keeps the error from following it.
        var timeOut = EngineTimer.Start(EngineTimer.Instance, QueryTimeOut, () => done(new FacebookResult(Error: "No answer")));
        sdk.Api(method, query, form, result =>
        {
            if (timeOut.IsDone)
                return;
            timeOut.Stop();
            done(result);
        });
    }

    public static void GetFacebookInfo(string query, Action<FacebookResult> done) => Api(HttpMethod.Get, query, done);

    /// <summary>
    /// Escaping keeps the id a single path segment: "a/b" goes out as "a%2Fb".
    /// </summary>
    public static void GetBasicFacebookInfo(string facebookId, Action<FacebookResult> done) =>
        GetFacebookInfo($"/{Uri.EscapeDataString(facebookId)}/?{UserFields}", done);

    public static void GetBasicSelfInfo(Action<FacebookResult> done) => GetFacebookInfo("/me/?fields=name,email,id,picture.type(normal)", done);

    /// <summary>
    /// The limit asks for up to 5000 friends in one reply, since done gets just one.
    /// </summary>
    public static void GetFriendsInfo(Action<FacebookResult> done) => GetFacebookInfo($"me/friends?{UserFields}&limit=5000", done);

    public static void GetInvitableFriendsInfo(Action<FacebookResult> done) => GetFacebookInfo($"/me/invitable_friends?{UserFields}&limit=5000", done);

    public static void SendAppRequest(AppRequest request, Action<FacebookResult> done) => SdkOrFail(done)?.SendAppRequest(request, done);

    public static void InviteFriends(IReadOnlyList<string> to, string title, string message, Action<FacebookResult> done) =>
        SendAppRequest(new AppRequest(title, message) { To = to }, done);

    public static void ShareInformation(string title, string message, Action<FacebookResult> done) =>
        SendAppRequest(new AppRequest(title, message) { Filter = "app_users" }, done);

    public static void ShareApp(string title, string description, string contentLink, string photoLink, Action<FacebookResult> done) =>
        SdkOrFail(done)?.ShareLink(contentLink, title, description, photoLink, done);

    private static ISocialNetwork? SdkOrFail(Action<FacebookResult> done)
    {
        // The failure waits a frame so that done doesn't run inside the caller's own call, just as
        // with a real SDK. The null returned below makes the callers' ?. skip the call.
        if (Sdk is null)
            EngineTimer.Instance.WaitForFrame(1, () => done(new FacebookResult(Error: "There is no social network.")));
        return Sdk;
    }
}
