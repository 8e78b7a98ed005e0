/// <summary>Paint on its way to a tile, which it gives its colour when it has landed.</summary>
public sealed class QZ_NerraStatePaintDrop(NodeState s, int l, QZ_NerraNodeInstance owner) : QZ_NodeNerraState(s, l, owner)
{
    private NodeValue _color = NodeValue.None;

    public override PopableElementType PopableType => PopableElementType.PaintDrop;

    public override void SetLauncher(QZ_GameNerraNode launcher, int index)
    {
        base.SetLauncher(launcher, index);
        _color = launcher.NodeInstance!.Value;
    }

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraNodeInstance node, float delay)
    {
        Bind(gamePuzzleState);
        ((QZ_GameStatePaintDrop)gamePuzzleState).Init(node, _launcherTransform, _color);
    }

    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) => EndWithOwner(popMethod);

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);

    public bool IsOwnerIdle() => _Owner.IsInState(QZ_NerraNodeFSM.StateUniqueId.Idle);

    /// <summary>The drop has landed: a tile of its colour takes the place of its owner.</summary>
    public void UpdateOwnerColor() => Replace(new QZ_NodeKey(NodeType.Normal, _color));
}
