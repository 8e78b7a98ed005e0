using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>Makes the pops that follow from an item together with something else.</summary>
public static class QZ_NerraPopGroupFactory
{
    /// <summary>The bomb that a plane carries to its target; none for other patterns.</summary>
    public static QZ_NerraPopGroup? CreatPuzzlePopGroup(Pattern pattern, QZ_NerraBlockInstance blockInstance) => pattern == Pattern.Area
        ? new QZ_NerraPopGroupItem("ItemAreaForCross", blockInstance, Pattern.Area, QZ_NerraPatternGroup.Offset5, QZ_NerraPatternGroup.RangeCross5)
        : null;
}
