/*
 * Turns a tapped group into one item through the chain of steps that StartPop registers. The steps
 * rely on CollectPopBlockListInfo having filled mInfo: the main list holds the group without the
 * tapped cell, and a change key says what that cell becomes. The pop step gathers the destroyed
 * cells in _popedNodeList, from which the later steps find the views to twist, fly and remove.
 * Each step hands on by calling done, so a step that drops it would leave the cells locked.
 */
using MarloFramework;
using Callback = TamselFramework.Callback;

/// <summary>
/// Pops a large group: all its tiles are hit at once, but stay in sight, fly together on the tapped cell and become an item
/// there. The cells stay locked meanwhile.
/// </summary>
public sealed class QZ_NerraPopGroupClickDrumoMerge(
    QZ_NerraBlockInstance triggerBlock, QZ_NerraBlockInstance dstBlock, List<QZ_NerraBlockInstance> popBlockList, NodeType mergeType)
    : PuzzlePopGroupClickDrumoExecutor(triggerBlock, dstBlock)
{
    /// <summary>The cells whose tile was destroyed.</summary>
    private readonly List<QZ_NerraBlockInstance> _popedNodeList = [];

    public override bool IsMergeToItem() => true;

    public override void CollectPopBlockListInfo()
    {
        mInfo = new QZ_PopBlockListInfo(1) { ExtraBlockList = QZ_ExtraPopListFinder.InitExtraPopList(popBlockList) };
        // The tapped cell stays out of the main list since the change key below stands for it.
        // PopOnStepForMerge and SetLock therefore handle the list and the keys separately.
        mInfo.AssignMainPopList(0, popBlockList.FindAll(block => block != mTriggerBlock));
        mInfo.NodeChangeList.Add(QZ_PopListFinderUtils.GenerateNodeChangeKey(
            mTriggerBlock!, popBlockList, mergeType, mTrigger!.Value, force: true, randomHV: true));
    }

    protected override void StartPop()
    {
        RegisterPreparePopFunc(PreparePop);
        RegisterPopFunc(PopOnStepForMerge);
        // The order of the post-pop steps matters: twist and flight need the old views,
        // OnMergeAnimDone removes them and makes the item, and only then does OnPopFinish release
        // the locks.
        RegisterPostPopFunc(PlayMergeTwist);
        RegisterPostPopFunc(PlayMergeAnimation);
        RegisterPostPopFunc(OnMergeAnimDone);
        RegisterPostPopFunc(OnPopFinish);
        StartPopProcess();
    }

    private void PreparePop(Callback done)
    {
        SetLock(true);
        PopBlockListHelper.LockNode(mInfo.NodeChangeList, false);
        done();
    }

    private void PopOnStepForMerge(QZ_PopBlockList list, Callback done)
    {
        QZ_PopBlockList(list, true, false, _popedNodeList, false, false);
        // The tapped cell is not in the main list, so it takes its hit here, through its key.
        foreach (var key in mInfo.NodeChangeList)
            PopOneBlock(key.ExecuteBlock!, true, false, false, false);
        done();
    }

    private void PlayMergeTwist(Callback done)
    {
        // Without a destroyed tile no twist would ever report its end, so the step hands on
        // directly.
        if (_popedNodeList.Count == 0)
        {
            done();
            return;
        }
        var running = new QZ_AnimList();
        running.SetAllFinishCallBack(done);
        foreach (var view in PoppedViews())
            running.StartAction(() => view.DoTwist(mTriggerBlock!.Coord, running.FinishOneAction));
    }

    private void PlayMergeAnimation(Callback done)
    {
        VZ_GameSoundManager.Instance?.PlaySFX("Exchange");
        // Jigsaw pieces and the tapped tile itself do not fly. The effect gets done, so the item
        // is not made before the effect reports back.
        QZ_GameNerraEffect.PlayMergeEffect(
            mTrigger!.SceneNode!, PoppedViews().FindAll(view => view.NodeInstance!.Type != NodeType.JigsawPiece && view.NodeInstance != mTrigger), done);
    }

    private void OnMergeAnimDone(Callback done)
    {
        foreach (var block in _popedNodeList)
            block.StayingNode?.PopScene(mPoppingMethod);

        var items = new List<QZ_NerraNodeInstance>();
        foreach (var key in mInfo.NodeChangeList)
        {
            // The tapped tile is still popping and refuses to die; it goes with its view.
            var oldView = key.ExecuteBlock!.StayingNode?.SceneNode;
            // The old view has to be read before this call: afterwards StayingNode can be the new
            // item, and Kill would hit the wrong view.
            var made = key.ExecuteBlock.ExecuteKey(key, false);
            oldView?.Kill();
            if (made is not { SceneNode: { } view } item)
                continue;
            items.Add(item);
            QZ_GameNerraEffect.PlayItemGeneratedEffect(item);
            QZ_NerraGameMain.GameStatistics.OnNodeMerged(item.Type);
            var appears = view.ShowAsMerge();
            if (QZ_LastBonusHelper.CanMergedItemPop(item))
            {
                var config = QZ_PowerConfiguration.Instance;
                // The wait adds the time the item takes to appear and a random pause: with 0.3 and
                // a drawn 0.2 it is 0.5.
                QZ_NerraPopGroupSelf.CreateAndPop(item, true, null, appears + DrumoRandom.Range(config.AutoPopDelayMin, config.AutoPopDelayMax));
            }
        }
        done();

        // The cells of the group are free again now. Those of the new items stay closed until these have grown.
        foreach (var item in items)
            Grow(item);
    }

    private void OnPopFinish(Callback done)
    {
        SetLock(false);
        done();
    }

    private void SetLock(bool isLock)
    {
        mInfo.SetMainPopListLock(isLock);
        PopBlockListHelper.SetLock(mInfo.NodeChangeList, isLock);
    }

    /// <summary>
    /// Read afresh at each call; cells that have lost their node or view meanwhile drop out.
    /// </summary>
    private List<QZ_GameNerraNode> PoppedViews() => [.. _popedNodeList.Select(block => block.StayingNode?.SceneNode).OfType<QZ_GameNerraNode>()];

    private static void Grow(QZ_NerraNodeInstance item)
    {
        var config = QZ_SwitchConfiguration.Instance;
        var block = item.StayingBlock!;
        block.Lock(true);
        item.SceneNode!.Object.ScaleTo(config.ItemGenerationMaxScale, config.ItemGenerationDuration).Ease(config.ItemGenerationCurve);
        // Uses the same duration as the scaling, so the cell opens when the growth ends.
        block.UnlockAfter(config.ItemGenerationDuration);
    }
}
