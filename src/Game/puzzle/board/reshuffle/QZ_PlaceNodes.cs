using MarloFramework;
using PuzzleDir = QZ_NerraScene.PuzzleDir;

/// <summary>Looks for cells on which tiles would be one swap away from a pattern.</summary>
public static class QZ_PlaceNodes
{
    /// <summary>The first cells that the check accepts, or none. The search starts at a random pattern and a random cell.</summary>
    public static List<QZ_NerraBlockInstance>? GetPotentialPlace(
        IReadOnlyList<MatchPattern> patternList, Predicate<List<QZ_NerraBlockInstance>> check, QZ_NerraBoard board)
    {
        DrumoRandom.Dump();
        var rect = board.ActiveRect;
        var first = DrumoRandom.Range(0, patternList.Count);
        var sx = DrumoRandom.Range(rect.xMin, rect.xMax);
        var sy = DrumoRandom.Range(rect.yMin, rect.yMax);
        var cells = new List<QZ_NerraBlockInstance>();
        for (var step = 0; step < patternList.Count; step++)
            for (var column = 0; column < rect.width; column++)
                for (var row = 0; row < rect.height; row++)
                {
                    var point = new FastVector2Int(
                        MathUtility.Repeat(sx + column, rect.xMin, rect.width), MathUtility.Repeat(sy + row, rect.yMin, rect.height));
                    if (GetPotentialPlaceIn(patternList[(first + step) % patternList.Count], point, check, board, cells).Count > 0)
                        return cells;
                }
        return null;
    }

    /// <summary>
    /// Fills the list with the cells of a pattern at one point, one of them replaced by the neighbour from which its tile would
    /// come. It is left empty when the check accepts none.
    /// </summary>
    public static List<QZ_NerraBlockInstance> GetPotentialPlaceIn(
        MatchPattern matchPattern, FastVector2Int matchPoint, Predicate<List<QZ_NerraBlockInstance>> check, QZ_NerraBoard board,
        List<QZ_NerraBlockInstance> resultList)
    {
        resultList.Clear();
        var (offsets, gaps) = matchPattern;
        if (!offsets.All(offset => QZ_MatchHelper.IsLegalBlock(matchPoint + offset, board)))
            return resultList;

        var first = DrumoRandom.Range(0, gaps.Count);
        resultList.AddRange(offsets.Select(offset => board.GetBlock(matchPoint + offset)!));
        for (var step = 0; step < gaps.Count; step++)
        {
            var to = matchPoint + gaps[(first + step) % gaps.Count];
            var index = resultList.IndexOf(board.GetBlock(to)!);
            foreach (var way in QZ_PotentialPopGroup.DirectionList)
            {
                if (!CanMatchFromPoint(matchPoint, offsets, to, to + way, board, QZ_NerraSwitchHelper.ConvertPointToDir(way)))
                    continue;
                resultList[index] = board.GetBlock(to + way)!;
                if (check(resultList))
                    return resultList;
                resultList[index] = board.GetBlock(to)!;
            }
        }
        resultList.Clear();
        return resultList;
    }

    public static bool NotInPattern(IReadOnlyList<FastVector2Int> pattern, FastVector2Int fromPoint, FastVector2Int matchPoint) =>
        pattern.All(offset => matchPoint + offset != fromPoint);

    /// <summary>Whether a swap could bring a tile from outside the pattern to one of its cells.</summary>
    /// <param name="dir">From the pattern's cell to the one outside.</param>
    public static bool CanMatchFromPoint(
        FastVector2Int matchPoint, IReadOnlyList<FastVector2Int> patternList, FastVector2Int matchToPoint, FastVector2Int matchFromPoint,
        QZ_NerraBoard board, PuzzleDir dir) =>
        NotInPattern(patternList, matchFromPoint, matchPoint) && board.IsCoordActive(matchFromPoint)
        && QZ_MatchHelper.IsCanMoveBlock(matchToPoint, board) && QZ_MatchHelper.IsCanMoveBlock(matchFromPoint, board)
        && board.GetBlock(matchToPoint)!.CanMoveInDir(board.GetBlock(matchFromPoint)!, dir);
}
