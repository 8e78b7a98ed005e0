using static QZ_NerraScene;

/// <summary>An element that lies on a cell or is carried by a node. One pop group hits it at most once.</summary>
public abstract class QZ_NerraState(NodeState s, int l) : IPoppable
{
    /// <summary>The view; none until it is bound, and for kinds that have none.</summary>
    public QZ_GameNerraState? SceneState;

    /// <summary>Hits left, for most kinds.</summary>
    public int Life = l;

    public NodeState State = s;
    protected int _lastPopGroupID = -1;

    /// <summary>The node view that threw this element, if one did.</summary>
    protected SceneObject? _launcherTransform;

    public abstract PopableElementType PopableType { get; }

    public abstract PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop);

    public virtual void PopTarget(QZ_NerraPoppingMethod popMethod, QZ_NerraBlockInstance target) { }

    public virtual bool CanPopNode() => true;

    /// <summary>Whether the pop of a neighbour reaches this layer.</summary>
    public virtual bool CanPopByNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    /// <summary>False keeps the end of whatever lies with it from hitting the cells around.</summary>
    public virtual bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => true;

    public virtual bool CanPop(QZ_NerraPoppingMethod popMethod) => IsNewHit(popMethod);

    public virtual bool CanDrop() => true;
    public virtual bool CanSwitch() => true;
    public virtual bool CanChangeKey() => true;
    public virtual bool CanMatch() => true;
    public virtual bool CanSwitchInDirection(PuzzleDir dir) => true;
    public virtual bool CanSpreadGrass() => true;

    /// <summary>The layer was destroyed and taken away.</summary>
    public virtual void OnKill()
    {
        foreach (var entry in QZ_EliminateConfiguration.Instance.NodeScoreForType)
            if (entry.popableType == PopableType)
            {
                QZ_NerraGameMain.GameStatistics.GamePuzzleInfo.AddScore(entry.score);
                return;
            }
    }

    /// <summary>The kind of the node on the owner's cell.</summary>
    public virtual NodeType GetOwnerType() => NodeType.None;

    public virtual FastVector2Int GetOwnerCoord() => FastVector2Int.Zero;

    /// <param name="index">The place within the batch that was thrown.</param>
    public virtual void SetLauncher(QZ_GameNerraNode launcher, int index) => _launcherTransform = launcher.Object;

    public abstract InfluenceParam Influence(InfluenceParam influPara);

    /// <summary>The group has not hit the element yet, and comes in a way that reaches it.</summary>
    protected bool IsNewHit(QZ_NerraPoppingMethod popMethod) =>
        _lastPopGroupID != popMethod.PoppingGroup.ID && (!popMethod.IsPopingNeighbour || CanPopByNeighbour(popMethod));

    /// <summary>The answer to a hit that was taken.</summary>
    protected PopedResult Answer() => new(Life > 0 ? PopResult.NotDestroy : PopResult.Destroy);

    /// <summary>Takes the hit of something that is collected: it counts when it has arrived at its icon.</summary>
    protected PopedResult Collect(QZ_NerraPoppingMethod popMethod, QZ_GameTargetType target)
    {
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        Life -= popMethod.Damage;
        var counts = popMethod.PoppingType != EliminateType.SilencePop;
        if (counts)
            QZ_NerraGameMain.QZ_NerraScene.PreStateTargetPop(target, this);
        Show(Life, () =>
        {
            if (counts)
                QZ_NerraGameMain.QZ_NerraScene.OnStateTargetPop(target, this);
        });
        return Answer();
    }

    /// <summary>The view shows the touch, and nothing below is touched.</summary>
    protected InfluenceParam Swallow(InfluenceParam influPara)
    {
        SceneState?.DoInfluenceAni(influPara);
        return new InfluenceParam { LastResult = InfluenceResult.Swallow };
    }

    /// <summary>Lets the view show a hit, and calls back when that is over. Without a view there is nothing to wait for.</summary>
    protected void Show(int param, TamselFramework.Callback finish)
    {
        if (SceneState != null)
            SceneState.Pop(param, finish);
        else
            finish();
    }

    /// <summary>Binds a view that places itself.</summary>
    protected void Bind(QZ_GameNerraState view)
    {
        SceneState = view;
        view.logicState = this;
        view.Reset(Life);
    }

    /// <summary>Binds the view and lays it over the nodes of the board, at the place of its owner.</summary>
    protected void BindView(QZ_GameNerraState view, QZ_GameNerraBoard board, SceneObject owner)
    {
        const string layer = "NodeUpperLayer";
        SceneState = view;
        view.logicState = this;
        view.Object.WorldPosition = owner.WorldPosition;
        view.Object.SetParent(board.GetGridLayer(layer));
        view.SetSortLayer(board.GetSortLayer(layer));
        view.Object.Scale = Vector3.One;
    }
}
