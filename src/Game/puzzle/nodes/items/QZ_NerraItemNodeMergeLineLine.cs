/*
 * Sends four lines out from one cell, one in each direction, and shows the launch effect of each.
 * All four carry the ID of the first.
 */
using static QZ_NerraPatternGroup;

/// <summary>Two rockets: their row and their column.</summary>
public sealed class QZ_NerraItemNodeMergeLineLine : QZ_NerraItemNodeInstance
{
    private static readonly Pattern[] directions = [Pattern.LineUp, Pattern.LineDown, Pattern.LineRight, Pattern.LineLeft];

    protected override void TriggerItemPop()
    {
        QZ_NerraPopGroupLine? first = null;
        foreach (var direction in directions)
        {
            var line = new QZ_NerraPopGroupLine(ItemName, FiredFrom, direction, Offset1, RangeUnimitedLine1);
            first ??= line;
            // Must come before Pop: a node over several cells compares this ID and so takes one
            // hit, even if it lies in both row and column.
            line.SetID(first.ID);
            line.Pop();
            line.SetGameScene((SceneNode as QZ_GameNerraNodeItemMergeHV)?.ShowTriggerItemPopEffect(QZ_NerraDirUtility.PatternToOrientation(direction)));
        }
    }
}
