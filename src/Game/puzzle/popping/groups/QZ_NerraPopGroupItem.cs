/// <summary>The blast of an item.</summary>
public class QZ_NerraPopGroupItem(
    string paraName, QZ_NerraBlockInstance triggerBlock, QZ_NerraPatternGroup.Pattern pat, int[]? offset, int[]? range)
    : QZ_NerraPopGroupPattern(paraName, triggerBlock, pat, offset, range)
{
    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.Item;

    /// <summary>
    /// The cells come from a pattern and not from a colour, so value and type stay None.
    /// PoppingGroup leads from the hit back to this blast.
    /// </summary>
    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, NodeValue.None, NodeType.None, EliminateType.Item) { PoppingGroup = this };
}
