using TamselFramework;

/// <summary>A paper plane. For now it bursts where it stands.</summary>
public class QZ_GameNerraNodeItemCross : QZ_GameNerraNodeItem
{
    public override string ItemName => "ItemCross";

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("PaperPlanePop");
        QZ_GameNerraEffect.PlayAreaEffect(Object);
        base.DoPop(popMethod, finish);
        _presentationObj.Active = false;
    }
}
