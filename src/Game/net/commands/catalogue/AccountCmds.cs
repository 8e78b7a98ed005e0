/*
 * Defines the commands that fetch or change the player's account data, read notices and report
 * purchases. Making one sets its id and takes the current user id into UDID; the remaining request
 * fields are filled before it is sent. PlayerCmd.Serialize then serves both directions: going out
 * it writes UDID and calls Request, coming back it calls Reply, which puts the answer into the
 * command's own fields. The commands don't store the answer in the player's status themselves. The
 * texts given to DoSomething are the keys of the protocol, so renaming a field is harmless to it
 * but changing a text is not.
 */
using TamselFramework;

// The player's id, name, portrait and link to the social network; notices and purchases.

public sealed class FetchUDIDCmd : FetchCmd
{
    public string IconData = "";
    public int Progress;
    public int TotalStar;
    public string DID = "";

    public FetchUDIDCmd() => SetFetchCmd("fetchudid", multi: false);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("IconData", ref IconData);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("TotalStar", ref TotalStar);
        archive.DoSomething("DID", ref DID);
    }

    /// <summary>
    /// UDID goes out as the id that the constructor took from Status and is overwritten here by the
    /// server's answer. Code that compares the two must keep the first one before the reply is
    /// read.
    /// </summary>
    protected override void Reply(IArchive archive) => archive.DoSomething("UDID", ref UDID);
}

public sealed class FetchDIDCmd : FetchCmd
{
    public string DID = "";

    public FetchDIDCmd() => SetFetchCmd("fetchdid", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("DID", ref DID);
}

public sealed class FetchUserInfoCmd : FetchCmd
{
    public string Name = "";
    public string IconData = "";
    public int Progress;
    public int TotalStar;
    public List<string> FriendIDs = [];

    public FetchUserInfoCmd() => SetFetchCmd("fetchuserinfo", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("Name", ref Name);
        archive.DoSomething("IconData", ref IconData);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("TotalStar", ref TotalStar);
        // The list goes without ref, so the archive fills the list made with the command and can't
        // put another in its place.
        archive.DoSomething("FriendIDs", FriendIDs);
    }
}

public sealed class FetchServerTimeCmd : FetchCmd
{
    public string TimeStamp = "";

    public FetchServerTimeCmd() => SetFetchCmd("fetchservertime", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("TimeStamp", ref TimeStamp);
}

public sealed class ChangePortraitCmd : UploadCmd
{
    /// <summary>
    /// Read when the command is made, even before the constructor's body runs. A portrait chosen
    /// after that is sent only if this field is set again.
    /// </summary>
    public string IconData = Status.GetIconData();

    /// <summary>
    /// With normalRespond true the reply key is the shared "normalcmd_respond" and not
    /// "changeportrait_respond". That fits because the class has no Reply of its own.
    /// </summary>
    public ChangePortraitCmd() => SetUploadCmd("changeportrait", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("IconData", ref IconData);
}

public sealed class ChangeNameCmd : UploadCmd
{
    public string NewName = "";

    public ChangeNameCmd() => SetUploadCmd("changename", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("NewName", ref NewName);
}

public sealed class LinkToSocialCmd : UploadCmd
{
    public string SocialType = "";
    public string SocialId = "";

    /// <summary>
    /// The reply key is "linktosocial_respond", although this class takes no fields of its own from
    /// the reply.
    /// </summary>
    public LinkToSocialCmd() => SetUploadCmd("linktosocial", normalRespond: false, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("SocialType", ref SocialType);
        archive.DoSomething("SocialId", ref SocialId);
    }
}

/// <summary>Asks whose account this is; the reply's "UDID" is empty when it is nobody's.</summary>
public sealed class LinkFromSocialCmd : FetchCmd
{
    public string SocialType = "";
    public string SocialId = "";

    public LinkFromSocialCmd() => SetFetchCmd("linkfromsocial", multi: false);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("SocialType", ref SocialType);
        archive.DoSomething("SocialId", ref SocialId);
    }

    /// <summary>
    /// Until this has run, UDID still holds the sender's own id, so it says nothing about the
    /// social account before a successful reply.
    /// </summary>
    protected override void Reply(IArchive archive) => archive.DoSomething("UDID", ref UDID);
}

public sealed class FetchNoticeCmd : FetchCmd
{
    public string Version = "";
    public int Progress;
    public string Lang = "";
    public string LastNoticeID = "";
    public List<NoticeData> Data = [];

    public FetchNoticeCmd() => SetFetchCmd("fetchnotice", multi: false);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("Version", ref Version);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("Lang", ref Lang);
        archive.DoSomething("LastNoticeID", ref LastNoticeID);
    }

    protected override void Reply(IArchive archive) => archive.DoSomething("Data", Data);
}

/// <summary>"verified" 0 is a good purchase, so a reply that lacks it must not read as 0.</summary>
public sealed class PurchaseItemCmd : UploadCmd
{
    public string ItemId = "";
    public string ReceiptId = "";
    public string Platform = "";
    public ReceiptData receiptData = new();
    public string ProjectName = "";
    public int verified = -1;

    /// <summary>
    /// Several purchases may be in flight at once, so one slow answer doesn't hold up the next; the
    /// uuid tells them apart.
    /// </summary>
    public PurchaseItemCmd() => SetUploadCmd("purchaseitem", normalRespond: false, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("ItemId", ref ItemId);
        archive.DoSomething("ReceiptId", ref ReceiptId);
        archive.DoSomething("Platform", ref Platform);
        archive.DoSomething("receiptData", receiptData);
        archive.DoSomething("ProjectName", ref ProjectName);
    }

    /// <summary>
    /// The server's ItemId and ReceiptId replace the ones that were sent, so a handler reads the
    /// verdict together with the purchase it belongs to.
    /// </summary>
    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("ItemId", ref ItemId);
        archive.DoSomething("ReceiptId", ref ReceiptId);
        archive.DoSomething("verified", ref verified);
    }
}
