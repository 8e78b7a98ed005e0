/// <summary>The part of a hidden popsicle that lies on one cell. The ice above it shields it.</summary>
public sealed class QZ_SubPopsicle(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_BlockNerraState(s, l, owner)
{
    /// <summary>The popsicle to which it belongs.</summary>
    public QZ_Popsicle? Owner { get; set; }

    public override PopableElementType PopableType => PopableElementType.Hidden;

    public override bool CanPop(QZ_NerraPoppingMethod popMethod) => IsNewHit(popMethod);

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod))
            return new PopedResult(PopResult.NotPop);
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        SceneState?.OnDead();
        Owner?.OnSubPopsicleDestroy();
        return new PopedResult(PopResult.Destroy);
    }
}
