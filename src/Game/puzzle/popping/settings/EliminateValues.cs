using static QZ_EliminateConfiguration;

/// <summary>The values of <see cref="QZ_EliminateConfiguration"/> in play.</summary>
public static class EliminateValues
{
    private const int Tile = 10;

    public static QZ_EliminateConfiguration Build() => new()
    {
        eliProperty = Timings(),
        NodeScoreForType = [.. Scores()],
        NodeScoreAcc = 5,
        LastBonusStep = 10 * Tile,
        LastBonusStepGuess = 10 * Tile,
        LastBonusStepInterval = 0.025f,
        // The ribbon of the win comes after a tenth of a second for each coin, and the coins spring from it once it is open.
        LastBonusCoinNumber = 5,
        LastBonusAnimationDelay = 0.8f,
        LastBonusCollectTime = 0.9f,

        ItemAllEffectProperty = new() { WaitDelay = ItemTimes.BallWindUp, WaitRay = 0.05f, RayDelay = 0.02f, RayDoneDelay = 0.15f, PopDelay = 0.03f },
        LineEffectProperty = new()
        {
            LineAreaHorizontalDelay = ItemTimes.Rows, LineAreaVerticalDelay = ItemTimes.Columns, LineAreaDelayBeforeMissileAppear = ItemTimes.Missiles,
        },

        SuperGunShootInterval = 0.08f,
        SuperGunBubbleGenerateInterval = 0.04f,
        SuperGunChangeTargetInterval = 0.1f,
        SuperGunChangeTargetDelay = 0.08f,

        FlyDelay = ItemTimes.PlaneWaits,
        FlyDuration = ItemTimes.PlaneFlies,
        PlaneStayDelay = ItemTimes.PlaneStands,
        FlyLineCount = 30,
        FlyCurve = Curve.Straight,
        // A wider bend leads off the screen.
        MinFlyBendFactor = 0.3f,
        MaxFlyBendFactor = 0.6f,
        // It never falls, and ends at 1: the flight is measured by its last value.
        FlyProgressCurve = new() { (0, 0), (0.3f, 0.15f), (0.7f, 0.8f), (1, 1) },
        PlanePoppingScale = new(1.8f),
        PlanePoppingScaleDuration = 0.2f,
        PlanePoppingCurve = Curve.Straight,

        // World units: one cell is one.
        BezierControlDisX = 2,
        BezierControlDisY = 2,
        WaterDropCurve = Curve.Straight,
        // Later, a new tile would stand where the ice splashes.
        SpreadingIceFXDelay = 0.05f,
        WallPaperFadeOutCurve = new() { (0, 1), (1, 0) },
        EFFCrackerDisappearDelay = [0.2f, 0.2f, 0.2f, 0.2f],
    };

    /// <summary>
    /// A cell is hit when the blast or missile is seen there, and free again a moment later. The first row also serves
    /// every name without one.
    /// </summary>
    private static EliminateProperty[] Timings() =>
    [
        new("ItemLine", 0.05f, 0, 0.15f),
        new("ItemArea", 0.03f, ItemTimes.Bomb, 0.3f),
        new("ItemCross", 0.03f, 0, 0.15f),
        new("ItemAreaForCross", 0.03f, 0, 0.15f),
        new("ItemLineLine", 0.05f, 0, 0.15f),
        // The last missile starts from the item's view 0.12 s after the pop: the view must outlive that.
        new("ItemLineArea", 0.05f, 0.08f, 0.3f),
        new("ItemAreaArea", 0.03f, ItemTimes.TwoBombs, 0.3f),
        new("ItemAreaCross", 0.03f, ItemTimes.Whirl, 0.15f),
        new("ItemCrossCross", 0.03f, ItemTimes.Whirl, 0.15f),
        new("ItemLineCross", 0, 0, 0.3f),
        new("ItemFive", 0, 0, 0.12f),
        new("ItemFiveFive", 0.05f, ItemTimes.TwoBallsWave, 0.3f),
        new("ItemSuperGun", 0.05f, 0.3f, 0.4f),
        new("NormalHammer", 0, 0.6f, 0.9f),
        new("SuperHammer", 0.04f, 0.1f, 0.4f),
        new("Cracker1", 0.15f, 0, 0.3f),
        new("Cracker2", 0.15f, 0, 0.3f),
        new("Cracker3", 0.15f, 0, 0.3f),
        new("Cracker4", 0.15f, 0, 0.3f),
    ];

    private static IEnumerable<NodeScore> Scores() =>
    [
        .. Nodes(Tile, NodeType.Normal, NodeType.DiscolorBall, NodeType.Gift, NodeType.JigsawPiece),
        .. Nodes(2 * Tile, NodeType.Nut, NodeType.PropBlocker, NodeType.LockedNone, NodeType.LockedNoneBrick, NodeType.LockedNoneEmpty,
            NodeType.Foam, NodeType.HardFoam, NodeType.Cherry, NodeType.EmptyCherry, NodeType.CoinNut, NodeType.CashNut,
            NodeType.ColoredCake, NodeType.ColoredBall, NodeType.PCornPiece, NodeType.MusicBoxEmpty),
        .. Nodes(3 * Tile, NodeType.DropCollect, NodeType.DropCollect2, NodeType.DropCollect3, NodeType.DropCollect4,
            NodeType.DogRock, NodeType.Paint, NodeType.MusicBox, NodeType.MusicDrum, NodeType.SurpriseBox, NodeType.Cracker,
            NodeType.SubVine, NodeType.SafeBox),
        .. Nodes(5 * Tile, NodeType.Jupiter, NodeType.ColorRocket, NodeType.Boulder, NodeType.SnowMan, NodeType.PCornBox,
            NodeType.PCornBar, NodeType.SubRobot, NodeType.H1, NodeType.V1, NodeType.V1Plus),
        .. Nodes(8 * Tile, NodeType.Area3, NodeType.Cross),
        .. Nodes(15 * Tile, NodeType.All, NodeType.SuperGun),
        .. Layers(Tile, PopableElementType.Grass, PopableElementType.WaterDrop, PopableElementType.WaterDrop2, PopableElementType.FoodBag),
        .. Layers(2 * Tile, PopableElementType.Ice, PopableElementType.Chain, PopableElementType.Chain2, PopableElementType.Jelly,
            PopableElementType.Brick, PopableElementType.SpreadingIce, PopableElementType.WallPaper, PopableElementType.JigsawBoard),
        .. Layers(3 * Tile, PopableElementType.Hidden),
    ];

    // Nodes are found by their kind and layers by theirs, so each row names nothing real for the other.
    private static IEnumerable<NodeScore> Nodes(int score, params NodeType[] kinds) =>
        kinds.Select(kind => new NodeScore(kind, PopableElementType.Node, score));

    private static IEnumerable<NodeScore> Layers(int score, params PopableElementType[] kinds) =>
        kinds.Select(kind => new NodeScore(NodeType.None, kind, score));
}
