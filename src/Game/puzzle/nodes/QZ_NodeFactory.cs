/*
 * Builds the nodes of the puzzle board and picks by weight what should appear on it.
 * CreateNodeInstance gets a bare object from Construct, registers its kind, then lets Init bind it
 * to key and cell. GetRandomProp draws an entry from a weighted list, and CreateItemFromNormal
 * uses it to turn a tile into an item. LoadNode and LoadDropNode only map a kind to a template
 * name. Two values are shared by all callers: the rule table behind GetNodeBasicProp and the
 * generator, which InitState sets up and each weighted draw then reads.
 */
using Quarvel.LevelData;
using static QZ_NerraPatternGroup;

/// <summary>The only place that makes nodes. It also holds their rules, and the generator that draws their colours.</summary>
public static class QZ_NodeFactory
{
    /// <summary>
    /// Keyed by kind, so GetNodeBasicProp is a plain lookup that throws for a kind without a row.
    /// The rows are shared objects: a change to one is seen by whoever reads that kind.
    /// </summary>
    private static readonly PerHost<Dictionary<NodeType, QZ_NodeBasicProp>> _nodeBasicPropDic = new(LoadRules);
    private static readonly PerHost<IRandomGenerator> _randomGenerator = new(() => new LCG(null));

    /// <summary>
    /// Sets the state from which GetRandomProp draws. That method takes one number per call, even
    /// when no entry has a weight, so adding or removing a call can change what later calls return
    /// for the same seed.
    /// </summary>
    public static void InitState(uint seed, uint lastValue) => _randomGenerator.Value.InitState(seed, lastValue);

    /// <summary>
    /// A node for the cell, without place and view, or none for a kind that makes no node.
    /// </summary>
    /// <param name="subBlocks">The cells of a node that covers several.</param>
    public static QZ_NerraNodeInstance? CreateNodeInstance(
        QZ_NodeKey key, QZ_NerraBlockInstance block, IReadOnlyList<QZ_NerraBlockInstance>? subBlocks)
    {
        // Construct comes before the bookkeeping, so a kind that makes no node, such as Preset or
        // HV1, leaves the pool list and the board's node types untouched.
        if (Construct(key.Prop.Type, block.ParentBoard.NodeHolder) is not { } node)
            return null;
        QZ_GameMain.Instance?.AddToUnImportantPool(key.Prop.Type);
        block.ParentBoard.AddNodeType(key.Prop.Type);
        node.Init(key, block);
        // The parts are handed over only after Init has been given key and cell. A node that is
        // not a QZ_NerraCombinedNode ignores subBlocks.
        if (subBlocks != null)
            (node as QZ_NerraCombinedNode)?.TakeParts(subBlocks);
        return node;
    }

    /// <summary>Turns the tile of a cell into one of the items that left over moves are worth.</summary>
    public static void CreateItemFromNormal(QZ_NerraBlockInstance bi)
    {
        // Uses the fixed weights of the entries, with nothing excluded and no regard to the
        // colours on the board. If no entry has a weight, the cell keeps its tile.
        if (GetRandomProp(QZ_PowerConfiguration.Instance.TransformItems, null, null, false)?.GenerateKey() is not { } key)
            return;
        // An entry may name HV1, for which Construct makes nothing, so it must become H1 or V1
        // first. That choice goes through DrumoRandom, not through the generator that InitState
        // sets.
        var type = QZ_NodeTypeUtils.GetNodeChangeType(key.Prop.Type, true);
        // With builds a new key that keeps the hit points and layers but none of the source nodes,
        // target cell, force flag or effect name. The statistics below get the resolved kind too,
        // so H1 or V1 rather than HV1.
        bi.ExecuteKey(key.With(type, key.Prop.Value), true);
        QZ_NerraGameMain.GameStatistics.OnNodeMerged(type);
    }

