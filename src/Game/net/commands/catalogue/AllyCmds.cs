/*
 * Defines paired fetch and upload commands for ally values, either both lists at once or one list
 * at a time. A fetch adds nothing to the common request fields and fills its lists in Reply; an
 * upload sends its lists in Request and gets the shared plain reply.
 */
using TamselFramework;

// What the server keeps of allies. No flow of the game sends these.

public sealed class FetchUserAllyCmd : FetchCmd
{
    public List<int> UserAllyExps = [];
    public List<int> UserAllySkillIndexes = [];

    public FetchUserAllyCmd() => SetFetchCmd("fetchuserally", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("UserAllyExps", UserAllyExps);
        archive.DoSomething("UserAllySkillIndexes", UserAllySkillIndexes);
    }
}

public sealed class UploadUserAllyCmd : UploadCmd
{
    /// <summary>
    /// Both lists start empty and aren't read from the player's data here, so they have to be
    /// filled between making the command and sending it.
    /// </summary>
    public List<int> UserAllyExps = [];
    public List<int> UserAllySkillIndexes = [];

    public UploadUserAllyCmd() => SetUploadCmd("uploaduserally", normalRespond: true, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("UserAllyExps", UserAllyExps);
        archive.DoSomething("UserAllySkillIndexes", UserAllySkillIndexes);
    }
}

public sealed class FetchUserAllyExpsCmd : FetchCmd
{
    public List<int> UserAllyExps = [];

    public FetchUserAllyExpsCmd() => SetFetchCmd("fetchuserallyexps", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("UserAllyExps", UserAllyExps);
}

public sealed class UploadUserAllyExpsCmd : UploadCmd
{
    /// <summary>
    /// These are long values, while UploadUserAllyCmd sends the same key from a list of int. Code
    /// that fills both needs a conversion.
    /// </summary>
    public List<long> UserAllyExps = [];

    public UploadUserAllyExpsCmd() => SetUploadCmd("uploaduserallyexps", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("UserAllyExps", UserAllyExps);
}

public sealed class FetchUserAllySkillIndexesCmd : FetchCmd
{
    public List<int> UserAllySkillIndexes = [];

    /// <summary>
    /// With multi false, a second fetch of this id may not go out while one is in flight.
    /// </summary>
    public FetchUserAllySkillIndexesCmd() => SetFetchCmd("fetchuserallyskillindexes", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("UserAllySkillIndexes", UserAllySkillIndexes);
}

public sealed class UploadUserAllySkillIndexesCmd : UploadCmd
{
    public List<int> UserAllySkillIndexes = [];

    public UploadUserAllySkillIndexesCmd() => SetUploadCmd("uploaduserallyskillindexes", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("UserAllySkillIndexes", UserAllySkillIndexes);
}
