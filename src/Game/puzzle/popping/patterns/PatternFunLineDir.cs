/// <summary>A line from the base to the edge of the board, or one that runs beside it.</summary>
/// <param name="offset">How many columns to the right of the base, or rows above it, the line runs.</param>
public sealed class PatternFunLineDir(bool isVer, QZ_NerraScene.PuzzleDir dir, int offset) : QZ_PatternFunc
{
    public override bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode)
    {
        var (start, cell) = (GetStart(baseBlock), compareNode.Coord);
        return (isVer ? cell.x == start.x : cell.y == start.y)
            && (cell == start || QZ_NerraDirUtility.GetDir(start, cell) == dir);
    }

    public override int GetIndex(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode)
    {
        var way = compareNode.Coord - GetStart(baseBlock);
        return Math.Abs(isVer ? way.y : way.x);
    }

    private FastVector2Int GetStart(QZ_NerraBlockInstance baseBlock) =>
        baseBlock.Coord + (isVer ? new FastVector2Int(offset, 0) : new FastVector2Int(0, offset));
}