    /// <summary>The pooled template of a node's view, or nothing for a kind without one.</summary>
    public static string LoadNode(QZ_NodeInitProp prop) => prop.Type switch
    {
        NodeType.Normal => prop.Value == NodeValue.None ? "PuzzleNodeNormal" : TileTemplates[(int)prop.Value],
        NodeType.SubSnowMan or NodeType.SubBoulder => "PuzzleNodeSubSnowMan",
        NodeType.DropCollect => "PuzzleNodeSpice",
        NodeType.DropCollect2 => "PuzzleNodeSpice2",
        NodeType.DropCollect3 => "PuzzleNodeSpice3",
        NodeType.DropCollect4 => "PuzzleNodeSpice4",
        NodeType.LockedNone => "PuzzleNodeCake",
        NodeType.LockedNoneEmpty => "PuzzleNodeCakeEmpty",
        NodeType.LockedNoneBrick => "PuzzleNodeCakeBrick",
        NodeType.Foam => "PuzzleNodeChocolate",
        NodeType.HardFoam => "PuzzleNodeHardFoam",
        NodeType.Nut => "PuzzleNodeNut",
        NodeType.CoinNut => "PuzzleNodeCoinNut",
        NodeType.CashNut => "PuzzleNodeCashNut",
        NodeType.DiscolorBall => "PuzzleNodeDiscolorBall",
        NodeType.PropBlocker => "PuzzleNodePropBlocker",
        NodeType.Gift => "PuzzleNodeGift",
        NodeType.Cracker => "PuzzleNodeLight",
        NodeType.SnowMan => "PuzzleNodeSnowMan",
        NodeType.Boulder => "PuzzleNodeBoulder",
        NodeType.Cross => "PuzzleNodeItemCross",
        NodeType.H1 or NodeType.V1 or NodeType.V1Plus => "PuzzleNodeItemLine1",
        NodeType.Area3 => "PuzzleNodeItemArea3",
        NodeType.All => "PuzzleNodeItemAll" + prop.Value,
        NodeType.SuperGun => "PuzzleNodeItemSuperGun",
        NodeType.Merged_HV1 => "PuzzleNodeItemHV",
        NodeType.Merged_HV3 => "PuzzleNodeItemLineArea",
        NodeType.Merged_Area5 => "PuzzleNodeItemAA",
        NodeType.Merged_HV1_Cross => "PuzzleNodeItemLineCross",
        NodeType.Merged_Area3_Cross => "PuzzleNodeItemAreaCross",
        NodeType.Merged_Cross_Cross => "PuzzleNodeItemCrossCross",
        NodeType.Merged_All_All => "PuzzleNodeItemAllAll",
        NodeType.Launcher or NodeType.Launcher2 => "PuzzleNodeLauncher",
        NodeType.Cherry => "PuzzleNodeCherry",
        NodeType.EmptyCherry => "PuzzleNodeEmptyCherry",
        NodeType.Paint => "PuzzleNodePaint",
        NodeType.MusicBox => "PuzzleNodeMusic",
        NodeType.MusicBoxEmpty => "PuzzleNodeMusicEmpty",
        NodeType.MusicDrum => "PuzzleNodeMusicDrum",
        NodeType.DogRock => "PuzzleNodeRock",
        NodeType.SurpriseBox => "PuzzleNodeSurpriseBox",
        NodeType.Jupiter => "PuzzleNodeJupiter",
        NodeType.JigsawPiece => "PuzzleNodeJigsawPiece",
        NodeType.PCornBox => "PuzzleNodePCornBox",
        NodeType.PCornBar => "PuzzleNodePCornBar",
        NodeType.PCornPiece => "PuzzleNodePCornPiece",
        NodeType.SubPCornBox or NodeType.SubPCornBar => "PuzzleNodeSubPCorn",
        NodeType.ColorRocket => "PuzzleNodeColorRocket",
        NodeType.SubRobot => "PuzzleNodeRobot",
        NodeType.SubVine => "PuzzleNodeVine",
        NodeType.SafeBox => "PuzzleNodeSafeBox",
        NodeType.ColoredCake => "PuzzleNodeColoredCake",
        NodeType.ColoredBall => "PuzzleNodeColoredBall",
        _ => "",
    };

    /// <summary>The template whose sprite a generator shows for the node that it will bring.</summary>
    public static string LoadDropNode(QZ_NodeInitProp prop) => prop.Type switch
    {
        NodeType.Normal or NodeType.PropBlocker or NodeType.Gift or NodeType.Cross or NodeType.H1 or NodeType.V1
            or NodeType.Area3 or NodeType.SuperGun or NodeType.LockedNoneBrick or NodeType.ColoredBall => LoadNode(prop),
        NodeType.All => "PuzzleNodeItemAll",
        _ => "PuzzleNodeSpice",
    };

    /// <summary>The rules of a kind. A kind that makes a node must have a row in the table.</summary>
    public static QZ_NodeBasicProp GetNodeBasicProp(NodeType type) => _nodeBasicPropDic.Value[type];

