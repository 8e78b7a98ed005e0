/// <summary>A move that the player could make.</summary>
public sealed class PotentialSwitch
{
    public static readonly PotentialSwitch Tmp = new();

    /// <summary>The item that it makes.</summary>
    public NodeType ItemType = NodeType.Normal;

    public FastVector2Int MatchPositionTo;
    public FastVector2Int MatchPositionFrom;
    public List<FastVector2Int> MatchList = [];

    /// <summary>The cells that a hint shows, the tapped one first.</summary>
    public List<QZ_NerraBlockInstance> HighlightBlocks = [];

    public PotentialSwitch() { }

    public PotentialSwitch(PotentialSwitch other)
    {
        (ItemType, MatchPositionTo, MatchPositionFrom) = (other.ItemType, other.MatchPositionTo, other.MatchPositionFrom);
        MatchList = [.. other.MatchList];
        HighlightBlocks = [.. other.HighlightBlocks];
    }

    public void Clear()
    {
        ItemType = NodeType.None;
        MatchList.Clear();
        HighlightBlocks.Clear();
    }
}
