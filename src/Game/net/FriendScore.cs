/// <summary>One row of a leaderboard, as the game server sends it.</summary>
public sealed class FriendScore
{
    public string UDID { get; set; } = "";
    public string Score { get; set; } = "";
}