    /// <summary>Draws an entry by weight, or none when no entry has one.</summary>
    /// <param name="notAcceptablePropList">What must not come.</param>
    /// <param name="placedNodeDic">How many nodes of each colour lie already: rare colours then weigh more.</param>
    /// <param name="bUseDynamic">Takes the weights from the schedule of moves in place of the level's.</param>
    public static DropProp? GetRandomProp(
        List<DropProp> propList, List<QZ_NodeInitProp>? notAcceptablePropList,
        Dictionary<NodeValue, int>? placedNodeDic, bool bUseDynamic)
    {
        // Sums only coloured entries, because Ratio compares shares among colours. Excluded
        // entries still count here, so excluding one colour does not raise the expected share of
        // the others.
        var colourSum = 0f;
        var placedTotal = 0;
        if (placedNodeDic != null)
        {
            foreach (var entry in propList)
                if (entry.Prop.Value != NodeValue.None)
                    colourSum += entry.ForceWeight;
            placedTotal = placedNodeDic.Values.Sum();
        }

        var total = 0f;
        for (var i = 0; i < propList.Count; i++)
            total += Weight(i);

        // Walks the list and subtracts each weight until the draw fits. With weights 3, 0 and 1
        // the total is 4; a draw of 3.5 passes the first, leaves 0.5, skips the second and takes
        // the third. Weight must give the same results in this pass as in the sum above.
        var draw = _randomGenerator.Value.NextFloat(0, total);
        DropProp? last = null;
        for (var i = 0; i < propList.Count; i++)
        {
            var weight = Weight(i);
            // Without this skip a draw of exactly 0 would pick a leading entry of weight 0, even
            // an excluded one, since the test below accepts equality.
            if (weight == 0)
                continue;
            last = propList[i];
            if (draw <= weight)
                return last;
            draw -= weight;
        }

        // The draw can be the whole total, and rounding then leaves a little over.
        return last;

        // The chance of an entry relative to the others: 0 if excluded, otherwise its base weight
        // times the colour ratio.
        float Weight(int index)
        {
            var entry = propList[index];
            // Compares by value, hit points included: an excluded Normal Red with 1 hit point does
            // not exclude the same tile with 2.
            if (notAcceptablePropList != null && notAcceptablePropList.Contains(entry.Prop))
                return 0;
            var weight = bUseDynamic ? QZ_DynamicDropConfiguration.Instance.GetCalculatedWeight(propList, index) : entry.ForceWeight;
            return Ratio(entry) * weight;
        }

        // Corrects the balance of colours. With fixed weights 1, 1 and 2 the first colour should
        // hold 1/4 of the tiles; if it has 1 of 10 placed, 0.25 is above 0.1 and HighRatio
        // applies, while 4 of 10 would give LowRatio. Entries without a colour keep their weight.
        float Ratio(DropProp entry)
        {
            if (placedNodeDic == null || entry.Prop.Value == NodeValue.None)
                return 1;
            // The share comes from the fixed weight even when bUseDynamic picks the other weights,
            // so the schedule does not shift the target mix.
            var share = entry.ForceWeight / colourSum;
            // A colour missing from the dictionary counts as 0 placed. If the colour is listed but
            // all counts are 0, the float division gives NaN, both comparisons below fail and the
            // ratio is 1.
            var placed = placedNodeDic.TryGetValue(entry.Prop.Value, out var count) ? count / (float)placedTotal : 0;
            return share > placed ? QZ_DroppingConfiguration.Instance.HighRatio
                : share < placed ? QZ_DroppingConfiguration.Instance.LowRatio : 1;
        }
    }

    /// <summary>
    /// Indexed by the number of the colour, so LoadNode builds no string for each tile. It covers
    /// the values 0 to 5; a Normal prop with another value, except None, is out of range there.
    /// </summary>
    private static readonly string[] TileTemplates =
        [.. Enumerable.Range(0, 6).Select(colour => "PuzzleNodeNormal" + (NodeValue)colour)];

