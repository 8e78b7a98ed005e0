/*
 * Pops the single cell on which a node stays, optionally as the follow-up of another group.
 * CreateAndPop builds the group, asks CanPop and only then starts the pop. StartPop registers the
 * lock and the delay as preparing steps and PopInternal as the hit, and each of them passes
 * control on through its done callback.
 */
using TamselFramework;

/// <summary>The pop of a node by itself.</summary>
public sealed class QZ_NerraPopGroupSelf : QZ_NerraPopGroup
{
    /// <summary>Where the group that caused this one began.</summary>
    public FastVector2Int SourceCoord = FastVector2Int.Invalid;

    private readonly QZ_NerraPopGroup? _triggerSouce;
    private readonly bool _forcePop;
    private readonly float _popDelay;

    /// <param name="forcePop">Does not ask the node first, and holds it only in the moment of the hit.</param>
    public QZ_NerraPopGroupSelf(QZ_NerraNodeInstance trigger, bool forcePop, QZ_NerraPopGroup? triggerSource, float delay)
        : base(trigger.StayingBlock)
    {
        _triggerSouce = triggerSource;
        if (triggerSource?.TriggerBlock is { } source)
            SourceCoord = source.Coord;
        _forcePop = forcePop;
        _popDelay = delay;
        if (mTriggerBlock != null)
            mInfo.AddMainPopListItem(0, mTriggerBlock);
        // Replaces the NORMAL_DAMAGE set by CreatePoppingMethod: after a source that deals 3, this
        // hit deals 3 too.
        mPoppingMethod.mDamage = triggerSource?.PopMethod.Damage ?? NORMAL_DAMAGE;
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.PopSelf;

    /// <summary>Pops the node unless it refuses.</summary>
    public static QZ_NerraPopGroupSelf CreateAndPop(QZ_NerraNodeInstance trigger, bool forcePop, QZ_NerraPopGroup? triggerSource, float delay)
    {
        var group = new QZ_NerraPopGroupSelf(trigger, forcePop, triggerSource, delay);
        // The group is returned even when the node refuses, so getting one back does not prove
        // that a pop began.
        if (group.CanPop())
            group.Pop();
        return group;
    }

    /// <summary>
    /// Without a trigger node only a forced pop passes.
    /// </summary>
    public override bool CanPop() => _forcePop || mTrigger != null && mTrigger.CanPop(EliminateType.SelfPop);

    public override bool IsForcePop() => _forcePop;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, mTrigger?.Value ?? NodeValue.None, mTrigger?.Type ?? NodeType.None, EliminateType.SelfPop);

    protected override void StartPop()
    {
        // The order decides how long the cell is held: with a delay of 0.5, an unforced pop keeps
        // it locked throughout the wait, while a forced one leaves it free until the wait is over.
        if (_forcePop)
        {
            RegisterPreparePopFunc(WaitPopDelay);
            RegisterPreparePopFunc(Lock);
        }
        else
        {
            RegisterPreparePopFunc(Lock);
            RegisterPreparePopFunc(WaitPopDelay);
        }
        RegisterPopFunc(PopInternal);
        StartPopProcess();
    }

    /// <summary>
    /// AddStatuses fills only free slots, so the order here is a ranking: if the cell and the
    /// source both bring Grass, the cell's own is kept.
    /// </summary>
    protected override void PutSourceStateInPopMethod()
    {
        if (mTrigger != null)
            mPoppingMethod.AddStatuses(mTrigger.PuzzleStatuses);
        if (mTriggerBlock != null)
            mPoppingMethod.AddStatuses(mTriggerBlock.PuzzleStatuses);
        if (_triggerSouce != null)
            mPoppingMethod.AddStatuses(_triggerSouce.PopMethod.PuzzleStatuses);
    }

    private void Lock(Callback done)
    {
        mInfo.SetMainPopListLock(true);
        mInfo.LockNodeInPopList(false);
        done();
    }

    private void WaitPopDelay(Callback done) => LogicTimer.Instance.StartTimer(_popDelay, done);

    private void PopInternal(QZ_PopBlockList list, Callback done)
    {
        // Lifts the list lock taken in Lock before the hit is dealt.
        list.SetLock(false);
        QZ_PopBlockList(list, true, true, null, false, false);
        done();
    }
}
