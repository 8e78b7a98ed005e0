using TamselFramework;

/// <summary>A friend, as the game server knows them.</summary>
public sealed class FriendInfo : ISerializable
{
    public string UDID = "";
    public string Name = "";

    /// <summary>The portrait's bytes as the JSON text of a list.</summary>
    public string IconData = "";

    /// <summary>The cleared level.</summary>
    public int Progress;

    public int TotalStar;
    public string ActiveTime = "";
    public string FacebookID = "";

    /// <summary>Set by the social manager; it doesn't travel.</summary>
    public List<byte> Icon = [];

    public void Serialize(IArchive archive)
    {
        archive.DoSomething("UDID", ref UDID);
        archive.DoSomething("Name", ref Name);
        archive.DoSomething("IconData", ref IconData);
        archive.DoSomething("Progress", ref Progress);
        archive.DoSomething("TotalStar", ref TotalStar);
        archive.DoSomething("ActiveTime", ref ActiveTime);
        archive.DoSomething("FacebookID", ref FacebookID);
    }
}
