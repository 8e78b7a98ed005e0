/*
 * Checks the nodes that lie on a board at the start and the hit points of those in its drop sets.
 * Check takes each distinct pair of node and layers once and tests type, hit points, food bag,
 * cherry and vine id. CheckHitPoints serves both sources and gets its limit from Most, which
 * decides by type and colour before it turns to the table. The rules on bags and cherries tie a
 * node to the layers of its cell, so they apply to starting nodes only.
 */
using Quarvel.LevelData;

namespace Content;

/// <summary>The nodes with which a level starts and those that its sets give, each by itself.</summary>
internal static class NodeRules
{
    /// <summary>Each hit point is a stage to draw, and these have no more sprites.</summary>
    private static readonly Dictionary<NodeType, int> MostPoints = new()
    {
        [NodeType.Cracker] = 4, [NodeType.SubRobot] = 5, [NodeType.Launcher] = 3, [NodeType.MusicBox] = 3,
        [NodeType.Launcher2] = 1, [NodeType.SubVine] = 1, [NodeType.Paint] = 1, [NodeType.SubPCornBox] = 1,
        [NodeType.Nut] = 3, [NodeType.CoinNut] = 3, [NodeType.CashNut] = 3, [NodeType.DogRock] = 3, [NodeType.MusicDrum] = 3, [NodeType.MusicBoxEmpty] = 3,
        [NodeType.SurpriseBox] = 2, [NodeType.Jupiter] = 2, [NodeType.ColorRocket] = 4, [NodeType.SubBoulder] = 2, [NodeType.PCornPiece] = 1,
        [NodeType.LockedNone] = 3, [NodeType.LockedNoneEmpty] = 3, [NodeType.LockedNoneBrick] = 3, [NodeType.SafeBox] = 2, [NodeType.PropBlocker] = 1,
        [NodeType.Foam] = 1, [NodeType.HardFoam] = 3, [NodeType.ColoredCake] = 2, [NodeType.ColoredBall] = 2,
    };

    /// <summary>
    /// Tests are independent, so one node can be refused for several reasons. Holes and generators
    /// are passed over.
    /// </summary>
    public static void Check(LevelText level, QZ_GameLevelData board, PuzzleTables tables)
    {
        foreach (var cell in board.PuzzleBlocks.Where(LevelRules.IsPlayed).DistinctBy(cell => (cell.InitProp, string.Concat(cell.BlockStatus!))))
        {
            var node = cell.InitProp;
            var bag = cell.BlockStatus!.Find(layer => layer.Type == PopableElementType.FoodBag);
            // None is accepted although the tables don't list it as made.
            if (!tables.IsMade(node.Type) && node.Type != NodeType.None)
                level.Refuse(node, $"{node.Type} is no node that can lie on the board");
            CheckHitPoints(level, node, node);
            if (bag != null)
                CheckBag(level, node, bag);
            // The pattern covers both cherry types before the && applies, so either one is refused
            // only when it isn't held.
            if (node.Type is NodeType.Cherry or NodeType.EmptyCherry && !IsHeld(cell))
                level.Refuse(node, "a cherry needs jelly and no chain, or it pops by itself");
            if (node.Type == NodeType.SubVine && !IsVineId(cell.VineId))
                level.Refuse(node, $"the vine id {cell.VineId} is not three digits 1 or 2 and then 01 or 02 for the leaf");
        }
        // The set is passed as the source, so a bad entry is reported at the line of its drop set.
        foreach (var set in board.DropSet.Drops)
            foreach (var entry in set.DropList.Where(entry => entry.Type == DropSetSubType.Node))
                CheckHitPoints(level, set, entry.ProbilityData.Prop);
    }

    /// <param name="source">The part of the level whose line is reported.</param>
    private static void CheckHitPoints(LevelText level, object source, QZ_NodeInitProp node)
    {
        if (node.HitPoint < 1)
            level.Refuse(source, "hit points begin at 1");
        if (node.HitPoint > Most(node))
            level.Refuse(source, $"{node} has more hit points than the {Most(node)} it can show");
    }

    /// <summary>
    /// The first matching case wins. A Normal node without a colour may have 1 hit point; with a
    /// colour it falls through to the table, which has no entry for it, and so has no upper limit.
    /// The merged items are matched as a range, so this depends on the order of the enum.
    /// </summary>
    private static int Most(QZ_NodeInitProp node) => node.Type switch
    {
        NodeType.Cross or NodeType.H1 or NodeType.V1 or NodeType.Area3 or NodeType.All or NodeType.SuperGun or NodeType.V1Plus => 1,
        >= NodeType.Merged_HV1 and <= NodeType.Merged_All_All => 1,
        // The colour is drawn together with fresh hit points.
        NodeType.Normal or NodeType.DiscolorBall or NodeType.JigsawPiece when node.Value == NodeValue.None => 1,
        _ => MostPoints.GetValueOrDefault(node.Type, int.MaxValue),
    };

    /// <summary>The tile is asked before its bag, so it must outlive it.</summary>
    private static void CheckBag(LevelText level, QZ_NodeInitProp node, QZ_PopableElementConfig bag)
    {
        // A collectable gets only this complaint; colour and hit points are not looked at. For
        // other nodes a bag of 2 demands exactly 3 hit points, as in "Normal Red 3 + FoodBag 2".
        if (node.Type is NodeType.DropCollect or NodeType.DropCollect2 or NodeType.DropCollect3 or NodeType.DropCollect4)
            level.Refuse(node, "a collectable can't lie in a food bag: both take the same layer");
        else if (node.Value == NodeValue.None || node.HitPoint != bag.Param + 1)
            level.Refuse(node, $"a tile in a bag of {bag.Param} needs a fixed colour and {bag.Param + 1} hit points");
    }

    /// <summary>
    /// Jelly alone is not enough: either kind of chain on the same cell makes this false.
    /// </summary>
    private static bool IsHeld(BlockData cell) =>
        LayerRules.Has(cell, PopableElementType.Jelly)
        && !LayerRules.Has(cell, PopableElementType.Chain) && !LayerRules.Has(cell, PopableElementType.Chain2);

    /// <summary>
    /// Takes the number apart by digits: 11201 gives 1, 1, 2 and the leaf 01 and passes, while
    /// 11210 fails because its last two digits are 10. A sixth digit makes the first quotient too
    /// large.
    /// </summary>
    private static bool IsVineId(int id) =>
        id / 10000 is 1 or 2 && id / 1000 % 10 is 1 or 2 && id / 100 % 10 is 1 or 2 && id % 100 is 1 or 2;
}
