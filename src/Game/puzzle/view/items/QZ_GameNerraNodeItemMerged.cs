using TamselFramework;

/// <summary>What two items have become. It goes off as soon as it is made.</summary>
public abstract class QZ_GameNerraNodeItemMerged : QZ_GameNerraNodeItem
{
    public override bool NeedSetRow() => false;

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        base.DoPop(popMethod, finish);
        MoveToLayer("MergedEff");
    }
}
