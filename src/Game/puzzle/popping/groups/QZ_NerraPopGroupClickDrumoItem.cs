/// <summary>Sets off a tapped item.</summary>
public sealed class QZ_NerraPopGroupClickDrumoItem(QZ_NerraBlockInstance triggerBlock, QZ_NerraBlockInstance dstBlock)
    : PuzzlePopGroupClickDrumoExecutor(triggerBlock, dstBlock)
{
    public override void CollectPopBlockListInfo()
    {
        // The single main list holds just the tapped cell. It must be filled before the extra list
        // is worked out, because InitExtraPopList starts from main list 0.
        mInfo = new QZ_PopBlockListInfo(1);
        mInfo.AddMainPopListItem(0, mTriggerBlock!);
        mInfo.ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList(mInfo.GetMainPopList(0));
    }

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() => CreatePoppingMethod(EliminateType.Item);

    protected override void StartPop() => PopAtOnce();
}