    /// <summary>
    /// Only plain tiles come from the holder; the other kinds are created anew. Several kinds share
    /// a class, as H1 and V1 do, and are told apart by the key passed to Init. A new kind needs an
    /// arm here, a template name in LoadNode if it has a view, and a row in the rule table.
    /// </summary>
    private static QZ_NerraNodeInstance? Construct(NodeType type, QZ_NerraNodeHolder holder) => type switch
    {
        NodeType.Normal => holder.TakeTile(),
        NodeType.Gift => new QZ_NerraNodeGift(),
        NodeType.DiscolorBall => new QZ_NerraNodeDiscolorBall(),
        NodeType.JigsawPiece => new QZ_NerraNodeJigsawPiece(),
        NodeType.DropCollect or NodeType.DropCollect2 or NodeType.DropCollect3 or NodeType.DropCollect4
            or NodeType.LockedNone or NodeType.LockedNoneEmpty or NodeType.LockedNoneBrick
            or NodeType.Nut or NodeType.CoinNut or NodeType.CashNut or NodeType.DogRock
            or NodeType.MusicBox or NodeType.MusicBoxEmpty or NodeType.MusicDrum => new QZ_NerraNodeBasic(),
        NodeType.ColoredCake or NodeType.ColoredBall => new QZ_NerraNodeColoredBasic(),
        NodeType.Cherry => new QZ_NerraNodeCherry(),
        NodeType.EmptyCherry => new QZ_NerraNodeEmptyCherry(),
        NodeType.Foam or NodeType.HardFoam => new QZ_NerraNodeFoam(),
        NodeType.Paint => new QZ_NerraNodePaint(),
        NodeType.PropBlocker => new QZ_NerraNodePropBlocker(),
        NodeType.SafeBox => new QZ_NerraNodeSafeBox(),
        NodeType.Cracker => new QZ_NerraNodeCracker(),
        NodeType.ColorRocket => new QZ_NerraNodeColorRocket(),
        NodeType.SurpriseBox => new QZ_NerraNodeSurpriseBox(),
        NodeType.Jupiter => new QZ_NerraNodeJupiter(),
        NodeType.Launcher => new QZ_NerraNodeLauncher(),
        NodeType.Launcher2 => new QZ_NerraNodeLauncher2(),
        NodeType.SubVine => new QZ_NerraNodeVine(),
        NodeType.SubRobot => new QZ_NerraNodeRobot(),
        NodeType.SubBoulder => new QZ_NerraSubBoulder(),
        NodeType.Boulder => new QZ_NerraNodeBoulder(),
        NodeType.SubSnowMan => new QZ_NerraSubSnowMan(),
        NodeType.SnowMan => new QZ_NerraNodeSnowMan(),
        NodeType.SubPCornBox => new QZ_NerraSubPCornBox(),
        NodeType.PCornBox => new QZ_NerraNodePCornBox(),
        NodeType.SubPCornBar => new QZ_NerraSubPCornBar(),
        NodeType.PCornBar => new QZ_NerraNodePCornBar(),
        NodeType.PCornPiece => new QZ_NerraNodePCornPiece(),
        NodeType.H1 or NodeType.V1 or NodeType.V1Plus => new QZ_NerraItemNodeLine(),
        NodeType.Area3 => Area(Pattern.Area, Offset5, RangeCross5),
        NodeType.All => new QZ_NerraItemNodeAll(),
        NodeType.Merged_HV1 => new QZ_NerraItemNodeMergeLineLine(),
        NodeType.Merged_HV3 => new QZ_NerraItemNodeMergedLineArea(),
        NodeType.Merged_Area5 => Area(Pattern.Area, Offset7, RangeCross7Plus),
        NodeType.Merged_All_All => new QZ_NerraItemNodeAllAll(),
        NodeType.Cross or NodeType.Merged_HV1_Cross => new QZ_NerraItemNodeWithCross(new QZ_ItemKey(Offset5, RangeCross5)),
        NodeType.Merged_Area3_Cross or NodeType.Merged_Cross_Cross => new QZ_NerraItemNodeWithCross(new QZ_ItemKey(Offset7, RangeCross7Plus)),
        NodeType.SuperGun => new QZ_NerraItemNodeSuperGun(),
        _ => null,
    };

    /// <summary>
    /// Offset and range are passed as a pair of one size: the 5 tables for Area3, the 7 tables for
    /// Merged_Area5.
    /// </summary>
    private static QZ_NerraItemNodeInstance Area(Pattern pattern, int[] offset, int[] range) => new(pattern, new QZ_ItemKey(offset, range));

    /// <summary>
    /// The asset must exist, as its rows are read without a null check. Add throws on a second row
    /// for the same kind, so a duplicate stops the load instead of silently replacing a rule.
    /// </summary>
    private static Dictionary<NodeType, QZ_NodeBasicProp> LoadRules()
    {
        var rules = new Dictionary<NodeType, QZ_NodeBasicProp>();
        foreach (var prop in VZ_GameAssetManager.Instance.LoadAsset<QZ_NodeBasicPropList>(QZ_NodeBasicPropList.PROP_FILE_PATH)!.props)
            rules.Add(prop.NodeType, prop);
        return rules;
    }
}
