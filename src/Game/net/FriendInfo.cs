/// <summary>A friend, as the game server knows him.</summary>
public sealed class FriendInfo
{
    public string UDID { get; set; } = "";
    public string Name { get; set; } = "";
    public string IconData { get; set; } = "";
    public int Progress { get; set; }
    public int TotalStar { get; set; }
    public string ActiveTime { get; set; } = "";
    public string FacebookID { get; set; } = "";
    public List<byte> Icon { get; set; } = [];
}
