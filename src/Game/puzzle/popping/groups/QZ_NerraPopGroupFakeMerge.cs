/*
 * Puts an item on the trigger cell by carrying out one change key, without hitting the tiles of
 * the merge list itself. The constructor builds the key from that list and from the trigger's
 * value, so the trigger must still be known then; the pop step only executes it.
 */
using TamselFramework;

/// <summary>Leaves the item that the group of a tile would have become, when a colour ball has taken that tile.</summary>
public sealed class QZ_NerraPopGroupFakeMerge : QZ_NerraPopGroup
{
    public QZ_NerraPopGroupFakeMerge(QZ_NerraBlockInstance triggerBlock, List<QZ_NerraBlockInstance> mergeList, NodeType mergeType) : base(triggerBlock)
    {
        mInfo = new QZ_PopBlockListInfo(1) { ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList(mergeList) };
        mInfo.NodeChangeList.Add(QZ_PopListFinderUtils.GenerateNodeChangeKey(
            triggerBlock, mergeList, mergeType, mTrigger!.Value, force: true, randomHV: true));
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.FakePop;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, mTrigger!.Value, mTrigger.Type, EliminateType.PlayerClick) { PoppingGroup = this };

    protected override void StartPop()
    {
        RegisterPopFunc(PopInternal);
        StartPopProcess();
    }

    private void PopInternal(QZ_PopBlockList list, Callback done)
    {
        // ExecuteKey may give no item, or one without a view. Nothing is shown then, but done
        // still follows.
        foreach (var key in mInfo.NodeChangeList)
            key.ExecuteBlock!.ExecuteKey(key, false)?.SceneNode?.ShowAsMerge();
        done();
    }
}
