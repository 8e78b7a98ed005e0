using Quarvel.LevelData;

/// <summary>One area of a board: the rectangle that is played, in cells, and what it asks for.</summary>
public sealed class QZ_SubLevelData
{
    public Rect Rect;
    public List<LevelTarget> Targets = [];
}
