/*
 * Refuses layers whose strength is out of range, hidden cells without ice, and random popsicles
 * that find no room. Check makes the three tests in turn and reports through the level. The last
 * test is a recursive search in Fits, which asks IsFree about the cells. Has also serves the node
 * and target rules.
 */
using Quarvel.LevelData;

namespace Content;

/// <summary>What lies on cells and tiles.</summary>
internal static class LayerRules
{
    /// <summary>Each is a stage to draw; the number of a wall says on which sides it stands.</summary>
    private static readonly Dictionary<PopableElementType, int> MostPoints = new()
    {
        [PopableElementType.Ice] = 2, [PopableElementType.FoodBag] = 2, [PopableElementType.Jelly] = 4,
        [PopableElementType.Chain] = 2, [PopableElementType.Chain2] = 2, [PopableElementType.SpreadingIce] = 1, [PopableElementType.Brick] = 3,
    };

    public static void Check(LevelText level, QZ_GameLevelData board)
    {
        // Equal layers are judged once, so a mistake repeated over many cells gives one report. A
        // type missing from the table has no upper limit, only the lower one of 1.
        foreach (var layer in board.PuzzleBlocks.SelectMany(cell => cell.BlockStatus!).DistinctBy(layer => layer.ToString()))
            if (layer.Param < 1 || layer.Param > MostPoints.GetValueOrDefault(layer.Type, int.MaxValue))
                level.Refuse(layer, $"{layer.Type} can't have the strength {layer.Param}");

        foreach (var cell in board.PuzzleBlocks.Where(cell => Has(cell, PopableElementType.Hidden) && !Has(cell, PopableElementType.Ice)).Take(1))
            level.Refuse(cell.InitProp, "a popsicle must lie under ice with all its cells");

        if (!Fits(board, 0, []))
            level.Refuse(board, "the random popsicles don't fit under the ice");
    }

    public static bool Has(BlockData cell, PopableElementType layer) => cell.BlockStatus!.Exists(config => config.Type == layer);

    /// <summary>Whether the random popsicles from this one on find room beside the cells taken.</summary>
    private static bool Fits(QZ_GameLevelData board, int popsicle, HashSet<BlockData> taken)
    {
        // Every popsicle has a place, which also makes an empty list fit.
        if (popsicle == board.RandomPopsicleSizeList.Count)
            return true;
        var size = board.RandomPopsicleSizeList[popsicle];
        foreach (var (x, y, _) in LevelText.Cells(board))
        {
            // Without this test a popsicle over the edge would pass, because the query below only
            // finds cells that exist. With width 8 and size 2, x = 6 is the last start.
            if (x + size.X > board.Width || y + size.Y > board.Height)
                continue;
            var cells = LevelText.Cells(board).Where(cell => cell.X >= x && cell.X < x + size.X && cell.Y >= y && cell.Y < y + size.Y);
            // Each deeper call gets its own set, so a failed attempt needs no undoing before the
            // next place is tried.
            if (cells.All(cell => IsFree(cell.Cell) && !taken.Contains(cell.Cell)) && Fits(board, popsicle + 1, [.. taken, .. cells.Select(cell => cell.Cell)]))
                return true;
        }
        return false;
    }

    private static bool IsFree(BlockData cell) =>
        Has(cell, PopableElementType.Ice) && !Has(cell, PopableElementType.Hidden) && !Has(cell, PopableElementType.NoHidden);
}
