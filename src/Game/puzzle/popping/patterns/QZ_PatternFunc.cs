/// <summary>Says which cells an item reaches, and in which order.</summary>
public abstract class QZ_PatternFunc
{
    /// <summary>Whether the cell belongs to the pattern around the base.</summary>
    public abstract bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode);

    /// <summary>The step in which the cell is hit, 0 first.</summary>
    public virtual int GetIndex(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => 0;

    /// <summary>The number of the square ring around the base in which the cell lies.</summary>
    protected static int GetRing(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode)
    {
        var way = compareNode.Coord - baseBlock.Coord;
        return Math.Max(Math.Abs(way.x), Math.Abs(way.y));
    }
}
