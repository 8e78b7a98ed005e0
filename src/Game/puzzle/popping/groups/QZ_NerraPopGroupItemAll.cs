using TamselFramework;
using Pattern = QZ_NerraPatternGroup.Pattern;

/// <summary>
/// Leads a colour ball through its show: it winds up, sends an arc to each tile of its colour, these go, and the ball goes
/// last. The cells of all of them are locked meanwhile.
/// </summary>
/// <param name="otherNodeBlock">The cell of what goes off with the ball, if anything.</param>
public abstract class QZ_NerraPopGroupItemAll(
    QZ_NerraItemNodeAll allNode, QZ_NerraBlockInstance? otherNodeBlock, QZ_NerraBlockInstance triggerBlock) : QZ_NerraPopGroup(triggerBlock)
{
    protected readonly QZ_NerraItemNodeAll _allNode = allNode;
    protected readonly QZ_NerraNodeInstance? _otherNode = otherNodeBlock?.StayingNode;
    protected readonly QZ_NerraBlockInstance? _otherBlock = otherNodeBlock;
    private readonly QZ_NerraBlockInstance ballBlock = allNode.StayingBlock!;

    /// <summary>The partner is a tile that goes with the others.</summary>
    protected abstract bool putOtherInPopList { get; }

    protected override void StartPop()
    {
        mInfo = new QZ_PopBlockListInfo(1);
        mInfo.AssignMainPopList(0, GetPotentialPopBlocks());
        RegisterPreparePopFunc(PreparePop);
        RegisterPreparePopFunc(StartRay);
        RegisterPopFunc(PopInternal);
        RegisterPostPopFunc(OnPopFinish);
        StartPopProcess();
    }

    protected virtual void PreparePop(Callback done)
    {
        mInfo.SetMainPopListLock(true);
        _otherNode?.Lock();
        _otherBlock?.Lock(true);
        ballBlock.Lock(true);
        _allNode.Lock();
        QZ_NerraGameMain.QZ_NerraScene.PlaneEventMag.CollectItem(_allNode.Type, _allNode.SceneNode?.Object, true);
        _allNode.StartPrepare(done);
    }

    protected abstract void PopInternal(QZ_PopBlockList list, Callback done);

    protected virtual void OnPopFinish(Callback done)
    {
        ballBlock.Lock(false);
        // A ball that something has covered meanwhile would keep the board busy for ever.
        if (PopOneBlock(ballBlock, true, true, true, false).popResult != PopResult.Destroy)
            _allNode.Disappear();
        _otherBlock?.Lock(false);
        mInfo.SetMainPopListLock(false);
        done();
    }

    protected override void PutSourceStateInPopMethod()
    {
        mPoppingMethod.AddStatuses(_allNode.PuzzleStatuses);
        mPoppingMethod.AddStatuses(ballBlock.PuzzleStatuses);
        if (_otherNode != null)
            mPoppingMethod.AddStatuses(_otherNode.PuzzleStatuses);
        if (_otherBlock != null)
            mPoppingMethod.AddStatuses(_otherBlock.PuzzleStatuses);
    }

    private List<QZ_NerraBlockInstance> GetPotentialPopBlocks()
    {
        var colour = new QZ_NerraPatternGroup(ballBlock, Pattern.NodeColor, null, null, _allNode.Value, false);
        var blocks = QZ_BlockListHelper.GetBlocks(
            colour.BlockList, QZ_BlockListHelper.FilterActiveSceneBlock, QZ_BlockListHelper.FilterCanPopLockNode, QZ_BlockListHelper.FilterCanMatchBlock);
        AddOther(blocks);
        return blocks;
    }

    /// <summary>Some tiles may have gone or changed while the ball wound up.</summary>
    private void StartRay(Callback done)
    {
        mInfo.SetMainPopListLock(false);
        if (_otherNode != null && _otherNode.IsFSMLocked())
            _otherNode.UnLock();

        var blocks = QZ_BlockListHelper.GetBlocks(
            mInfo.GetMainPopList(0), QZ_BlockListHelper.FilterCanPopLockNode, new SameColorFilter(_allNode.Value));
        AddOther(blocks);
        SortAlgorithm.Shuffle(blocks);
        mInfo.AssignMainPopList(0, blocks);
        mInfo.ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList([.. blocks, ballBlock]);
        mInfo.SetMainPopListLock(true);
        mInfo.LockNodeInPopList(true);
        _allNode.StartRaying(done, blocks);
    }

    private void AddOther(List<QZ_NerraBlockInstance> blocks)
    {
        if (putOtherInPopList && _otherNode != null && !blocks.Contains(_otherBlock!))
            blocks.Add(_otherBlock!);
    }

    private sealed class SameColorFilter(NodeValue NodeColor) : QZ_BlockListHelper.BlockFilter
    {
        public override bool Accept(QZ_NerraBlockInstance block) =>
            block.StayingNode is { Type: NodeType.Normal or NodeType.DiscolorBall or NodeType.JigsawPiece } node && node.Value == NodeColor;
    }
}
