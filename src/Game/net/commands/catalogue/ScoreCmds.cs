/*
 * Declares the commands that upload a score and fetch the scores of friends or of a ranking.
 * Request names the fields that go out and Reply those that come back, so a name has to match the
 * server's on both ways. Text fields are passed by ref and can be replaced, while the lists are
 * passed without it and have to be filled in place.
 */
using TamselFramework;

// The scores of a level. Here level and score travel as decimal text.

public sealed class UpdateScoreCmd : UploadCmd
{
    public string LevelId = "";
    public string Score = "";

    public UpdateScoreCmd() => SetUploadCmd("updatescore", normalRespond: false, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("LevelId", ref LevelId);
        archive.DoSomething("Score", ref Score);
    }

    protected override void Reply(IArchive archive) => archive.DoSomething("LevelId", ref LevelId);
}

public sealed class FetchFriendsScoreCmd : FetchCmd
{
    public string LevelId = "";
    public List<string> FriendIDs = [];
    public List<FriendScore> Scores = [];

    public FetchFriendsScoreCmd() => SetFetchCmd("fetchfriendsscore", multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("LevelId", ref LevelId);
        archive.DoSomething("FriendIDs", FriendIDs);
    }

    protected override void Reply(IArchive archive)
    {
        // NetworkHandler.Execute reads a reply into a new command, not the one that was sent. The
        // handler therefore knows the level of these scores only from what the reply echoes.
        archive.DoSomething("LevelId", ref LevelId);
        archive.DoSomething("Scores", Scores);
    }
}

public sealed class FetchRankCmd : FetchCmd
{
    public string LevelId = "";
    public List<FriendScore> Scores = [];

    public FetchRankCmd() => SetFetchCmd("fetchrank", multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("LevelId", ref LevelId);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("LevelId", ref LevelId);
        archive.DoSomething("Scores", Scores);
    }
}
