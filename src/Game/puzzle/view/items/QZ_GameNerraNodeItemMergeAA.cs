/*
 * Starts the sound of the joined bombs at once, and leaves the large blast and the base pop to two
 * timers.
 */
using TamselFramework;

/// <summary>Two bombs: one large one.</summary>
public sealed class QZ_GameNerraNodeItemMergeAA : QZ_GameNerraNodeItemMerged
{
    public float EffectDelay = 1.44f;
    public float PopDelay = 1.5f;

    public override string ItemName => "ItemAreaArea";

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("ItemAA");
        MoveToLayer("MergedEff");
        // Both delays count from the start of DoPop: with 1.44 and 1.5 the blast shows 0.06 s
        // before the pop.
        After(EffectDelay, () => QZ_GameNerraEffect.PlayMergedAreaEffect(NodeInstance!));
        After(PopDelay, () => base.DoPop(popMethod, finish));
    }
}
