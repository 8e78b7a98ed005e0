using TamselFramework;

/// <summary>
/// One pop: a trigger, a hit, and the cells it hits step by step. Groups that must count as one hit share an id, since no
/// layer takes two hits of one id. A group lives on through the callbacks of its own steps; nothing holds or cancels it.
/// </summary>
public abstract class QZ_NerraPopGroup
{
    public const int MAX_DAMAGE = 99;
    public const int NORMAL_DAMAGE = 1;
    public const int NO_DAMAGE = 0;

    public delegate void PreparePopFunc(Callback done);
    public delegate void PopOnStepFunc(QZ_PopBlockList list, Callback done);
    public delegate void PostPopFunc(Callback done);

    private static readonly PerHost<int> _groupIDCounter = new();

    private readonly List<PreparePopFunc> _prepareFuncList = [];
    private readonly List<PostPopFunc> _postPopFuncList = [];
    private PopOnStepFunc? _popFunc;
    private QZ_IPoppableList? spareTargets;

    protected QZ_NerraNodeInstance? mTrigger;
    protected QZ_NerraBlockInstance? mTriggerBlock;
    protected QZ_PopBlockListInfo mInfo = new(0);
    protected QZ_NerraPoppingMethod mPoppingMethod;

    /// <summary>The hit of the group that started this one.</summary>
    protected QZ_NerraPoppingMethod? mTriggerPopingMethod;

    /// <summary>Under which the group finds its timing.</summary>
    public string CreatePara = "";

    protected QZ_NerraPopGroup(QZ_NerraBlockInstance? triggerBlock)
    {
        mTrigger = triggerBlock?.StayingNode;
        mTriggerBlock = triggerBlock;
        UpdateID();
        mPoppingMethod = CreatePoppingMethod();
        mPoppingMethod.PoppingGroup = this;
        mPoppingMethod.TriggerBlock = triggerBlock;
    }

    public int ID { get; set; }

    public QZ_NerraNodeInstance? Trigger => mTrigger;
    public QZ_NerraBlockInstance? TriggerBlock => mTriggerBlock;
    public QZ_PopBlockListInfo BlockInfo => mInfo;
    public QZ_NerraPoppingMethod PopMethod => mPoppingMethod;
    public EliminateType PopType => mPoppingMethod.PoppingType;

    public abstract QZ_NerraPopGroupType GroupType { get; }

    /// <summary>Runs inside the base constructor: it may use the trigger and the id, nothing of its own class.</summary>
    protected abstract QZ_NerraPoppingMethod CreatePoppingMethod();

    public virtual bool CanPop() => false;

    public virtual bool IsForcePop() => false;

    /// <summary>Nodes and views then show the merge in place of a pop.</summary>
    public virtual bool IsMergeToItem() => false;

    public virtual bool NeedPlayPopAnim() => true;

    protected abstract void StartPop();

    public void Pop()
    {
        StartPop();
        MarloEventManager.Instance.Raise<GameTutorialEvent>(GameTutorialPopEvent.Instance);
    }

    public void SetID(int id) => ID = id;

    public void UpdateID() => ID = _groupIDCounter.Value++;

    /// <summary>Takes over what another hit carries.</summary>
    public void CopyPopMethodStatuses(QZ_NerraPoppingMethod popMethod) => mPoppingMethod.AddStatuses(popMethod.PuzzleStatuses);

    public void SetTriggerPopingMethod(QZ_NerraPoppingMethod popMethod) => mTriggerPopingMethod = popMethod;

    protected void RegisterPreparePopFunc(PreparePopFunc func) => _prepareFuncList.Add(func);

    protected void RegisterPostPopFunc(PostPopFunc func) => _postPopFuncList.Add(func);

    protected void RegisterPopFunc(PopOnStepFunc func) => _popFunc = func;

    /// <summary>Runs the prepare steps, one pop step for each list of cells, and the post steps.</summary>
    protected void StartPopProcess()
    {
        var sequence = new ActionSequence();
        foreach (var prepare in _prepareFuncList)
            sequence.AddAction(done => prepare(done));
        foreach (var list in mInfo)
            sequence.AddAction(done => _popFunc!(list, done));
        foreach (var post in _postPopFuncList)
            sequence.AddAction(done => post(done));
        sequence.Start();
    }

    /// <summary>Gives the hit what lies on the trigger and on all cells of the group.</summary>
    protected virtual void PutSourceStateInPopMethod()
    {
        if (mTrigger != null)
            mPoppingMethod.AddStatuses(mTrigger.PuzzleStatuses);
        if (mTriggerBlock != null)
            AddTrimmedPuzzleStatus(mTriggerBlock);
        foreach (var list in mInfo)
            foreach (var block in list.DirectPopList)
                AddTrimmedPuzzleStatus(block);
    }

