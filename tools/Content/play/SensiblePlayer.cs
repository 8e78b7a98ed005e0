/*
 * Picks the next cell to tap by giving every possible tap a score. The static Choose builds a new
 * player for each decision; its constructor rates all cells once, and the private Choose compares
 * item blasts with groups on that basis. Use rates a group and its neighbours, Blast rates the
 * reach of an item, and both add up the values from Worth. What counts as wanted comes from the
 * open targets of the running game, so the ratings hold only for the present board.
 */
using static QZ_GameTargetType;

namespace Content;

/// <summary>
/// A simple but sensible person: taps what helps most with the open targets at once. Sets items off where they hit what is
/// wanted, two together when they lie side by side, and likes to make them.
/// </summary>
public sealed class SensiblePlayer
{
    // What one hit is worth, where a wanted tile is worth 1.
    private const float Layer = 2, Obstacle = 3, Way = 1.5f, InTheWay = 0.4f, Tile = 0.1f;

    /// <summary>An item must do more than a group would, since it can wait.</summary>
    private const float Patience = 2;

    /// <summary>
    /// Only active cells with a node; whatever else the board holds is left out of every sum.
    /// </summary>
    private readonly List<QZ_NerraBlockInstance> cells;
    /// <summary>
    /// Has a value for each of the cells above. Groups and neighbours may include others, so Use
    /// reads it with a default of 0.
    /// </summary>
    private readonly Dictionary<QZ_NerraBlockInstance, float> worth;

    private SensiblePlayer(QZ_NerraBoard board)
    {
        cells = board.Blocks.Where(static cell => cell.IsActiveSceneBlock() && cell.StayingNode != null).ToList();
        worth = cells.ToDictionary(static cell => cell, Worth);
    }

    /// <summary>The cell to tap, or none when nothing can be tapped.</summary>
    public static QZ_NerraBlockInstance? Choose(QZ_NerraBoard board) => new SensiblePlayer(board).Choose();

    private QZ_NerraBlockInstance? Choose()
    {
        // Cells of groups already rated, so that a group is not made and rated again from each
        // member.
        var seen = new HashSet<QZ_NerraBlockInstance>();
        var (best, most) = ((QZ_NerraBlockInstance?)null, float.MinValue);
        foreach (var cell in cells)
        {
            var node = cell.StayingNode!;
            if (!cell.CanAllStatuesSwitch() || !node.CanAllPopableSwitch() || seen.Contains(cell))
                continue;
            // An item whose blast is worth 5 scores 3, so a group worth 3.5 goes first.
            if (node.IsItemNode())
                Consider(cell, Blast(cell, Together(cell)) - Patience);
            else if (node.IsNormalNode() && QZ_NerraPopGroupChanger.Instance.MakeGroup(cell, out var item, false) is { } group)
            {
                seen.UnionWith(group.Where(static member => member.CanAllStatuesSwitch()));
                var use = Use(group);
                // Without an item any cell of the group does the same. With one, each place is
                // rated, and a tenth of the blast from there mostly decides between places of the
                // same group.
                if (item == NodeType.None)
                    Consider(cell, use);
                else
                    foreach (var place in group.Where(static place => place.CanAllStatuesSwitch() && place.StayingNode!.CanAllPopableSwitch()))
                        Consider(place, use + Value(item) + Blast(place, item) / 10);
            }
        }
        return best;

        void Consider(QZ_NerraBlockInstance cell, float use)
        {
            // Ties go to the cell met first. The start value is so low that a negative score still
            // wins when nothing better exists: an item that hits nothing scores -2 and is tapped.
            if (use > most)
                (best, most) = (cell, use);
        }
    }

