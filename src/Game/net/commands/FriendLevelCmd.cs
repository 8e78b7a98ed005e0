using TamselFramework;

/// <summary>A command about one friend and one level.</summary>
public abstract class FriendLevelCmd(string id) : FriendCmd(id)
{
    public int LevelId;

    protected override void Request(IArchive archive)
    {
        base.Request(archive);
        archive.DoSomething("LevelId", ref LevelId);
    }
}
