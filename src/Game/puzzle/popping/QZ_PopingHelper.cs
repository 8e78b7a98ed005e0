/*
 * Decides how far a hit gets through the layers stacked on a cell. The popping method holds the
 * result of each kind of layer; PopRuleOne goes through the kinds, picks one of three tables by
 * that result, and refuses the hit if a table lists the wanted kind as shielded. The order of the
 * layers is kept apart from this, in GetTypePriorityListIndex, so a new kind needs a place in that
 * switch as well as in the tables.
 */
using static PopableElementType;

/// <summary>The order of the layers, and which layers shield which.</summary>
public static class QZ_PopingHelper
{
    /// <summary>Kinds that are the node itself: their answer is the answer of the whole cell.</summary>
    public static readonly IReadOnlySet<PopableElementType> IsNodeSet =
        new HashSet<PopableElementType> { Node, Box, Cookie, Cracker, PaintBox };

    /// <summary>
    /// Must stand above the tables: static fields are set in the order of the text, and a table
    /// built earlier would take null from here. Only membership counts, not order. JigsawBoard and
    /// WallPaper use it to shield every kind from 0 up to Count except NoHidden and FoodBag.
    /// </summary>
    private static readonly PopableElementType[] TypePriorityList =
        [.. Enumerable.Range(0, (int)Count).Select(kind => (PopableElementType)kind).Where(kind => kind is not (NoHidden or FoodBag))];

    // What a hit may no longer reach once a layer has been destroyed by it, has survived it, or has refused it.
    private static readonly Dictionary<PopableElementType, PopableElementType[]> DestroyDic = new()
    {
        [JigsawBoard] = TypePriorityList,
        [WallPaper] = TypePriorityList,
        [Jelly] = [Node, Box, Ice, SpreadingIce, Cracker, Cookie, Chain, Launcher, PaintBox],
        [Chain] = [Node, Box, Ice, SpreadingIce, Cracker, Cookie, Launcher, WaterDrop, WaterDrop2, PaintBox],
        [Chain2] = [Node, Box, Ice, SpreadingIce, Cracker, Cookie, Launcher, WaterDrop, WaterDrop2, PaintBox],
        [Cookie] = [Grass, Ice, SpreadingIce, WaterDrop2],
        [Box] = [Grass, Ice, SpreadingIce, WaterDrop2],
        [Snowman] = [Node, Grass, Ice, SpreadingIce, PaintBox],
        [Cracker] = [Grass],
        [PaintBox] = [Ice, SpreadingIce],
    };

    /// <summary>
    /// A layer that holds mostly shields more than one that breaks. A destroyed Chain lets the hit
    /// on to Grass, a surviving one does not; a destroyed Box lets it on to Node, a surviving one
    /// does not.
    /// </summary>
    private static readonly Dictionary<PopableElementType, PopableElementType[]> NotDestroyDic = new()
    {
        [Jelly] = [Node, Box, Grass, Ice, SpreadingIce, Cookie, Chain, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Chain] = [Node, Box, Grass, Ice, SpreadingIce, Cookie, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Chain2] = [Node, Box, Grass, Ice, SpreadingIce, Cookie, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Cookie] = [Grass, Ice, SpreadingIce, WaterDrop2],
        [Box] = [Node, Grass, Ice, SpreadingIce, PaintBox, WaterDrop2],
        [Cracker] = [Node, Grass, Ice, SpreadingIce, PaintBox],
        [Snowman] = [Node, Grass, Ice, SpreadingIce, PaintBox],
        [Ice] = [Hidden],
        [Node] = [WaterDrop, WaterDrop2],
        [PaintBox] = [WaterDrop, WaterDrop2, Grass, Ice, SpreadingIce],
    };

    /// <summary>
    /// Not simply a copy of the table for survivors: a Cracker that refuses the hit shields only
    /// Grass, while one that survives it also shields Node, PaintBox and both kinds of ice.
    /// </summary>
    private static readonly Dictionary<PopableElementType, PopableElementType[]> NotPopDic = new()
    {
        [JigsawBoard] = TypePriorityList,
        [WallPaper] = TypePriorityList,
        [Jelly] = [Grass, Node, Box, Ice, SpreadingIce, Cracker, Cookie, Chain, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Chain] = [Grass, Node, Box, Ice, SpreadingIce, Cracker, Cookie, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Chain2] = [Grass, Node, Box, Ice, SpreadingIce, Cracker, Cookie, WaterDrop, WaterDrop2, Launcher, PaintBox],
        [Cookie] = [Grass, Ice, SpreadingIce, WaterDrop2],
        [Box] = [Grass, Ice, SpreadingIce, WaterDrop2],
        [Snowman] = [Node, Grass, Ice, SpreadingIce, PaintBox],
        [Cracker] = [Grass],
        [Ice] = [Hidden],
        [Node] = [WaterDrop, WaterDrop2],
        [PaintBox] = [WaterDrop, WaterDrop2, Ice, SpreadingIce, Grass],
    };

    /// <summary>The layer of a kind, 0 outermost.</summary>
    public static int GetTypePriorityListIndex(PopableElementType type) => type switch
    {
        JigsawBoard => 0,
        WallPaper => 1,
        Jelly => 2,
        Chain => 3,
        Chain2 => 4,
        WaterDrop => 5,
        PaintDrop => 6,
        SurpriseBoxDrop => 7,
        Node => 8,
        PaintBox => 9,
        Cookie => 10,
        Box => 11,
        Snowman => 12,
        Cracker => 13,
        WaterDrop2 => 14,
        Ice => 15,
        SpreadingIce => 16,
        Grass => 17,
        Hidden => 18,
        Brick => 19,
        Block => 20,
        Launcher => 21,
        _ => 22,
    };

    /// <summary>Whether the layers that a hit has met on this cell let it on to one of that kind.</summary>
    public static bool CanPopWithPopMethod(QZ_NerraPoppingMethod poppingMethod, PopableElementType type) => PopRuleOne(poppingMethod, type);

    /// <summary>
    /// The answer rests on the results recorded so far, so outer layers have to be hit before inner
    /// ones are asked about. Example: with Chain at Destroy, Ice is in its row and gets false,
    /// while Grass is not and gets true unless another layer shields it.
    /// </summary>
    public static bool PopRuleOne(QZ_NerraPoppingMethod poppingMethod, PopableElementType type)
    {
        // Kinds are walked by number, so one with a value of Count or above would never shield
        // anything.
        for (var kind = PopableElementType.None; kind < Count; kind++)
        {
            var table = poppingMethod.GetPopResult(kind) switch
            {
                PopResult.NotPop => NotPopDic,
                PopResult.NotDestroy => NotDestroyDic,
                PopResult.Destroy => DestroyDic,
                _ => null,
            };
            // One shielding layer is enough to stop the hit, whatever the others allow.
            if (table != null && Contains(table, kind, type))
                return false;
        }
        return true;
    }

    /// <summary>
    /// A kind without a row shields nothing: Node has none in DestroyDic, so a destroyed node
    /// leaves WaterDrop2 open to the hit.
    /// </summary>
    public static bool Contains(IReadOnlyDictionary<PopableElementType, PopableElementType[]> dic, PopableElementType key, PopableElementType value) =>
        dic.TryGetValue(key, out var shielded) && Array.IndexOf(shielded, value) >= 0;
}