    /// <summary>What a group hits, and what it hits beside it.</summary>
    private float Use(List<QZ_NerraBlockInstance> group)
    {
        var colour = group[0].StayingNode!.Value;
        var use = group.Sum(cell => worth.GetValueOrDefault(cell));
        // Grass in the group makes its bare cells valuable: with 2 grassy cells out of 5, the
        // other 3 add 6.
        if (IsOpen(ClearGrass) && group.Exists(HasGrass))
            use += Layer * group.Count(static cell => !HasGrass(cell));

        // An obstacle of several parts counts once, by the first part that is hit. This relies on
        // its parts returning the same sibling object.
        var wholes = new HashSet<object>();
        foreach (var beside in QZ_ExtraPopListFinder.InitExtraPopList(group))
            if (IsHitFromBeside(beside, colour) && (beside.StayingNode!.GetSiblingNodes() is not { } parts || wholes.Add(parts)))
                use += worth.GetValueOrDefault(beside);
        return use;
    }

    /// <summary>
    /// Adds up the cells within reach, without the starting cell. Types with a Cross also get the
    /// best cell of the board on top: four neighbours at 0.1 and a best cell of 3 make 3.4. The
    /// maximum can't fail, as a blast is only rated while going through a list that isn't empty.
    /// </summary>
    private float Blast(QZ_NerraBlockInstance from, NodeType item)
    {
        var colour = from.StayingNode!.Value;
        var hit = cells.Where(cell => cell != from && Reaches(item, cell.Coord.x - from.Coord.x, cell.Coord.y - from.Coord.y, colour == cell.StayingNode!.Value)).Sum(cell => worth[cell]);
        return item is NodeType.Cross or NodeType.Merged_Cross_Cross or NodeType.Merged_HV1_Cross or NodeType.Merged_Area3_Cross
            ? hit + worth.Values.Max() : hit;
    }

    /// <summary>
    /// x and y are distances from the item. The default is a 5 by 5 square without its corners: (2,
    /// 1) adds up to 3 and is hit, (2, 2) adds up to 4 and is not.
    /// </summary>
    private static bool Reaches(NodeType item, int x, int y, bool isSameColour) => item switch
    {
        NodeType.H1 => y == 0,
        NodeType.V1 => x == 0,
        NodeType.Merged_HV1 => x == 0 || y == 0,
        NodeType.Merged_HV3 or NodeType.Merged_HV1_Cross => Math.Abs(x) <= 1 || Math.Abs(y) <= 1,
        NodeType.Cross => Math.Abs(x) + Math.Abs(y) == 1,
        NodeType.Merged_Area5 or NodeType.Merged_Area3_Cross or NodeType.Merged_Cross_Cross => Math.Abs(x) <= 3 && Math.Abs(y) <= 3,
        NodeType.All => isSameColour,
        NodeType.Merged_All_All or NodeType.Merged_All_Changing => true,
        _ => Math.Abs(x) <= 2 && Math.Abs(y) <= 2 && Math.Abs(x) + Math.Abs(y) < 4,
    };

    /// <summary>As what an item goes off: with the one beside it, or alone.</summary>
    private static NodeType Together(QZ_NerraBlockInstance cell)
    {
        // Falls back to the item's own type when no item lies beside it or the two don't merge. A
        // SuperGun on either side is settled before the merge is asked and counts as reaching the
        // whole board.
        var item = cell.StayingNode!;
        if (QZ_NerraPopGroupChanger.FindHighestItemNeighbor(cell, false)?.StayingNode is not { } partner)
            return item.Type;
        if (item.Type == NodeType.SuperGun || partner.Type == NodeType.SuperGun)
            return NodeType.Merged_All_All;
        return QZ_NodeTypeUtils.TryMergeToItem(item, [item, partner]) is not NodeType.None and var both ? both : item.Type;
    }

    /// <summary>What it is good for to have an item.</summary>
    private static float Value(NodeType item) => item switch
    {
        NodeType.H1 or NodeType.V1 => 3,
        NodeType.Area3 or NodeType.Cross => 5,
        _ => 8,
    };

    /// <summary>What a hit on a cell is worth, from its outermost layer down.</summary>
    private static float Worth(QZ_NerraBlockInstance cell)
    {
        // Every layer that an open target wants adds 2, on the cell and on the node alike,
        // whatever its strength. A wanted tile under wanted ice is worth 1 + 2 = 3.
        var node = cell.StayingNode!;
        var sum = WorthOf(node);
        foreach (var layer in cell.PuzzleStatuses)
            sum += layer is QZ_NerraState && IsOpen(layer.PopableType) ? Layer : 0;
        foreach (var layer in node.PuzzleStatuses)
            sum += layer is QZ_NerraState && IsOpen(layer.PopableType) ? Layer : 0;
        return sum;
    }

