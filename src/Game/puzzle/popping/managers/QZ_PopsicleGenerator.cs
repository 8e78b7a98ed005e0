/// <summary>Hides popsicles under the ice, and knows which of them are left.</summary>
public static class QZ_PopsicleGenerator
{
    private const string POPSICLE_PREFAB_NAME = "QZ_Popsicle";

    /// <summary>The group of the first random popsicle; the others count down from it.</summary>
    private const int FirstExtraGroup = -10;

    private static readonly QZ_BlockListHelper.BlockFilter sHiddenFilter = new ContainPopableFilter(PopableElementType.Hidden);
    private static readonly QZ_BlockListHelper.BlockFilter sIceFilter = new ContainPopableFilter(PopableElementType.Ice);
    /// <summary>
    /// Despite its name, it accepts cells where neither the cell nor its node carries a Hidden
    /// element.
    /// </summary>
    private static readonly QZ_BlockListHelper.BlockFilter sAlreadyHiddenFilter = new NotContainPopableFilter(PopableElementType.Hidden);
    private static readonly QZ_BlockListHelper.BlockFilter sNoHiddenFilter = new NotContainPopableFilter(PopableElementType.NoHidden);

    /// <summary>
    /// One set of lists per host, shared by all the static methods here. Clear swaps in a new set,
    /// so the lists are read through lists.Value each time and not kept.
    /// </summary>
    private static readonly PerHost<Lists> lists = new(() => new Lists());

    /// <summary>
    /// Turns true with AddPopingPopSicle and stays so until every popsicle added there has been
    /// removed again. The list of remaining popsicles has no part in it.
    /// </summary>
    public static bool HasPopingPopSicle => lists.Value.PopingPopsicles.Count > 0;
    public static bool HasPopingIce => lists.Value.PopingIce.Count > 0;

    public static void RemovePopsicle(QZ_Popsicle popsicle) => lists.Value.Popsicles.Remove(popsicle);

    public static void AddPopingPopSicle(QZ_Popsicle popsicle) => lists.Value.PopingPopsicles.Add(popsicle);

    public static void RemovePopingPopSicle(QZ_Popsicle popsicle) => lists.Value.PopingPopsicles.Remove(popsicle);

    public static void AddPopingIce(QZ_Ice ice) => lists.Value.PopingIce.Add(ice);

    public static void RemovePopingIce(QZ_Ice ice) => lists.Value.PopingIce.Remove(ice);

    /// <summary>The level is over.</summary>
    public static void Clear() => lists.Value = new Lists();

    /// <summary>Hides popsicles of these sizes at random places under the ice: all of them, or none when they don't fit.</summary>
    public static void GenerateExtraSubPopsicle(QZ_NerraBoard board, List<Vector2> sizes)
    {
        if (sizes.Count == 0)
            return;
        // Taken once, before anything is hidden: cells with ice, no Hidden element yet and no
        // NoHidden mark. Place tracks by itself what it uses up.
        var candidates = QZ_BlockListHelper.GetBlocks(board.Blocks, sIceFilter, sAlreadyHiddenFilter, sNoHiddenFilter);
        var placed = new List<QZ_NerraBlockInstance>[sizes.Count];
        // Place only fills the array, so the board is still unchanged when it fails.
        if (!Place(board, sizes, candidates, placed, 0))
        {
            Host.Current.Log.Error("额外的随机冰棒无法生成");
            return;
        }
        for (var i = 0; i < placed.Length; i++)
        {
            // The first popsicle gets group -10, the second -11, the third -12, so their parts
            // stay apart when GeneratePopsicle groups by this number.
            var group = FirstExtraGroup - i;
            foreach (var block in placed[i])
            {
                // Only the hidden parts are made here. GeneratePopsicle builds the popsicle from
                // them, so it has to run afterwards.
                block.PuzzleStatuses.Add(PopableStatusFactory.CreatePopable(new QZ_PopableElementConfig(PopableElementType.Hidden, 1), block));
                block.BlockGroupID = group;
            }
            Host.Current.Log.Warning($"create extra {group}");
        }
    }

