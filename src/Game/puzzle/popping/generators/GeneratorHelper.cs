/*
 * Decides whether a kind of node may still be generated, by comparing the board's counts with the
 * level's limits and, for coins and cash, with further maximums. Each kind has two counts, those
 * on the board now and those there have ever been, and reaching either limit is enough.
 */
using Quarvel.LevelData;

public static class GeneratorHelper
{
    /// <summary>Whether no more nodes of this kind may come. Limits go by the kind alone, never by the colour.</summary>
    /// <param name="generator">Given for collectables: then its cells must have room for exactly one.</param>
    public static bool ReachedLimit(QZ_NodeInitProp initProp, QZ_NerraBlockNodeGenerator? generator)
    {
        if (generator != null && !HasRoom(initProp, generator.GetAllBlocksUnderGenerator()))
            return true;

        var board = QZ_NerraGameMain.QZ_NerraScene.CurrentBoard;
        var type = initProp.Type;
        var now = board.GetCurrentNodeTypeCount(type);
        var ever = board.GetNodeTypeCount(type);
        if (now >= Limit(board.Limits.limits, type) || ever >= Limit(board.Limits.totalLimits, type))
            return true;

        var dropping = QZ_DroppingConfiguration.Instance;
        var info = QZ_NerraGameMain.GameStatistics.GamePuzzleInfo;
        // Without a dropping configuration the comparison with null is false, so only the total
        // maximum can stop coins and cash.
        return type switch
        {
            NodeType.CoinNut => now >= dropping?.CurrentCoinMax || ever >= info.CoinTotalMax,
            NodeType.CashNut => now >= dropping?.CurrentCashMax || ever >= info.CashTotalMax,
            _ => false,
        };
    }

    private static int Limit(List<DropLimit> limits, NodeType type)
    {
        foreach (var entry in limits)
            if (entry.Prop.Type == type)
                return entry.limit;
        // A kind without an entry is unlimited. If it is listed twice, the first entry counts.
        return int.MaxValue;
    }

    private static bool HasRoom(QZ_NodeInitProp initProp, List<List<QZ_NerraBlockInstance>> paths)
    {
        // Here the colour counts too. With two paths and one such node in them, 1 < 2 passes, and
        // then some path must have exactly one empty cell; none or two will not do. Without any
        // path, 0 < 0 fails and there is no room.
        var same = paths.Sum(path => path.Count(cell =>
            cell.StayingNode?.GeneratedKey.Prop is { } prop && prop.Type == initProp.Type && prop.Value == initProp.Value));
        return same < paths.Count && paths.Exists(path => path.Count(cell => cell.IsEmtpyBlock()) == 1);
    }
}
