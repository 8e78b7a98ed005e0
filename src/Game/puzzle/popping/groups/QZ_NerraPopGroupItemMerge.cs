/*
 * Lets two items go off as one. StartPop notes both cells and a change key for the landing cell,
 * then the flight runs with both items locked, and PopOneStep decides what follows. If a SuperGun
 * takes part, it is triggered with the type of its partner; otherwise both items vanish and the
 * merged item is made and popped in the same step. GoTogether should have accepted the pair
 * before, since only then is there a gun or a type to merge into.
 */
using TamselFramework;

/// <summary>Two items that go off together: one flies onto the other, and what they become goes off there at once.</summary>
/// <param name="item1">The one that flies.</param>
public sealed class QZ_NerraPopGroupItemMerge(QZ_NerraNodeInstance item1, QZ_NerraNodeInstance item2) : QZ_NerraPopGroup(item1.StayingBlock)
{
    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.ItemMerge;

    /// <summary>False for what a merge or a boost has left on the board: that goes with no other item.</summary>
    public static bool GoTogether(QZ_NerraNodeInstance first, QZ_NerraNodeInstance second) =>
        first.IsItemNode() && second.IsItemNode()
        && (first.Type == NodeType.SuperGun || second.Type == NodeType.SuperGun || QZ_NodeTypeUtils.TryMergeToItem(first, [first, second]) != NodeType.None);

    /// <summary>
    /// An item that is already locked belongs to something else under way, so one locked partner is
    /// enough to refuse the merge.
    /// </summary>
    public override bool CanPop() => !item1.IsFSMLocked() && !item2.IsFSMLocked();

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, item1.Value, item1.Type, EliminateType.Item) { PoppingGroup = this };

    protected override void StartPop()
    {
        var (from, to) = (item1.StayingBlock!, item2.StayingBlock!);
        mInfo = new QZ_PopBlockListInfo(1);
        mInfo.AssignMainPopList(0, [from, to]);
        // With a SuperGun in the pair the merged type may be None, as GoTogether lets such a pair
        // through anyway. The gun cases of PopOneStep never execute this key.
        mInfo.NodeChangeList.Add(QZ_PopListFinderUtils.GenerateNodeChangeKey(
            to, [from, to], QZ_NodeTypeUtils.TryMergeToItem(item1, [item1, item2]), NodeValue.None, force: true, randomHV: true));
        RegisterPreparePopFunc(PlayMergeAnimation);
        RegisterPopFunc(PopOneStep);
        StartPopProcess();
    }

    private void PlayMergeAnimation(Callback done)
    {
        item1.Lock();
        item2.Lock();
        VZ_GameSoundManager.Instance?.PlaySFX("ItemNodeMerge");
        QZ_GameNerraEffect.PlayMergeEffect(item2.SceneNode!, [item1.SceneNode!], () =>
        {
            // Both locks taken above are released before done, so the pop step does not meet items
            // that this method still holds.
            item1.UnLock();
            item2.UnLock();
            done();
        });
    }

    private void PopOneStep(QZ_PopBlockList list, Callback done)
    {
        var target = item2.StayingBlock!;
        switch (item1 as QZ_NerraItemNodeSuperGun, item2 as QZ_NerraItemNodeSuperGun)
        {
            // Two guns have no other item's type to pass on, so each is triggered with HV1 on the
            // landing cell.
            case ({ } first, { } second):
                first.TriggerSuperItem(NodeType.HV1, target);
                second.TriggerSuperItem(NodeType.HV1, target);
                break;
            // PopMerged does not run in the gun cases, so the partner's view has to be removed
            // here.
            case (null, { } gun):
                gun.TriggerSuperItem(item1.Type, target);
                item1.SceneNode?.Kill();
                break;
            case ({ } gun, null):
                gun.TriggerSuperItem(item2.Type, target);
                item2.SceneNode?.Kill();
                break;
            default:
                PopMerged(list);
                break;
        }
        done();
    }

    private void PopMerged(QZ_PopBlockList list)
    {
        foreach (var block in list.DirectPopList)
        {
            block.StayingNode?.Disappear();
            // The cell that item1 came from only loses its item; the landing cell also takes a
            // hit.
            if (block != mTriggerBlock)
                PopOneBlock(block, false, true, false, false);
        }
        // Runs after the loop, so both old items have been told to disappear before the new one
        // takes the landing cell.
        foreach (var key in mInfo.NodeChangeList)
            if (key.ExecuteBlock!.ExecuteKey(key, false) is { } merged)
            {
                // The merged item does not wait for a tap: its effect and then its view are set
                // off with this group's own hit.
                merged.PopSelf(mPoppingMethod, null, true);
                merged.PopScene(mPoppingMethod);
            }
    }
}
