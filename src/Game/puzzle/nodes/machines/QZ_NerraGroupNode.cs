/// <summary>A node that, once it is worn down, stays until the others of its group are too. Then all leave together.</summary>
public abstract class QZ_NerraGroupNode : QZ_NerraNodeInstance
{
    private bool hasPopped;

    protected abstract NodeGroupManager Groups { get; }

    /// <summary>It belongs to the board of its own cell: all boards of a level are built while the first is played.</summary>
    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Groups.RegisterNode(this, block);
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (hasPopped || !forcePop && !popMethod.PoppingGroup.IsForcePop() && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);

        PopMethod = popMethod;
        StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
        if (HitPoint > 0)
            DoDamage(popMethod.Damage);
        if (HitPoint > 0)
        {
            if (!IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
                FSM?.DoIdle();
            return new PopedResult(PopResult.NotDestroy);
        }
        if (!Groups.CanGroupPop(this))
        {
            SceneNode?.DoHurt(popMethod);
            return new PopedResult(PopResult.NotPop);
        }

        hasPopped = true;
        QZ_NerraGameMain.GameStatistics.OnNodePoped(this, popMethod);
        FSM?.DoPop();
        Groups.PopGroup(this);
        return new PopedResult(PopResult.Destroy);
    }
}
