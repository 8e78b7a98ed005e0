using TamselFramework;

/// <summary>One row of a leaderboard. Commands carry only its id and its score.</summary>
public sealed class FriendScore : ISerializable
{
    public string UDID = "";
    public string Score = "";

    /// <summary>The address of the portrait.</summary>
    public string Image = "";

    public string Name = "";

    /// <summary>The score as a number; 0 in a row that a command has brought.</summary>
    public int ScoreNumber;

    public void Serialize(IArchive archive)
    {
        archive.DoSomething("UDID", ref UDID);
        archive.DoSomething("Score", ref Score);
    }
}
