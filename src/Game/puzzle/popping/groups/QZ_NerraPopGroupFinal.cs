/// <summary>Clears the played area of a board in one frame, through all layers.</summary>
public sealed class QZ_NerraPopGroupFinal : QZ_NerraPopGroup
{
    /// <summary>
    /// Block 0 merely serves as the trigger that the base constructor takes. The cells to hit come
    /// from the active blocks that pass FilterCurrentSceneBlock.
    /// </summary>
    public QZ_NerraPopGroupFinal(QZ_NerraBoard board) : base(board.GetBlock(0))
    {
        mInfo = new QZ_PopBlockListInfo(1);
        mInfo.AssignMainPopList(0, QZ_BlockListHelper.GetBlocks(
            board.GetActiveBlockEnumerator().GetAllBlocks(), QZ_BlockListHelper.FilterCurrentSceneBlock));
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.FinalPop;

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() =>
        new(MAX_DAMAGE, NodeValue.None, NodeType.None, EliminateType.FinalPop);

    protected override void StartPop()
    {
        RegisterPopFunc((list, done) =>
        {
            // All the cells sit in main list 0, so this one call hits them together, with no delay
            // between steps.
            QZ_PopBlockList(list, true, true, null, false, true);
            done();
        });
        StartPopProcess();
    }
}
