/// <summary>An element that lies on a cell.</summary>
public abstract class QZ_BlockNerraState(NodeState s, int l, QZ_NerraBlockInstance? owner) : QZ_NerraState(s, l)
{
    /// <summary>None while a hit carries the element.</summary>
    protected QZ_NerraBlockInstance? _Owner = owner;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => default;

    public override InfluenceParam Influence(InfluenceParam influPara) => new();

    public override bool CanPop(QZ_NerraPoppingMethod popMethod)
    {
        var group = popMethod.PoppingGroup;
        var accepts = _Owner == null || _Owner.LastPopInfo.CanPop(popMethod, this)
            || group.GroupType is QZ_NerraPopGroupType.FinalPop or QZ_NerraPopGroupType.WallPaper;
        return accepts && IsNewHit(popMethod);
    }

    /// <summary>Takes a hit that may reach the element, and notes it on the cell; false when it may not.</summary>
    protected bool TakeHit(QZ_NerraPoppingMethod popMethod, bool forcePop)
    {
        if (!forcePop && !CanPop(popMethod))
            return false;
        _lastPopGroupID = popMethod.PoppingGroup.ID;
        _Owner?.LastPopInfo.RecordPopInfo(popMethod, this);
        Life -= popMethod.Damage;
        return true;
    }

    public override NodeType GetOwnerType() => _Owner?.StayingNode?.Type ?? NodeType.None;

    public override FastVector2Int GetOwnerCoord() => _Owner?.Coord ?? FastVector2Int.Zero;

    /// <summary>Binds and places the view.</summary>
    /// <param name="bDelayRefreshPan">For kinds that draw joined panels: redraw them later.</param>
    public virtual void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraBlockInstance block, bool bDelayRefreshPan) =>
        BindView(gamePuzzleState, block.ParentBoard.BoardView, block.SceneBlock.Object);
}
