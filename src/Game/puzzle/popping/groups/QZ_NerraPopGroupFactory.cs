using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>Makes the pops that follow from two things together.</summary>
public static class QZ_NerraPopGroupFactory
{
    /// <summary>The bomb that a plane carries to its target; none for other patterns.</summary>
    public static QZ_NerraPopGroup? CreatPuzzlePopGroup(Pattern pattern, QZ_NerraBlockInstance blockInstance) => pattern == Pattern.Area
        ? new QZ_NerraPopGroupItem("ItemAreaForCross", blockInstance, Pattern.Area, QZ_NerraPatternGroup.Offset5, QZ_NerraPatternGroup.RangeCross5)
        : null;

    /// <summary>What a swap sets off once the nodes have changed places, or none. Whoever pops it asks each group first.</summary>
    public static List<QZ_NerraPopGroup>? GetPopGroupForSwitchPair(QZ_NerraBlockInstance srcBlock, QZ_NerraBlockInstance dstBlock) =>
        (srcBlock.StayingNode, dstBlock.StayingNode) switch
        {
            (null or QZ_NerraItemNodeAll, null) or (null, QZ_NerraItemNodeAll) => null,
            (QZ_NerraItemNodeAll first, QZ_NerraItemNodeAll second) => [new QZ_NerraPopGroupItemMerge(first, second)],
            (QZ_NerraItemNodeAll ball, { } other) => [WithBall(ball, other, dstBlock)],
            ({ } other, QZ_NerraItemNodeAll ball) => [WithBall(ball, other, dstBlock)],
            ({ } only, null) => [new QZ_NerraPopGroupClickDrumo(only, dstBlock)],
            (null, { } only) => [new QZ_NerraPopGroupClickDrumo(only, srcBlock)],
            var (first, second) when QZ_NerraPopGroupItemMerge.GoTogether(first, second) => [new QZ_NerraPopGroupItemMerge(first, second)],
            var (first, second) => [new QZ_NerraPopGroupClickDrumo(first, dstBlock), new QZ_NerraPopGroupClickDrumo(second, srcBlock)],
        };

    /// <summary>The same after a swap with the exchange glove, which sets off no items.</summary>
    public static List<QZ_NerraPopGroup> GetPopGroupForFreeSwitchPair(QZ_NerraBlockInstance srcBlock, QZ_NerraBlockInstance dstBlock)
    {
        var groups = new List<QZ_NerraPopGroup>();
        if (srcBlock.StayingNode is { } first && !first.IsItemNode())
            groups.Add(new QZ_NerraPopGroupClickDrumo(first, dstBlock));
        if (dstBlock.StayingNode is { } second && !second.IsItemNode())
            groups.Add(new QZ_NerraPopGroupClickDrumo(second, srcBlock));
        return groups;
    }

    private static QZ_NerraPopGroup WithBall(QZ_NerraItemNodeAll ball, QZ_NerraNodeInstance other, QZ_NerraBlockInstance dstBlock) => other.IsItemNode()
        ? new QZ_NerraPopGroupAllChanger(ball, other.StayingBlock, dstBlock)
        : new QZ_NerraPopGroupAllColor(ball, other.StayingBlock);
}
