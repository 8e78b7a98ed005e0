/*
 * Runs the base strike on the trigger cell, then after 0.01 starts four separate line groups from
 * that cell, one for each direction. The cross effect follows once _delayBeforePop has also
 * passed.
 */
using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>Strikes a cell, and from there its whole row and column.</summary>
public sealed class QZ_NerraPopGroupSuperHammer(QZ_NerraBlockInstance trigger) : QZ_NerraPopGroupPower(
    Name, trigger, EPowerType.SuperHammer, Pattern.None, QZ_NerraPatternGroup.Offset1, QZ_NerraPatternGroup.RangeUnimitedLine1)
{
    private const string Name = nameof(EPowerType.SuperHammer);

    private static readonly Pattern[] lines = [Pattern.LineUp, Pattern.LineDown, Pattern.LineRight, Pattern.LineLeft];

    protected override void StartPop()
    {
        const float beforeLines = 0.01f, crossStays = 0.93f;
        base.StartPop();
        LogicTimer.Instance.StartTimer(beforeLines, () =>
        {
            foreach (var pat in lines)
            {
                var line = new QZ_NerraPopGroupLine(Name, mTriggerBlock!, pat, QZ_NerraPatternGroup.Offset1, QZ_NerraPatternGroup.RangeUnimitedLine1);
                // Elements refuse an unforced second hit with the ID they took last, so sharing it
                // makes the hammer and its lines count as one pop.
                line.SetID(ID);
                line.Pop();
            }
            LogicTimer.Instance.StartTimer(_delayBeforePop, () =>
                QZ_GameNerraEffect.PlayEffect("FX_item_shizixiao", mTriggerBlock!.SceneBlock.Object.WorldPosition, crossStays, 1));
        });
    }
}