    /// <summary>Hits one cell and its node, layer by layer from outside. The result is the node's own answer.</summary>
    /// <param name="popNodeScene">Lets the node show the hit.</param>
    /// <param name="forceIter">No layer shields another.</param>
    public PopedResult DrumoPop(QZ_NerraBlockInstance block, QZ_NerraNodeInstance? node, bool popNodeScene, bool forceIter)
    {
        var result = new PopedResult(PopResult.NotAppear);
        // A layer can bring the group back here, so the list is taken for as long as it is in use.
        var targets = spareTargets ?? new QZ_IPoppableList();
        spareTargets = null;
        InitTargetState(targets, block, node);
        PutSourceStateInPopMethod();
        mPoppingMethod.ResetPopResult();

        var target = targets.GetEnumerator();
        var source = mPoppingMethod.PuzzleStatuses.GetEnumerator();
        var hasTarget = target.MoveNext();
        var hasSource = source.MoveNext();
        while (hasTarget || hasSource)
        {
            if (!hasTarget || hasSource && PoppableComparer.Com(target.Current, source.Current) > 0)
            {
                if (forceIter || QZ_PopingHelper.CanPopWithPopMethod(mPoppingMethod, source.Current.PopableType))
                    source.Current.PopTarget(mPoppingMethod, block);
                hasSource = source.MoveNext();
            }
            else
            {
                HitLayer(target.Current, block, node, forceIter, ref result);
                hasTarget = target.MoveNext();
            }
        }

        targets.Clear();
        spareTargets = targets;
        if (node == null)
            return result;
        if (result.popResult == PopResult.NotPop
            && (node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Unlocked) || node.IsInState(QZ_NerraNodeFSM.StateUniqueId.PreSetInScene)))
            node.DoIdle();
        if (popNodeScene && result.popResult is PopResult.NotDestroy or PopResult.Destroy)
            node.PopScene(mPoppingMethod);
        return result;
    }

    /// <summary>Hits one cell; the end of a tile then hits the cells around that the group has marked.</summary>
    public PopedResult PopOneBlock(QZ_NerraBlockInstance block, bool unlockNode, bool popNodeScene, bool forcePopNeighbour, bool forceIter)
    {
        var node = block.StayingNode;
        var canPopNeighbour = block.IsActiveSceneBlock() && node != null && node.CanPopNeighbour();
        if (unlockNode && node != null && node.IsFSMLocked())
            node.UnLock();

        var result = DrumoPop(block, node, popNodeScene, forceIter);
        if (result.popResult == PopResult.Destroy && canPopNeighbour || forcePopNeighbour)
            PopExtraNode(block, mInfo.ExtraBlockList);
        else if (result.popResult == PopResult.NotAppear && node != null && node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Unlocked))
            node.DoIdle();
        return result;
    }

    /// <summary>Hits all cells of one step, in order.</summary>
    /// <param name="destroyedBlocks">Receives the cells whose node was destroyed.</param>
    public void QZ_PopBlockList(
        QZ_PopBlockList list, bool unlockNode, bool popNodeScene,
        List<QZ_NerraBlockInstance>? destroyedBlocks, bool forcePopNeighbour, bool forceIter)
    {
        // Locked first, so that none of them starts to fall while the others are being hit.
        if (unlockNode)
            foreach (var block in list.DirectPopList)
                if (block.StayingNode is { } node && node.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle))
                    node.Lock();

        foreach (var block in list.DirectPopList)
        {
            var result = PopOneBlock(block, unlockNode, popNodeScene, forcePopNeighbour, forceIter);
            if (result.popResult == PopResult.Destroy)
                destroyedBlocks?.Add(block);
        }
    }

    /// <summary>Passes the hit on to the neighbours of a cell that are in the list.</summary>
    public void PopExtraNode(QZ_NerraBlockInstance block, HashSet<QZ_NerraBlockInstance> blockList)
    {
        mPoppingMethod.IsPopingNeighbour = true;
        mPoppingMethod.TriggerBlock = block;
        foreach (var neighbour in block.GetActiveNeighbours(false))
            if (blockList.Contains(neighbour))
                DrumoPop(neighbour, neighbour.StayingNode, true, false);
        mPoppingMethod.TriggerBlock = mTriggerBlock;
        mPoppingMethod.IsPopingNeighbour = false;
    }

    public PopedResult PopOne(QZ_NerraBlockInstance block, QZ_NerraNodeInstance? node) => PopOneBlock(block, false, true, false, false);

    public PopedResult PopOneWithNewID(QZ_NerraBlockInstance block, QZ_NerraNodeInstance? node)
    {
        UpdateID();
        return PopOne(block, node);
    }

    public static void InitTargetState(QZ_IPoppableList targetSet, QZ_NerraBlockInstance? block, QZ_NerraNodeInstance? node)
    {
        if (node != null)
            targetSet.AddRange(node.PuzzleStatuses);
        if (block != null)
            targetSet.AddRange(block.PuzzleStatuses);
    }

    /// <summary>Grass stays behind where it may not spread.</summary>
    public void AddTrimmedPuzzleStatus(QZ_NerraBlockInstance block)
    {
        var keepsGrass = block.StayingNode is { } node
            && !(block.CanAllStatusSpreadGrass() && node.CanAllStatusSpreadGrass());
        foreach (var layer in block.PuzzleStatuses)
            if (!keepsGrass || layer.PopableType != PopableElementType.Grass)
                mPoppingMethod.AddStatus(layer);
    }

    private void HitLayer(IPoppable layer, QZ_NerraBlockInstance block, QZ_NerraNodeInstance? node, bool forceIter, ref PopedResult result)
    {
        var kind = layer.PopableType;
        var answer = new PopedResult(PopResult.NotPop);
        if (forceIter || QZ_PopingHelper.CanPopWithPopMethod(mPoppingMethod, kind))
            answer = layer.PopSelf(mPoppingMethod, mTrigger, false);

        var isNode = QZ_PopingHelper.IsNodeSet.Contains(kind);
        if (answer.popResult == PopResult.Destroy && !isNode && PopableElementHelper.CanInvolveInPop(kind))
        {
            node?.PuzzleStatuses.Remove(layer);
            block.PuzzleStatuses.Remove(layer);
            (layer as QZ_NerraState)?.OnKill();
        }
        if (isNode)
            result.popResult = answer.popResult;
        result.Obstruct |= answer.Obstruct;
        mPoppingMethod.HadPop(kind, answer.popResult);
    }
}
