/*
 * Picks the next tap for an automatic player by giving each possible tap a score. The constructor
 * takes a snapshot of the board and works out what a hit on each cell and each tile is worth
 * against the open targets. Choose then scores groups with Use, plus the best group left after
 * Fall, and items with Blast, and keeps the highest. The snapshot is not updated, so a new player
 * is built for each choice.
 */
using static QZ_GameTargetType;
using Cell = QZ_NerraBlockInstance;
using Nodes = System.Collections.Generic.Dictionary<QZ_NerraBlockInstance, QZ_NerraNodeInstance>;

namespace Gallery;

/// <summary>
/// A simple but sensible person: taps what helps most with the open targets, with a glance at the tap after it. Sets items off
/// where they hit what is wanted, two together when they lie side by side, and likes to make them.
/// </summary>
public sealed class SensiblePlayer
{
    // What one hit is worth, where a wanted tile is worth 1.
    private const float Layer = 2.5f, Obstacle = 3.5f, Way = 1.5f, Covers = 2, InTheWay = 0.8f, Tile = 0.1f;

    /// <summary>How much the best tap after this one counts.</summary>
    private const float Later = 0.7f;

    /// <summary>How much it counts what an item would hit where it is made: most of that moves on before it goes off.</summary>
    private const float Place = 0.1f;

    /// <summary>
    /// The occupied, active cells at the start. Fall works on copies, so this one stays as it was.
    /// </summary>
    private readonly Nodes board;
    /// <summary>
    /// Has an entry for each cell of the board. Fall moves tiles only among these cells, so lookups
    /// also hold for the copies.
    /// </summary>
    private readonly Dictionary<Cell, Cell[]> neighbours;

    /// <summary>What a hit is worth that reaches all layers of a cell, and what stands there.</summary>
    private readonly Dictionary<Cell, float> layers;
    /// <summary>
    /// Keyed by tile and not by cell, because a tile takes its worth along when it falls, while
    /// layers stay with the cell. A tile may stand in one cell only, or building the dictionary
    /// throws.
    /// </summary>
    private readonly Dictionary<QZ_NerraNodeInstance, float> worth;

    private SensiblePlayer(QZ_NerraBoard played)
    {
        // Must come first: the other three tables are built from its keys and values.
        board = played.Blocks.Where(static cell => cell.IsActiveSceneBlock() && cell.StayingNode != null)
            .ToDictionary(static cell => cell, static cell => cell.StayingNode!);
        neighbours = board.Keys.ToDictionary(static cell => cell, static cell => cell.GetActiveNeighbours(false).ToArray());
        layers = board.Keys.ToDictionary(static cell => cell, static cell => Worth(cell.PuzzleStatuses));
        worth = board.Values.ToDictionary(static node => node, static node => WorthOf(node) + Worth(node.PuzzleStatuses));
    }

    /// <summary>The cell to tap, or none when nothing can be tapped.</summary>
    public static Cell? Choose(QZ_NerraBoard board) => new SensiblePlayer(board).Choose();

    private Cell? Choose()
    {
        var (best, most) = ((Cell?)null, float.MinValue);
        var groups = Groups(board);
        // The best group on the board as it is now, or 0 without groups. It serves as the
        // follow-up for items, whose effect on the board is not played through.
        var then = groups.Select(group => Use(group, board)).DefaultIfEmpty().Max();
        foreach (var group in groups)
        {
            // A group may hold cells that cannot be tapped. They still count towards its use, but
            // one tappable cell is needed to set it off.
            var places = group.Where(CanTap).ToList();
            if (places.Count == 0)
                continue;
            var after = Fall(group);
            var use = Use(group, board) + Later * Groups(after).Select(next => Use(next, after)).DefaultIfEmpty().Max();
            // Asks which item the group would leave behind. Without one, the tapped place makes no
            // difference and the first will do. With one, the item appears where the tap is, so
            // each place is scored by what it would hit from there.
            QZ_NerraPopGroupChanger.Instance.PeekGroup(places[0], out var item);
            if (item == NodeType.None)
                Consider(places[0], use);
            else
                foreach (var place in places)
                    Consider(place, use + Value(item) + Blast(place, item) * Place);
        }
        foreach (var (cell, node) in board)
            if (node.IsItemNode() && CanTap(cell))
                Consider(cell, Blast(cell, Together(cell)) + Later * then);
        return best;

        void Consider(Cell cell, float use)
        {
            // Only a higher score replaces the best, so the first of equals wins and the same
            // board gives the same answer.
            if (use > most)
                (best, most) = (cell, use);
        }
    }

