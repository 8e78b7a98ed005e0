using TamselFramework;

/// <summary>A command about one friend. The server echoes its fields, and the handler acts on the echo.</summary>
public abstract class FriendCmd : UploadCmd
{
    public string FriendUDID = "";

    protected FriendCmd(string id) => SetUploadCmd(id, normalRespond: false, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("FriendUDID", ref FriendUDID);

    protected sealed override void Reply(IArchive archive) => Request(archive);
}
