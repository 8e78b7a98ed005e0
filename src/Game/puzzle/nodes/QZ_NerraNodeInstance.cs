using MarloFramework;
using TamselFramework;
using static QZ_NerraNodeFSM;
using static QZ_NerraScene;
using Callback = TamselFramework.Callback;

/// <summary>
/// The model of one piece on the board: a tile, an item or an obstacle. Only the node factory makes one; it lives until its
/// view has gone back to the pool.
/// </summary>
public class QZ_NerraNodeInstance : IPoppable, IFSMHost
{
    private QZ_NerraBoard _parentBoard = null!;
    private bool leftBoard;

    // What its view calls back, made once for all lives of a tile.
    private Callback? onPopped, onDropOutStarted, onDropOutDone;

    /// <summary>The nodes that merged into this one.</summary>
    public List<QZ_NerraNodeInstance> SourceNodes = [];

    /// <summary>The cell it stands on; none while it leaves the board and after.</summary>
    public QZ_NerraBlockInstance? StayingBlock;

    public QZ_GameNerraNode? SceneNode;
    public bool IsTeleporting;

    /// <summary>Another node has come of it, and remembers it.</summary>
    public bool IsSource { get; private set; }

    /// <summary>The last hit that reached it.</summary>
    public QZ_NerraPoppingMethod? PopMethod;

    public DropingTarget DropTarget = DropingTarget.None;
    public QZ_NerraNodeFSM? FSM;
    public NodeType Type;
    public NodeValue Value = NodeValue.None;
    protected int _HitPoint = 1;

    /// <summary>While set, only the final pop hits the node.</summary>
    public bool forceWait;

    public QZ_NodeBasicProp BasicProp { get; private set; } = null!;

    public QZ_NodeKey GeneratedKey { get; private set; } = null!;

    public QZ_NerraBoard ParentBoard => _parentBoard;

    /// <summary>The node itself and what it carries, outermost first.</summary>
    public QZ_IPoppableList PuzzleStatuses { get; } = new();

    public PopableElementType PopableType => BasicProp.PopableType;

    public FastVector2Int Coord => StayingBlock?.Coord ?? FastVector2Int.Invalid;

    /// <summary>Parts of larger things answer with the points of the whole.</summary>
    public virtual int HitPoint
    {
        get => _HitPoint;
        set => _HitPoint = value;
    }

    /// <summary>
    /// Takes over the key. It is apart from the constructor, since it calls members that a derived class may have based on
    /// fields of its own. The node is not on the cell yet.
    /// </summary>
    public virtual void Init(QZ_NodeKey key, QZ_NerraBlockInstance block)
    {
        GeneratedKey = key;
        SourceNodes = key.SourceNodes;
        foreach (var source in SourceNodes)
            source.IsSource = true;
        Value = key.Prop.Value;
        Type = key.Prop.Type;
        HitPoint = key.Prop.HitPoint;
        BasicProp = QZ_NodeFactory.GetNodeBasicProp(Type);
        PuzzleStatuses.Add(this);
        _parentBoard = block.ParentBoard;
    }

    /// <summary>Makes a node that is gone as good as new.</summary>
    public void Forget()
    {
        StayingBlock = null;
        SceneNode = null;
        IsTeleporting = forceWait = leftBoard = false;
        PopMethod = null;
        DropTarget = DropingTarget.None;
        PuzzleStatuses.Clear();
    }

    // What it is and what it allows

    public bool IsDropCollectNode() =>
        Type is NodeType.DropCollect or NodeType.DropCollect2 or NodeType.DropCollect3 or NodeType.DropCollect4;

    public virtual bool IsItemNode() => false;

    /// <summary>A tile, or one of its variants that join its group.</summary>
    public virtual bool IsNormalNode() => false;

    public virtual bool IsSubNode() => false;

    /// <summary>The other parts of the same larger thing.</summary>
    public virtual IReadOnlyList<QZ_NerraNodeInstance>? GetSiblingNodes() => null;

    public virtual bool CanSwitch() => true;
    public virtual bool CanSwitchInDirection(PuzzleDir dir) => true;
    public virtual bool CanChangeKey() => true;
    public virtual bool CanMatch() => true;
    public virtual bool CanSpreadGrass() => true;
    public virtual bool CanDoubleClickPop() => false;
    public virtual bool CanExpand() => false;
    public virtual QZ_NodeKey? GetExpandKey() => null;
    public virtual bool CanPassBy(QZ_NerraNodeInstance node) => node == this;

