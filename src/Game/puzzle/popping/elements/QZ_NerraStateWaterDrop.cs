/// <summary>A drop that a tile carries, from the start or thrown onto it. It is collected with the first hit.</summary>
public sealed class QZ_NerraStateWaterDrop(NodeState s, int l, QZ_NerraNodeInstance owner) : QZ_NodeNerraState(s, l, owner)
{
    public override PopableElementType PopableType => PopableElementType.WaterDrop;

    public override void InitGameState(QZ_GameNerraState gamePuzzleState, QZ_NerraNodeInstance node, float delay)
    {
        Bind(gamePuzzleState);
        ((QZ_GameStateWaterDrop)gamePuzzleState).Init(node, _launcherTransform);
    }

    public override bool CanPopNeighbour(QZ_NerraPoppingMethod popMethod) => false;

    public override PopedResult PopSelf(QZ_NerraPoppingMethod popMethod, QZ_NerraNodeInstance? source, bool forcePop) =>
        forcePop || CanPop(popMethod) ? Collect(popMethod, QZ_GameTargetType.WaterDrop) : new PopedResult(PopResult.NotPop);

    public override InfluenceParam Influence(InfluenceParam influPara) => Swallow(influPara);
}
