/*
 * Refuses things whose content is missing or can't be held. Gifts share one set with a fixed
 * number, which CheckGifts looks at; other holders name a set in their own cell, and CheckHolder
 * takes these one by one. Both go on after a bad entry, so a single set can give several problems.
 */
using Quarvel.LevelData;

namespace Content;

/// <summary>The drop sets of things that hold something: gifts, surprise boxes, planets and colour rockets.</summary>
internal static class ContentRules
{
    /// <summary>Where the content of gifts stands.</summary>
    private const int GiftSet = 101;

    public static void Check(LevelText level, QZ_GameLevelData board, PuzzleTables tables)
    {
        CheckGifts(level, board, tables);
        // Ten equal boxes with the same set are looked at once, so that a mistake in the set isn't
        // reported ten times.
        foreach (var holder in board.PuzzleBlocks.Where(IsHolder).DistinctBy(cell => (cell.InitProp, cell.DropSetId)))
            CheckHolder(level, board, holder, tables);
    }

    /// <summary>
    /// Holders in cells that aren't played need no content and are passed over.
    /// </summary>
    private static bool IsHolder(BlockData cell) => cell.InitProp.Type switch
    {
        NodeType.SurpriseBox or NodeType.Jupiter or NodeType.ColorRocket => LevelRules.IsPlayed(cell),
        _ => false,
    };

    private static void CheckGifts(LevelText level, QZ_GameLevelData board, PuzzleTables tables)
    {
        // If the set is there, its entries are checked even on a board without gifts. If not, that
        // matters only when a gift stands on the board or a drop set can give one, and the first
        // such place is reported.
        if (board.DropSet.GetDropConfig(GiftSet) is { } set)
        {
            foreach (var entry in set.DropList)
                if (entry.Type != DropSetSubType.Node || !tables.IsMade(entry.ProbilityData.Prop.Type))
                    level.Refuse(set, $"a gift can't hold {DropWords.Write(entry, set.DropType)}");
        }
        else if (board.PuzzleBlocks.Find(cell => cell.InitProp.Type == NodeType.Gift) is { } gift)
            level.Refuse(gift.InitProp, $"gifts need the set {GiftSet}");
        else if (board.DropSet.Drops.Find(drops => drops.DropList.Exists(entry => entry.ProbilityData.Prop.Type == NodeType.Gift)) is { } giving)
            level.Refuse(giving, $"gifts need the set {GiftSet}");
    }

    private static void CheckHolder(LevelText level, QZ_GameLevelData board, BlockData holder, PuzzleTables tables)
    {
        var node = holder.InitProp;
        // A box whose group is listed here draws from the sets of the group and needs none of its
        // own. GroupRules checks that there are enough of them.
        if (node.Type == NodeType.SurpriseBox && board.RandomSurpriseBoxCount.Exists(group => group.ConfigId == holder.PreSetGroupID))
            return;
        if (board.DropSet.Drops.Find(drops => drops.Id == holder.DropSetId) is not { } set)
        {
            level.Refuse(node, $"{node.Type} needs a set: there is none {holder.DropSetId}");
            return;
        }
        foreach (var entry in set.DropList)
        {
            var kind = entry.ProbilityData.Prop.Type;
            // An entry must be a node, not a group, and one that the tables count as made. HV1 is
            // let through for surprise boxes alone, whatever the tables say.
            if (entry.Type != DropSetSubType.Node || !(tables.IsMade(kind) || (kind == NodeType.HV1 && node.Type == NodeType.SurpriseBox)))
                level.Refuse(set, $"{node.Type} can't hold {DropWords.Write(entry, set.DropType)}");
            else if (node.Type == NodeType.ColorRocket && entry.ProbilityData.Prop.Value == NodeValue.None)
                level.Refuse(set, "each entry of a colour rocket needs a colour");
        }
        // Entries are counted, not different colours: a set with 3 entries needs a rocket with 3
        // hit points, even if two share a colour.
        if (node.Type == NodeType.ColorRocket && node.HitPoint != set.DropList.Count)
            level.Refuse(node, $"a colour rocket has a hit point for each of its {set.DropList.Count} colours");
    }
}
