using TamselFramework;

/// <summary>Two colour balls. Its own clip is the whole show.</summary>
public sealed class QZ_GameNerraNodeItemMergeAll : QZ_GameNerraNodeItemMerged
{
    public float DelayToDie = 2;

    public override string ItemName => "ItemFiveFive";

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("ItemAll");
        MoveToLayer("MergedEff");
        After(DelayToDie, () => base.DoPop(popMethod, finish));
    }
}
