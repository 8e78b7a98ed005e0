/// <summary>A tap that the game itself makes on a tile. It makes no item out of an item.</summary>
public sealed class QZ_NerraPopGroupAutoCheck(QZ_NerraNodeInstance trigger) : QZ_NerraPopGroupClickDrumo(trigger, trigger.StayingBlock!)
{
    protected override void Init(
        QZ_NerraNodeInstance trigger, QZ_NerraBlockInstance dstBlock, List<QZ_NerraBlockInstance>? blockList, NodeType mergeItemType)
    {
        if (trigger.IsItemNode() || blockList is not { Count: > 0 })
            return;
        var block = GetChangeBlock(blockList);
        base.Init(block.StayingNode!, block, blockList, mergeItemType);
    }

    /// <summary>The first cell on which an item may be made, or else the first one.</summary>
    private static QZ_NerraBlockInstance GetChangeBlock(List<QZ_NerraBlockInstance> blockList) =>
        blockList.Find(block => block.CanAllStatusChangeKey() && block.StayingNode!.CanAllStatusChangeKey()) ?? blockList[0];
}
