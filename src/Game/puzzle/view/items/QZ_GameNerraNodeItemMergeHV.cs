/*
 * Adds its own sound to the common pop of merged items, and starts line effects from its place in
 * a given direction. The effect may be null, so callers must check it.
 */
using TamselFramework;

/// <summary>Two rockets.</summary>
public sealed class QZ_GameNerraNodeItemMergeHV : QZ_GameNerraNodeItemMerged
{
    public override string ItemName => "ItemLineLine";

    public QZ_GameNerraLineFX? ShowTriggerItemPopEffect(QZ_NerraScene.PuzzleDir direction) =>
        QZ_GameNerraEffect.PlayLineEffect(Object, direction, Vector2.Zero);

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("Line_Clear");
        base.DoPop(popMethod, finish);
    }
}