    /// <summary>Whether its end hits the cells around.</summary>
    public virtual bool CanPopNeighbour() => BasicProp.CanPopNeighBour;

    public virtual bool CanBlockProp() => BasicProp.CanBlockPop;

    public virtual bool CanMove() => BasicProp.CanMove && IsInState(StateUniqueId.Idle) && CanAllPopableSwitch();

    public virtual bool CanDrop() =>
        BasicProp.CanDrop
        && !PuzzleStatuses.Contains(PopableElementType.PaintDrop)
        && !PuzzleStatuses.Contains(PopableElementType.SurpriseBoxDrop)
        && (IsInState(StateUniqueId.Idle) || IsInState(StateUniqueId.Dropping) || IsInState(StateUniqueId.Init));

    public bool CanBeShuffled() =>
        BasicProp.CanShuffle && StayingBlock is { CanShuffleBlock: true } && StayingBlock.CanAllPopableSwitch() && CanAllPopableSwitch();

    public bool CanAllPopableSwitch() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanSwitch());

    public bool CanAllStatusChangeKey() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanChangeKey());

    public bool CanAllStatusSpreadGrass() => PuzzleStatuses.IsAllElementsSatisfied(static layer => layer.CanSpreadGrass());

    /// <summary>Also true for a state that contains the asked one, as a preset node counts as idle.</summary>
    public virtual bool IsInState(StateUniqueId id) => FSM?.IsInState(id) ?? false;

    public bool IsFSMLocked() => FSM?.CurrentId == StateUniqueId.Locked;

    public bool CanLock() =>
        IsInState(StateUniqueId.Idle) || IsInState(StateUniqueId.Dropping) || IsInState(StateUniqueId.Unlocked);

    public virtual bool CanLockInPop() => IsInState(StateUniqueId.Idle) || IsInState(StateUniqueId.Dropping);

    public virtual bool IsBlockIdle() =>
        (IsInState(StateUniqueId.Idle) || IsInState(StateUniqueId.DroppingOut)) && DropTarget.targetBlock == null;

    // Hits

    /// <param name="bSkipInfoCheck">Also while the cell still refuses hits because of the last one.</param>
    public virtual bool CanPop(QZ_NerraPoppingMethod popMethod, bool bSkipInfoCheck)
    {
        var isFinal = popMethod.PoppingGroup.GroupType == QZ_NerraPopGroupType.FinalPop;
        return (bSkipInfoCheck || isFinal || StayingBlock != null && StayingBlock.LastPopInfo.CanPop(popMethod, this))
            && (!popMethod.IsPopingNeighbour || PoppableByNeighbour(popMethod))
            && CanPop(popMethod.PoppingType)
            && PuzzleStatuses.IsAllElementsSatisfied(static (layer, hit) => layer is not QZ_NerraState state || state.CanPop(hit), popMethod)
            && (!forceWait || isFinal);
    }

    public virtual bool CanPop(EliminateType popMethodType) =>
        StayingBlock != null
        && (BasicProp.PopMethod & popMethodType) == popMethodType
        && (IsInState(StateUniqueId.Unlocked) || IsInState(StateUniqueId.Idle));

    /// <summary>Where both have a colour, it must be the same.</summary>
    public virtual bool PoppableByNeighbour(QZ_NerraPoppingMethod popMethod) =>
        (BasicProp.PopMethodTypeByNeighBour & popMethod.PoppingType) == popMethod.PoppingType
        && (Value == NodeValue.None || popMethod.Value == NodeValue.None || Value == popMethod.Value);

    public virtual PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod, false))
            return new PopedResult(PopResult.NotPop);

        PopMethod = popMethod;
        StayingBlock?.LastPopInfo.RecordPopInfo(popMethod, this);
        DoDamage(popMethod.Damage);
        if (HitPoint > 0)
        {
            if (!IsInState(StateUniqueId.Idle))
                FSM?.DoIdle();
            return new PopedResult(PopResult.NotDestroy);
        }

        QZ_NerraGameMain.GameStatistics.OnNodePoped(this, popMethod);
        FSM?.DoPop();
        if (IsItemNode() && QZ_NerraGameMain.Instance.State == GameState.LastBonus)
            MarloEventManager.Instance.Raise(QZ_LastBonusHelper.PopEventOf(Type));
        return new PopedResult(PopResult.Destroy);
    }

    public virtual void DoDamage(int d) => HitPoint -= d;

    public virtual void PopTarget(QZ_NerraPoppingMethod popMethod, QZ_NerraBlockInstance target) { }

    public virtual InfluenceParam Influence(InfluenceParam influPara)
    {
        SceneNode?.DoInfluenceAni(influPara);
        return new InfluenceParam { LastResult = InfluenceResult.Swallow };
    }

    /// <summary>Shows the hit that <see cref="PopSelf"/> took: the hurt, or the pop at whose end the node leaves.</summary>
    public virtual void PopScene(QZ_NerraPoppingMethod popMethod)
    {
        if (HitPoint > 0)
            SceneNode?.DoHurt(popMethod);
        else
            SceneNode?.DoPop(popMethod, onPopped ??= OnSceneNodePoped);
    }

    public virtual void OnSceneNodePoped() => FSM?.DoDropOut();

    // Life

    /// <summary>From here on the node is stepped once a frame.</summary>
    public virtual void BindSceneNode(QZ_GameNerraNode sceneNode)
    {
        SceneNode = sceneNode;
        FSM = QZ_NerraNodeFSM.Create(this);
        _parentBoard.NodeHolder.RegisterNode(this);
    }

    /// <summary>The node is stepped no more. From here on it is in no state.</summary>
    public void ReleaseFSM()
    {
        FSM?.Recycle();
        FSM = null;
    }

    public void Update()
    {
        FSM?.Update();
        var statistics = QZ_NerraGameMain.GameStatistics;
        statistics.AllBlocksIdle &= IsBlockIdle() && !IsTeleporting;

        // It may have left the board in its own step.
        if (SceneNode != null && StayingBlock != null)
            UpdateExtra();
    }

    public virtual void UpdateExtra() { }

    public virtual void OnStartGame() => FSM?.PendingTransitionTo(StateUniqueId.PreSetInScene);

    public virtual void OnNewTurn() { }

    public virtual void OnEndTurn() { }

    public virtual void OnPuzzleEnd() { }

    /// <summary>Runs each time the node comes to rest.</summary>
    public virtual void CheckPop() { }

    public virtual void PostRefresh()
    {
        if (SceneNode != null && StayingBlock != null)
            SceneNode.Object.WorldPosition = StayingBlock.SceneBlock.Object.WorldPosition;
    }

    public virtual void Lock() => FSM?.DoLock();

    public virtual void UnLock() => FSM?.DoUnLock();

    public virtual void DoIdle() => FSM?.DoIdle();

    public virtual void QuitBlock() => StayingBlock?.Leave(this);

    /// <summary>
    /// Ends the node. One whose pop is under way comes here again when that is over; what it held is given back only once.
    /// </summary>
    public virtual void Die()
    {
        if (CountOut())
            KillNodeStatus(true);
        UnLock();
        FSM?.DoDie();
        QuitBlock();
    }

    /// <summary>Ends the node as one that left the board: it counts for the targets.</summary>
    public virtual void Disappear()
    {
        QZ_NerraGameMain.QZ_NerraScene.PreNodeDropOut(this);
        QZ_NerraGameMain.QZ_NerraScene.OnNodeDropOut(this);
        KillNodeStatus(false);
        Die();
    }

    /// <summary>Pops what the node still carries.</summary>
    public void KillNodeStatus(bool silencely)
    {
        foreach (var layer in PuzzleStatuses)
            if (layer is QZ_NodeNerraState { Life: > 0 } state)
            {
                var killer = new QZ_NerraPopGroupNodeStateKiller(state, this, StayingBlock, silencely);
                if (killer.CanPop())
                    killer.Pop();
            }
    }

    /// <summary>The view calls it when it goes.</summary>
    /// <param name="bLeaveScene">The whole scene is torn down: nothing scores.</param>
    public virtual void Destroy(bool bLeaveScene)
    {
        if (!bLeaveScene)
            AddScore();
        CountOut();
        SceneNode = null;
        _parentBoard.NodeHolder.UnRegisterNode(this);
        QuitBlock();
    }

    /// <summary>The node leaves its cell, at once or when its view has shown the start.</summary>
    public virtual void DoDropOutStart(bool immediately)
    {
        QZ_NerraGameMain.QZ_NerraScene.PreNodeDropOut(this);
        QZ_NerraGameMain.GameStatistics.OnNodeStartDropOut(this);
        if (immediately || SceneNode == null)
            LeaveCell();
        else
            SceneNode.OnDropOutStart(onDropOutStarted ??= LeaveCell);
    }

    /// <summary>The node has reached its target or is gone, at once or when its view has shown the end.</summary>
    public virtual void DoDropOutDone(bool immediately)
    {
        if (immediately || SceneNode == null)
            FinishDropOut();
        else
            SceneNode.OnDropOutDone(onDropOutDone ??= FinishDropOut);
    }

    public virtual void DoSwitchStart() { }

    public virtual void DoDoubleClick(Callback? finishAction) => finishAction?.Invoke();

    // Collectables

    /// <summary>Counts a collectable that leaves the played area.</summary>
    public virtual void CheckDropCollectInfluenceDropOut()
    {
        if (!IsDropCollectNode() || !_parentBoard.CanSubLevelAddDropOut(this))
            return;
        _parentBoard.SublevelAddDropOut(this);
        QZ_NerraGameMain.QZ_NerraScene.NotifyTargetAdded(QZ_GameTargetType.DropOut, -1);
    }

    /// <summary>
    /// Counts collectables for which the way out of the played area is free, this one first, then those on the cells from
    /// which nodes fall into this one.
    /// </summary>
    public virtual void CheckDropOutFromSubLevel(QZ_NerraBlockInstance? fromBlock)
    {
        if (fromBlock == null)
            return;

        if (IsDropCollectNode() && _parentBoard.CanSubLevelAddDropOut(this))
        {
            if (!fromBlock.IsCurrentBlock())
                CheckDropCollectInfluenceDropOut();
            else if (!CheckWayOut(fromBlock))
                return;
        }

        foreach (var source in fromBlock.DropNodeFinder.DropInPriority)
            if (source.Dir is not (PuzzleDir.TeleportFrom or PuzzleDir.TeleportTo)
                && fromBlock.GetCoordNeighbour(source.Dir) is { StayingNode: { } node } neighbour && node.IsDropCollectNode())
                node.CheckDropOutFromSubLevel(neighbour);
    }

    public override string ToString() => Value == NodeValue.None ? $"{Type} {HitPoint}" : $"{Value} {Type} {HitPoint}";

    /// <summary>False when a teleport or the like has decided, so that nothing above is asked.</summary>
    private bool CheckWayOut(QZ_NerraBlockInstance fromBlock)
    {
        List<QZ_NerraBlockInstance?> high = [], low = [];
        foreach (var target in fromBlock.DropOutPriority)
            switch (target.Priority)
            {
                case DropPriorityType.Highest:
                    if (fromBlock.GetDropNeighbourBlock(target.Dir).Block is { } behind && !behind.IsCurrentBlock())
                        CheckDropCollectInfluenceDropOut();
                    return false;
                case DropPriorityType.High:
                    high.Add(fromBlock.GetCoordNeighbour(target.Dir));
                    break;
                case DropPriorityType.Low:
                    low.Add(fromBlock.GetCoordNeighbour(target.Dir));
                    break;
            }

        var ways = high.Count > 0 ? high : low;
        if (ways.Count > 0 && ways[0] is { } first && (!first.IsCurrentBlock() || ways.TrueForAll(IsTakenByLeaving)))
            CheckDropCollectInfluenceDropOut();
        return true;
    }

    private bool IsTakenByLeaving(QZ_NerraBlockInstance? block) =>
        block?.StayingNode is not { } node || node.IsDropCollectNode() && !_parentBoard.CanSubLevelAddDropOut(node);

    /// <summary>The board has one less of the kind, whichever way the node goes. False from the second time on.</summary>
    private bool CountOut()
    {
        if (leftBoard)
            return false;
        leftBoard = true;
        _parentBoard.RemoveCurrentNodeType(Type);
        return true;
    }

    private void LeaveCell()
    {
        QuitBlock();
        StayingBlock = null;
    }

    private void FinishDropOut()
    {
        QZ_NerraGameMain.QZ_NerraScene.OnNodeDropOut(this);
        QZ_NerraGameMain.GameStatistics.OnNodeDropOutDone(this);
        Die();
    }

    private void AddScore()
    {
        foreach (var entry in QZ_EliminateConfiguration.Instance.NodeScoreForType)
            if (entry.nodeType == Type)
            {
                QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.AddScore(entry.score);
                return;
            }
    }

    /// <summary>Where a falling node goes next.</summary>
    public struct DropingTarget(QZ_NerraBlockInstance? target, DropPriorityType priority, bool telePot)
    {
        public static readonly DropingTarget None = new(null, DropPriorityType.Low, false);

        public QZ_NerraBlockInstance? targetBlock = target;

        /// <summary>The way leads through a teleport.</summary>
        public bool isTelePot = telePot;

        public DropPriorityType droppingPriority = priority;
    }
}
