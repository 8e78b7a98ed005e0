/*
 * Checks the size of a board, where its played cells lie and how its areas enclose them. A board
 * that is too large is refused at once and not looked at further; all later rules work on the
 * played cells alone. Each area must be exactly the box around the played cells in it, and each
 * played cell must lie in an area.
 */
using Engine;
using Quarvel.LevelData;

namespace Content;

/// <summary>The size of a board and the places of its areas.</summary>
internal static class GridRules
{
    private const int MaxSize = 11;
    private const int MaxPlayedColumns = 9;

    public static void Check(LevelText level, QZ_GameLevelData board)
    {
        if (board.Width > MaxSize || board.Height > MaxSize)
        {
            level.Refuse(board, $"the grid has {board.Width} x {board.Height} cells; {MaxSize} x {MaxSize} is the most");
            return;
        }
        var played = LevelText.Cells(board).Where(cell => LevelRules.IsPlayed(cell.Cell)).ToList();
        // Counts just the columns that have a played cell: with cells only at x 1 and x 9, that
        // makes two.
        if (played.Select(cell => cell.X).Distinct().Count() > MaxPlayedColumns)
            level.Refuse(board, $"more than {MaxPlayedColumns} columns are played; the screen has no room for them");
        // Reports the first such cell only, or a whole row at the edge would fill the list.
        foreach (var (_, _, cell) in played.Where(cell => IsRing(board, cell.X, cell.Y)).Take(1))
            level.Refuse(cell, "the outermost cells can't be played: the frame is drawn there");
        if (!board.InitSet.List.Exists(colour => colour.ForceWeight > 0))
            level.Refuse(board, "the board has no colours");

        // An area that is too wide fails like one that is too narrow. One without played cells is
        // compared with an empty Rect.
        foreach (var area in board.SubLevelDatas)
            if (Box(played.Where(cell => Holds(area, cell.X, cell.Y))) != area.Rect)
                level.Refuse(area, "the area is not the box around its played cells");
        foreach (var (_, _, cell) in played.Where(cell => !board.SubLevelDatas.Any(area => Holds(area, cell.X, cell.Y))).Take(1))
            level.Refuse(cell, "a played cell of this row belongs to no area");
    }

    /// <summary>
    /// The upper edges lie outside, to fit the sizes from Box: an area from x 2 with width 3 holds
    /// 2, 3 and 4, but not 5.
    /// </summary>
    public static bool Holds(QZ_SubLevelData area, int x, int y) =>
        x >= area.Rect.Min.X && x < area.Rect.Max.X && y >= area.Rect.Min.Y && y < area.Rect.Max.Y;

    private static bool IsRing(QZ_GameLevelData board, int x, int y) =>
        x == 0 || y == 0 || x == board.Width - 1 || y == board.Height - 1;

    private static Rect Box(IEnumerable<(int X, int Y, BlockData)> cells)
    {
        var all = cells.ToList();
        // Min and Max throw on an empty list.
        if (all.Count == 0)
            return default;
        var (x, y) = (all.Min(cell => cell.X), all.Min(cell => cell.Y));
        // The 1 is added because both end cells belong to the box: from 2 to 4 are 4 - 2 + 1 = 3
        // cells.
        return new Rect(new(x, y), new(all.Max(cell => cell.X) - x + 1, all.Max(cell => cell.Y) - y + 1));
    }
}
