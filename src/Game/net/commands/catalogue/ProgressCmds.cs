/*
 * Defines the commands that carry the player's progress, as one bundle or value by value. Most
 * uploads with fields copy their values from Status when they are made, so they send the state of
 * that moment and not of the send. A fetch only keeps the answer in its fields; putting it into
 * the game is a separate step, which AllUserDatas.Apply does for the bundle. UploadUserStatusCmd
 * is the upload whose fields must be filled from outside.
 */
using TamselFramework;

// The player's progress on the server: all at once, or value by value.

public sealed class UploadAllUserDatasCmd : UploadCmd
{
    /// <summary>
    /// These four initializers run at creation, also when ProtocolFactoryBase makes the command by
    /// its id. The status and level managers must therefore be ready before that.
    /// </summary>
    public string DID = Status.GetDeviceID();
    public int TotalStar = AllUserDatas.TotalStar;
    public int Progress = Status.GetClearedLevel();
    /// <summary>
    /// This is JSON as text inside the command's own JSON, so the receiver has to parse it a second
    /// time.
    /// </summary>
    public string DataJson = AllUserDatas.Write();

    /// <summary>
    /// With multi false, no second bundle may go out while one is in flight.
    /// </summary>
    public UploadAllUserDatasCmd() => SetUploadCmd("uploadalluserdatas", normalRespond: true, multi: false);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("DID", ref DID);
        archive.DoSomething("TotalStar", ref TotalStar);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("DataJson", ref DataJson);
    }
}

public sealed class FetchAllUserDatasCmd : FetchCmd
{
    public string IconData = "";
    public int Progress;
    /// <summary>
    /// Empty until the reply is read. AllUserDatas.Apply takes this text and changes nothing if one
    /// of its eight keys is missing or unreadable, while Progress and IconData lie outside that
    /// check.
    /// </summary>
    public string DataJson = "";

    public FetchAllUserDatasCmd() => SetFetchCmd("fetchalluserdatas", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("IconData", ref IconData);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("DataJson", ref DataJson);
    }
}

public sealed class FetchMainLevleCmd : FetchCmd
{
    public int Progress;

    /// <summary>
    /// The id becomes the last part of the address and finds the handler, so its spelling is part
    /// of the protocol.
    /// </summary>
    public FetchMainLevleCmd() => SetFetchCmd("fetchmainlevle", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("Progress", ref Progress);
}

public sealed class UploadMainLevleCmd : UploadCmd
{
    /// <summary>
    /// The cleared level at creation; clearing another level before the send doesn't change it.
    /// </summary>
    public int Progress = Status.GetClearedLevel();

    public UploadMainLevleCmd() => SetUploadCmd("uploadmainlevle", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("Progress", ref Progress);
}

public sealed class FetchStarRewardIDCmd : FetchCmd
{
    public int StarRewardID;

    public FetchStarRewardIDCmd() => SetFetchCmd("fetchstarrewardid", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("StarRewardID", ref StarRewardID);
}

public sealed class UploadStarRewardIDCmd : UploadCmd
{
    /// <summary>
    /// Copied from Status at creation, as in the bundle, where AllUserDatas.Write puts the same
    /// value under the same key.
    /// </summary>
    public int StarRewardID = Status.GetGainedStarReward();

    public UploadStarRewardIDCmd() => SetUploadCmd("uploadstarrewardid", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("StarRewardID", ref StarRewardID);
}

public sealed class FetchUnlockWorldCmd : FetchCmd
{
    public int UnlockWorld;

    public FetchUnlockWorldCmd() => SetFetchCmd("fetchunlockworld", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("UnlockWorld", ref UnlockWorld);
}

public sealed class UploadUnlockWorldCmd : UploadCmd
{
    public int UnlockWorld = Status.GetUnlockWorld();

    public UploadUnlockWorldCmd() => SetUploadCmd("uploadunlockworld", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("UnlockWorld", ref UnlockWorld);
}

public sealed class FetchUserStatusCmd : FetchCmd
{
    public int Progress;
    public int UnlockWorld;
    public int StarRewardID;
    public int KitchenUnlockIndex;
    public int KitchenStoreUnlockTimes;

    public FetchUserStatusCmd() => SetFetchCmd("fetchuserstatus", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("UnlockWorld", ref UnlockWorld);
        archive.DoSomething("StarRewardID", ref StarRewardID);
        archive.DoSomething("KitchenUnlockIndex", ref KitchenUnlockIndex);
        archive.DoSomething("KitchenStoreUnlockTimes", ref KitchenStoreUnlockTimes);
    }
}

public sealed class UploadUserStatusCmd : UploadCmd
{
    /// <summary>
    /// All five start at 0 and none is read from Status, unlike in the single uploads. Fill every
    /// one, because Request sends them all and a forgotten one goes out as 0.
    /// </summary>
    public int Progress;
    public int UnlockWorld;
    public int StarRewardID;
    public int KitchenUnlockIndex;
    public int KitchenStoreUnlockTimes;

    /// <summary>
    /// The id itself ends in "cmd", so the request key is "uploaduserstatuscmd_request".
    /// </summary>
    public UploadUserStatusCmd() => SetUploadCmd("uploaduserstatuscmd", normalRespond: true, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("UnlockWorld", ref UnlockWorld);
        archive.DoSomething("StarRewardID", ref StarRewardID);
        archive.DoSomething("KitchenUnlockIndex", ref KitchenUnlockIndex);
        archive.DoSomething("KitchenStoreUnlockTimes", ref KitchenStoreUnlockTimes);
    }
}

public sealed class FetchUserItemsCmd : FetchCmd
{
    /// <summary>
    /// The reply is read for values alone, without the item ids that AllUserDatas writes beside
    /// them as "UserItemsKeys".
    /// </summary>
    public List<int> UserItemsValues = [];

    public FetchUserItemsCmd() => SetFetchCmd("fetchuseritems", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("UserItemsValues", UserItemsValues);
}

public sealed class UploadUserItemsCmd : UploadCmd
{
    public UploadUserItemsCmd() => SetUploadCmd("uploaduseritems", normalRespond: true, multi: true);
}
