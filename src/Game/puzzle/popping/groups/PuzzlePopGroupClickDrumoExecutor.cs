/// <summary>Carries out a tap.</summary>
public abstract class PuzzlePopGroupClickDrumoExecutor : QZ_NerraPopGroup
{
    protected readonly QZ_NerraBlockInstance mDstBlock;

    /// <summary>What lies on the cell where a tapped item goes off; the hit carries it along. None for tiles.</summary>
    private readonly QZ_IPoppableList? dstPopingStatus;

    protected PuzzlePopGroupClickDrumoExecutor(QZ_NerraBlockInstance triggerBlock, QZ_NerraBlockInstance dstBlock) : base(triggerBlock)
    {
        mDstBlock = dstBlock;
        mPoppingMethod.switchFromNode = dstBlock.StayingNode;
        if (!mTrigger!.IsItemNode())
            return;
        dstPopingStatus = new QZ_IPoppableList();
        dstPopingStatus.AddRange(dstBlock.PuzzleStatuses);
    }

    public override QZ_NerraPopGroupType GroupType => QZ_NerraPopGroupType.ClickDrumo;

    public override bool CanPop() => mInfo.CanPop(mPoppingMethod);

    public bool CanPopLater() => mInfo.HasElement();

    /// <summary>Says which cells are hit. Called once, before anything else.</summary>
    public abstract void CollectPopBlockListInfo();

    public void Put() => PutSourceStateInPopMethod();

    protected override QZ_NerraPoppingMethod CreatePoppingMethod() => CreatePoppingMethod(EliminateType.PlayerClick);

    protected QZ_NerraPoppingMethod CreatePoppingMethod(EliminateType cause) =>
        new(NORMAL_DAMAGE, mTrigger!.Value, mTrigger.Type, cause);

    protected override void PutSourceStateInPopMethod()
    {
        base.PutSourceStateInPopMethod();
        if (dstPopingStatus != null)
            mPoppingMethod.AddStatuses(dstPopingStatus);
    }

    /// <summary>Hits all cells within the tap.</summary>
    protected void PopAtOnce()
    {
        RegisterPopFunc((list, done) =>
        {
            QZ_PopBlockList(list, true, true, null, false, false);
            done();
        });
        StartPopProcess();
    }
}
