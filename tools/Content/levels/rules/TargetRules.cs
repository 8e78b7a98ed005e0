/*
 * Checks that a level asks for something it can count and show. The public Check goes through the
 * areas of each board, hands each to the private one, and then counts the targets of the whole
 * level. GrassArea finds the one area of a board in which grass may be asked for.
 */
using Quarvel.LevelData;

namespace Content;

/// <summary>What a level asks for.</summary>
internal static class TargetRules
{
    /// <summary>As many places as the display has.</summary>
    private const int MaxShown = 4;

    /// <summary>
    /// These are held to the last area when the level has a single board.
    /// </summary>
    private static readonly QZ_GameTargetType[] Collectables =
        [QZ_GameTargetType.DropCollect, QZ_GameTargetType.DropCollect2, QZ_GameTargetType.DropCollect3, QZ_GameTargetType.DropCollect4];

    public static void Check(LevelText level, PuzzleTables tables)
    {
        foreach (var board in level.Data.Boards)
        {
            if (board.SubLevelDatas.Length == 0)
                level.Refuse(board, "the board has no area");
            foreach (var area in board.SubLevelDatas)
                Check(level, board, area, tables);
        }
        // DropOut takes no place on the display, so a level with nothing else shows 0 and is
        // refused.
        var shown = level.Data.GetTargets().Count(target => target.Type != QZ_GameTargetType.DropOut);
        if (shown is 0 or > MaxShown)
            level.Refuse(level.Data, $"the level shows {shown} kinds of targets; it must be 1 to {MaxShown}");
    }

    private static void Check(LevelText level, QZ_GameLevelData board, QZ_SubLevelData area, PuzzleTables tables)
    {
        if (area.Targets.Count == 0)
            level.Refuse(area, "the area has no target");
        foreach (var target in area.Targets)
        {
            if (target.Count < 1)
                level.Refuse(target, $"{target.Type} must be at least 1");
            // Find returns the first target of this type, so the complaint falls on a later one.
            if (area.Targets.Find(other => other.Type == target.Type) != target)
                level.Refuse(target, $"{target.Type} stands twice in one area");
            if (!tables.HasTarget(target.Type))
                level.Refuse(target, $"{target.Type} has no row in {PuzzleTables.TargetsFile}");
            if (level.Data.Boards.Length == 1 && Collectables.Contains(target.Type) && area != board.SubLevelDatas[^1])
                level.Refuse(target, $"{target.Type} is counted in the last area only");
            // Without grass in any area GrassArea is null, which differs from every area, so the
            // target is refused then too.
            if (target.Type == QZ_GameTargetType.ClearGrass && area != GrassArea(board))
                level.Refuse(target, "grass is counted in the first area that holds some");
        }
    }

    /// <summary>
    /// The order of the areas decides, not the order of the cells.
    /// </summary>
    private static QZ_SubLevelData? GrassArea(QZ_GameLevelData board) =>
        Array.Find(board.SubLevelDatas, area => LevelText.Cells(board).Any(cell =>
            GridRules.Holds(area, cell.X, cell.Y) && LayerRules.Has(cell.Cell, PopableElementType.Grass)));
}
