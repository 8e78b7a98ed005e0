/// <summary>A cracker that ends by setting off its neighbours of the same group, one step after the other.</summary>
public sealed class QZ_NerraNodeCracker : QZ_NerraNodeInstance
{
    private const int MAX_DAMAGE = 99;

    public override void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        base.Init(key, block);
        Value = NodeValue.None;
    }

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        var group = popMethod.PoppingGroup;
        var isForced = forcePop || group.GroupType == QZ_NerraPopGroupType.PopSelf && group.CanPop() && group.IsForcePop();
        if (!CanPop(popMethod, isForced))
            return new PopedResult(PopResult.NotPop);
        if (isForced)
        {
            PopNeighbour(popMethod, (SceneNode as QZ_GameNerraNodeCracker)?.StepDelayC ?? 0);
            DoDamage(MAX_DAMAGE);
            return base.PopSelf(popMethod, source, true);
        }
        if (HitPoint > popMethod.Damage)
            return base.PopSelf(popMethod, source, false);

        // The last hit comes back as a pop of its own, so that every cracker ends in the same way.
        QZ_NerraPopGroupSelf.CreateAndPop(this, true, group, 0);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.CrackerPop4);
        return new PopedResult(PopResult.NotPop);
    }

    /// <param name="bSkipInfoCheck">For forced hits, which every cracker with hit points takes.</param>
    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        HitPoint > 0 && (bSkipInfoCheck || base.CanPop(popMethod, false));

    private void PopNeighbour(QZ_NerraPoppingMethod popMethod, float delay)
    {
        foreach (var cell in StayingBlock!.GetActiveNeighbours(false))
            if (cell.StayingNode is QZ_NerraNodeCracker next && cell.PresetGroupID == StayingBlock.PresetGroupID && next.CanPop(EliminateType.SelfPop))
                QZ_NerraPopGroupSelf.CreateAndPop(next, true, popMethod.PoppingGroup, delay);
    }
}
