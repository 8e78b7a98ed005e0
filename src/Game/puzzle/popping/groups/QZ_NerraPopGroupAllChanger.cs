using TamselFramework;

/// <summary>
/// A colour ball that goes off with another item: each tile of its colour first turns into that item. Then they go off one by
/// one, from the top row down.
/// </summary>
/// <param name="itemNodeBlock">The cell of the other item. Without one, as with a water gun, the tiles turn into rockets.</param>
public sealed class QZ_NerraPopGroupAllChanger(QZ_NerraItemNodeAll allNode, QZ_NerraBlockInstance? itemNodeBlock, QZ_NerraBlockInstance triggerBlock)
    : QZ_NerraPopGroupItemAll(allNode, itemNodeBlock, triggerBlock)
{
    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.ItemAllChanger;

    protected override bool putOtherInPopList => false;

    public override bool CanPop() => true;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(NORMAL_DAMAGE, mTrigger!.Value, mTrigger.Type, EliminateType.Item) { PoppingGroup = this };

    protected override void PreparePop(Callback done)
    {
        if (_otherNode is not { } partner)
        {
            base.PreparePop(done);
            _allNode.SetChangeTo(NodeType.HV1);
            return;
        }

        _allNode.Lock();
        partner.Lock();
        VZ_GameSoundManager.Instance?.PlaySFX("ItemNodeMerge");
        var (still, flying) = mTrigger == _allNode ? (partner, (QZ_NerraNodeInstance)_allNode) : (_allNode, partner);
        QZ_GameNerraEffect.PlayMergeEffect(still.SceneNode!, [flying.SceneNode!], () =>
        {
            _allNode.UnLock();
            partner.UnLock();
            base.PreparePop(done);
            _allNode.SetChangeTo(partner.Type is NodeType.H1 or NodeType.V1 ? NodeType.HV1 : partner.Type);
            partner.UnLock();
            partner.Disappear();
            PopOneBlock(_otherBlock!, false, true, false, false);
        });
    }

    protected override void PopInternal(QZ_PopBlockList list, Callback done)
    {
        var delay = QZ_EliminateConfiguration.Instance.ItemAllEffectProperty.PopDelay;
        var blocks = list.DirectPopList.OrderByDescending(static block => block.Coord.y).ToList();
        for (var i = 0; i < blocks.Count; i++)
        {
            var block = blocks[i];
            LogicTimer.Instance.StartTimer(delay * (i + 1), () =>
            {
                if (PopOneBlock(block, true, true, false, false).popResult != PopResult.Destroy)
                    block.StayingNode?.SceneNode?.DestroyItemAllReadyEff();
            });
        }
        done();
    }
}
