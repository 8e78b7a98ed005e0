/// <summary>An element that a node carries.</summary>
public abstract class QZ_NodeNerraState(NodeState s, int l, QZ_NerraNodeInstance owner) : QZ_NerraState(s, l)
{
    protected QZ_NerraNodeInstance _Owner = owner;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => default;

    public override InfluenceParam Influence(InfluenceParam influPara) => new();

    public override bool CanPop(QZ_NerraPoppingMethod popMethod)
    {
        var accepts = _Owner.StayingBlock == null || _Owner.StayingBlock.LastPopInfo.CanPop(popMethod, this)
            || popMethod.PoppingGroup.GroupType == QZ_NerraPopGroupType.FinalPop;
        return accepts && base.CanPop(popMethod);
    }

    /// <summary>Binds and places the view.</summary>
    /// <param name="delay">Seconds before it appears, for kinds that are thrown.</param>
    public virtual void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraNodeInstance node, float delay) =>
        BindView(gamePuzzleState, node.StayingBlock!.ParentBoard.BoardView, node.SceneNode!.Object);
}
