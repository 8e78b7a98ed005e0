/*
 * Checks that drop sets are sound and that generators can live on them. Sets can name other sets
 * by number, so Within follows these references, and CheckSet judges all that a generator can
 * reach through them. Check goes through the limits and all sets first, used or not, and then
 * through the generators. It doesn't stop at a refusal, so the later steps must cope with sets
 * that are missing or contain themselves.
 */
using Quarvel.LevelData;

namespace Content;

/// <summary>Generators and what comes out of them.</summary>
internal static class GeneratorRules
{
    public static void Check(LevelText level, QZ_GameLevelData board, PuzzleTables tables)
    {
        foreach (var limit in board.DropLimit.limits.Concat(board.DropLimit.totalLimits))
            if (limit.Prop.Type == NodeType.Normal)
                level.Refuse(limit, "plain tiles can't be limited: a limit counts all colours together");

        foreach (var set in board.DropSet.Drops)
        {
            // The lookup gives one set for a number, so when two share it, at least one of them
            // gets the other back.
            if (board.DropSet.GetDropConfig(set.Id) != set)
                level.Refuse(set, $"there are two sets {set.Id}");
            // Looks for a way back to the set from each set that it names. If 1 names 2 and 2
            // names 1, the sets within 2 are 2 and 1, so 1 is refused, and 2 likewise in its turn.
            foreach (var entry in set.DropList.Where(entry => entry.Type == DropSetSubType.Group))
                if (board.DropSet.GetDropConfig(entry.GroupID) is not { } inner)
                    level.Refuse(set, $"there is no set {entry.GroupID}");
                else if (Within(board, inner).Contains(set))
                    level.Refuse(set, "the set contains itself");
        }

        foreach (var (_, _, cell) in LevelText.Cells(board).Where(cell => cell.Cell.Generating))
        {
            if (cell.InvalidBlock)
                level.Refuse(cell.InitProp, "a generator can't be a hole");
            if (cell.InitProp.Type != NodeType.None)
                level.Refuse(cell.InitProp, "a generator can't hold a node from the start");
        }
        // Generators with -1 name no set and are left out. Grouping by set checks each set once,
        // however many generators use it.
        foreach (var group in LevelText.Cells(board).Where(cell => cell.Cell is { Generating: true, DropSetId: not -1 }).GroupBy(cell => cell.Cell.DropSetId))
            if (board.DropSet.GetDropConfig(group.Key) is { } set)
                CheckSet(level, board, set, tables);
            else
                level.Refuse(group.First().Cell.InitProp, $"there is no set {group.Key}");
    }

    /// <summary>The set and all sets inside it, each once.</summary>
    public static HashSet<DropSetConfig> Within(QZ_GameLevelData board, DropSetConfig set)
    {
        var all = new HashSet<DropSetConfig>();
        var open = new Stack<DropSetConfig>([set]);
        // Add is false for a set that was seen before, which ends the walk even when sets contain
        // each other. Numbers without a set are passed over here, as Check reports them.
        while (open.TryPop(out var next))
            if (all.Add(next))
                foreach (var entry in next.DropList.Where(entry => entry.Type == DropSetSubType.Group))
                    if (board.DropSet.GetDropConfig(entry.GroupID) is { } inner)
                        open.Push(inner);
        return all;
    }

    private static void CheckSet(LevelText level, QZ_GameLevelData board, DropSetConfig set, PuzzleTables tables)
    {
        var all = Within(board, set);
        // One plain tile with a weight above 0, in the set or anywhere inside it, is enough.
        var neverDry = all.Any(inner => inner.DropList.Exists(entry =>
            entry is { Type: DropSetSubType.Node, ProbilityData: { ForceWeight: > 0, Prop.Type: NodeType.Normal } }));
        if (!neverDry)
            level.Refuse(set, "the set can run dry: it needs a plain tile");

        // Each kind is reported once for each set that gives it. Entries that are groups come out
        // as None and are skipped, since the sets they name are in the list themselves.
        foreach (var inner in all)
            foreach (var kind in inner.DropList.Select(Kind).Distinct())
                if (kind == NodeType.None)
                    continue;
                else if (!tables.IsMade(kind))
                    level.Refuse(inner, $"{kind} is no node, so a generator can't give it");
                else if (!tables.CanFall(kind))
                    level.Refuse(inner, $"{kind} can't fall, so a generator can't give it");
    }

    /// <summary>
    /// The kind of node that an entry gives, or None if it only points to another set.
    /// </summary>
    private static NodeType Kind(DropSetTypeData entry) => entry.Type switch
    {
        DropSetSubType.Node => entry.ProbilityData.Prop.Type,
        DropSetSubType.DropCollect => entry.DropCollectConfig.Prop.Type,
        _ => NodeType.None,
    };
}
