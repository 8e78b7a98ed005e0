using TamselFramework;

/// <summary>
/// A colour ball. It sends an arc to every tile of its colour; they pop together, or turn into the item with which the ball
/// went off. Its own group of pops leads it from step to step and takes it away at the end.
/// </summary>
public sealed class QZ_NerraItemNodeAll : QZ_NerraItemNodeInstance
{
    private readonly List<RayTracing> _rayList = [];
    private ItemAllState _state = ItemAllState.IDLE;
    private QZ_GameNerraNodeItemAll? _nodeAll;
    private NodeType _changingTo = NodeType.None;

    private enum ItemAllState { IDLE, POPING }

    public override void BindSceneNode(QZ_GameNerraNode sceneNode)
    {
        base.BindSceneNode(sceneNode);
        _nodeAll = sceneNode as QZ_GameNerraNodeItemAll;
    }

    /// <summary>The board is busy for as long as the ball is.</summary>
    public override bool IsBlockIdle() => base.IsBlockIdle() && _state == ItemAllState.IDLE;

    public override bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck) =>
        base.CanPop(popMethod, bSkipInfoCheck)
        && (popMethod.switchFromNode is not { } partner || partner.IsNormalNode() || partner.IsItemNode());

    /// <summary>A hit sets the ball off. Only the pops that it starts itself destroy it.</summary>
    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (popMethod.PoppingGroup.GroupType is QZ_NerraPopGroupType.ItemAllColor or QZ_NerraPopGroupType.ItemAllChanger)
            return base.PopSelf(popMethod, source, forcePop);
        if (_state != ItemAllState.IDLE || !forcePop && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);
        var group = new QZ_NerraPopGroupAllColor(this, null);
        group.CopyPopMethodStatuses(popMethod);
        group.Pop();
        return new PopedResult(PopResult.NotDestroy);
    }

    /// <summary>There is no way back.</summary>
    public void ChangeToPopingState() => _state = ItemAllState.POPING;

    /// <summary>Winds up.</summary>
    public void StartPrepare(Callback finishAction)
    {
        ChangeToPopingState();
        _nodeAll?.StartWaitAnim();
        DrumoCoroutine.Instance.StartCoroutine(WaitPrepareDone(finishAction));
    }

    /// <summary>Sends an arc to the node on each of these cells.</summary>
    public void StartRaying(Callback finishAction, List<QZ_NerraBlockInstance> cells)
    {
        for (var i = 0; i < cells.Count; i++)
            if (_nodeAll != null && cells[i].StayingNode is { } node && node != this)
                _rayList.Add(_nodeAll.AddRayTarget(node, i));
        DrumoCoroutine.Instance.StartCoroutine(WaitForRayDone(finishAction));
    }

    public bool NeedChange() => _changingTo != NodeType.None;

    /// <summary>The tiles turn into this before they pop.</summary>
    public void SetChangeTo(NodeType type) => _changingTo = type;

    public QZ_NerraNodeInstance ReplaceTargetWithChangeToItem(QZ_NerraNodeInstance target)
    {
        target.UnLock();
        target.DoIdle();
        var key = new QZ_NodeKey(QZ_NodeTypeUtils.GetNodeChangeType(_changingTo, true), NodeValue.None);
        var made = target.StayingBlock!.ExecuteKey(key, false)!;
        QZ_GameNerraEffect.PlayItemGeneratedEffect(made);
        // The last one made may be the first to be hit.
        (made as QZ_NerraItemNodeInstance)?.ResetInitTime();
        made.Lock();
        QZ_NerraGameMain.GameStatistics.OnNodeMerged(made.Type);
        return made;
    }

    protected override void TriggerItemPop() { }

    private IEnumerator<DrumoWaitForSeconds?> WaitPrepareDone(Callback finishAction)
    {
        while (_nodeAll != null && _nodeAll.IsPlayWaitAnim())
            yield return null;
        finishAction();
    }

    private IEnumerator<DrumoWaitForSeconds?> WaitForRayDone(Callback finishAction)
    {
        while (!DoRaying())
            yield return null;
        if (_nodeAll != null)
            _nodeAll.OnStartRealPop(_rayList, finishAction);
        else
            finishAction();
    }

    private bool DoRaying()
    {
        var isDone = true;
        for (var i = 0; i < _rayList.Count; i++)
            isDone &= _nodeAll!.UpdateRay(_rayList[i]);
        return isDone;
    }

    /// <summary>One arc.</summary>
    public sealed class RayTracing(QZ_NerraNodeInstance target, float startTime)
    {
        public QZ_NerraNodeInstance Target = target;

        /// <summary>None until it is seen, and when no more could be lent.</summary>
        public LightningBoltEx? ThunderHead;

        /// <summary>On the puzzle clock.</summary>
        public readonly float StartTime = startTime;

        public RayState State;

        public enum RayState { WAIT_TO_START, RAYING, FADING_TO_TARGET, FINISH }
    }
}
