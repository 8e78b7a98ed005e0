/// <summary>The cells that an item reaches, sorted into the steps in which it hits them.</summary>
public sealed class QZ_NerraPatternGroup
{
    public enum Pattern
    {
        None = -1,
        LineUp = 0,
        LineDown = 1,
        LineLeft = 2,
        LineRight = 3,
        Cross = 4,
        Area = 5,
        NodeColor = 6,
        All = 7,
        PresetGroupID = 8,
        Count = 9,
    }

    // Where the rows of an area lie above its middle; for lines, how far beside the item each one runs.

    public static readonly int[] Offset1 = [0];
    public static readonly int[] OffsetMinus1 = [-1];
    public static readonly int[] OffsetAdd1 = [1];
    public static readonly int[] Offset3 = [-1, 0, 1];
    public static readonly int[] Offset5 = [-2, -1, 0, 1, 2];
    public static readonly int[] Offset7 = [-3, -2, -1, 0, 1, 2, 3];

    // How wide these rows are. Lines always reach the edge of the board.

    public static readonly int[] RangeUnimitedLine1 = [0];
    public static readonly int[] RangeLimitedLine1_3 = [3];
    public static readonly int[] RangeLimitedLine1_5 = [5];
    public static readonly int[] RangeUnlimitedLine3 = [0, 0, 0];
    public static readonly int[] RangeCross1 = [1];
    public static readonly int[] RangeCross3 = [1, 3, 1];
    public static readonly int[] RangeCross5 = [3, 5, 5, 5, 3];
    public static readonly int[] RangeCross7 = [3, 5, 7, 7, 7, 5, 3];
    public static readonly int[] RangeCross7Plus = [5, 7, 7, 7, 7, 7, 5];
    public static readonly int[] RangeDiamond = [1, 3, 5, 3, 1];
    public static readonly int[] RangeArea1 = [1];
    public static readonly int[] RangeArea3 = [3, 3, 3];
    public static readonly int[] RangeArea5 = [5, 5, 5, 5, 5];
    public static readonly int[] RangeArea7 = [7, 7, 7, 7, 7, 7, 7];

    /// <param name="offset">As long as <paramref name="range"/>; both are none for patterns without a table.</param>
    /// <param name="value">The colour, where the pattern goes by it.</param>
    public QZ_NerraPatternGroup(QZ_NerraBlockInstance trigger, Pattern pat, int[]? offset, int[]? range, NodeValue value, bool includeSelf)
    {
        if (includeSelf)
            AddBlock(trigger, 0);
        var patterns = SetupPatterns(trigger, pat, offset ?? [], range ?? [], value);
        if (patterns.Length > 0)
            CollectBlockInfo(trigger, patterns);
        BlockInfo.ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList(BlockList);
    }

    public QZ_PopBlockListInfo BlockInfo { get; } = new(0);

    public List<QZ_NerraBlockInstance> BlockList { get; } = [];

    public void AddBlock(QZ_NerraBlockInstance block, int index)
    {
        BlockInfo.AddMainPopListItem(index, block);
        BlockList.Add(block);
    }

    /// <summary>The first function that accepts a cell decides when it is hit.</summary>
    private void CollectBlockInfo(QZ_NerraBlockInstance trigger, QZ_PatternFunc[] patterns)
    {
        foreach (var block in trigger.ParentBoard.GetActiveBlockEnumerator().GetAllBlocks())
        {
            if (block == trigger)
                continue;
            foreach (var pattern in patterns)
                if (pattern.Compare(trigger, block))
                {
                    AddBlock(block, pattern.GetIndex(trigger, block));
                    break;
                }
        }
    }

    private static QZ_PatternFunc[] SetupPatterns(QZ_NerraBlockInstance trigger, Pattern pat, int[] offset, int[] range, NodeValue value) => pat switch
    {
        Pattern.LineUp or Pattern.LineDown => GetLines(pat, true, offset),
        Pattern.LineLeft or Pattern.LineRight => GetLines(pat, false, offset),
        Pattern.Cross or Pattern.Area => [new PatternFunArea(trigger, offset, range)],
        Pattern.NodeColor => [new PatternFuncColor(value)],
        Pattern.All => [new PatternFuncAll()],
        Pattern.PresetGroupID => [new PatternFuncSamePresetGroup(trigger.PresetGroupID)],
        _ => [],
    };

    private static QZ_PatternFunc[] GetLines(Pattern pat, bool isVertical, int[] offset) =>
        Array.ConvertAll(offset, beside => new PatternFunLineDir(isVertical, QZ_NerraDirUtility.PatternToOrientation(pat), beside));
}
