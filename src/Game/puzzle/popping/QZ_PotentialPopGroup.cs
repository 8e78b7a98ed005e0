/// <summary>Finds a move that the player could make.</summary>
public static class QZ_PotentialPopGroup
{
    /// <summary>One step down, left, up and right.</summary>
    public static readonly IReadOnlyList<FastVector2Int> DirectionList = [new(0, -1), new(-1, 0), new(0, 1), new(1, 0)];

    /// <summary>The first group, column by column from below, or else the first item, or none.</summary>
    public static PotentialSwitch? GetPotentialSwitch(QZ_NerraBoard board)
    {
        foreach (var block in Switchable(board))
            if (block.StayingNode!.IsNormalNode() && QZ_NerraPopGroupChanger.Instance.MakeGroup(block, out _, false) is { } group)
                return new PotentialSwitch { MatchPositionTo = block.Coord, MatchPositionFrom = block.Coord, HighlightBlocks = group };
        return GetItemSwitch(board);
    }

    public static PotentialSwitch? GetItemSwitch(QZ_NerraBoard board)
    {
        foreach (var block in Switchable(board))
            if (block.StayingNode!.IsItemNode())
                return new PotentialSwitch { MatchPositionTo = block.Coord, MatchPositionFrom = block.Coord };
        return null;
    }

    private static IEnumerable<QZ_NerraBlockInstance> Switchable(QZ_NerraBoard board)
    {
        var rect = board.ActiveRect;
        for (var x = rect.xMin; x < rect.xMax; x++)
            for (var y = rect.yMin; y < rect.yMax; y++)
                if (board.GetBlock(x, y) is { StayingNode: { } node } block && node.CanAllPopableSwitch() && block.CanAllStatuesSwitch())
                    yield return block;
    }
}
