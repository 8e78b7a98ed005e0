/// <summary>
/// The pop of a tapped cell. It finds the group and leaves the work to an executor: one for plain groups, one for those that
/// become an item, and one for a tapped item.
/// </summary>
public class QZ_NerraPopGroupClickDrumo : QZ_NerraPopGroup
{
    /// <summary>None when there is nothing to pop.</summary>
    protected PuzzlePopGroupClickDrumoExecutor? _popGroupInternal;

    /// <param name="dstBlock">The tapped cell, or the other one of a swap.</param>
    public QZ_NerraPopGroupClickDrumo(QZ_NerraNodeInstance trigger, QZ_NerraBlockInstance dstBlock) : base(trigger.StayingBlock)
    {
        var group = QZ_NerraPopGroupChanger.Instance.MakeGroup(trigger.StayingBlock, out var itemType, false);
        Init(trigger, dstBlock, group, itemType);
    }

    public override QZ_NerraPopGroupType GroupType => _popGroupInternal?.GroupType ?? QZ_NerraPopGroupType.ClickDrumo;

    public override bool CanPop() => _popGroupInternal?.CanPop() ?? false;

    /// <summary>Whether there is anything to pop, allowed or not.</summary>
    public bool CanPopLater() => _popGroupInternal?.CanPopLater() ?? false;

    public override bool IsMergeToItem() => _popGroupInternal?.IsMergeToItem() ?? false;

    protected virtual void Init(
        QZ_NerraNodeInstance trigger, QZ_NerraBlockInstance dstBlock, List<QZ_NerraBlockInstance>? blockList, NodeType mergeItemType)
    {
        var cell = trigger.StayingBlock!;
        if (trigger.IsItemNode())
            _popGroupInternal = new QZ_NerraPopGroupClickDrumoItem(cell, dstBlock);
        else if (blockList is not { Count: > 0 })
            return;
        else if (mergeItemType != NodeType.None && cell.CanAllStatusChangeKey() && trigger.CanAllStatusChangeKey())
            _popGroupInternal = new QZ_NerraPopGroupClickDrumoMerge(cell, dstBlock, blockList, mergeItemType);
        else
            _popGroupInternal = new QZ_NerraPopGroupClickDrumoNormal(cell, dstBlock, blockList);
        _popGroupInternal.CollectPopBlockListInfo();
    }

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, mTrigger!.Value, mTrigger.Type, EliminateType.PlayerClick);

    protected override void PutSourceStateInPopMethod() => _popGroupInternal?.Put();

    protected override void StartPop() => _popGroupInternal!.Pop();
}
