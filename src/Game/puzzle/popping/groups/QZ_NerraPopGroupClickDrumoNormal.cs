/// <summary>Pops a group that leaves nothing.</summary>
public sealed class QZ_NerraPopGroupClickDrumoNormal(
    QZ_NerraBlockInstance triggerBlock, QZ_NerraBlockInstance dstBlock, List<QZ_NerraBlockInstance> popBlockList)
    : PuzzlePopGroupClickDrumoExecutor(triggerBlock, dstBlock)
{
    public override void CollectPopBlockListInfo()
    {
        mInfo = new QZ_PopBlockListInfo(1) { ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList(popBlockList) };
        // The whole list goes in, with the tapped cell if it is there: no item is made on that
        // cell, so it needs no separate treatment.
        mInfo.AssignMainPopList(0, popBlockList);
    }

    protected override void StartPop() => PopAtOnce();
}
