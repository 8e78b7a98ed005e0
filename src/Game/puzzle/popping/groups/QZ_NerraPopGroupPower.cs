using TamselFramework;

/// <summary>The blow of a power. It counts as one of the tile that it hits first.</summary>
public class QZ_NerraPopGroupPower(
    string paraName, QZ_NerraBlockInstance trigger, EPowerType puzzleItemType, QZ_NerraPatternGroup.Pattern pat, int[] offset, int[] range)
    : QZ_NerraPopGroupPattern(paraName, trigger, pat, offset, range)
{
    /// <summary>The power that strikes.</summary>
    public EPowerType PuzzleItemTypeInGroup => puzzleItemType;

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.Power;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, mTrigger?.Value ?? NodeValue.Blue, mTrigger?.Type ?? NodeType.Normal, EliminateType.Power) { PoppingGroup = this };

    protected override void OnPopFinish(Callback done)
    {
        QZ_NerraGameMain.QZ_NerraScene.ResetIndicates();
        base.OnPopFinish(done);
    }
}
