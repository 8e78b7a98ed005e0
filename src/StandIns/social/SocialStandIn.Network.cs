/*
 * Plays the login and the dialogs of a social network, and keeps the user and the permissions in
 * social.json. Each action with a callback is noted and goes to Ask, which shows a sheet or
 * settles the answer by Manner and Script. All but the first login pass through Question, which
 * turns away a player who is not logged in. The work sits in the accept callbacks, so a login or a
 * permission is saved only after a yes. Answers reach the caller through Later on every path.
 */
namespace StandIns;

/// <summary>The login and the dialogs of the social network. Nothing is posted anywhere; what was sent stands in <see cref="StandIn.Calls"/>.</summary>
public sealed partial class SocialStandIn : ISocialNetwork
{
    private static readonly FacebookResult Cancelled = new(Cancelled: true), Failed = new(Error: "The stand-in fails.");

    private readonly StateFile<State> state = new(storage, "social.json");

    /// <summary>What happens in place of a sheet.</summary>
    public enum Answer { AskThePlayer, Accept, Cancel }

    /// <summary>
    /// Starts as AskThePlayer, the first value of the enum.
    /// </summary>
    public Answer Script { get; set; }

    /// <summary>Whom a scripted login picks.</summary>
    public SocialAccount ScriptedAccount { get; set; } = SocialAccount.Fox;

    public string? TokenUserId => Me?.Id;

    /// <summary>
    /// Looked up from the saved id at each use, so a login or logout counts at once and no second
    /// copy has to be kept in step.
    /// </summary>
    private SocialAccount? Me => SocialAccount.Find(state.Value.UserId);

    public void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done)
    {
        Note(nameof(LogInWithReadPermissions), [.. permissions]);
        // A sheet that returns no account counts as cancelled. Without a sheet, ScriptedAccount is
        // logged in.
        Ask(done, () => LogIn(ScriptedAccount, permissions), answer =>
            LoginSheet.Show(account => answer(account is null ? Cancelled : LogIn(account, permissions))));
    }

    public void LogInWithPublishPermissions(IReadOnlyList<string> permissions, Action<FacebookResult> done)
    {
        Note(nameof(LogInWithPublishPermissions), [.. permissions]);
        Question(new TextId("StandIn_Publish_Title").Translate(), new TextId("StandIn_Publish").Translate(), done, me => LogIn(me, permissions));
    }

    public void LogOut()
    {
        Note(nameof(LogOut));
        state.Value.UserId = "";
        // Permissions go with the user, so logging in again as the same account starts with none.
        state.Value.Permissions.Clear();
        state.Save();
    }

    public void SendAppRequest(AppRequest request, Action<FacebookResult> done)
    {
        Note(nameof(SendAppRequest), request);
        // The account is not needed for the reply. A request without receivers gives an empty "to"
        // list, not null.
        Question(request.Title, request.Message, done, _ => Reply(new() { ["request"] = $"{Calls.Count}", ["to"] = (request.To ?? []).ToJsonArray() }));
    }

    public void ShareLink(string contentLink, string title, string description, string photoLink, Action<FacebookResult> done)
    {
        Note(nameof(ShareLink), contentLink, title, description, photoLink);
        Question(title, description, done, _ => Reply(new() { ["posted"] = true }));
    }

    private FacebookResult LogIn(SocialAccount account, IReadOnlyList<string> permissions)
    {
        // This has to come before UserId is set, because Me reads it. Another account loses the
        // former one's permissions, while the same account adds to its own: with "email" granted,
        // a login for "publish_actions" leaves both.
        if (account != Me)
            state.Value.Permissions.Clear();
        state.Value.UserId = account.Id;
        state.Value.Permissions.UnionWith(permissions);
        state.Save();
        return Reply(new() { ["user_id"] = account.Id }) with { TokenUserId = account.Id };
    }

    /// <summary>A yes or no for somebody who is logged in.</summary>
    private void Question(string title, string message, Action<FacebookResult> done, Func<SocialAccount, FacebookResult> accept)
    {
        if (Me is not { } me)
        {
            Later(() => done(NotLoggedIn));
            return;
        }
        // The account is the one that was logged in when the question was put, and the sheet's
        // accept button uses that one.
        Ask(done, () => accept(me), answer => StandInScreen.Sheet(
            title,
            message,
            [new(LoginSheet.Cancel, () => answer(Cancelled), Kit.ButtonColor.Blue), new(LanguageEnum.UI_Button_Sure, () => answer(accept(me)))],
            LoginSheet.Notice));
    }

    private void Ask(Action<FacebookResult> done, Func<FacebookResult> accept, Action<Action<FacebookResult>> showSheet)
    {
        // The choice for a sheet is made now, but Manner and Script are read again when the Later
        // callback runs. A sheet needs both Answers and AskThePlayer; in the other cases
        // AskThePlayer counts as a yes unless Manner is Fails.
        if (Manner == Manner.Answers && Script == Answer.AskThePlayer)
            showSheet(result => Later(() => done(result)));
        else
            Later(() => done(Manner == Manner.Fails ? Failed : Script == Answer.Cancel ? Cancelled : accept()));
    }

    private sealed class State
    {
        public string UserId { get; set; } = "";
        /// <summary>
        /// A set, so a permission that is granted twice is listed once.
        /// </summary>
        public HashSet<string> Permissions { get; init; } = [];
    }
}
