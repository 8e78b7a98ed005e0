using static QZ_NerraPatternGroup;

/// <summary>A rocket and a bomb: three rows, and a moment later three columns.</summary>
public sealed class QZ_NerraItemNodeMergedLineArea : QZ_NerraItemNodeInstance
{
    private static readonly SideLine[] VList = [new(Vector2.Zero, Offset1), new(Vector2.UnitY, OffsetAdd1), new(-Vector2.UnitY, OffsetMinus1)];
    private static readonly SideLine[] HList = [new(Vector2.Zero, Offset1), new(-Vector2.UnitX, OffsetMinus1), new(Vector2.UnitX, OffsetAdd1)];

    /// <summary>The three lines that fly in each direction.</summary>
    public static readonly IReadOnlyDictionary<Pattern, SideLine[]> PatternDictionary = new Dictionary<Pattern, SideLine[]>
    {
        [Pattern.LineUp] = HList, [Pattern.LineDown] = HList, [Pattern.LineLeft] = VList, [Pattern.LineRight] = VList,
    };

    /// <summary>Shared by all lines, so that no cell is hit twice.</summary>
    private int? _groupID;

    protected override void TriggerItemPop()
    {
        var times = QZ_EliminateConfiguration.Instance.LineEffectProperty;
        FiredFrom.Lock(true);
        LogicTimer.Instance.StartTimer(times.LineAreaHorizontalDelay, PopHorizontal);
        LogicTimer.Instance.StartTimer(times.LineAreaVerticalDelay, PopVertical);
    }

    private void PopHorizontal()
    {
        FiredFrom.Lock(false);
        GenerateDirPopGroup(Pattern.LineLeft);
        GenerateDirPopGroup(Pattern.LineRight);
    }

    private void PopVertical()
    {
        GenerateDirPopGroup(Pattern.LineUp);
        GenerateDirPopGroup(Pattern.LineDown);
    }

    private void GenerateDirPopGroup(Pattern pattern)
    {
        foreach (var side in PatternDictionary[pattern])
        {
            var line = new QZ_NerraPopGroupLine("ItemLineArea", FiredFrom, pattern, side.Offset, RangeUnimitedLine1) { StrangeSpawnPoint = true };
            _groupID ??= line.ID;
            line.SetID(_groupID.Value);
            line.Pop();
            (SceneNode as QZ_GameNerraNodeItemMergeLineArea)?.OnMissileLaunch(pattern, side.Way, line.SetGameScene);
        }
    }

    /// <param name="Way">From the item to the start of the line, in cells.</param>
    /// <param name="Offset">The same for the line's pattern.</param>
    public readonly record struct SideLine(Vector2 Way, int[] Offset);
}
