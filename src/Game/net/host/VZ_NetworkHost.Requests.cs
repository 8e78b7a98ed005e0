/*
 * Asks friends for lives and level unlocks, grants them, and works through the requests that have
 * come in. An asking method keeps its recipients in a pending list until the result reaches
 * EndAsking, which on failure strikes them from the saved list of those asked. Incoming requests
 * pass through HandleReadRequests into Social.RequestsList, and DeleteMessage removes one at the
 * network and, if wanted, pays a life once that has succeeded.
 */
using TamselFramework;
using static AppRequest.ActionType;
using static TamselFramework.VZ_FacebookUtility;

/// <summary>App requests: friends ask each other for lives and level unlocks, and send them.</summary>
public sealed partial class VZ_NetworkHost
{
    // Whom the request in progress asks. The caller has noted them as asked, which a failure takes back.
    private List<string> pendingRequestStaminaList = [];
    private List<string> pendingRequestUnlockList = [];

    /// <summary>How many requests are being deleted that will each bring a life.</summary>
    public int pendingReceiveStaminaCount { get; private set; }

    public void FacebookReadRequests() =>
        VZ_FacebookUtility.GetFacebookInfo("/me/apprequests?fields=from,message,to,data,created_time", Counted(HandleReadRequests));

    /// <summary>
    /// The count rises before the call and falls in HandleDeleteMessageAddStamina, so it covers
    /// only deletions still under way.
    /// </summary>
    public void DeleteMessage(string requestId, bool addStamina)
    {
        if (addStamina)
            pendingReceiveStaminaCount++;
        Api(HttpMethod.Delete, "/" + Uri.EscapeDataString(requestId), addStamina ? HandleDeleteMessageAddStamina : HandleDeleteMessage);
    }

    public void FacebookRequestStamina(IEnumerable<string> facebookIds)
    {
        // A copy, because EndAsking empties this list and the caller's must stay whole.
        pendingRequestStaminaList = [.. facebookIds];
        var request = Request(
            AskFor, ServerSettings.LivesObject, pendingRequestStaminaList, new TextId("Refill_Heart_Title"), new TextId("FB_MoreLife_Desc"));
        SendAppRequest(request, HandleRequestStaminaResult);
    }

    /// <summary>Each friend gets one life a day: those who have had theirs are removed from the caller's list.</summary>
    public void FacebookGrantStamina(List<string> ids)
    {
        // The caller's own list is changed: of A, B and C with A already noted, B and C remain,
        // and the send count rises by 2.
        ids.RemoveAll(Social.SendStaminaFacebookIds.Contains);
        // Noted before the request goes out; its result is only logged, so the record stands
        // either way.
        Social.SendStaminaFacebookIds.AddRange(ids);
        Social.Save();
        Status.SetSendLife(Status.GetSendLife() + ids.Count);
        if (ids.Count == 0)
            return;
        var request = Request(
            AppRequest.ActionType.Send, ServerSettings.LivesObject, ids, new TextId("Send_Lives_Title"), new TextId("Send_Lives_Desc"));
        SendAppRequest(request, HandleGrantStaminaResult);
    }

    public void FacebookRequestUnlock(IEnumerable<string> facebookIds, int world)
    {
        pendingRequestUnlockList = [.. facebookIds];
        var request = Request(
            AskFor, ServerSettings.UnlockObject, pendingRequestUnlockList, new TextId("UnlockLevel_Title"), new TextId("FB_UnlockLevel_Desc"));
        SendAppRequest(request with { Data = Digits(world) }, HandleRequestUnlockResult);
    }

    /// <summary>
    /// The world goes along as text in the request's data. Unlike granted lives, this is counted
    /// after success, in HandleGrantUnlockResult, and by 1 however many friends are named.
    /// </summary>
    public void FacebookGrantUnlock(IEnumerable<string> facebookIds, string world)
    {
        var request = Request(
            AppRequest.ActionType.Send, ServerSettings.UnlockObject, facebookIds, new TextId("UnlockLevel_Title"), new TextId("UnlockLevel_Desc"));
        SendAppRequest(request with { Data = world }, HandleGrantUnlockResult);
    }

