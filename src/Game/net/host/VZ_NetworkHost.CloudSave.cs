using System.Collections;
using System.Text;
using System.Text.Json.Nodes;

/// <summary>
/// The cloud save. Every upload is also a question: the server stores the record, or answers with the one it keeps, and
/// <see cref="AutoChooseData"/> later takes the better of the two.
/// </summary>
public sealed partial class VZ_NetworkHost
{
    private const float UploadTimeOut = 10;
    private const int Stored = 0, ServerHasItsOwn = 6;

    /// <summary>An upload has ended, whichever way, or there was nothing to upload.</summary>
    public bool bHaveFetchedData;

    /// <summary>The server's record as JSON text while it waits for the choice, else empty.</summary>
    public string remoteSaving = "";

    /// <summary>The digest of the record that the server has, or is being sent.</summary>
    private string currentMD5 = "";

    private int uploadsUnderWay;
    private int choicesMade;
    private string? lastFault;

    public bool HaveFetchedData() => bHaveFetchedData;

    public bool HaveRemoteData() => remoteSaving != "";

    public string GetRemoteData() => remoteSaving;

    public void ResetRemote() => remoteSaving = "";

    public static long TryGetJsonLong(JsonObject record, string key) => record[key].Long() ?? 0;

    public static int TryGetJsonInt(JsonObject record, string key, int missing = 0) => record[key].Int() ?? missing;

    public static string TryGetJsonString(JsonObject record, string key) => record[key].Text() ?? "";

    public JsonObject GetCurrentLocalSave() => new()
    {
        ["ProjectName"] = ServerSettings.ProductWord,
        ["Token"] = "",
        ["UInfo"] = new JsonObject
        {
            ["UDID"] = Status.GetCurrentUserFBId(),
            ["MaxLevel_TB"] = Status.GetClearedLevel(),
            ["DataID_TB"] = Status.GetDataId(),
            ["Misc_TB"] = CloudRecord.Write(),
        },
    };

    /// <param name="force">Sends it even when it is unchanged, and asks the server to take it in place of another device's.</param>
    public void UploadAllUserData(bool force)
    {
        if (!Status.FBIdExsits())
        {
            bHaveFetchedData = true;
            return;
        }

        var record = GetCurrentLocalSave();
        var digest = DigestUtility.MD5(Encoding.ASCII.GetBytes(CompactJson.Write(record))).ToUpperInvariant();
        if (digest == currentMD5 && !force)
        {
            // While an upload is under way, only its answer may end the wait.
            bHaveFetchedData |= uploadsUnderWay == 0;
            return;
        }

        currentMD5 = digest;
        record["UInfo"]!["MD5"] = digest;
        if (force)
            record["ForceSave"] = true;
        StartRoutine(crUpdateAllUserData(CompactJson.Write(record)));
    }

    public IEnumerator crUpdateAllUserData(string recordText)
    {
        var (digest, choicesBefore) = (currentMD5, choicesMade);
        var call = new ServerCall("/liteapi/save_user_data", recordText, timeOut: UploadTimeOut);
        uploadsUnderWay++;
        while (call.KeepWaiting())
            yield return null;
        uploadsUnderWay--;
        bHaveFetchedData = true;

        var reply = call.ReadReply();
        var code = reply.At("error").Int();
        if (code != Stored && currentMD5 == digest)
            currentMD5 = "";

        // A choice was made while this upload was under way. Choosing again from its stale answer would undo the play since.
        if (choicesBefore != choicesMade)
            yield break;
        if (call.IsTooLarge)
            Reject("it is too large");
        else if (code == ServerHasItsOwn && UsableMisc(reply.At("userData")) != null)
            remoteSaving = CompactJson.Write(reply.At("userData"));
    }

    /// <summary>Keeps the better of the local record and the one in <see cref="remoteSaving"/>, here and on the server.</summary>
    public void AutoChooseData()
    {
        var remote = HaveRemoteData() ? UsableMisc(JsonReading.Parse(remoteSaving)) : null;
        ResetRemote();
        if (remote is null)
            return;

        choicesMade++;
        var remoteWins = CloudRecord.IsAheadOfLocal(remote);
        if (remoteWins)
            OverwriteData(remote);
        UploadAllUserData(true);
        if (!remoteWins)
            return;
        Bus.Raise(new ResourceUpdateEvent());
        Bus.Raise(new UpdateLevelEvent());
    }

    /// <param name="misc">A record in which <see cref="CloudRecord.FindFault"/> has found nothing.</param>
    public void OverwriteData(JsonObject misc)
    {
        using (new HeldSaves())
            CloudRecord.Restore(misc);
        Bus.Raise(new UpdateTicketEvent());
        Bus.Raise(new UpdatePackSaleEvent());
    }

    private JsonObject? UsableMisc(JsonNode? userData)
    {
        var misc = userData.At("Misc") as JsonObject;
        if ((misc is null ? "it is missing" : CloudRecord.FindFault(misc)) is not { } fault)
        {
            lastFault = null;
            return misc;
        }
        Reject(fault);
        return null;
    }

    /// <summary>A login uploads twice and a purchase again; the same fault is logged once.</summary>
    private void Reject(string fault)
    {
        if (fault != lastFault)
            Host.Current.Log.Error($"[NetworkHost] The server's record is not used: {fault}.");
        lastFault = fault;
    }
}
