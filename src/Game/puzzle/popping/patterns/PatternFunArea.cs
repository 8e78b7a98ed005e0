/// <summary>A block of rows, each as wide as its range says, with the base in the middle.</summary>
public sealed class PatternFunArea : QZ_PatternFunc
{
    private readonly HashSet<int> _matchCoordList = [];

    /// <param name="offset">How far above the base each row lies.</param>
    /// <param name="range">How many cells each row covers.</param>
    public PatternFunArea(QZ_NerraBlockInstance block, int[] offset, int[] range)
    {
        var board = block.ParentBoard;
        for (var i = 0; i < offset.Length; i++)
        {
            var (y, half) = (block.Coord.y + offset[i], range[i] / 2);
            for (var x = block.Coord.x - half; x <= block.Coord.x + half; x++)
                if (board.IsCoordValid(x, y))
                    _matchCoordList.Add(board.CoordToIndex(x, y));
        }
    }

    public override bool Compare(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => _matchCoordList.Contains(compareNode.Index);

    public override int GetIndex(QZ_NerraBlockInstance baseBlock, QZ_NerraBlockInstance compareNode) => GetRing(baseBlock, compareNode);
}
