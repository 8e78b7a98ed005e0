using static QZ_NerraPatternGroup;

/// <summary>What a rocket sends out together with a bomb or a plane: three rows, and a moment later three columns.</summary>
/// <param name="view">From it the missiles start.</param>
public sealed class WideLines(QZ_NerraBlockInstance from, QZ_GameNerraNodeItem? view)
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

    /// <summary>The cell stays locked until the rows fly.</summary>
    public void Fire()
    {
        var times = QZ_EliminateConfiguration.Instance.LineEffectProperty;
        from.Lock(true);
        LogicTimer.Instance.StartTimer(times.LineAreaHorizontalDelay, PopHorizontal);
        LogicTimer.Instance.StartTimer(times.LineAreaVerticalDelay, PopVertical);
    }

    private void PopHorizontal()
    {
        from.Lock(false);
        GenerateDirPopGroup(Pattern.LineLeft);
        GenerateDirPopGroup(Pattern.LineRight);
        (view as QZ_GameNerraNodeItemMergeLineArea)?.OnPopHorizontal();
    }

    private void PopVertical()
    {
        GenerateDirPopGroup(Pattern.LineUp);
        GenerateDirPopGroup(Pattern.LineDown);
        (view as QZ_GameNerraNodeItemMergeLineArea)?.OnPopVertical();
    }

    private void GenerateDirPopGroup(Pattern pattern)
    {
        foreach (var side in PatternDictionary[pattern])
        {
            var line = new QZ_NerraPopGroupLine("ItemLineArea", from, pattern, side.Offset, RangeUnimitedLine1) { StrangeSpawnPoint = true };
            _groupID ??= line.ID;
            line.SetID(_groupID.Value);
            line.Pop();
            view?.OnMissileLaunch(pattern, side.Way, line.SetGameScene);
        }
    }

    /// <param name="Way">From the item to the start of the line, in cells.</param>
    /// <param name="Offset">The same for the line's pattern.</param>
    public readonly record struct SideLine(Vector2 Way, int[] Offset);
}