    /// <summary>Makes one popsicle out of the parts of each group.</summary>
    public static void GeneratePopsicle(IEnumerable<QZ_NerraBlockInstance> blocks)
    {
        // Cells that share a BlockGroupID become one popsicle, whether the level or
        // GenerateExtraSubPopsicle set the number.
        foreach (var group in QZ_BlockListHelper.GetBlocks(blocks, sHiddenFilter).GroupBy(block => block.BlockGroupID))
        {
            var cells = group.ToList();
            var popsicle = new QZ_Popsicle(NodeState.None, 0, cells[0]);
            // The life starts at 0 and is known only once the parts have been tied to their owner,
            // which needs the popsicle to exist first.
            popsicle.Life = popsicle.InitSubPopsicleOwner(cells);
            if (QZ_GameMain.Instance?.LoadObject(POPSICLE_PREFAB_NAME)?.Get<QZ_GameNerraState>() is { } view)
            {
                popsicle.InitGameState(view, cells[0], false);
                popsicle.AdjustTransform(cells);
            }
            // Also reached when no view could be loaded: the popsicle is listed all the same.
            lists.Value.Popsicles.Add(popsicle);
        }
    }

    /// <summary>Finds room for this popsicle and those after it; where there is none, the one before it has to move.</summary>
    private static bool Place(
        QZ_NerraBoard board, List<Vector2> sizes, List<QZ_NerraBlockInstance> candidates, List<QZ_NerraBlockInstance>[] placed, int index)
    {
        if (index == sizes.Count)
            return true;
        // Only the places before index count. Entries from index on may be left over from a try
        // that was given up.
        var taken = placed.Take(index).SelectMany(cells => cells).ToHashSet();
        var starts = candidates.FindAll(block => !taken.Contains(block));
        while (starts.Count > 0)
        {
            var drawn = MarloFramework.DrumoRandom.Range(0, starts.Count);
            var start = starts[drawn];
            // A drawn start is not drawn again at this level, so the loop ends after at most
            // starts.Count tries.
            starts.RemoveAt(drawn);
            var cells = Cover(board, start, sizes[index]);
            // One cell that is off the board, not a candidate or already taken rules out this
            // start; the next one is drawn.
            if (!cells.TrueForAll(block => block != null && candidates.Contains(block) && !taken.Contains(block)))
                continue;
            placed[index] = cells!;
            // If a later popsicle finds no room, the loop goes on and the next fitting start
            // overwrites placed[index]. False thus means that every combination has failed, which
            // can take long with many sizes and little ice.
            if (Place(board, sizes, candidates, placed, index + 1))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Lists the rectangle row by row from the start cell, with null where the board has no
    /// neighbour. A size of (2, 3) gives six offsets: (0,0), (1,0), (0,1), (1,1), (0,2), (1,2).
    /// </summary>
    private static List<QZ_NerraBlockInstance?> Cover(QZ_NerraBoard board, QZ_NerraBlockInstance start, Vector2 size)
    {
        var cells = new List<QZ_NerraBlockInstance?>();
        for (var y = 0; y < (int)MathF.Round(size.Y); y++)
            for (var x = 0; x < (int)MathF.Round(size.X); x++)
                cells.Add(board.GetNeighbour(start, x, y));
        return cells;
    }

    /// <summary>The cell or its node carries the element.</summary>
    public sealed class ContainPopableFilter(PopableElementType type) : QZ_BlockListHelper.BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) =>
            block.PuzzleStatuses.Contains(type) || block.StayingNode != null && block.StayingNode.PuzzleStatuses.Contains(type);
    }

    public sealed class NotContainPopableFilter(PopableElementType type) : QZ_BlockListHelper.BlockFilter
    {
        /// <summary>
        /// Negates the other filter, so a cell is refused if either it or its node carries the
        /// element.
        /// </summary>
        private readonly ContainPopableFilter contains = new(type);

        public override bool Accept(QZ_NerraBlockInstance block) => !contains.Accept(block);
    }

    private sealed class Lists
    {
        public readonly List<QZ_Popsicle> Popsicles = [];
        public readonly List<QZ_Popsicle> PopingPopsicles = [];
        public readonly List<QZ_Ice> PopingIce = [];
    }
}