    private static bool CanTap(Cell cell) => cell.CanAllStatuesSwitch() && cell.StayingNode!.CanAllPopableSwitch();

    /// <summary>The neighbours of one colour, two or more.</summary>
    private List<List<Cell>> Groups(Nodes nodes)
    {
        var groups = new List<List<Cell>>();
        var seen = new HashSet<Cell>();
        foreach (var (cell, node) in nodes)
        {
            // Adding to the seen cells here skips tiles that an earlier group has already taken
            // in.
            if (!node.IsNormalNode() || !seen.Add(cell))
                continue;
            var group = new List<Cell> { cell };
            // The list grows while it is walked, which spreads the group outwards. An index is
            // needed, as foreach would throw on the change. The cell is marked as seen last, after
            // the colour test, so that a neighbour of another colour stays free for its own group.
            for (var i = 0; i < group.Count; i++)
                foreach (var next in neighbours[group[i]])
                    if (nodes.TryGetValue(next, out var other) && other.IsNormalNode() && other.Value == node.Value && seen.Add(next))
                        group.Add(next);
            if (group.Count > 1)
                groups.Add(group);
        }
        return groups;
    }

    /// <summary>The board when a group has gone. What comes from above is unknown.</summary>
    private Nodes Fall(List<Cell> group)
    {
        var after = new Nodes(board);
        // The order matters. If a lower gap were closed first, the group's own tile above it,
        // still in the copy, would drop into it and survive. Cells whose statuses forbid a drop
        // are left out and keep their tile.
        foreach (var cell in group.Where(static cell => cell.CanAllStatuesDrop()).OrderByDescending(static cell => cell.Coord.y))
        {
            var free = cell;
            // Shifts the column down by one until it meets a hole, a blocked cell or a tile that
            // cannot drop.
            while (free.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Up) is { } above && above.CanAllStatuesDrop()
                && after.TryGetValue(above, out var node) && node.BasicProp.CanDrop)
            {
                after[free] = node;
                free = above;
            }
            // The last cell given up is now the empty one. If nothing fell, it is the group's own
            // cell.
            after.Remove(free);
        }
        return after;
    }

    /// <summary>What a group hits, and what it hits beside it.</summary>
    private float Use(List<Cell> group, Nodes nodes)
    {
        // Read from the given tiles, since after a fall another colour may stand in the same cell.
        var colour = nodes[group[0]].Value;
        var use = group.Sum(cell => layers[cell] + worth[nodes[cell]]);

        // One tuft is enough for the whole group.
        if (IsOpen(ClearGrass) && group.Exists(HasGrass))
            use += Layer * group.Count(static cell => !HasGrass(cell));

        // What covers several cells is hit once.
        var hit = new HashSet<object>(group);
        foreach (var cell in group)
            foreach (var beside in neighbours[cell])
                if (nodes.TryGetValue(beside, out var node) && hit.Add(beside) && IsHitFromBeside(beside, node, colour)
                    && hit.Add(node.GetSiblingNodes() ?? (object?)(node as QZ_NerraSubBoulder)?.Owner ?? node))
                    use += layers[beside] + worth[node];
        return use;
    }

    /// <summary>
    /// Adds up the worth of all that an item would reach from a cell, without the cell itself. The
    /// Cross kinds also get the highest worth found anywhere on the board, as their extra target:
    /// four plain tiles around it and a wanted obstacle elsewhere give 4 * 0.1 + 3.5 = 3.9.
    /// </summary>
    private float Blast(Cell from, NodeType item)
    {
        var colour = board[from].Value;
        var (hit, most) = (0f, 0f);
        foreach (var (cell, node) in board)
        {
            var value = layers[cell] + worth[node];
            most = Math.Max(most, value);
            if (cell != from && Reaches(item, cell.Coord.x - from.Coord.x, cell.Coord.y - from.Coord.y, colour == node.Value))
                hit += value;
        }
        return hit + (item is NodeType.Cross or NodeType.Merged_Cross_Cross or NodeType.Merged_HV1_Cross or NodeType.Merged_Area3_Cross ? most : 0);
    }

    /// <summary>
    /// Takes the distance from the item in cells. The last case is a square of five by five without
    /// its corners: (2, 1) is reached, (2, 2) is not.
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
    private static NodeType Together(Cell cell)
    {
        var item = cell.StayingNode!;
        if (QZ_NerraPopGroupChanger.FindHighestItemNeighbor(cell, false)?.StayingNode is not { } partner)
            return item.Type;
        // Any pair with a SuperGun is scored as if it hit the whole board, without asking for the
        // merge.
        if (item.Type == NodeType.SuperGun || partner.Type == NodeType.SuperGun)
            return NodeType.Merged_All_All;
        // Two items that do not merge are scored as the tapped one alone.
        return QZ_NodeTypeUtils.TryMergeToItem(item, [item, partner]) is not NodeType.None and var both ? both : item.Type;
    }

    /// <summary>What it is good for to have an item.</summary>
    private static float Value(NodeType item) => item switch
    {
        NodeType.H1 or NodeType.V1 => 5,
        NodeType.Area3 or NodeType.Cross => 8,
        _ => 13,
    };

    private static float Worth(QZ_IPoppableList layers)
    {
        var sum = 0f;
        // Two layers with open targets give 5; a layer that no open target asks for gives nothing.
        foreach (var layer in layers)
            sum += layer is QZ_NerraState && IsOpen(layer.PopableType) ? Layer : 0;
        return sum;
    }

    /// <summary>
    /// A wanted tile below a collectable gives 1 + 1.5 = 2.5. An unwanted obstacle gives 0.8, or
    /// 2.8 while grass is a target and its cell has none. Items give 0 here, as they are scored by
    /// their blast.
    /// </summary>
    private static float WorthOf(QZ_NerraNodeInstance node)
    {
        if (node.IsItemNode())
            return 0;
        var isWanted = IsOpen(TargetOf(node));
        if (node.IsNormalNode())
            return (isWanted ? 1 : Tile) + (IsUnderCollectable(node.StayingBlock!) ? Way : 0);
        return node.IsDropCollectNode() ? 0 : isWanted ? Obstacle : InTheWay + (IsOpen(ClearGrass) && !HasGrass(node.StayingBlock!) ? Covers : 0);
    }

    /// <summary>
    /// The colour matters only for the first condition: a tile without a colour takes any group, a
    /// coloured one only its own. Jelly, wallpaper and Chain2 are hit whatever the colour.
    /// </summary>
    private static bool IsHitFromBeside(Cell cell, QZ_NerraNodeInstance node, NodeValue colour) =>
        node.BasicProp.PopMethodTypeByNeighBour.HasFlag(EliminateType.PlayerClick) && (node.Value == NodeValue.None || node.Value == colour)
            || cell.IsJellyStayingBlock() || cell.IsWallPaperStayingBlock() || cell.PuzzleStatuses.Contains(PopableElementType.Chain2);

    private static bool IsUnderCollectable(Cell cell)
    {
        // Walks up from the cell itself to the top of the column, or to the first missing
        // neighbour.
        for (var above = cell; above != null; above = above.GetCoordNeighbour(QZ_NerraScene.PuzzleDir.Up))
            if (above.StayingNode is { } node && node.IsDropCollectNode())
                return true;
        return false;
    }

    private static bool HasGrass(Cell cell) => cell.PuzzleStatuses.Contains(PopableElementType.Grass);

    private static bool IsOpen(QZ_GameTargetType target) => QZ_NerraGameMain.QZ_NerraScene.GetTargetCount(target) > 0;

    /// <summary>
    /// The bare names are targets, the qualified ones layers. Ice and jelly each serve two targets,
    /// and one open target is enough. Grass falls to the default and counts 0 here, because Use
    /// scores its spreading.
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
    /// Lists the tiles whose target goes by another name than their own type; the rest are looked
    /// up in the configuration.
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
