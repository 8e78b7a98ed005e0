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

    /// <summary>For what flies to a node: no hit reaches it, it goes only together with its owner.</summary>
    protected PopedResult EndWithOwner(QZ_NerraPoppingMethod popMethod)
    {
        if (popMethod.PoppingGroup is not QZ_NerraPopGroupNodeStateKiller)
            return new PopedResult(PopResult.NotPop);
        Life = 0;
        SceneState?.Pop(0, null);
        return new PopedResult(PopResult.Destroy);
    }

    /// <summary>Puts another node in the place of the owner, which takes the element along.</summary>
    protected void Replace(QZ_NodeKey key)
    {
        if (_Owner.StayingBlock is not { } block)
            return;
        if (block.ExecuteKey(key, false) is { } node)
            _Owner = node;
        QZ_NerraGameMain.QZ_NerraScene.ResetIndicates();
    }
}