    /// <summary>
    /// Items are tested first and count half of what making them is worth, so an H1 in a blast
    /// gives 1.5. An unwanted tile below a collectable gives 0.1 + 1.5 = 1.6, more than a wanted
    /// one elsewhere. A collectable itself gives 0, wanted or not.
    /// </summary>
    private static float WorthOf(QZ_NerraNodeInstance node)
    {
        if (node.IsItemNode())
            return Value(node.Type) / 2;
        var isWanted = IsOpen(TargetOf(node));
        if (node.IsNormalNode())
            return (isWanted ? 1 : Tile) + (IsUnderCollectable(node.StayingBlock!) ? Way : 0);
        return node.IsDropCollectNode() ? 0 : isWanted ? Obstacle : InTheWay;
    }

    /// <summary>
    /// The colour only matters for nodes that react to a tap beside them; one with a colour needs
    /// the same colour. Jelly, wallpaper and Chain2 count for a group of any colour.
    /// </summary>
    private static bool IsHitFromBeside(QZ_NerraBlockInstance cell, NodeValue colour) =>
        cell.StayingNode is { } node
        && (node.BasicProp.PopMethodTypeByNeighBour.HasFlag(EliminateType.PlayerClick) && (node.Value == NodeValue.None || node.Value == colour)
            || cell.IsJellyStayingBlock() || cell.IsWallPaperStayingBlock() || cell.PuzzleStatuses.Contains(PopableElementType.Chain2));

    /// <summary>
    /// Looks up the column until there is no neighbour; empty cells and obstacles on the way don't
    /// end the search.
    /// </summary>
    private static bool IsUnderCollectable(QZ_NerraBlockInstance cell)
    {
        for (var above = cell; above != null; above = above.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Up))
            if (above.StayingNode is { } node && node.IsDropCollectNode())
                return true;
        return false;
    }

    private static bool HasGrass(QZ_NerraBlockInstance cell) => cell.PuzzleStatuses.Contains(PopableElementType.Grass);

    /// <summary>
    /// Asks the running game for what is still left, so a target that has been met stops adding
    /// worth.
    /// </summary>
    private static bool IsOpen(QZ_GameTargetType target) => PlayedLevel.Scene.GetTargetCount(target) > 0;

    /// <summary>
    /// Ice also counts while popsicles are sought, since they lie under it, and jelly while
    /// cherries are, since it holds them. Grass gives false here because Use rates it by the group.
    /// </summary>
    private static bool IsOpen(PopableElementType layer) => layer switch
    {
        PopableElementType.Ice => IsOpen(ClearIce) || IsOpen(FindHidden),
        PopableElementType.SpreadingIce => IsOpen(SpreadingIce),
        PopableElementType.Jelly => IsOpen(Jelly) || IsOpen(Cherry),
        PopableElementType.Chain => IsOpen(Chain),
        PopableElementType.Chain2 => IsOpen(Chain2),
        PopableElementType.WaterDrop => IsOpen(WaterDrop),
        PopableElementType.WaterDrop2 => IsOpen(WaterDrop2),
        _ => false,
    };

    /// <summary>
    /// Names the target for nodes whose type differs from it, such as a Launcher for WaterDrop; the
    /// rest is left to the game's own table.
    /// </summary>
    private static QZ_GameTargetType TargetOf(QZ_NerraNodeInstance node) => node.Type switch
    {
        NodeType.Launcher => WaterDrop,
        NodeType.Launcher2 => WaterDrop2,
        NodeType.SubSnowMan => SnowMan,
        NodeType.SubBoulder => Boulder,
        NodeType.SubRobot => Diamond,
        NodeType.SubPCornBox or NodeType.SubPCornBar => PopCorn,
        NodeType.Jupiter => DiscolorBall,
        NodeType.MusicBoxEmpty => MusicBox,
        _ => QZ_TargetToNodeTypeConfiguration.GetTargetType(node),
    };
}
