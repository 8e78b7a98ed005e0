/*
 * Checks that teleports pair up and that no cell can feed itself. Check first collects the entries
 * by id, then looks up each exit among them, and at last gives the same entries to FindLoop. That
 * walks against the fall, from a cell to its sources, so a teleport exit leads to its entry.
 */
using Quarvel.LevelData;
using static QZ_NerraScene;

namespace Content;

/// <summary>Teleports, and the ways by which nodes fall.</summary>
internal static class TeleportRules
{
    public static void Check(LevelText level, QZ_GameLevelData board)
    {
        // Must be complete before exits are checked, since an entry may come later on the board
        // than its exit.
        var entries = new Dictionary<int, BlockData>();
        foreach (var (_, _, cell) in LevelText.Cells(board))
            if (EntryId(cell) is var id and not -1 && !entries.TryAdd(id, cell))
                level.Refuse(cell.InitProp, $"two teleports begin with the id {id}");

        foreach (var (_, _, cell) in LevelText.Cells(board))
            if (ExitId(cell) is var id and not -1 && !entries.ContainsKey(id))
                level.Refuse(cell.InitProp, $"the teleport {id} has an exit but no entry");

        if (FindLoop(board, entries) is { } looping)
            level.Refuse(looping, "nodes would fall in a circle through a cell of this row");
    }

    /// <summary>
    /// The group of its own field goes before the older-style pair of type and group; -1 means that
    /// the cell is no entry.
    /// </summary>
    private static int EntryId(BlockData cell) =>
        cell.TeleportInGroup != -1 ? cell.TeleportInGroup : cell.TeleType == TeleportType.In ? cell.TeleGroup : -1;

    private static int ExitId(BlockData cell) =>
        cell.TeleportOutGroup != -1 ? cell.TeleportOutGroup : cell.TeleType == TeleportType.Out ? cell.TeleGroup : -1;

    /// <summary>Goes from each cell to those from which it pulls, straight or through a teleport.</summary>
    private static BlockData? FindLoop(QZ_GameLevelData board, Dictionary<int, BlockData> entries)
    {
        var places = LevelText.Cells(board).ToDictionary(cell => cell.Cell, cell => (cell.X, cell.Y));
        // Cells proven free of loops. It is shared by all starts, so no cell is searched twice.
        var done = new HashSet<BlockData>();
        return board.PuzzleBlocks.Find(cell => Returns(cell, []));

        bool Returns(BlockData cell, HashSet<BlockData> way)
        {
            if (!LevelRules.IsPlayed(cell) || done.Contains(cell))
                return false;
            // The cell is already on the path that led here, so the path has closed.
            if (!way.Add(cell))
                return true;
            if (Sources(cell).Any(source => Returns(source, way)))
                return true;
            way.Remove(cell);
            done.Add(cell);
            return false;
        }

        IEnumerable<BlockData> Sources(BlockData cell)
        {
            // A cell without an exit asks for -1, which is never a key because entries leave it
            // out.
            if (entries.TryGetValue(ExitId(cell), out var entry))
                yield return entry;
            // Directions beyond Right in the enum are ignored.
            foreach (var way in cell.dropPrioritys.Where(way => way.Dir <= PuzzleDir.Right))
            {
                var step = QZ_NerraDirUtility.ToVector2(way.Dir);
                var (x, y) = (places[cell].X + (int)step.X, places[cell].Y + (int)step.Y);
                if (x >= 0 && x < board.Width && board.GetBlock(x, y) is { } source)
                    yield return source;
            }
        }
    }
}