    public void SendGainStamina() => ShareInformation("Gained stamina!", "I send you a stamina!", HandleFBResult);

    public void SendUnlockLevel() => ShareInformation("A level unlocked!", "I agree to unlock the level! Enjoy it!", HandleFBResult);

    /// <summary>Does nothing: an invitation needs recipients.</summary>
    public void InviteFriends() { }

    public void InviteFriends(IEnumerable<string> selected) => VZ_FacebookUtility.InviteFriends(
        [.. selected], SocialTerms.Translate(new TextId("Invite_Friend_Title")), SocialTerms.Translate(new TextId("Invite_Friend_Desc2")), HandleInviteFriend);

    private static AppRequest Request(AppRequest.ActionType action, string objectId, IEnumerable<string> to, TextId title, TextId message) =>
        new(SocialTerms.Translate(title), SocialTerms.Translate(message)) { Action = action, ObjectId = objectId, To = [.. to] };

    /// <summary>Keeps one request of each sender, the one listed last, and deletes the rest. A player in a team keeps none.</summary>
    private void HandleReadRequests(FacebookResult result)
    {
        if (ListOf(result) is not { } list)
            return;
        var senders = new HashSet<string>();
        var kept = new List<ReceivedRequest>();
        // Walking backwards meets each sender's last request first, and inserting at the front
        // restores the listed order: of A1, B1, A2, A1 is deleted while B1 and A2 are kept.
        // senders.Add stands last so that a request failing another test does not use up its
        // sender's place.
        foreach (var request in list.Select(ReceivedRequest.Read).OfType<ReceivedRequest>().Reverse())
            if (!Status.HaveTeamId() && request.From != null && request.Data.StartsWith("data_", StringComparison.Ordinal) && senders.Add(request.From.Id))
                kept.Insert(0, request);
            else
                DeleteMessage(request.Id, false);
        Social.RequestsList.Clear();
        // OrderBy is stable, so requests with the same time stay in listed order.
        Social.RequestsList.AddRange(kept.OrderBy(static request => request.CreatedTime));
    }

    private void HandleDeleteMessageAddStamina(FacebookResult result)
    {
        // Lowered before the check, since a failed deletion is over too.
        pendingReceiveStaminaCount--;
        if (!ResultValid(result))
            return;
        // The life is paid only after a successful deletion, so a request that still stands brings
        // none.
        Status.SetReceiveLife(Status.GetReceiveLife() + 1);
        VZ_UserItemManager.Instance.TryToAddStamina(1);
    }

    private void HandleRequestStaminaResult(FacebookResult result) => EndAsking(result, pendingRequestStaminaList, Social.RequestStaminaFacebookIds);

    private void HandleRequestUnlockResult(FacebookResult result) => EndAsking(result, pendingRequestUnlockList, Social.RequestUnlockFacebookIds);

    /// <summary>
    /// The pending list is the host's own field, so clearing it ends the request in progress; the
    /// asked list is the saved one that the caller has already added to. On success the asked list
    /// stays as it is, and nothing needs saving.
    /// </summary>
    private static void EndAsking(FacebookResult result, List<string> pending, List<string> asked)
    {
        if (!ResultValid(result))
        {
            asked.RemoveAll(pending.Contains);
            Social.Save();
        }
        pending.Clear();
    }

    private static void HandleGrantUnlockResult(FacebookResult result)
    {
        if (ResultValid(result))
            Status.SetSendUnlock(Status.GetSendUnlock() + 1);
    }

    private static void HandleDeleteMessage(FacebookResult result) => HandleFBResult(result);

    private static void HandleGrantStaminaResult(FacebookResult result) => HandleFBResult(result);

    private static void HandleInviteFriend(FacebookResult result) => HandleFBResult(result);

    /// <summary>For the calls on whose result nothing depends.</summary>
    private static void HandleFBResult(FacebookResult result)
    {
        // An empty text means no error. A failure is logged and changes nothing else.
        if (result.Error != "")
            Host.Current.Log.Info($"[NetworkHost] The social network says: {result.Error}");
    }
}
