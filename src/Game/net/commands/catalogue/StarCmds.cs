/*
 * Declares the fetch and upload commands for level stars and chapter star rewards, apart or both
 * together. The fetch commands hold bytes that Reply fills, and the upload commands hold ints that
 * Request sends. Two of the uploads take their lists from Levels while they are constructed,
 * whereas the combined upload starts empty and depends on its creator to fill it.
 */
using TamselFramework;

// Stars and chapter rewards. The stars of the levels travel under "KitchenStoreUnlockTimes": that is where the server looks for them.

public sealed class FetchUserChapterStarRewardCmd : FetchCmd
{
    public List<byte> UserChapterStarReward = [];

    public FetchUserChapterStarRewardCmd() => SetFetchCmd("fetchuseruserchapterStarreward", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("UserChapterStarReward", UserChapterStarReward);
}

public sealed class UploadUserChapterStarRewardCmd : UploadCmd
{
    /// <summary>
    /// The initializer runs with every construction: for a command to send, for registration, and
    /// for the command into which Execute reads a reply. Levels must therefore be usable by the
    /// time NetworkHandlers.RegisterAll runs.
    /// </summary>
    public List<int> UserChapterStarReward = [.. Levels.GetChapterStarReward()];

    public UploadUserChapterStarRewardCmd() => SetUploadCmd("uploaduseruserchapterStarreward", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("UserChapterStarReward", UserChapterStarReward);
}

public sealed class FetchUserLevelDataCmd : FetchCmd
{
    public List<byte> UserLevelStarNums = [];
    public List<byte> UserChapterStarReward = [];

    public FetchUserLevelDataCmd() => SetFetchCmd("fetchuserleveldata", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("KitchenStoreUnlockTimes", UserLevelStarNums);
        archive.DoSomething("UserChapterStarReward", UserChapterStarReward);
    }
}

public sealed class UploadUserLevelDataCmd : UploadCmd
{
    /// <summary>
    /// Unlike the two single uploads, this one starts with empty lists, and they go out as they are
    /// unless they are set before sending.
    /// </summary>
    public List<int> UserLevelStarNums = [];
    public List<int> UserChapterStarReward = [];

    public UploadUserLevelDataCmd() => SetUploadCmd("uploaduserleveldata", normalRespond: true, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("KitchenStoreUnlockTimes", UserLevelStarNums);
        archive.DoSomething("UserChapterStarReward", UserChapterStarReward);
    }
}

public sealed class FetchUserLevelStarNumsCmd : FetchCmd
{
    public List<byte> UserLevelStarNums = [];

    public FetchUserLevelStarNumsCmd() => SetFetchCmd("fetchuserlevelstarnums", multi: false);

    /// <summary>
    /// Drops the level numbers and keeps the values in the order in which the dictionary yields
    /// them. Levels 1 and 3 with 3 and 2 stars, yielded in that order, give [3, 2], with no place
    /// for level 2.
    /// </summary>
    public void SetUserLevelStarNums(IReadOnlyDictionary<int, byte> starsByLevel) => UserLevelStarNums = [.. starsByLevel.Values];

    protected override void Reply(IArchive archive) => archive.DoSomething("KitchenStoreUnlockTimes", UserLevelStarNums);
}

public sealed class UploadUserLevelStarNumsCmd : UploadCmd
{
    public List<int> UserLevelStarNums = [.. Levels.GetLevelStarNums()];

    public UploadUserLevelStarNumsCmd() => SetUploadCmd("uploaduserlevelstarnums", normalRespond: true, multi: true);

    /// <summary>
    /// Replaces the list taken from Levels at construction, widening the bytes to ints.
    /// </summary>
    public void SetUserLevelStarNums(IReadOnlyDictionary<int, byte> starsByLevel) => UserLevelStarNums = [.. starsByLevel.Values];

    protected override void Request(IArchive archive) => archive.DoSomething("KitchenStoreUnlockTimes", UserLevelStarNums);
}
