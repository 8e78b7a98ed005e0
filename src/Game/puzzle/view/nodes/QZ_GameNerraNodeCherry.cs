/*
 * A normal tile that posts its own sound once the base pop has run.
 */
using TamselFramework;

public sealed class QZ_GameNerraNodeCherry : QZ_GameNerraNodeNormal
{
    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        base.DoPop(popMethod, finish);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.CherryPop);
    }
}
