using TamselFramework;

/// <summary>A piece of popcorn. It flies out of its bar before it has a node.</summary>
public sealed class QZ_GameNerraNodePCornPiece : QZ_GameNerraNode
{
    private const int Flying = 120, Resting = 32;

    public required Skeleton Anim;

    public void StartToFly() => Anim.Order = Flying;

    public override void Reset()
    {
        base.Reset();
        Anim.Order = Resting;
    }

    public override void DoPop(QZ_NerraPoppingMethod popMethod, Callback finish)
    {
        Anim.Order = TopOrder;
        base.DoPop(popMethod, finish);
        QZ_GameNerraEffect.PlayEffect("FX_popcorn", Object.WorldPosition, 1, 1);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.PopCornPop);
    }
}
