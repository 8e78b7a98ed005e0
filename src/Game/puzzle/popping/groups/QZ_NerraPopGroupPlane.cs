using TamselFramework;

/// <summary>Flies a paper plane to a cell, which it hits, and sets off there what it carries.</summary>
public sealed class QZ_NerraPopGroupPlane : QZ_NerraPopGroup
{
    private readonly List<QZ_NerraPopGroup> _carryingPopGroups = [];
    private readonly QZ_NerraBlockInstance _targetBlock;
    private QZ_GamePlane? _gamePlane;
    private int _index;
    private int _directionCount = 1;

    /// <param name="start">The item has left it when its planes fly.</param>
    /// <param name="originPopMethod">The hit that set off the item.</param>
    public QZ_NerraPopGroupPlane(
        QZ_NerraNodeInstance triggerNode, QZ_NerraBlockInstance start, QZ_NerraBlockInstance targetBlock, QZ_NerraPoppingMethod originPopMethod)
        : base(start)
    {
        mTrigger = triggerNode;
        _targetBlock = targetBlock;
        CopyPopMethodStatuses(originPopMethod);
        mInfo.AddMainPopListItem(0, targetBlock);
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.Plane;

    /// <summary>They go off where the plane lands, in this order.</summary>
    public IReadOnlyList<QZ_NerraPopGroup> CarryingPopGroups => _carryingPopGroups;

    public override bool CanPop() => true;

    /// <summary>The first of several planes that leave in different directions has the index 0.</summary>
    public void SetDirectionIndex(int index, int directionCount) => (_index, _directionCount) = (index, directionCount);

    public void AddCarryPopGroup(QZ_NerraPopGroup group) => _carryingPopGroups.Add(group);

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, NodeValue.None, NodeType.None, EliminateType.Item) { PoppingGroup = this, TriggerBlock = mTriggerBlock };

    protected override void StartPop()
    {
        _gamePlane = QZ_GamePlane.CreatePlane(mTriggerBlock!.SceneBlock.Object.WorldPosition);
        _gamePlane?.Setup(_index, _directionCount);
        RegisterPreparePopFunc(PreparePop);
        RegisterPopFunc(PopPlane);
        RegisterPostPopFunc(PostPop);
        StartPopProcess();
    }

    private void PreparePop(Callback done)
    {
        QZ_PlaneUtility.AddTargetingBlock(_targetBlock);
        if (_gamePlane == null)
        {
            // Unseen, but as long.
            var config = QZ_EliminateConfiguration.Instance;
            LogicTimer.Instance.StartTimer(config.FlyDelay + config.FlyDuration, done);
            return;
        }
        _gamePlane.MarkTargetHint(_targetBlock);
        _gamePlane.StartFly(_targetBlock, done);
    }

    private void PopPlane(QZ_PopBlockList list, Callback done)
    {
        QZ_PopBlockList(list, false, true, null, false, false);
        done();
    }

    /// <summary>What it carries counts as the same hit.</summary>
    private void PostPop(Callback done)
    {
        _gamePlane?.PlayPopEffect();
        QZ_PlaneUtility.RemoveTargetingBlock(_targetBlock);
        foreach (var group in _carryingPopGroups)
        {
            group.SetID(ID);
            group.SetTriggerPopingMethod(mPoppingMethod);
            if (group.CanPop())
                group.Pop();
            if (group is QZ_NerraPopGroupItem { pattern: QZ_NerraPatternGroup.Pattern.Area })
                QZ_GameNerraNodeItemArea.ShowPopEffect(_targetBlock);
        }
        done();
    }
}
