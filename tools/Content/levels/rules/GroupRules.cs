/*
 * Checks the numbers that tie cells together. First the cells of larger things, vines and crackers
 * are grouped by PreSetGroupID, and each number must stand for one thing of one kind and, where it
 * has a fixed shape, of the right size. Then come the groups from which cherries, music and
 * surprise boxes are drawn, whose numbers must be above 0 as well.
 */
using System.Numerics;
using Quarvel.LevelData;

namespace Content;

/// <summary>Cells that belong together by a number: things of several cells, vines, crackers, and cells that are drawn from.</summary>
internal static class GroupRules
{
    private const int PizzaPieces = 4;

    /// <summary>
    /// Kinds that must fill a square of 2 x 2 cells; vines and crackers share a number, too, but
    /// may have any shape.
    /// </summary>
    private static readonly NodeType[] FourCells = [NodeType.SubRobot, NodeType.SubBoulder, NodeType.SubSnowMan, NodeType.SubPCornBox];

    public static void Check(LevelText level, QZ_GameLevelData board)
    {
        var things = LevelText.Cells(board)
            .Where(cell => FourCells.Contains(cell.Cell.InitProp.Type) || cell.Cell.InitProp.Type is NodeType.SubVine or NodeType.Cracker)
            .GroupBy(cell => cell.Cell.PreSetGroupID);
        foreach (var thing in things)
        {
            var (_, _, first) = thing.First();
            // The order matters: the later cases look only at the type of the first cell, which
            // speaks for the whole thing once mixed kinds are ruled out. Cells that share a number
            // below 1 form one group and are refused together.
            if (thing.Key < 1)
                level.Refuse(first.InitProp, $"{first.InitProp.Type} needs a PreSetGroupID above 0");
            else if (thing.Any(cell => cell.Cell.InitProp.Type != first.InitProp.Type))
                level.Refuse(first.InitProp, $"the PreSetGroupID {thing.Key} belongs to two kinds of things");
            else if (FourCells.Contains(first.InitProp.Type) && !IsSquare([.. thing.Select(cell => new Vector2(cell.X, cell.Y))]))
                level.Refuse(first, $"{first.InitProp.Type} {thing.Key} is not 2 x 2 cells large");
            else if (first.InitProp.Type == NodeType.SubSnowMan && thing.Sum(cell => cell.Cell.InitProp.HitPoint) > PizzaPieces)
                level.Refuse(first.InitProp, $"a pizza has {PizzaPieces} pieces, one for each hit point of its four cells");
            // Stands outside the chain above, so a thing can be refused for its shape and for this
            // as well.
            if (board.RandomCherryCount.Exists(cherries => (int)cherries.X == thing.Key))
                level.Refuse(first.InitProp, $"the PreSetGroupID {thing.Key} belongs to random cherries");
        }

        if (board.RandomCherryCount.Concat(board.RandomMusicCount).Any(group => group.X < 1)
            || board.RandomSurpriseBoxCount.Exists(group => group.ConfigId < 1))
            level.Refuse(board, "groups to draw from have numbers above 0");
        foreach (var group in board.RandomSurpriseBoxCount)
        {
            var boxes = board.PuzzleBlocks.Count(cell => cell.InitProp.Type == NodeType.SurpriseBox && cell.PreSetGroupID == group.ConfigId);
            // There must be a set for each box: 3 boxes with 2 sets are refused, while sets left
            // over do no harm.
            if (boxes > group.DropSetIds.Count)
                level.Refuse(board, $"{boxes} surprise boxes of group {group.ConfigId} share {group.DropSetIds.Count} sets");
        }
    }

    /// <summary>
    /// Each cell of a board comes once, so four cells that span two columns and two rows must fill
    /// the square. Three in a corner fail by their count, four in a line by their span.
    /// </summary>
    private static bool IsSquare(List<Vector2> cells) =>
        cells.Count == 4 && cells.Max(cell => cell.X) - cells.Min(cell => cell.X) == 1 && cells.Max(cell => cell.Y) - cells.Min(cell => cell.Y) == 1;
}
