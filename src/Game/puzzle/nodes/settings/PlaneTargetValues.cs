/*
 * Builds the score tables for plane targets by pairing each kind of node or layer with a fixed
 * number. A kind can stand in several tables: a plain tile has 100 as a target, 5 as its base and
 * 60 for drops, while an obstacle has 100 and 20.
 */
using static NodeType;
using static PopableElementType;
using Pair = QZ_PlaneTargetConfiguration.Pair;

/// <summary>The values of <see cref="QZ_PlaneTargetConfiguration"/> in play.</summary>
public static class PlaneTargetValues
{
    private const int Wanted = 100, Obstacle = 20, Item = 15, Below = 60, Tile = 5;

    private static readonly NodeType[] items = [Cross, H1, V1, Area3, All];

    /// <summary>
    /// Cracker and Launcher need their enum's name, because PopableElementType is imported too and
    /// has members of the same names.
    /// </summary>
    private static readonly NodeType[] obstacles =
    [
        SubSnowMan, LockedNone, Foam, Nut, DiscolorBall, PropBlocker, Gift, NodeType.Cracker, SnowMan, NodeType.Launcher, Cherry, Paint, MusicBox,
        MusicBoxEmpty, DogRock, SurpriseBox, JigsawPiece, PCornBox, PCornBar, PCornPiece, SubPCornBox, SubPCornBar, HardFoam, ColorRocket,
        SubBoulder, Boulder, Jupiter, Launcher2, EmptyCherry, LockedNoneEmpty, LockedNoneBrick, SubRobot, CoinNut, CashNut, SubVine, SafeBox,
        MusicDrum, ColoredCake, ColoredBall,
    ];

    public static QZ_PlaneTargetConfiguration Build() => new()
    {
        sMultiBoardStartShowTime = 0,
        sTargetScores = [.. Nodes(Wanted, Normal), .. Nodes(Wanted, items), .. Nodes(Wanted, obstacles)],
        sBaseScores = [.. Nodes(Tile, Normal), .. Nodes(Item, items), .. Nodes(Obstacle, obstacles)],
        sDropScores = [.. Nodes(Below, Normal)],
        sGrassScores = [Layer(Grass)],
        sIceScores = [Layer(Ice)],
        sJellyScores = [Layer(Jelly)],
        sWaterDropScores = [Layer(WaterDrop), Layer(WaterDrop2)],
    };

    /// <summary>
    /// A layer is told by its element kind alone, so the node kind stays None.
    /// </summary>
    private static Pair Layer(PopableElementType kind) => new(kind, NodeType.None, Wanted);

    /// <summary>
    /// Gives the same score to each kind passed in.
    /// </summary>
    private static IEnumerable<Pair> Nodes(int score, params NodeType[] kinds) => kinds.Select(kind => new Pair(PopableElementType.Node, kind, score));
}
